import NetInfo from '@react-native-community/netinfo';
import { watchReach } from './reach';

/** `null` means that the phone doesn't know yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

/**
 * Tells the state of the network soon, and then each change. Returns the way to stop.
 * A phone judges the internet by an address of its maker's. Where that one doesn't answer, the API root is asked.
 */
export function watchNetwork(apiRoot: string, listener: (state: NetworkState) => void): () => void {
  let stopAsking = () => {};
  const stop = NetInfo.addEventListener(({ isConnected, isInternetReachable }) => {
    stopAsking();
    if (!isConnected || isInternetReachable) return listener({ isConnected, isInternetReachable });
    stopAsking = watchReach(apiRoot, (answers) => listener({ isConnected, isInternetReachable: answers }));
  });
  return () => {
    stopAsking();
    stop();
  };
}

/** Calls once the connection is back. Returns the way to stop. */
export function onNetworkReturn(listener: () => void): () => void {
  // The first answer tells how things are, not that they have changed.
  let wasConnected: boolean | null = true;
  return NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected && !wasConnected) listener();
    wasConnected = isConnected;
  });
}
