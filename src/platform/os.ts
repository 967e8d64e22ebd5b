import { Platform } from 'react-native';

type Os = 'android' | 'ios';

/** The platform that the app believes to run on; a browser counts as "android". */
export let os: Os = Platform.OS === 'ios' ? 'ios' : 'android';
export let isIos = os === 'ios';

/** For tests of what one platform does differently. */
export function setOs(next: Os): void {
  os = next;
  isIos = next === 'ios';
}
