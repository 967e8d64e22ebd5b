import { Linking, PermissionsAndroid, Platform } from 'react-native';

/** Before Android 11 the customer has to allow an app to keep a file where others find it. */
const FIRST_WITHOUT = 30;

export function needsStoragePermission(): boolean {
  return !(Number(Platform.Version) >= FIRST_WITHOUT);
}

/**
 * "asked": Android's question was on the screen just now, and the next call finds the answer. "blocked": Android doesn't
 * ask any more, and only the phone's settings help.
 */
export async function askForStorage(): Promise<'granted' | 'asked' | 'blocked'> {
  const permission = PermissionsAndroid.PERMISSIONS.WRITE_EXTERNAL_STORAGE;
  if (await PermissionsAndroid.check(permission)) return 'granted';
  const answer = await PermissionsAndroid.request(permission);
  return answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'asked';
}

/** The app's own page there. */
export function openPhoneSettings(): void {
  Linking.openSettings();
}
