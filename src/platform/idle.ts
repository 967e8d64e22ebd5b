/** When the phone has time to spare: no screen is being drawn, and no list follows a finger. */
export function whenIdle(): Promise<void> {
  return new Promise((done) => {
    requestIdleCallback(() => done());
  });
}
