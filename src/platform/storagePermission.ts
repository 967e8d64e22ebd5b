import { Platform } from 'react-native';

/** Before Android 11 the customer has to allow an app to keep a file where others find it. */
const FIRST_WITHOUT = 30;

export function needsStoragePermission(): boolean {
  return Platform.OS === 'android' && !(Number(Platform.Version) >= FIRST_WITHOUT);
}
