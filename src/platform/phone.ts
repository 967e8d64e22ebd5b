// What only a phone can do. Two of the packages exist on Android alone, so each is loaded when it is asked for.
import { hideAsync } from 'expo-splash-screen';
import { isIos } from './os';

export const hideSplash = hideAsync;

/** Empty when the phone's owner doesn't want to be followed. */
export async function advertisingId(): Promise<string> {
  const { getAdvertisingId } = await import('expo-tracking-transparency');
  return getAdvertisingId() ?? '';
}

/** The number that the customer picks from those that the phone knows; fails when none is picked. */
export async function pickedNumber(): Promise<string> {
  if (isIos) return '';
  const { showPhoneNumberHint } = await import('@shayrn/react-native-android-phone-number-hint');
  return showPhoneNumberHint();
}

/** The next text message that the service sends to this app. */
export async function nextMessage(): Promise<string> {
  if (isIos) return '';
  const { startOtpListener } = await import('react-native-otp-verify');
  return new Promise((done, fail) => {
    const listener = startOtpListener((message) => {
      // After five minutes the phone stops reading, and says so in place of a message.
      done(message);
      listener.then((listening) => listening.remove());
    });
    listener.catch(fail);
  });
}
