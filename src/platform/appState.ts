import { AppState } from 'react-native';

/** Tells when the customer leaves the app and comes back to it. Returns the way to stop. */
export function watchAppState(listener: (state: 'active' | 'background') => void): () => void {
  let isAway = AppState.currentState === 'background';
  const subscription = AppState.addEventListener('change', (state) => {
    // iOS is "inactive" for a moment, under a call, a question or the notifications, and "active" again without having left.
    if (state === 'background' || (state === 'active' && isAway)) {
      isAway = state === 'background';
      listener(state);
    }
  });
  return () => subscription.remove();
}

/** Done when the customer comes back to the app. */
export function isBack(): Promise<void> {
  return new Promise((done) => {
    const stop = watchAppState((state) => {
      if (state !== 'active') return;
      stop();
      done();
    });
  });
}
