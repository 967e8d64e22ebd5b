// The feeds beyond Home's: the mini feeds, what the search page begins with, and the brand's story.
import type { FeedPage, UspPage } from '../records/feed';
import { ApiEndpoints } from './ApiEndpoints';
import { get, getOnce } from './call';
import type { Caller, Id, Point, Token } from './types';

/**
 * The defaults replace only `undefined`. Without a point the query ends in
 * `latitude=0&longitude=0`, while a null would go out as an empty value.
 */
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

/**
 * Reads the same path as `miniFeedApi`. Clearing the recent searches changes something, so that
 * call goes through `getOnce`; a plain read may be repeated. The flag is sent either way, as 1 or
 * 0.
 */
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

/** The brand's story. */
export const getUspApi = (token: Token) => get<{ data: UspPage }>(ApiEndpoints.fetchUspApi, token);
