// Whether a finger is at work in a browser: it taps, or a list follows it, or still runs on by itself. The page needs
// all the time there is then.

const RESTS_AFTER_MS = 200;

const listeners = new Set<(isBusy: boolean) => void>();
let timer: ReturnType<typeof setTimeout> | undefined;
let lastMove = 0;

function tell(isBusy: boolean): void {
  for (const listener of [...listeners]) listener(isBusy);
}

/** Runs at each move, so it only notes the time while a timer is under way. */
function moved(): void {
  lastMove = performance.now();
  if (timer) return;
  tell(true);
  timer = setTimeout(restOrWait, RESTS_AFTER_MS);
}

function restOrWait(): void {
  const left = lastMove + RESTS_AFTER_MS - performance.now();
  timer = left > 0 ? setTimeout(restOrWait, left) : undefined;
  if (!timer) tell(false);
}

const quietly = { capture: true, passive: true };
for (const event of ['touchstart', 'touchmove', 'click', 'wheel']) {
  document.addEventListener(event, moved, quietly);
}
// Banners that move on by themselves scroll too, but begin nothing.
document.addEventListener('scroll', () => timer && moved(), quietly);

/** Tells when the finger begins and when it rests. Returns the way to stop. */
export function watchFinger(listener: (isBusy: boolean) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function whenFingerRests(): Promise<void> {
  if (!timer) return Promise.resolve();
  return new Promise((done) => {
    const stop = watchFinger(() => {
      stop();
      done();
    });
  });
}
