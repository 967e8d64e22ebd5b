// The customer's first page, which is asked for while the code that will draw it is still being read.
import { feedApi } from '@/core/api/home';
import { getLatLong } from '@/core/deliveryPoint';
import type { FeedPage } from '@/core/records/feed';
import { session } from '@/core/state/session';
import { UserDataHolder } from '@/core/UserDataHolder';
import { type Store, selectAccessToken, selectUser, selectUserLocation } from '@/store';
import { identifyDevice } from './start/identity';

let early: Promise<FeedPage> | undefined;

/** Only with what the last run left in the store. */
export function askEarly(store: Store): void {
  if (!selectAccessToken(store.getState())) return;
  applyStoredData(store);
  identifyDevice(store);
  early = askForPage(store, 1);
}

export function isAskedEarly(): boolean {
  return early !== undefined;
}

/** The page that was asked for early; a second visit to Home has to ask again. */
export function takeEarly(): Promise<FeedPage> | undefined {
  const page = early;
  early = undefined;
  return page;
}

export function askForPage(store: Store, page: number): Promise<FeedPage> {
  const now = store.getState();
  return feedApi({ userAccessToken: selectAccessToken(now), ...getLatLong(selectUserLocation(now)) }, page);
}

export function applyStoredData(store: Store): void {
  session.userTokenData = selectUser(store.getState());
  const { enable_http_client } = store.getState().appReducer;
  UserDataHolder.enable_http_client = { ...UserDataHolder.enable_http_client, ...enable_http_client };
}
