// What Home's first page asks: these come with it, all other operations later.
import type { FeedPage } from '../records/feed';
import type { ProductItem } from '../records/product';
import { ApiEndpoints } from './ApiEndpoints';
import { get, given } from './call';
import type { ApiResponse, Caller, Id, Point, Token } from './types';

export const feedApi = (
  { userAccessToken, latitude, longitude }: Point & { userAccessToken?: Token },
  page: number,
) =>
  withoutGaps(
    get<FeedPage>(ApiEndpoints.feedApiEndPoint, userAccessToken, { version: 1, page, latitude, longitude }),
  );

/** Whoever reads a feed can count on each record in it: empty entries are left out. */
export async function withoutGaps(asked: Promise<ApiResponse<FeedPage>>): Promise<ApiResponse<FeedPage>> {
  const answer = await asked;
  const widgets = answer.data?.widget_list?.filter(Boolean);
  for (const { data } of widgets ?? []) {
    if (Array.isArray(data?.items)) Object.assign(data, { items: data.items.filter(Boolean) });
  }
  return widgets ? { ...answer, data: { ...answer.data, widget_list: widgets } } : answer;
}

export const getSearchFeedId = ({ accessToken, latitude, longitude }: Caller & Point) =>
  get<{ mini_feed_id: Id }>(ApiEndpoints.searcFeedIdEp, accessToken, given({ latitude, longitude }));

export const fetchFlashDealShareDataRequest = (token: Token) =>
  get<{ flash_share_msg: string; flash_deeplink: string }>(ApiEndpoints.flashDealShareDataEP, token);

/** What to buy once the membership's share of a product is used up. */
export const fetchNormalProduct = ({ accessToken, id }: Caller & { id: Id }) =>
  get<{
    normal_product: ProductItem;
    is_membership_product: boolean;
    title: string;
    sub_title: string;
  }>(ApiEndpoints.productInfoEP, accessToken, { prod_id: id });
