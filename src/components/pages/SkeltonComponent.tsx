// The grey bar that stands in for a text or a picture while its data loads.
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { Shimmer } from '@/platform/Shimmer';

interface SkeltonProps {
  height?: number;
  /** Width, margins, corners. */
  style?: StyleProp<ViewStyle>;
  speed?: number;
  backgroundColor?: string;
  shimmerColor?: string;
}

export function SkeltonComponent({
  height,
  style,
  speed = 1,
  backgroundColor = Colors.whiteTen,
  shimmerColor = Colors.skeletonLoaderColor,
}: SkeltonProps) {
  return (
    <View aria-hidden style={[styles.place, { height: height ?? 20 }, style]}>
      <Shimmer
        speed={speed}
        backgroundColor={backgroundColor}
        shimmerColor={shimmerColor}
        style={{ height: height ?? 15 }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { overflow: 'hidden' } });
