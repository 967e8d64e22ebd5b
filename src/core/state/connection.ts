// Whether there is a connection. Those who ask here share one watcher, since it asks the service now and then.
import { useEffect } from 'react';
import { watchNetwork } from '@/platform/network';
import { getBaseURL } from '../config/AppUrls';
import { useWatched, watched } from './watched';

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

/** For handlers of a screen that follows the connection by one of the others here. */
export const isOffline = (): boolean => connection.now.isConnected === false;

export function useIsOffline(): boolean {
  useEffect(() => whenConnected(() => {}), []);
  return useWatched(connection, isOffline);
}
