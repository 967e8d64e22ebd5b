// The cart: prices, coupons, preferences, and the order.
import type { SuggestionAnswer } from '../records/browse';
import type {
  CartCouponList,
  CartSnapshot,
  CartValidationRequest,
  CartValidationResponse,
  CheckoutItem,
  CouponAndPackagingBody,
  PreferenceUpdateBody,
} from '../records/cart';
import type { ConfirmCheckout, OrderSuccessPreferences } from '../records/order';
import type { ProductItem } from '../records/product';
import type { UserTokenResult } from '../records/session';
import { ApiEndpoints } from './ApiEndpoints';
import { ask, get, post, withId } from './call';
import type { Caller, Id, Token } from './types';

/**
 * A POST that only checks the cart, so it goes through `ask`: `call` gets no repeat count and
 * leaves that to `request`. The screen goes into the address, as `?screen=2` for screen 2, and the
 * cart into the body.
 */
export const cartValidationApi = ({
  accessToken,
  screen,
  body,
}: Caller & { screen: number; body: CartValidationRequest }) =>
  ask<CartValidationResponse>(ApiEndpoints.newCartValidationApi, accessToken, body, { screen });

/**
 * Takes the same input as `cartValidationApi`, but through `post`, which passes 0 repeats: a
 * request that places an order must not go out a second time by itself.
 */
export const fetchConfirmCheckout = ({
  accessToken,
  screen,
  body,
}: Caller & { screen: number; body: CartValidationRequest }) =>
  post<ConfirmCheckout>(ApiEndpoints.placeOrderEndPoint, accessToken, body, { screen });

/** Leaves a copy of the cart with the service. */
export const fetchCartIdRequest = ({
  accessToken,
  items,
  slot_id,
  cart_id,
  coupon_code,
}: Caller & CartSnapshot) =>
  post(ApiEndpoints.fetchCartIdEndPoint, accessToken, {
    items,
    slot_id,
    cart_id,
    ...(coupon_code && { coupon_code }),
  });

/**
 * No answer type is named here, so a caller that wants to read fields of the answer must first
 * give `post` one.
 */
export const couponAndPackaging = ({ accessToken, body }: Caller & { body: CouponAndPackagingBody }) =>
  post(ApiEndpoints.kelvoCartSave, accessToken, body);

/** Whether this cart was ordered already. */
export const clearCartApi = ({ accessToken, cartId }: Caller & { cartId: Id | null | undefined }) =>
  get<{ is_cart_order_placed: boolean }>(ApiEndpoints.clearCartEP, accessToken, { cart_id: cartId });

/** The cart that a link hands over, with a product for every piece, and the customer whose it is. */
export const generateCartData = (token: Token, cart_id: Id) =>
  get<{ data: ProductItem[]; user_context: UserTokenResult; is_new: boolean }>(
    withId(ApiEndpoints.generateCart, cart_id, ''),
    token,
  );

/**
 * The body is turned into JSON as a whole, so the list in `item_ids` is encoded twice and arrives
 * as a string: `{"item_ids":"[1,2]"}`, not as an array.
 */
export const getRecommendedSuggestions = (
  token: Token,
  /** `item_ids`: a list as JSON text. */
  body: { slot_id?: Id | null; item_ids: string; cart_id?: Id | null },
) => ask<SuggestionAnswer>(ApiEndpoints.fetchSuggestionsEndPoint, token, body);

// Coupons

export const getCartCoupon = (token: Token, cart_value: number, slot_id?: Id | null) =>
  get<{ data: CartCouponList }>(ApiEndpoints.couponListNewEndPoint, token, { cart_value, slot_id });

/**
 * Asks the same path as `getCartCoupon`, but names the amount `total_amount` instead of
 * `cart_value`. A missing slot is still sent, as an empty value: `?slot_id=&total_amount=250`.
 */
export const fetchCouponList = ({
  accessToken,
  data: { slot_id, total_amount },
}: Caller & { data: { slot_id?: Id | null; total_amount: number } }) =>
  get(ApiEndpoints.couponListNewEndPoint, accessToken, { slot_id, total_amount });

// Preferences of the delivery

/** Each screen has an answer of its own. */
export const fetchDeliveryPreferenceData = <Data>({
  accessToken,
  screenType,
}: Caller & { screenType: number }) =>
  get<{ data: Data }>(ApiEndpoints.slotDeliveryPreferenceApi, accessToken, { screen_type: screenType });

export const fetchOrderSuccessPrefData = (token: Token) =>
  get<{ data: OrderSuccessPreferences }>(ApiEndpoints.orderSuccessPref, token);

/**
 * Writes to the path that `fetchOrderSuccessPrefData` reads; only the method tells the two apart.
 */
export const updateOrderSuccessPrefData = ({ accessToken, body }: Caller & { body: PreferenceUpdateBody }) =>
  post(ApiEndpoints.orderSuccessPref, accessToken, body);

/**
 * Except for `accessToken`, which travels as a header, the fields here are the body of the
 * checkout under these very names. Renaming one changes what is sent.
 */
interface CheckoutRequest extends Caller {
  items: CheckoutItem[];
  slot_id: Id;
  payment_mode: Id;
  pkg_charge: number;
  reward_bonus: number;
  delivery_charge: number;
  is_first_time: boolean;
  coupon_code?: string;
  /**
   * Counts only together with a coupon code; without one it is dropped.
   */
  coupon_validate?: boolean;
}

/**
 * The rest pattern takes the token and the coupon out and sends what is left, so a field added to
 * `CheckoutRequest` reaches the body without a change here. With `coupon_code: ''` and
 * `coupon_validate: true`, neither key is sent.
 */
export const fetchProceedToCheckout = ({
  accessToken,
  coupon_code,
  coupon_validate,
  ...checkout
}: CheckoutRequest) =>
  post(ApiEndpoints.fetchProceedCheckoutEndPoint, accessToken, {
    ...checkout,
    ...(coupon_code && { coupon_code, coupon_validate }),
  });
