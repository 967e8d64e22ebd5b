// When the cart has to go: it was ordered on another phone, or the new place has other products and prices.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { clearCartApi } from '@/core/api/cart';
import { ActionCreators, type RootState, selectAccessToken, selectCartId, selectCartLines } from '@/store';
import type { HomeVisit } from '../HomeVisit';

export async function callClearCartApi({ store }: HomeVisit): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  if (!accessToken) return;
  const cartId = selectCartId(store.getState());
  const { success, is_cart_order_placed } = await clearCartApi({ cartId, accessToken });
  if (!success || !is_cart_order_placed) return;
  // The customer may have begun another cart meanwhile.
  if (selectCartId(store.getState()) !== cartId) return;
  store.dispatch(ActionCreators.clearCart());
  store.dispatch(ActionCreators.clearCoupon());
  store.dispatch(ActionCreators.clearCheckoutReducer());
}

/** The customer has moved, or the service has looked at the place again. */
export function callCleanCart({ store }: HomeVisit, previous: RootState, next: RootState): void {
  store.dispatch(ActionCreators.shouldRefreshFeed());
  const { locationResponse, userTokenResult } = next.appReducer;
  const before = previous.appReducer.locationResponse;
  // Each answer counts once: what was put into the cart since then has the prices of the new place.
  if (!locationResponse?.can_clear_cart || locationResponse === before) return;
  if (userTokenResult && !userTokenResult.is_new) {
    reportEvent('cart_empty_locationUpdate', {
      partnerChanged: before?.agent_id !== locationResponse.agent_id,
      zonePolygonId: before?.partner_info?.zone_polygon_id !== locationResponse.partner_info?.zone_polygon_id,
      numOfSKU: Object.keys(selectCartLines(previous)).length,
    });
  }
  store.dispatch(ActionCreators.clearCart());
}
