// What Home's first page asks: these come with it, all other operations later.
import type { FeedPage } from '../records/feed';
import type { ProductItem } from '../records/product';
import { ApiEndpoints } from './ApiEndpoints';
import { get, given } from './call';
import type { Caller, Id, Point, Token } from './types';

export const feedApi = (
  { userAccessToken, latitude, longitude }: Point & { userAccessToken?: Token },
  page: number,
) => get<FeedPage>(ApiEndpoints.feedApiEndPoint, userAccessToken, { version: 1, page, latitude, longitude });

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
