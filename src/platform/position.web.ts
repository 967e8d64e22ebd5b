import type { Fix, NoFix, PositionPermission } from './position';

/** Browsers ask once: a refusal is final. */
const permissions: Record<PermissionState, PositionPermission> = {
  granted: 'granted',
  prompt: 'denied',
  denied: 'blocked',
};

const ask = () => navigator.permissions.query({ name: 'geolocation' });

/** Some browsers go on saying "prompt" when the customer has agreed. */
let hasAgreed = false;

export async function positionPermission(): Promise<PositionPermission> {
  const { state } = await ask();
  return state === 'prompt' && hasAgreed ? 'granted' : permissions[state];
}

/** A browser asks when it is asked for a fix, which nobody waits for here. */
export async function askForPosition(): Promise<PositionPermission> {
  const permission = await ask();
  await new Promise<unknown>((answered) => {
    permission.onchange = answered;
    readFix({}).then((fix) => {
      hasAgreed = fix !== 'refused';
      answered(fix);
    });
  });
  return positionPermission();
}

/** A browser has no switch for it, and no page of settings that could be opened. */
export const turnPositionOn = async () => true;
export const openPositionSettings = async () => false;

export async function readPosition({ timeout = 12000, isExact = true } = {}): Promise<Fix | NoFix> {
  if ((await positionPermission()) !== 'granted') return 'refused';
  return readFix({ timeout, enableHighAccuracy: isExact, maximumAge: 1000 });
}

function readFix(options: PositionOptions): Promise<Fix | NoFix> {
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
