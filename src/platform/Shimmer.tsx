// A grey box with a light moving across: stands in for what is still on its way.
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { frame } from './frame';
import { Gradient } from './Gradient';
import { wantsLessMotion } from './lessMotion';

export interface ShimmerProps {
  /** Lights a second. */
  speed?: number;
  backgroundColor: string;
  shimmerColor: string;
  style?: StyleProp<ViewStyle>;
}

export function Shimmer({ speed = 1, backgroundColor, shimmerColor, style }: ShimmerProps) {
  const [place] = useState(() => new Animated.Value(-frame.width));

  useEffect(() => {
    if (wantsLessMotion()) return;
    const motion = Animated.loop(
      Animated.timing(place, {
        toValue: frame.width,
        duration: 1000 / speed,
        easing: Easing.linear,
        useNativeDriver: true,
      }),
    );
    motion.start();
    return () => motion.stop();
  }, [place, speed]);

  return (
    <View style={[styles.box, { backgroundColor }, style]}>
      <Animated.View style={[styles.light, { transform: [{ translateX: place }] }]}>
        <Gradient
          colors={[backgroundColor, shimmerColor, backgroundColor]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  light: { position: 'absolute', top: 0, bottom: 0, left: 0, width: frame.width },
});
