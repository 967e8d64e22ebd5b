// The server-driven feeds: Home, the mini feeds, and what the search page begins with.
import type { FeedPage, UspPage } from '../records/feed';
import { ApiEndpoints } from './ApiEndpoints';
import { get, getOnce, given } from './call';
import type { ApiResponse, Caller, Id, Point, Token } from './types';

export const feedApi = (
  { userAccessToken, latitude, longitude }: Point & { userAccessToken?: Token },
  page: number,
) =>
  withoutGaps(
    get<FeedPage>(ApiEndpoints.feedApiEndPoint, userAccessToken, { version: 1, page, latitude, longitude }),
  );

export const miniFeedApi = ({
  accessToken,
  miniFeedId,
  page = 1,
  latitude = 0,
  longitude = 0,
}: Caller & Point & { miniFeedId: Id; page?: number }) =>
  withoutGaps(
    get<FeedPage>(ApiEndpoints.miniFeedApiEndPoint, accessToken, {
      feed_id: miniFeedId,
      page,
      latitude,
      longitude,
    }),
  );

export const searchFeedApi = ({
  accessToken,
  searchFeedId,
  page = 1,
  latitude = 0,
  longitude = 0,
  clearRecentSearch = false,
}: Caller & Point & { searchFeedId: Id; page?: number; clearRecentSearch?: boolean }) =>
  withoutGaps(
    (clearRecentSearch ? getOnce : get)<FeedPage>(ApiEndpoints.miniFeedApiEndPoint, accessToken, {
      feed_id: searchFeedId,
      page,
      latitude,
      longitude,
      clear_recent_search_widget: clearRecentSearch ? 1 : 0,
    }),
  );

/** Whoever reads a feed can count on each record in it: empty entries are left out. */
async function withoutGaps(asked: Promise<ApiResponse<FeedPage>>): Promise<ApiResponse<FeedPage>> {
  const answer = await asked;
  const widgets = answer.data?.widget_list?.filter(Boolean);
  for (const { data } of widgets ?? []) {
    if (Array.isArray(data?.items)) Object.assign(data, { items: data.items.filter(Boolean) });
  }
  return widgets ? { ...answer, data: { ...answer.data, widget_list: widgets } } : answer;
}

export const getSearchFeedId = ({ accessToken, latitude, longitude }: Caller & Point) =>
  get<{ mini_feed_id: Id }>(ApiEndpoints.searcFeedIdEp, accessToken, given({ latitude, longitude }));

/** The brand's story. */
export const getUspApi = (token: Token) => get<{ data: UspPage }>(ApiEndpoints.fetchUspApi, token);

export const fetchFlashDealShareDataRequest = (token: Token) =>
  get<{ flash_share_msg: string; flash_deeplink: string }>(ApiEndpoints.flashDealShareDataEP, token);
