/** When the phone has time to spare: no screen is being drawn, and no list follows a finger. */
export function whenIdle(): Promise<void> {
  return new Promise((done) => {
    // Not every browser tells.
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => done());
    else setTimeout(done);
  });
}

/** Begins something once the frame that is being drawn can be seen. Returns the way to end it, as effects do. */
export function afterPaint(begin: () => () => void): () => void {
  let end = () => {};
  let timer: ReturnType<typeof setTimeout>;
  const frame = requestAnimationFrame(() => {
    timer = setTimeout(() => {
      end = begin();
    });
  });
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
    end();
  };
}
