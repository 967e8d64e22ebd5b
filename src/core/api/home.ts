// What Home asks at each start: these come with its first page, all other operations later.
import type { AddressDetail, AgentDetail } from '../records/address';
import type { AovCouponData, DeliverySlot } from '../records/cart';
import type { AppUpdate } from '../records/config';
import type { FeedPage } from '../records/feed';
import type { DrawerData } from '../records/menu';
import type { ProductItem } from '../records/product';
import type { SubscriptionConstants } from '../records/subscription';
import type { WalletDetail } from '../records/wallet';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, given } from './call';
import type { Caller, Id, Point, Token } from './types';

/**
 * The token is called `userAccessToken` here, unlike in the other operations. There are no
 * defaults for the point: without one, page 1 is asked as
 * `?version=1&page=1&latitude=&longitude=`.
 */
export const feedApi = (
  { userAccessToken, latitude, longitude }: Point & { userAccessToken?: Token },
  page: number,
) => get<FeedPage>(ApiEndpoints.feedApiEndPoint, userAccessToken, { version: 1, page, latitude, longitude });

/**
 * `given` leaves out coordinates that are missing, so without a point the path goes out with no
 * query at all, where `feedApi` would send empty values.
 */
export const getSearchFeedId = ({ accessToken, latitude, longitude }: Caller & Point) =>
  get<{ mini_feed_id: Id }>(ApiEndpoints.searcFeedIdEp, accessToken, given({ latitude, longitude }));

export const fetchFlashDealShareDataRequest = (token: Token) =>
  get<{ flash_share_msg: string; flash_deeplink: string }>(ApiEndpoints.flashDealShareDataEP, token);

/** What to buy once the membership's share of a product is used up. */
export const fetchNormalProduct = ({ accessToken, id }: Caller & { id: Id }) =>
  get<{
    /**
     * These four fields lie at the top of the answer; there is no `data` around them.
     */
    normal_product: ProductItem;
    is_membership_product: boolean;
    title: string;
    sub_title: string;
  }>(ApiEndpoints.productInfoEP, accessToken, { prod_id: id });

export const fetchDrawerData = (token: Token) => get<DrawerData>(ApiEndpoints.drawerDataApi, token);

/**
 * The version travels in a POST body, nested in `update_info`. The call only asks whether there is
 * an update, so `ask` allows it to be repeated.
 */
export const fetchAppVersionUpdate = ({
  accessToken,
  body,
}: Caller & { body: { update_info: { version_code: number; client: string } } }) =>
  ask<AppUpdate>(ApiEndpoints.appVersionEndPoint, accessToken, body);

export const fetchWalletDetails = (token: Token) =>
  get<{ data: WalletDetail }>(ApiEndpoints.walletDetailEP, token);

/**
 * The token chooses the path: with one it is `kelvo/slot/info/v5`, without one the public
 * `kelvo/slot/info/v2`. An empty string counts as no token, both here and in the headers, so path
 * and headers agree.
 */
export const fetchSlot = ({ data: { accessToken }, latitude, longitude }: Point & { data: Caller }) =>
  get<{ data: { slots: DeliverySlot[] } }>(
    accessToken ? ApiEndpoints.fetchSlotEndPoint : ApiEndpoints.fetchPublicSlotEndPoint,
    accessToken,
    { latitude, longitude },
  );

/** What a larger order would save. */
export const getAovCoupon = ({
  accessToken,
  cartValue,
  slotId,
}: Caller & { cartValue: number; slotId?: Id | null }) =>
  get<{ data: AovCouponData }>(ApiEndpoints.fetchAovCouponEndPoint, accessToken, {
    cart_value: cartValue,
    slot_id: slotId,
  });

/**
 * The address record is typed as the answer itself, while `fetchAgentDetails` finds its record
 * under `data`. Callers have to unpack the two differently.
 */
export const fetchAddressDetails = (token: Token) =>
  get<AddressDetail>(ApiEndpoints.fetchAddressDetailEP, token);

export const fetchAgentDetails = (token: Token) =>
  get<{ data: AgentDetail }>(ApiEndpoints.fetchAgentDetailEP, token);

export const subscriptionConstantsApi = (token: Token) =>
  get<SubscriptionConstants>(ApiEndpoints.subscriptionConstantApi, token);
