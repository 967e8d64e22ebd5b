/** Tells of each failure that nothing has caught. */
export function onUncaught(listener: (failure: unknown) => void): void {
  window.addEventListener('error', ({ error }) => listener(error));
  window.addEventListener('unhandledrejection', ({ reason }) => listener(reason));
}
