import { type BannerClickParams, navigateOnBannerClick } from '@/core/links/actionRouters';
import { ActionCreators, type Store, selectAccessToken, selectCartLines, selectPricingZoneId } from '@/store';

/** What a banner says of its target; who taps it, and with what in the cart, is in the store. */
type BannerTap = Omit<BannerClickParams, 'accessToken' | 'cartItems' | 'refreshFeedApi' | 'pricing_zone_id'>;

export function openBanner({ getState, dispatch }: Store, tap: BannerTap): void {
  const state = getState();
  navigateOnBannerClick({
    ...tap,
    accessToken: selectAccessToken(state),
    cartItems: Object.keys(selectCartLines(state)),
    refreshFeedApi: () => dispatch(ActionCreators.shouldRefreshFeed()),
    pricing_zone_id: selectPricingZoneId(state),
  });
}
