import type { Fix, NoFix, PositionPermission } from './position';

/** Browsers ask once: a refusal is final. */
const permissions: Record<PermissionState, PositionPermission> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

export async function positionPermission(): Promise<PositionPermission> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  return permissions[state];
}

/** A browser asks when it is asked for a fix. This one may take no time, so that only the question is waited for. */
export async function askForPosition(): Promise<PositionPermission> {
  const fix = await askBrowser({ timeout: 0, maximumAge: Number.POSITIVE_INFINITY });
  return fix === 'refused' ? positionPermission() : 'granted';
}

/** A browser has no switch for it, and no page of settings that could be opened. */
export const turnPositionOn = async () => true;
export async function openPositionSettings(): Promise<void> {}

export async function readPosition({ timeout = 12000, isExact = true } = {}): Promise<Fix | NoFix> {
  if ((await positionPermission()) !== 'granted') return 'refused';
  return askBrowser({ timeout, enableHighAccuracy: isExact, maximumAge: 1000 });
}

function askBrowser(options: PositionOptions): Promise<Fix | NoFix> {
  return new Promise((done) => {
    navigator.geolocation.getCurrentPosition(
      ({ coords }) => done(fixIn(coords)),
      (error) => done(error.code === 1 ? 'refused' : error.code === 3 ? 'late' : 'unknown'),
      options,
    );
  });
}

/** Tells every better or newer fix. Returns the way to stop. */
export function watchPosition(listener: (fix: Fix) => void): () => void {
  const watch = navigator.geolocation.watchPosition(({ coords }) => listener(fixIn(coords)), undefined, {
    enableHighAccuracy: true,
    maximumAge: 1000,
  });
  return () => navigator.geolocation.clearWatch(watch);
}

const fixIn = ({ latitude, longitude, accuracy }: GeolocationCoordinates): Fix => ({
  latitude,
  longitude,
  accuracy,
});
