import { Vibration } from 'react-native';

/** One short buzz under the finger. */
export function vibrate(ms = 100): void {
  Vibration.vibrate(ms);
}
