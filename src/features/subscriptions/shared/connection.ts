// Whether there is a connection. All screens of this feature share one watcher, since each asks the service now and then.
import { showError } from '@/components/overlays/showError';
import { NO_INTERNET } from '@/core/config/AppTexts';
import { getBaseURL } from '@/core/config/AppUrls';
import { useWatched, watched } from '@/core/state/watched';
import { watchNetwork } from '@/platform/network';
import type { Store } from '@/store';

/** Null until the phone has told it. */
const connection = watched<{ isConnected: boolean | null }>({ isConnected: null });

let followers = 0;
let stopWatching = () => {};

/**
 * Calls back as soon as there is a connection, and whenever it has returned; `onlyReturns`: not the first time, since
 * its caller has begun already. Returns the way to stop.
 */
export function whenConnected(callBack: () => void, onlyReturns = false): () => void {
  let before = onlyReturns ? true : null;
  const follow = () => {
    const { isConnected } = connection.now;
    if (isConnected === null || isConnected === before) return;
    before = isConnected;
    if (isConnected) callBack();
  };
  const stop = connection.subscribe(follow);
  followers += 1;
  if (followers === 1) {
    stopWatching = watchNetwork(getBaseURL(), ({ isConnected }) => connection.set({ isConnected }));
  } else follow();
  return () => {
    stop();
    followers -= 1;
    if (followers > 0) return;
    stopWatching();
    connection.set({ isConnected: null });
  };
}

export const isOffline = (): boolean => connection.now.isConnected === false;
export const useIsOffline = (): boolean => useWatched(connection, isOffline);

/** True when a tap has to wait for the connection; the customer is told so. */
export function refusesOffline(store: Store): boolean {
  if (isOffline()) showError(store, NO_INTERNET);
  return isOffline();
}
