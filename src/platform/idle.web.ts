import { whenFingerRests } from './finger';

export async function whenIdle(): Promise<void> {
  // Between two steps of a scrolling list, a browser believes to be idle.
  await whenFingerRests();
  await new Promise<void>((done) => {
    // Not every one tells.
    if ('requestIdleCallback' in globalThis) requestIdleCallback(() => done());
    else setTimeout(done);
  });
}
