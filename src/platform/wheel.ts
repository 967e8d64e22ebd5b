import type { View } from 'react-native';

/** A phone has no wheel. */
export function followWheel(_view: View | null, _zoomBy: (factor: number) => void): (() => void) | undefined {
  return undefined;
}
