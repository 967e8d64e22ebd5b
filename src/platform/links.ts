import { Linking } from 'react-native';

let hasTold = false;

/** Tells of the address that the app was started with, once, and of each one that opens it later. */
export function onAddress(listener: (address: string) => void): () => void {
  const subscription = Linking.addEventListener('url', ({ url }) => listener(url));
  if (!hasTold) {
    hasTold = true;
    Linking.getInitialURL().then((address) => address && listener(address));
  }
  return () => subscription.remove();
}
