import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';

/** A dotted rule as wide as its place. One text, since there are many in a list. */
export function Dots() {
  return (
    <View aria-hidden style={styles.place}>
      <NoScaleText value={DOTS} style={styles.dots} />
    </View>
  );
}

const DOTS = '·'.repeat(164);

const styles = StyleSheet.create({
  place: { height: 12, overflow: 'hidden' },
  // Wider than any phone, so that it stays on one line.
  dots: { width: 900, fontFamily: FontFamily.regular, lineHeight: 12, color: Colors.greyC4 },
});
