// A coupon's badge, notched like a seal, with its headline on it.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

const SIZE = 70;
const NOTCHES = ['0deg', '22.5deg', '45deg', '67.5deg'];

export function Seal({ text, color }: { text?: string; color: string }) {
  return (
    <View style={styles.seal}>
      {NOTCHES.map((rotate) => (
        <View key={rotate} style={[styles.square, { backgroundColor: color, transform: [{ rotate }] }]} />
      ))}
      <View style={styles.ring} />
      <NoScaleText value={text} numberOfLines={2} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  seal: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  square: { position: 'absolute', width: 50, height: 50, borderRadius: 5 },
  ring: {
    position: 'absolute',
    width: 50,
    height: 50,
    borderWidth: 1,
    borderRadius: 25,
    borderStyle: 'dashed',
    borderColor: Colors.white,
    opacity: 0.7,
  },
  text: { maxWidth: 48, ...text('bold', 'regular', Colors.white), textAlign: 'center' },
});
