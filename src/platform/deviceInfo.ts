import {
  getAndroidId,
  getIosIdForVendorAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { isIos } from './os';

export const buildNumber = nativeBuildVersion ?? '';
export const versionName = nativeApplicationVersion ?? '';

/** The same for as long as the app stays installed. On iOS it arrives a moment after the start. */
export let deviceId = isIos ? '' : getAndroidId();

if (isIos) {
  getIosIdForVendorAsync().then((id) => {
    deviceId = id ?? '';
  });
}
