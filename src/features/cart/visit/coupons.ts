// The order's coupon. The customer asks for one by having the cart priced with its code; the one on the bill counts.
import { getCartCoupon } from '@/core/api/cart';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import {
  type AppliedCoupon,
  type CartCoupon,
  type CartValidationResponse,
  type CouponResponse,
  EXCEPTION,
} from '@/core/records/cart';
import { ActionCreators, selectAccessToken, selectCart, selectIsCartLocked, selectSlot } from '@/store';
import type { CartVisit } from './CartVisit';
import { reportCouponFailure, reportCouponSuccess } from './events';
import { lock } from './feedback';
import { saveCouponAndPackaging } from './packaging';
import { appliedCoupon } from './requests';

type Refusal = Pick<CartValidationResponse, 'error' | 'data' | 'cart_response'>;

export async function getCartCouponData(visit: CartVisit): Promise<void> {
  const { store, state } = visit;
  const now = store.getState();
  const accessToken = selectAccessToken(now);
  const slotId = selectSlot(now)?.id;
  if (!accessToken || !slotId) return;
  const { data = null } = await getCartCoupon(accessToken, selectCart(now).cartValue ?? 0, slotId);
  if (visit.isOver) return;
  // The service's record of this cart begins without a coupon.
  if (data && !state.now.cartCouponList) saveCouponAndPackaging(visit);
  state.set({ cartCouponList: data });
}

export function getCouponListing({ store }: CartVisit): void {
  const now = store.getState();
  const data = { slot_id: selectSlot(now)?.id, total_amount: selectCart(now).cartValue ?? 0 };
  store.dispatch(ActionCreators.getCouponList({ accessToken: selectAccessToken(now), data }));
}

/** A card was tapped. */
export function couponPressed(visit: CartVisit, { id, coupon_code }: CartCoupon): void {
  const applied = appliedCoupon(visit);
  if (applied?.id === id) return;
  // What the service has put in by itself has to be taken off first.
  ask(visit, applied?.referral_coupon_auto_applied ? '' : coupon_code);
}

/** A code was typed. Without one the cart is checked as it is. */
export const applyTypedCode = (visit: CartVisit, code: string) => ask(visit, code || undefined);

export function removeCoupon(visit: CartVisit): void {
  const { store } = visit;
  if (appliedCoupon(visit)?.referral_coupon_flag) {
    store.dispatch(ActionCreators.setReferralCouponRemoved(true));
  }
  store.dispatch(ActionCreators.clearCoupon());
  ask(visit, '');
}

function ask(visit: CartVisit, couponCode: string | undefined): void {
  const { store, state } = visit;
  const isAsked = selectIsCartLocked(store.getState()) && state.now.wish.couponCode === couponCode;
  if (visit.isOrdering || isAsked) return;
  lock(visit);
  visit.callNewCartValidationApi({ couponCode });
}

export function showModal({ state }: CartVisit, showCouponModal: boolean): void {
  state.set({ showCouponModal, ...(showCouponModal && { couponRefusal: null }) });
}

/** The typed code has changed: what was said of the last one, or is still to be said, means nothing any more. */
export function customCoupon(visit: CartVisit): void {
  if (visit.state.now.wish.couponCode) {
    visit.callNewCartValidationApi({ couponCode: undefined });
  }
  visit.state.set({ couponRefusal: null });
}

/** The service refuses a code by an error, or inside a cart that it has priced all the same. */
export function refusesCoupon({ error, data }: Refusal): boolean {
  return error ? error.code === EXCEPTION.CouponExp : Boolean(data?.coupon_response?.error);
}

/** Whether the cart is checked once more, since the refusal leaves no bill that is right. */
export function checksAgain(visit: CartVisit, refusal: Refusal): boolean {
  const { couponCode } = visit.state.now.wish;
  const applied = appliedCoupon(visit);
  if (!applied) return false;
  if (couponCode && couponCode !== applied.coupon) {
    // Another code was refused, and the cart that came with that is without any. The coupon on the bill stays.
    visit.callNewCartValidationApi({ couponCode: undefined });
  } else if (couponCode === undefined && !refusal.cart_response && !refusal.data) {
    // The cart has become too small for its own coupon, which would now stand in the way of every change.
    visit.callNewCartValidationApi({ couponCode: '' });
  } else return false;
  couponRefused(visit, refusal);
  return true;
}

export function couponRefused(visit: CartVisit, { error, cart_response, data }: Refusal): void {
  const verdict = (cart_response ?? data)?.coupon_response?.error;
  visit.state.set({
    couponRefusal: {
      coupon_code: verdict?.coupon_code ?? error?.coupon_code,
      message: verdict?.message || error?.message || COMMON_ERROR,
    },
  });
  // The reports count the refused cart and the refused coupon.
  if (error) reportCouponFailure(error);
  if (verdict) reportCouponFailure(verdict);
}

/** After a priced answer. `asked`: the code that the customer waits for. */
export function followCoupon(visit: CartVisit, before?: AppliedCoupon, asked?: string): void {
  const applied = appliedCoupon(visit);
  if (applied?.coupon !== before?.coupon || applied?.discount !== before?.discount) {
    saveCouponAndPackaging(visit, applied);
  }
  if (!asked || !applied) return;
  reportCouponSuccess(applied);
  visit.state.set({ showCouponModal: false });
}

/** Why an order was refused for its coupon, in the coupon's own words if there are any. */
export function refusedCoupon({ store, state }: CartVisit): CouponResponse {
  const { errorPopuUpTitle: title, errorMsg: message } = state.now;
  const verdict = store.getState().checkoutReducer.confirmCheckout?.cart_response?.coupon_response;
  if (verdict?.success) return verdict;
  const { error } = verdict ?? {};
  return { success: false, error: { title: error?.title || title, message: error?.message || message } };
}

/** The next try is without the coupon, and the bill has to say so before it. */
export function couponContinueClick(visit: CartVisit): void {
  const { store, state } = visit;
  state.set({ showCartCouponErr: false });
  store.dispatch(ActionCreators.clearCoupon());
  store.dispatch(ActionCreators.clearPlaceOrder());
  ask(visit, '');
}
