// The frame of every scheme: a green head, and all else on the page's own ground.
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { Colors } from '@/core/look/Colors';
import { Gradient } from '@/platform/Gradient';

interface SchemeProps {
  head: ReactNode;
  /**
   * Lays out the head's parts and sets its height; the green ground grows or shrinks with it.
   */
  headStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/**
 * The head spans the full width, while the panel indents the rest by 15. The ground sets no hidden
 * overflow: clipping there would cut off a picture that hangs over the edge.
 */
export function Scheme({ head, headStyle, children }: SchemeProps) {
  return (
    <>
      <Gradient
        colors={[Colors.cadmiumGreen, Colors.cadmiumGreen1, Colors.greenGradient3]}
        style={styles.ground}
      >
        <View style={headStyle}>{head}</View>
      </Gradient>
      <View style={styles.panel}>{children}</View>
    </>
  );
}

/**
 * Grey blocks in the same panel while the scheme is awaited. The heights serve as keys too, so no
 * two may be equal.
 */
export function SchemePlaceholder() {
  return (
    <View style={styles.panel}>
      {[157, 100, 200, 60, 210].map((height) => (
        <GhostLoader key={height} height={height} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { borderBottomLeftRadius: 28, borderBottomRightRadius: 28 },
  panel: { paddingHorizontal: 15, paddingBottom: 24 },
});
