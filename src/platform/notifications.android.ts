import { PermissionsAndroid } from 'react-native';

/** Asks whether the app may notify, unless it was allowed before. Phones before Android 13 never ask. */
export async function askToNotify(): Promise<void> {
  const permission = PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS;
  if (!permission || (await PermissionsAndroid.check(permission))) return;
  await PermissionsAndroid.request(permission);
}
