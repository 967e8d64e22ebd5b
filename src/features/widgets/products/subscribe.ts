/*
 * Tells the host of the tap, then picks one way on from the state at that moment. The order
 * matters: a paused subscription is checked before delivery, so its owner can reach it even where
 * nobody delivers.
 */
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { type Store, selectAccessToken, selectIsServed } from '@/store';
import type { WidgetHost } from '../host';

/** A tap on "Subscribe". */
export function subscribe(
  store: Store,
  host: WidgetHost,
  { prod_id, subscription_status }: ProductItem,
): void {
  host.subscribeClicked?.();
  const state = store.getState();
  if (!selectAccessToken(state)) host.showLogin?.();
  else if (subscription_status === 'paused') navigate('MySubscription');
  else if (selectIsServed(state)) navigate('Subscription', { prodId: prod_id });
  // Nobody delivers there, which `subscribeClicked` has told.
  else host.showLogin?.();
}
