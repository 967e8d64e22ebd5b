// A serrated edge, as of torn paper.
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenWidth } from '@/core/look/sizes';

const COUNT = Math.ceil(screenWidth / 10);

interface TriangleViewProps {
  /** Out of the top of a white block, or into the top or the bottom of a grey one. */
  edge: 'outOfTop' | 'intoTop' | 'intoBottom';
}

export function TriangleView({ edge }: TriangleViewProps) {
  return (
    <View aria-hidden style={[styles.place, styles[edge]]}>
      {Array.from({ length: COUNT }, (_, index) => (
        <View key={index} style={[styles.triangle, { left: index * 10 - 6 }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, height: 10, overflow: 'hidden' },
  outOfTop: { top: -9 },
  intoTop: { top: 0, transform: [{ rotate: '180deg' }] },
  intoBottom: { bottom: 0 },
  triangle: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderBottomWidth: 10,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
    borderBottomColor: Colors.white,
  },
});
