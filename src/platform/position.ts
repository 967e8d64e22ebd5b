// Where the phone is. Nothing here asks for the permission but `askForPosition`.
import * as Location from 'expo-location';
import { Linking } from 'react-native';
import { isBack } from './appState';
import { isIos } from './os';

export interface Fix {
  latitude: number;
  longitude: number;
  /** The radius in metres within which the phone is. */
  accuracy: number;
}

/** Why there is no fix: the customer doesn't allow it, the phone doesn't know, or it takes too long. */
export type NoFix = 'refused' | 'unknown' | 'late';

/** "blocked": only the app's page in the phone's settings can allow it. "off": the phone tells no app at all. */
export type PositionPermission = 'granted' | 'denied' | 'blocked' | 'off';

interface FixOptions {
  /** Milliseconds. */
  timeout?: number;
  /** False where a few hundred metres don't matter. */
  isExact?: boolean;
}

export async function positionPermission(): Promise<PositionPermission> {
  return permissionIn(Location.getForegroundPermissionsAsync);
}

/** The phone's own question; without one when it is answered already. */
export async function askForPosition(): Promise<PositionPermission> {
  return permissionIn(Location.requestForegroundPermissionsAsync);
}

async function permissionIn(
  ask: () => Promise<Location.LocationPermissionResponse>,
): Promise<PositionPermission> {
  // An iPhone would call it a refusal of this app. Android offers to turn it on: see `turnPositionOn`.
  if (isIos && !(await Location.hasServicesEnabledAsync())) return 'off';
  const { granted, canAskAgain } = await ask();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

/** Offers to turn the phone's location service on; says whether it is on then. */
export async function turnPositionOn(): Promise<boolean> {
  await Location.enableNetworkProviderAsync().catch(() => {});
  return Location.hasServicesEnabledAsync();
}

/** The app's page in the phone's settings. Done when the customer is back from it; says whether it could be opened. */
export async function openPositionSettings(): Promise<boolean> {
  const back = isBack();
  return Linking.openSettings().then(
    () => back.then(() => true),
    () => false,
  );
}

export async function readPosition(options: FixOptions = {}): Promise<Fix | NoFix> {
  const { timeout = 12000, isExact = true } = options;
  if ((await positionPermission()) !== 'granted') return 'refused';
  return new Promise((done) => {
    const timer = setTimeout(() => done('late'), timeout);
    Location.getCurrentPositionAsync({ accuracy: accuracy(isExact), mayShowUserSettingsDialog: false })
      .then(({ coords }) => done(fixIn(coords)))
      .catch(() => done('unknown'))
      .finally(() => clearTimeout(timer));
  });
}

/** Tells every better or newer fix. Returns the way to stop. */
export function watchPosition(listener: (fix: Fix) => void): () => void {
  let isOver = false;
  const options = { accuracy: accuracy(true), timeInterval: 4000, distanceInterval: 0 };
  const watch = Location.watchPositionAsync(options, ({ coords }) => {
    if (!isOver) listener(fixIn(coords));
  });
  // A watch that can't begin has nothing to tell.
  watch.catch(() => {});
  return () => {
    isOver = true;
    watch.then((subscription) => subscription.remove()).catch(() => {});
  };
}

/** Within a hundred metres is what an iPhone finds soon enough. */
const accuracy = (isExact: boolean) =>
  isExact && !isIos ? Location.Accuracy.High : Location.Accuracy.Balanced;

function fixIn({ latitude, longitude, accuracy }: Location.LocationObjectCoords): Fix {
  return { latitude, longitude, accuracy: accuracy ?? 0 };
}
