// Who wants the feed to load again says so in the store: another screen, the returning network, or Home itself after
// a long time in the background.
import { ActionCreators, selectAccessToken } from '@/store';
import { getCurrentSlot } from '../delivery/slots';
import type { HomeVisit } from '../HomeVisit';

export function reloadFeedWhenAsked(home: HomeVisit): void {
  const { store, state, feed } = home;
  const { shouldRefreshFeed, isFromNetInfo, isFromBackground } = store.getState().localReducer;
  // Without the network's return there is no hurry: it waits until Home can be seen.
  const isAsked = isFromNetInfo || isFromBackground || (shouldRefreshFeed && state.now.isInFocus);
  if (!isAsked) return;

  const accessToken = selectAccessToken(store.getState());
  store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: false, isFromNetInfo: false }));
  if (isFromBackground) feed.pages.clear();
  // At once, not when the customer has begun to look at what is there.
  else if (!isFromNetInfo) feed.toTop();
  feed.reload();
  if (accessToken && !isFromBackground) store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  if (!isFromNetInfo) store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  // Another place may have been saved just when the connection broke: with the slot comes what is true now.
  else getCurrentSlot(home);
}
