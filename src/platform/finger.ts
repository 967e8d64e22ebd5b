// Whether a finger is at work in a browser: it taps, or a list follows it, or still runs on by itself. The page needs
// all the time there is then.

const RESTS_AFTER_MS = 200;

const listeners = new Set<(isBusy: boolean) => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function tell(isBusy: boolean): void {
  for (const listener of [...listeners]) listener(isBusy);
}

function moved(): void {
  if (timer) clearTimeout(timer);
  else tell(true);
  timer = setTimeout(() => {
    timer = undefined;
    tell(false);
  }, RESTS_AFTER_MS);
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
