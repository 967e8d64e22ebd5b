import { Linking } from 'react-native';

let tell: ((address: string) => void) | undefined;
let isNewWindow = false;

/**
 * Tells of the address that the app's window was opened with, once, and of each one that comes later. The last who asks
 * is told.
 */
export function onAddress(listener: (address: string) => void): void {
  if (!tell) Linking.addEventListener('url', ({ url }) => tell?.(url));
  tell = listener;
  if (isNewWindow) Linking.getInitialURL().then((address) => address && tell?.(address));
  isNewWindow = false;
}

/** Android may close the app's window, keep the app running, and open the next window with another address. */
export function startWindow(): void {
  isNewWindow = true;
}
