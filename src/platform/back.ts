import { BackHandler } from 'react-native';

/**
 * Asks a listener when the customer presses Back: the phone's button, or the browser's. The newest one is asked
 * first; `true` means that it has dealt with it. Returns the way to stop.
 */
export function onBack(listener: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
  return () => subscription.remove();
}

/** The same for what lies above the screens; a keyboard's Escape counts too. */
export const onBackOrEscape = onBack;

/** Only a browser has an address bar. */
export function takeStartAddress(): string | undefined {
  return undefined;
}

export function showAddress(_path: string, _stepsBack: number): void {}
