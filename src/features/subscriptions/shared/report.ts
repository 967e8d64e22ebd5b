import { AnalyticsEvent, type EventData, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import type { SubscriptionProduct } from '@/core/records/subscription';
import { type Store, selectAccessToken, selectUser } from '@/store';

/** What a customer does with the subscription to a product. */
export function reportAbout(
  { getState }: Store,
  product: SubscriptionProduct | undefined,
  eventName: string,
  data?: EventData,
): void {
  AnalyticsEvent(MOE_EVENT, selectAccessToken(getState()), {
    eventName,
    customer_id: selectUser(getState())?.user_context?.consumer_id,
    sku_id: (product?.is_combo && product.combo_id) || product?.prod_id,
    ...data,
  });
}
