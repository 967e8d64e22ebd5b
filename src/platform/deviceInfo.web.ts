import { expo } from '../../app.json';

export const buildNumber = String(expo.android.versionCode);
export const versionName = expo.version;

/** A browser tells none. This one is new at every start; Home keeps the first. */
export const deviceId = Math.random().toString(36).slice(2);
