import { Linking } from 'react-native';
import { mayOpen } from './schemes';

/**
 * Opens an address outside the app and tells whether something took it. Web addresses always pass; any other
 * scheme ("tel", "mailto", "whatsapp", "upi") only when the caller names it, never because a text says so.
 */
export async function openAddress(address: string, schemes: readonly string[] = []): Promise<boolean> {
  if (!mayOpen(address, schemes)) return false;
  try {
    await Linking.openURL(address);
    return true;
  } catch {
    return false;
  }
}

/** Whether the phone has an app that takes such addresses. */
export async function canOpenAddress(address: string): Promise<boolean> {
  return Linking.canOpenURL(address).catch(() => false);
}

/** A browser opens another page only within a few seconds of a tap. */
export const mayOpenNow = (): boolean => true;
