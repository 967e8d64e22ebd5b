// CSS moves the light, so that a screen full of these costs nothing while its data arrives.
import { StyleSheet, View, type ViewStyle } from 'react-native';
import type { ShimmerProps } from './Shimmer';

export function Shimmer({ speed = 1, backgroundColor, shimmerColor, style }: ShimmerProps) {
  const light = {
    backgroundImage: `linear-gradient(90deg, ${backgroundColor}, ${shimmerColor}, ${backgroundColor})`,
    animationDuration: `${1 / speed}s`,
  } as ViewStyle;
  return (
    <View style={[styles.box, { backgroundColor }, style]}>
      <View style={[styles.light, light]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  light: {
    position: 'absolute',
    inset: 0,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
    animationKeyframes: { from: { transform: 'translateX(-100%)' }, to: { transform: 'translateX(100%)' } },
  } as ViewStyle,
});
