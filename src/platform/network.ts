import NetInfo from '@react-native-community/netinfo';

/** `null` means that the phone doesn't know yet. */
export interface NetworkState {
  isConnected: boolean | null;
  isInternetReachable: boolean | null;
}

/** Tells the state of the network soon, and then each change. Returns the way to stop. */
export function watchNetwork(_apiRoot: string, listener: (state: NetworkState) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ isConnected, isInternetReachable }),
  );
}
