import { actionIdValue } from '@/core/config/AppConstants';
import type { BannerClickParams } from '@/core/links/actionRouters';
import type { OrderSuccessPreferences } from '@/core/records/order';
import type { Store } from '@/store';
import { openBanner } from './openBanner';

/**
 * What the banner leads to that stands below something just ordered. Its deals open above that page; whatever else it
 * leads to takes the page's place.
 */
export function followBanner(
  store: Store,
  nav: { popToTop(): void },
  preferences: OrderSuccessPreferences,
): void {
  const { action_id: actionId = null, additional_action_data } =
    preferences.banner_details?.action_details ?? {};
  if (actionId !== actionIdValue.DEALS_FOR_YOU) nav.popToTop();
  const extra = additional_action_data as number | undefined;
  openBanner(store, {
    actionId,
    prodId: extra,
    amountToPay: extra,
    associatedBannerDetails: preferences,
    // After an order the answer itself names the deals, after subscribing the banner does.
    data: preferences.banner_id ? preferences : (additional_action_data as BannerClickParams['data']),
    isFromSubscription: true,
  });
}
