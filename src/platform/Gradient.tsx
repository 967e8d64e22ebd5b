// A box filled with a straight gradient.
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface GradientProps {
  colors: readonly [string, string, ...string[]];
  /** Where each colour stands, from 0 to 1; without them they are spread evenly. */
  locations?: readonly [number, number, ...number[]];
  /** From 0 to 1 across the box and down it; without them the gradient runs from top to bottom. */
  start?: { x: number; y: number };
  end?: { x: number; y: number };
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Gradient(props: GradientProps) {
  return <LinearGradient {...props} />;
}
