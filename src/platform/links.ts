import { Linking } from 'react-native';

let tell: ((address: string) => void) | undefined;

/** Tells of the address that the app was started with, and of each one that opens it later. The last who asks is told. */
export function onAddress(listener: (address: string) => void): void {
  if (!tell) {
    Linking.addEventListener('url', ({ url }) => tell?.(url));
    Linking.getInitialURL().then((address) => address && tell?.(address));
  }
  tell = listener;
}
