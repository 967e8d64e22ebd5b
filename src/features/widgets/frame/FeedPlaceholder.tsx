// Stands where the first widgets will: a banner, a grid of categories, a row of products.
import { StyleSheet, View } from 'react-native';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { Colors } from '@/core/look/Colors';
import { CAROUSEL_BANNER_HEIGHT, CAROUSEL_BANNER_WIDTH, screenWidth } from '@/core/look/sizes';

const GAP = 14;
/**
 * Three tiles and two gaps fill the page between its side paddings, which are the 32 here and must
 * follow `paddingHorizontal` below. On a screen 360 wide that is (360 - 32 - 28) / 3 = 100.
 */
const TILE = (screenWidth - 32 - 2 * GAP) / 3;

/**
 * Takes no props and keeps no state; all sizes come from the screen. The six tiles wrap into two
 * lines of three, since a fourth doesn't fit, and the three cards fill a single line.
 */
export function FeedPlaceholder() {
  return (
    <View style={styles.page}>
      <Bone height={CAROUSEL_BANNER_HEIGHT} style={styles.banner} />
      <Bone height={18} style={styles.heading} />
      <View style={styles.row}>
        {[0, 1, 2, 3, 4, 5].map((tile) => (
          <Bone key={tile} height={1.4 * TILE} style={styles.tile} />
        ))}
      </View>
      <Bone height={18} style={styles.heading} />
      <View style={styles.row}>
        {[0, 1, 2].map((card) => (
          <Bone key={card} height={2 * TILE} style={styles.tile} />
        ))}
      </View>
    </View>
  );
}

/**
 * Fixes the colours of the shimmer. The height is a prop of its own, while width, corners and
 * place come with the style.
 */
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

const styles = StyleSheet.create({
  page: { paddingTop: 12, paddingHorizontal: 16, gap: 24, overflow: 'hidden' },
  banner: { alignSelf: 'center', width: CAROUSEL_BANNER_WIDTH, borderRadius: 10 },
  heading: { alignSelf: 'center', width: 160, marginTop: 8, borderRadius: 4 },
  row: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: 12 },
  tile: { width: TILE, borderRadius: 10 },
});
