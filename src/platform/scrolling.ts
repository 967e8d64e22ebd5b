// Whether a list in a browser follows a finger, or still runs on by itself. It needs all the time there is then.

const STILL_AFTER_MS = 200;

const listeners = new Set<(isScrolling: boolean) => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function tell(isScrolling: boolean): void {
  for (const listener of [...listeners]) listener(isScrolling);
}

function moved(): void {
  if (timer) clearTimeout(timer);
  else tell(true);
  timer = setTimeout(() => {
    timer = undefined;
    tell(false);
  }, STILL_AFTER_MS);
}

const quietly = { capture: true, passive: true };
for (const event of ['touchmove', 'wheel']) document.addEventListener(event, moved, quietly);
// Banners that move on by themselves scroll too, but begin nothing.
document.addEventListener('scroll', () => timer && moved(), quietly);

/** Tells when scrolling begins and ends. Returns the way to stop. */
export function watchScrolling(listener: (isScrolling: boolean) => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function whenStill(): Promise<void> {
  if (!timer) return Promise.resolve();
  return new Promise((done) => {
    const stop = watchScrolling(() => {
      stop();
      done();
    });
  });
}
