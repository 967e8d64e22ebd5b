import { actionIdValue } from '@/core/config/AppConstants';
import { type BannerClickParams, navigateOnBannerClick } from '@/core/links/actionRouters';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { ActionCreators, type Store, selectAccessToken, selectCartLines, selectPricingZoneId } from '@/store';

/**
 * What the banner leads to that stands below something just ordered. Its deals open above that page; whatever else it
 * leads to takes the page's place.
 */
export function followBanner(
  { getState, dispatch }: Store,
  nav: { popToTop(): void },
  preferences: OrderSuccessPreferences,
): void {
  const { action_id: actionId = null, additional_action_data } =
    preferences.banner_details?.action_details ?? {};
  if (actionId !== actionIdValue.DEALS_FOR_YOU) nav.popToTop();
  const extra = additional_action_data as number | undefined;
  navigateOnBannerClick({
    actionId,
    prodId: extra,
    amountToPay: extra,
    accessToken: selectAccessToken(getState()),
    associatedBannerDetails: preferences,
    // After an order the answer itself names the deals, after subscribing the banner does.
    data: preferences.banner_id ? preferences : (additional_action_data as BannerClickParams['data']),
    refreshFeedApi: () => dispatch(ActionCreators.shouldRefreshFeed()),
    cartItems: Object.values(selectCartLines(getState())).map(({ item }) => item.prod_id),
    isFromSubscription: true,
    pricing_zone_id: selectPricingZoneId(getState()),
  });
}
