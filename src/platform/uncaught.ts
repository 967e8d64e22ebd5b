const TIME_TO_TELL_MS = 1000;

/** Tells of each failure that nothing has caught. */
export function onUncaught(listener: (failure: unknown) => void): void {
  const usual = ErrorUtils.getGlobalHandler();
  ErrorUtils.setGlobalHandler((failure, isFatal) => {
    listener(failure);
    // A fatal one closes the app.
    setTimeout(usual, isFatal ? TIME_TO_TELL_MS : 0, failure, isFatal);
  });
}
