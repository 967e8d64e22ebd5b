// What only a phone can do. Two of the packages exist on Android alone, so each is loaded when it is asked for.
import { hideAsync } from 'expo-splash-screen';
import { isBack } from './appState';
import { isIos } from './os';

export const hideSplash = hideAsync;

/** Empty when the phone's owner doesn't want to be followed. */
export async function advertisingId(): Promise<string> {
  // It would take a question first. The package isn't built in: Apple asks every app that has it what it is for.
  if (isIos) return '';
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
    const end = (message: string) => {
      done(message);
      listener.then((listening) => listening.remove(), fail);
    };
    // After five minutes the phone stops reading, and says so in place of a message.
    const listener = startOtpListener(end);
    listener.catch(fail);
    // One that comes while the app is in the background is lost, and the phone reads no other.
    isBack().then(() => end(''));
  });
}
