// Below the last widget: more of them, and in the end a picture to end with.
import { StyleSheet, View } from 'react-native';
import { ListEnd } from '@/components/lists/ListEnd';
import { useAfterPaint } from '@/components/pages/useAfterPaint';
import { WIDGET_IMAGES } from '@/core/config/AppUrls';
import { screenWidth } from '@/core/look/sizes';
import { useWatched } from '@/core/state/watched';
import { CART_BTN_H, canOrder } from '@/features/cart';
import { Picture } from '@/platform/Picture';
import { useAppSelector } from '@/store';
import type { HomeVisit } from '../HomeVisit';

export function FeedFooter({ home }: { home: HomeVisit }) {
  const { pages, state } = home.feed;
  const hasNext = useWatched(pages.state, (now) => now.hasNext);
  const footerImage = useWatched(state, (now) => now.footerImage);
  // The way to the cart lies over the end of the list.
  const paddingBottom = useAfterPaint(useAppSelector(canOrder)) ? CART_BTN_H : 0;
  return (
    <View style={{ paddingBottom }}>
      <ListEnd pages={pages} />
      {!hasNext && footerImage && <Picture source={WIDGET_IMAGES + footerImage} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: screenWidth, height: screenWidth / 2.1428 },
});
