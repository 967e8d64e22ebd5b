import type { ViewProps } from 'react-native';

/** Of a text or a box with one that a screen reader says as soon as it comes. */
export const saidAtOnce: Pick<ViewProps, 'role' | 'accessibilityLiveRegion'> = {
  accessibilityLiveRegion: 'assertive',
};
