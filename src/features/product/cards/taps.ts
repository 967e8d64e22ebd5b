// What taps on a product card do besides changing the cart.
import { showError } from '@/components/overlays/showError';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { NOT_SERVED } from '@/core/config/AppTexts';
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, type Store, selectAccessToken, selectIsServed } from '@/store';

/** The first tap beside an open bubble only closes it. */
export function openCard(store: Store, { is_pdp_enable, prod_id }: ProductItem): void {
  if (closeBubble(store)) return;
  if (is_pdp_enable) navigate('ProductDetail', { prod_id });
}

/** Says whether one was open. */
export function closeBubble(store: Store): boolean {
  const isOpen = store.getState().localReducer.selectedItemDAT !== null;
  if (isOpen) store.dispatch(ActionCreators.setSelectedItemDAT(null));
  return isOpen;
}

export function openStory({ name, video_link, video_id }: ProductItem): void {
  navigate('ViewStoryComponent', { productName: name, link: video_link, videoId: video_id });
}

interface SubscribeTap {
  /** The product to subscribe to, where it isn't the card's own. */
  prodId?: number;
  /** The card stands below the customer's subscriptions. */
  isFromMySubsRec?: boolean;
  isOffline?: boolean;
}

export function subscribe(store: Store, item: ProductItem, tap: SubscribeTap = {}): void {
  const { prodId = item.prod_id, isFromMySubsRec, isOffline } = tap;
  const state = store.getState();
  if (!selectAccessToken(state)) return;
  if (item.subscription_status === 'paused' && !isFromMySubsRec) {
    if (!isOffline) navigate('MySubscription');
    return;
  }
  if (isFromMySubsRec) {
    const { zone_polygon_id } = state.appReducer.agentDetail?.agent_info ?? {};
    reportEvent('subscribe_click_mySubscriptions', { zone_polygon_id });
  } else {
    reportEvent('subscribe_tap_on_sku', { Source_Screen: 'PLP / Feed widget', SKU_ID: item.id ?? '' });
  }
  if (isOffline) return;
  if (!selectIsServed(state)) {
    showError(store, NOT_SERVED);
    return;
  }
  store.dispatch(ActionCreators.clearWalletResponse());
  navigate('Subscription', { prodId });
}

/** A tap on the line about a product's way, which isn't known of every one. */
export function showWay({ trace_id }: ProductItem, show?: (traceId: ProductItem['trace_id']) => void): void {
  if (trace_id) show?.(trace_id);
  else reportEvent('Trace_id_not_found');
}
