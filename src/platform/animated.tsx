// What the app moves and fades: `Animated` of React Native, always beside the app's own thread.
import { type Animated, Animated as Native } from 'react-native';
import { wantsLessMotion } from './lessMotion';

export const Value = Native.Value;
export type Value = Animated.Value;
export const View = Native.View;
/** Of a page whose `onScroll` is `followPage`. */
export const ScrollView = Native.ScrollView;

export type Motion = Pick<Animated.CompositeAnimation, 'start' | 'stop'>;

export interface Timing {
  toValue: number;
  /** Milliseconds */
  duration: number;
  easing?: (part: number) => number;
  /** Nothing changes its place: it runs also for those who want less motion. Others are at their end at once for them. */
  onlyFades?: boolean;
}

export function timing(value: Value, { onlyFades, ...config }: Timing): Motion {
  const duration = onlyFades || !wantsLessMotion() ? config.duration : 1;
  return Native.timing(value, { ...config, duration, useNativeDriver: true, isInteraction: false });
}

/** For `onScroll` of a `SnappingRow`: the value follows the row. */
export function followRow(offset: Value) {
  return Native.event([{ nativeEvent: { contentOffset: { x: offset } } }], { useNativeDriver: true });
}

/** For `onScroll` of a `ScrollView` from here: the value tells how far down it is. */
export function followPage(offset: Value) {
  return Native.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver: true });
}
