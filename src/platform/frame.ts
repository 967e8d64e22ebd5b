import { Dimensions } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';

const { width, height } = Dimensions.get('window');
// Asked before its first layout, Android can't tell its bars: then those of a phone with three buttons.
const { top, bottom } = initialWindowMetrics?.insets ?? { top: 24, bottom: 48 };

/** The area the app draws in, between the phone's bars, read once at the start. Every size derives from it. */
export const frame = { width, height: height - top - bottom };
