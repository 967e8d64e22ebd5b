// Whether a list in a browser follows a finger, or runs on by itself. It needs all the time there is then.

const STILL_AFTER_MS = 200;

const listeners = new Set<(isScrolling: boolean) => void>();
let timer: ReturnType<typeof setTimeout> | undefined;

function tell(isScrolling: boolean): void {
  for (const listener of [...listeners]) listener(isScrolling);
}

function onScroll({ target }: Event): void {
  if (timer) clearTimeout(timer);
  else {
    // A row of banners that moves on by itself doesn't count. Asked once only: it may cost a layout.
    if (target instanceof Element && target.scrollHeight <= target.clientHeight) return;
    tell(true);
  }
  timer = setTimeout(() => {
    timer = undefined;
    tell(false);
  }, STILL_AFTER_MS);
}

document.addEventListener('scroll', onScroll, { capture: true, passive: true });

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
