// Finds out where the phone is, with whatever the customer has to allow for it.
import { askChoice } from '@/components/overlays/askChoice';
import {
  askForPosition,
  type Fix,
  openPositionSettings,
  positionPermission,
  readPosition,
  turnPositionOn,
  watchPosition,
} from '@/platform/position';
import pin from '@/res/images/map_pin.webp';

const RETRIES = 3;
const RETRY_MS = 3000;

/** Nothing when the customer doesn't allow it, or the phone doesn't know. */
export async function findPhone(): Promise<Fix | undefined> {
  if (!(await isAllowed()) || !(await turnPositionOn())) return undefined;
  for (let retries = 0; ; retries++) {
    const fix = await readPosition();
    if (typeof fix !== 'string') return fix;
    if (fix !== 'late' || retries === RETRIES) return undefined;
    await new Promise((done) => setTimeout(done, RETRY_MS));
  }
}

async function isAllowed(): Promise<boolean> {
  let permission = await positionPermission();
  // After "Only this time" Android calls it blocked, and asks all the same.
  if (permission === 'denied' || permission === 'blocked') permission = await askForPosition();
  while (permission === 'denied') {
    if (!(await wantsToAllow())) return false;
    permission = await askForPosition();
  }
  if (permission === 'granted') return true;
  if (permission === 'blocked' && !(await wantsToAllow())) return false;
  if (permission === 'off' || !(await openPositionSettings())) await tellWhereToAllow();
  return (await askForPosition()) === 'granted';
}

function tellWhereToAllow(): Promise<void> {
  const message = 'Enable location services on your devices inside Settings -> Privacy -> Location Services';
  return askChoice({ picture: pin, title: 'Enable Location Services', message }, ['OK', undefined]);
}

function wantsToAllow(): Promise<boolean> {
  const message = 'Allow maps to access your location while you use the app?';
  const question = { picture: pin, title: 'Location not detected', message };
  return askChoice(question, ['Cancel', false], ['Settings', true]);
}

const GOOD_ENOUGH = 100;
const MOST_FIXES = 8;
const LONGEST_MS = 15_000;

/** The first fix may be rough: tells every better one for a while. Returns the way to stop. */
export function refine(first: Fix, onBetter: (fix: Fix) => void): () => void {
  let best = first;
  let fixes = 1;
  if (best.accuracy <= GOOD_ENOUGH) return () => {};
  const stopWatch = watchPosition((fix) => {
    fixes += 1;
    if (fix.accuracy < best.accuracy) {
      best = fix;
      onBetter(fix);
    }
    if (best.accuracy <= GOOD_ENOUGH || fixes >= MOST_FIXES) stop();
  });
  const timer = setTimeout(stopWatch, LONGEST_MS);
  const stop = () => {
    clearTimeout(timer);
    stopWatch();
  };
  return stop;
}
