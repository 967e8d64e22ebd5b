import { expect, test } from 'vitest';
import { afterNetworkChange, type BannerState } from './networkRules';

const online = { isOffline: false, isInternetRechable: true };
const offline = { isOffline: true, isInternetRechable: false };
const limited = { isOffline: false, isInternetRechable: false };
const unknown = { isOffline: false, isInternetRechable: null };

const refresh = (shouldRefreshFeed: boolean, isFromNetInfo: boolean) => ({
  type: 'SHOULD_REFRESH_FEED',
  payload: { shouldRefreshFeed, isFromNetInfo },
});
const reachable = (payload: boolean) => ({ type: 'SET_INTERNET_STATE', payload });

test.each<[string, BannerState, [boolean | null, boolean | null], boolean, BannerState, object[]]>([
  // what happens             before   connected, reachable  refreshing  after  the store hears
  ['nothing changes', online, [true, true], false, online, []],
  ['flight mode', online, [false, false], false, offline, [refresh(false, false)]],
  ['flight mode during a reload', online, [false, false], true, offline, [refresh(true, false)]],
  ['still offline', offline, [false, false], false, offline, []],
  ['back, reach not known yet', offline, [true, null], false, unknown, [refresh(true, true)]],
  ['back and reachable', offline, [true, true], false, online, [refresh(true, true)]],
  ['the reach becomes known', unknown, [true, true], false, online, [refresh(true, true), reachable(true)]],
  ['Wi-Fi without internet', online, [true, false], false, limited, [refresh(true, false), reachable(false)]],
  [
    'the phone knows nothing yet',
    online,
    [null, null],
    false,
    { ...offline, isInternetRechable: null },
    [refresh(false, false)],
  ],
])('%s', (_name, before, [isConnected, isInternetReachable], refreshing, after, actions) => {
  expect(afterNetworkChange(before, { isConnected, isInternetReachable }, refreshing)).toEqual({
    banner: after,
    actions,
  });
});
