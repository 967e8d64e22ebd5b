import type { NetworkState } from './network';
import { watchReach } from './reach';

/**
 * Tells the state of the network soon, and then each change. Returns the way to stop.
 * A browser calls a machine "offline" that reaches no other one, also when the service runs on that very
 * machine. So while it says offline, the API root is asked, and any answer means connected.
 */
export function watchNetwork(apiRoot: string, listener: (state: NetworkState) => void): () => void {
  let last: boolean | undefined;
  let stopAsking = () => {};

  const tell = (connected: boolean) => {
    if (connected === last) return;
    last = connected;
    listener({ isConnected: connected, isInternetReachable: connected });
  };

  const check = () => {
    stopAsking();
    if (navigator.onLine) tell(true);
    else stopAsking = watchReach(apiRoot, tell);
  };

  check();
  window.addEventListener('online', check);
  window.addEventListener('offline', check);
  return () => {
    stopAsking();
    window.removeEventListener('online', check);
    window.removeEventListener('offline', check);
  };
}

/** Calls once the connection is back. Returns the way to stop. */
export function onNetworkReturn(listener: () => void): () => void {
  window.addEventListener('online', listener);
  return () => window.removeEventListener('online', listener);
}
