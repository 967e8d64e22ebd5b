// Below the last widget: a sign that more is coming, and in the end a picture to end with.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CART_BTN_H, canOrder } from '@/cart';
import { useAfterPaint } from '@/components/useAfterPaint';
import { WIDGET_IMAGES } from '@/core/AppUrls';
import { Colors } from '@/core/Colors';
import { screenWidth } from '@/core/sizes';
import { useWatched } from '@/core/watched';
import { Picture } from '@/platform/Picture';
import { useAppSelector } from '@/store';
import type { Home } from '../createHome';

export function FeedFooter({ home }: { home: Home }) {
  const hasNext = useWatched(home.feed.state, (feed) => feed.hasNext);
  const footerImage = useWatched(home.feed.state, (feed) => feed.footerImage);
  // The way to the cart lies over the end of the list.
  const paddingBottom = useAfterPaint(useAppSelector(canOrder)) ? CART_BTN_H : 0;
  return (
    <View style={{ paddingBottom }}>
      {hasNext && (
        <ActivityIndicator
          accessibilityLabel="Loading"
          size="small"
          color={Colors.greyBlack}
          style={styles.loading}
        />
      )}
      {!hasNext && footerImage && <Picture source={WIDGET_IMAGES + footerImage} style={styles.picture} />}
    </View>
  );
}

const styles = StyleSheet.create({
  loading: { height: 102, justifyContent: 'flex-start', paddingTop: 16 },
  picture: { width: screenWidth, height: screenWidth / 2.1428 },
});
