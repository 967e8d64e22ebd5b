// The server-driven feeds: Home, the mini feeds, and what the search page begins with.
import type { FeedPage, UspPage } from '../records/feed';
import { ApiEndpoints } from './ApiEndpoints';
import { get, getOnce, given } from './call';
import type { Caller, Id, Point, Token } from './types';

export const feedApi = (
  { userAccessToken, latitude, longitude }: Point & { userAccessToken?: Token },
  page: number,
) => get<FeedPage>(ApiEndpoints.feedApiEndPoint, userAccessToken, { version: 1, page, latitude, longitude });

export const miniFeedApi = ({
  accessToken,
  miniFeedId,
  page = 1,
  latitude = 0,
  longitude = 0,
}: Caller & Point & { miniFeedId: Id; page?: number }) =>
  get<FeedPage>(ApiEndpoints.miniFeedApiEndPoint, accessToken, {
    feed_id: miniFeedId,
    page,
    latitude,
    longitude,
  });

export const searchFeedApi = ({
  accessToken,
  searchFeedId,
  page = 1,
  latitude = 0,
  longitude = 0,
  clearRecentSearch = false,
}: Caller & Point & { searchFeedId: Id; page?: number; clearRecentSearch?: boolean }) =>
  (clearRecentSearch ? getOnce : get)<FeedPage>(ApiEndpoints.miniFeedApiEndPoint, accessToken, {
    feed_id: searchFeedId,
    page,
    latitude,
    longitude,
    clear_recent_search_widget: clearRecentSearch ? 1 : 0,
  });

export const getSearchFeedId = ({ accessToken, latitude, longitude }: Caller & Point) =>
  get<{ mini_feed_id: Id }>(ApiEndpoints.searcFeedIdEp, accessToken, given({ latitude, longitude }));

/** The brand's story. */
export const getUspApi = (token: Token) => get<{ data: UspPage }>(ApiEndpoints.fetchUspApi, token);

export const fetchFlashDealShareDataRequest = (token: Token) =>
  get<{ flash_share_msg: string; flash_deeplink: string }>(ApiEndpoints.flashDealShareDataEP, token);
