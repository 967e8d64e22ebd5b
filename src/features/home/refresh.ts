// What Home brings up to date when it comes to the front again, from another screen or from the background.
import { readRemoteValue } from '@/core/config/remoteConfig';
import { currentRouteName } from '@/core/navigation';
import { session } from '@/core/state/session';
import { timeSince } from '@/core/time';
import { closeRewardModal } from '@/features/product/popups';
import { watchAppState } from '@/platform/appState';
import { ActionCreators, selectAccessToken, selectUserLocation } from '@/store';
import { loadLoginData } from '@/store/configuration';
import { callClearCartApi } from './delivery/cartChecks';
import { getCouponData, getCurrentSlot } from './delivery/slots';
import { reloadFeedWhenAsked } from './feed/reloads';
import { loadLogin } from './guests';
import type { HomeVisit } from './HomeVisit';
import { takeInboxMessages } from './links/inbox';
import { closeCancelDailyMembershipPopup } from './popups/membership';

export function onFocus(home: HomeVisit): void {
  const { store, state } = home;
  home.homeWasFocused = true;
  onFocusReloadHome(home);
  state.set({ isInFocus: true });
  // The screen that was in front may have asked for it.
  reloadFeedWhenAsked(home);
  callClearCartApi(home);

  const { refreshForCartTimestamp } = store.getState().localReducer;
  if (refreshForCartTimestamp !== 0 && timeSince(refreshForCartTimestamp) > refreshTime()) {
    store.dispatch(ActionCreators.shouldRefreshFeed());
    store.dispatch(ActionCreators.setRefreshForCartTimestamp(0));
  }
  void takeInboxMessages(home);
}

export function onBlur(home: HomeVisit): void {
  home.homeBlurred = true;
  closeRewardModal(home.store);
  home.state.set({ isInFocus: false });
}

/** Returns the way to stop. */
export function setAppStateListener(home: HomeVisit): () => void {
  const { store } = home;
  return watchAppState((now) => {
    if (now === 'background') {
      store.dispatch(ActionCreators.setRefreshTimestamp(Date.now()));
      return;
    }
    if (timeSince(store.getState().localReducer.refreshTimestamp) > refreshTime()) {
      const why = { shouldRefreshFeed: false, isFromNetInfo: false, isFromBackground: true };
      store.dispatch(ActionCreators.shouldRefreshFeed(why));
    }
    // Its question names money for the days that are left, and by now they may be fewer.
    closeCancelDailyMembershipPopup(home);
    if (currentRouteName() === 'Home') onFocusReloadHome(home);
    void takeInboxMessages(home);
  });
}

function onFocusReloadHome(home: HomeVisit): void {
  const { store } = home;
  const accessToken = selectAccessToken(store.getState());
  if (accessToken) store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  getCouponData(home);
  if (accessToken || selectUserLocation(store.getState()) || session.loginToHomeNav.isGuest) {
    getCurrentSlot(home);
  } else loadLogin(home);
}

/** After so many milliseconds, the feed is old. */
function refreshTime(): number {
  return Number(readRemoteValue('refresh_time', 0)) || 600_000;
}

export function sendToLogin(home: HomeVisit): void {
  home.homeBlurred = true;
  void loadLoginData(home.store);
  loadLogin(home);
}
