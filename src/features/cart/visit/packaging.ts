// The choice of packaging is priced with the cart, and left with the service.
import { couponAndPackaging } from '@/core/api/cart';
import { type AppliedCoupon, COUPON_TYPE } from '@/core/records/cart';
import { ActionCreators, selectAccessToken, selectCartId, selectSlot } from '@/store';
import type { CartVisit } from './CartVisit';
import { lock } from './feedback';
import { appliedCoupon } from './requests';

export function selectPrice(visit: CartVisit, value: number): void {
  const { store, state } = visit;
  if (value === state.now.packagingCharge || visit.isOrdering) return;
  // First, since the request takes it from here.
  state.set({ packagingCharge: value });
  store.dispatch(ActionCreators.savePackageCharge(value));
  lock(visit);
  visit.callNewCartValidationApi({ packagingCharge: value });
}

export function savePackaging(visit: CartVisit, packaging: number): void {
  saveCouponAndPackaging(visit, appliedCoupon(visit), packaging);
}

export function saveCouponAndPackaging(
  { store, state }: CartVisit,
  coupon?: AppliedCoupon,
  packaging = state.now.packagingCharge ?? 0,
): void {
  const now = store.getState();
  const body = {
    frontend_cart_id: selectCartId(now),
    slot_id: selectSlot(now)?.id,
    coupon_code: coupon?.coupon ?? '',
    discount: coupon?.coupon_type === COUPON_TYPE.discount ? coupon.discount : 0,
    packaging,
  };
  void couponAndPackaging({ accessToken: selectAccessToken(now), body });
}
