// What the app asks of the phone beside its screens. Answers come through callbacks, and nothing ever fails.
import { buildNumber, versionName } from './deviceInfo';
import { advertisingId, hideSplash, nextMessage, pickedNumber } from './phone';
import { storage } from './storage';

type Callback = (text: string) => void;

const CONFIG = 'remote-config';
const MESSAGES = 'push-messages';
const USER_ID = 'user-id';
const SPLASH = 'splash';

/** An empty text stands for whatever went wrong. */
function tell(text: Promise<string | null>, callback: Callback): void {
  text.catch(() => '').then((known) => callback(known ?? ''));
}

let waitingForCode: Callback | undefined;

export const UtilityManager = {
  getVersionCode(callback: (code: number) => void): void {
    callback(Number.parseInt(buildNumber, 10) || 0);
  },

  getVersionName(callback: Callback): void {
    callback(versionName);
  },

  async getAdvertisingId(): Promise<{ advertisingId: string }> {
    return { advertisingId: await advertisingId().catch(() => '') };
  },

  hideSplashScreen(_screen: string, callback: () => void = () => {}): void {
    hideSplash().then(callback, callback);
  },

  /** Remote values that are needed before anything can be fetched, each as JSON text. */
  getConfigValuesFromNative(callback: Callback): void {
    tell(storage.get(CONFIG), callback);
  },

  keepConfigValues(values: { rc_splash?: string; logging_keys?: string }): void {
    storage.set(CONFIG, JSON.stringify(values)).catch(() => {});
  },

  /** For the splash of the next start: the JSON text of its type and its file. */
  setSplashType(splash: string): void {
    storage.set(SPLASH, splash).catch(() => {});
  },

  /** Calls back with what was saved. */
  saveUserID(id: string, callback: Callback): void {
    tell(
      storage.set(USER_ID, id).then(() => id),
      callback,
    );
  },

  /** Push messages for the inbox: the JSON text of a list of JSON texts. */
  getSharedPreferenceValues(callback: Callback): void {
    tell(storage.get(MESSAGES), callback);
  },

  clearSharedPreference(callback: () => void = () => {}): void {
    storage.set(MESSAGES, '[]').then(callback, callback);
  },

  /** The customer's own number, as the phone knows it; empty when they pick none. */
  getPhoneNumber(callback: Callback): void {
    tell(pickedNumber(), callback);
  },

  /**
   * The four digits of the next sign-in message. Who asks last gets them, and everybody before an empty text: a code
   * that two callers send in is refused the second time.
   */
  getOTP(callback: Callback): void {
    const isReading = waitingForCode !== undefined;
    waitingForCode?.('');
    waitingForCode = callback;
    if (isReading) return;
    tell(nextMessage(), (message) => {
      const last = waitingForCode;
      waitingForCode = undefined;
      last?.(/\b\d{4}\b/.exec(message)?.[0] ?? '');
    });
  },
};
