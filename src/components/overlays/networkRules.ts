// What a change of the network means for the banner and for the feed.
import { NO_INTERNET, SLOW_INTERNET } from '@/core/config/AppTexts';
import { readRemoteValue } from '@/core/config/remoteConfig';
import type { NetworkState } from '@/platform/network';
import { ActionCreators } from '@/store';

export interface BannerState {
  isOffline: boolean;
  /** `null` until the phone knows. */
  isInternetRechable: boolean | null;
}

/** The next state of the banner, and what the store is told. `refreshing`: a reload of the feed is asked for already. */
export function afterNetworkChange(banner: BannerState, network: NetworkState, refreshing: boolean) {
  const isConnected = Boolean(network.isConnected);
  const reachable = network.isInternetReachable;

  if (isConnected === banner.isOffline) {
    return {
      banner: { isOffline: !isConnected, isInternetRechable: reachable },
      actions: [
        ActionCreators.shouldRefreshFeed({
          shouldRefreshFeed: isConnected || refreshing,
          isFromNetInfo: isConnected,
        }),
      ],
    };
  }
  if (isConnected && reachable !== banner.isInternetRechable) {
    return {
      banner: { isOffline: false, isInternetRechable: reachable },
      actions: [
        ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: Boolean(reachable) }),
        ActionCreators.setInternetState(Boolean(reachable)),
      ],
    };
  }
  return { banner, actions: [] };
}

export function bannerTexts(): { offline: string; slow: string } {
  const texts = readRemoteValue<{ no_internet_txt?: string; slow_internet_txt?: string }>(
    'internet_const',
    {},
  );
  return { offline: texts.no_internet_txt || NO_INTERNET, slow: texts.slow_internet_txt || SLOW_INTERNET };
}
