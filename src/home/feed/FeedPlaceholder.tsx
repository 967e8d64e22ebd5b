// Stands where the first widgets will: a banner, a grid of categories, a row of products.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/SkeltonComponent';
import { Colors } from '@/core/Colors';
import { CAROUSEL_BANNER_HEIGHT, screenWidth } from '@/core/sizes';

/**
 * 56 is the padding of 16 on both sides and two gaps of 12. On a screen 360 wide a tile is about
 * 101.3, and three with their gaps fill the 328 that are left. Larger paddings or gaps need a
 * larger number here, or the third tile wraps.
 */
const TILE = (screenWidth - 56) / 3;

export function FeedPlaceholder() {
  // Six tiles wrap into two lines of three. The three cards below are as wide as the tiles, but
  // 1.7 times as high.
  return (
    <View style={styles.page}>
      <Bone height={CAROUSEL_BANNER_HEIGHT} style={styles.banner} />
      <Bone height={18} style={styles.heading} />
      <View style={styles.row}>
        {[0, 1, 2, 3, 4, 5].map((tile) => (
          <Bone key={tile} height={TILE} style={styles.tile} />
        ))}
      </View>
      <Bone height={18} style={styles.heading} />
      <View style={styles.row}>
        {[0, 1, 2].map((card) => (
          <Bone key={card} height={TILE * 1.7} style={styles.tile} />
        ))}
      </View>
    </View>
  );
}

function Bone({ height, style }: { height: number; style: object }) {
  return (
    <SkeltonComponent
      height={height}
      backgroundColor={Colors.whiteSix}
      shimmerColor={Colors.white}
      style={style}
    />
  );
}

/**
 * What doesn't fit the height of the page is cut off.
 */
const styles = StyleSheet.create({
  page: { padding: 16, gap: 16, overflow: 'hidden' },
  banner: { borderRadius: 12 },
  heading: { width: 160, borderRadius: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  tile: { width: TILE, borderRadius: 12 },
});
