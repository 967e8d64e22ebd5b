/*
 * Draws the word or an animation in its place, followed by the usual price struck through when
 * there is one.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Lottie, type LottieProps } from '@/platform/Lottie';

interface FreePriceProps {
  usual?: number;
  /**
   * Greys the word only. An animation keeps its colours, and the usual price is grey in either
   * case.
   */
  isGrey?: boolean;
  /** Says it in place of the word. */
  animation?: LottieProps['source'] | null;
}

/** "FREE", and what it costs otherwise. */
export function FreePrice({ usual, isGrey, animation }: FreePriceProps) {
  // A `usual` of 0 or none leaves the second text out. The ternary matters: `usual && …` would put
  // a bare 0 into the `View`, which React Native can't draw outside a text.
  return (
    <View style={styles.price}>
      {animation ? (
        <Lottie source={animation} style={styles.animation} />
      ) : (
        <NoScaleText value="FREE" style={[styles.free, isGrey && styles.grey]} />
      )}
      {usual ? <NoScaleText value={`₹${usual}`} style={styles.usual} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  animation: { width: 38, height: 19 },
  free: text('bold', 'regular', Colors.greenBilling),
  grey: { color: Colors.warmGrey },
  usual: { ...text('regular', 'small', Colors.warmGrey), textDecorationLine: 'line-through' },
});
