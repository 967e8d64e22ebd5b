import { type EventData, reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { SubscriptionProduct } from '@/core/records/subscription';
import { type Store, selectUser } from '@/store';

/** What a customer does with the subscription to a product. */
export function reportAbout(
  { getState }: Store,
  product: SubscriptionProduct | undefined,
  eventName: string,
  data?: EventData,
): void {
  reportEvent(eventName, {
    customer_id: selectUser(getState())?.user_context?.consumer_id,
    sku_id: (product?.is_combo && product.combo_id) || product?.prod_id,
    ...data,
  });
}

/** Subscribing is reported with the place where it happens. */
export function reportInZone({ getState }: Store, eventName: string): void {
  const { agentDetail } = getState().appReducer;
  reportEvent(eventName, { zone_polygon_id: agentDetail?.agent_info?.zone_polygon_id });
}
