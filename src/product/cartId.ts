import type { Store } from '@/store';
import { ActionCreators } from '@/store';

/** Names the cart before its first change; the service knows it by this. */
export function createCartId(store: Store, seed?: number | string | null): string {
  const owner = seed || getConsumerId(store) || 100000 + Math.floor(Math.random() * 900000);
  const cartId = `${owner}${Date.now()}`;
  store.dispatch(ActionCreators.updateCartId(cartId));
  return cartId;
}

/** Of the signed-in user. */
export function getConsumerId(store: Store): number | undefined {
  return store.getState().appReducer.userTokenResult?.user_context?.consumer_id;
}
