// Below the last widget: a sign that more is coming, and in the end a picture to end with.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { WIDGET_IMAGES } from '@/core/AppUrls';
import { Colors } from '@/core/Colors';
import { screenWidth } from '@/core/sizes';
import { Picture } from '@/platform/Picture';
import type { Home } from '../createHome';
import { useWatched } from '../watched';

export function FeedFooter({ home }: { home: Home }) {
  const hasNext = useWatched(home.feed.state, (feed) => feed.hasNext);
  const footerImage = useWatched(home.feed.state, (feed) => feed.footerImage);
  if (hasNext) {
    return (
      <View style={styles.loading}>
        <ActivityIndicator size="small" color={Colors.greyBlack} />
      </View>
    );
  }
  return footerImage ? <Picture source={WIDGET_IMAGES + footerImage} style={styles.picture} /> : null;
}

const styles = StyleSheet.create({
  loading: { height: 102, paddingTop: 16 },
  picture: { width: screenWidth, height: screenWidth / 2.1428 },
});
