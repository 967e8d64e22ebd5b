// The delivery slot, and the coupons that go with it.
import { getLatLong } from '@/core/deliveryPoint';
import type { DeliverySlot } from '@/core/records/cart';
import { ActionCreators, selectAccessToken, selectCart, selectUserLocation } from '@/store';
import type { HomeVisit } from '../HomeVisit';

/** A guest has none. */
export function getCurrentSlot({ store }: HomeVisit): void {
  const accessToken = selectAccessToken(store.getState());
  if (!accessToken) return;
  const point = getLatLong(selectUserLocation(store.getState()));
  store.dispatch(ActionCreators.fetchSlotRequest({ data: { accessToken }, ...point, hideLoader: 1 }));
}

/** What a larger order would save with this delivery. */
export function getCouponData({ store }: HomeVisit, slots?: DeliverySlot[]): void {
  const state = store.getState();
  const accessToken = selectAccessToken(state);
  const slotId = (slots ?? state.appReducer.slots)?.[0]?.id;
  if (!accessToken || !slotId) return;
  const cartValue = selectCart(state).cartValueWithReward ?? 0;
  store.dispatch(ActionCreators.fetchAovCouponData({ accessToken, cartValue, slotId }));
}
