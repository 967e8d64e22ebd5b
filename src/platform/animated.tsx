// What the app moves and fades: `Animated` of React Native, always beside the app's own thread.
import { type Animated, Animated as Native } from 'react-native';

export const Value = Native.Value;
export type Value = Animated.Value;
export const View = Native.View;

export type Motion = Pick<Animated.CompositeAnimation, 'start' | 'stop'>;

export interface Timing {
  toValue: number;
  /** Milliseconds */
  duration: number;
  easing?: (part: number) => number;
}

export function timing(value: Value, config: Timing): Motion {
  return Native.timing(value, { ...config, useNativeDriver: true, isInteraction: false });
}

/** For `onScroll` of a `SnappingRow`: the value follows the row. */
export function followRow(offset: Value) {
  return Native.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true });
}
