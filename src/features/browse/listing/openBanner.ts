import { lineKey } from '@/core/cart';
import { navigateOnBannerClick } from '@/core/links/actionRouters';
import { type Store, selectAccessToken, selectCartLines, selectPricingZoneId } from '@/store';

/** What the banner above a listing may tell of its target. */
interface HeaderBanner {
  action_id?: number;
  /** A banner, a product or a category. */
  addition_action_data?: number | string;
  url?: string;
}

/** `fromPlp`: in a category, a banner opens no other one. */
export function openBanner(store: Store, banner: HeaderBanner, fromPlp = false): void {
  const state = store.getState();
  const target = Number(banner.addition_action_data) || 0;
  navigateOnBannerClick({
    accessToken: selectAccessToken(state),
    actionId: banner.action_id,
    prodId: target,
    data: { banner_id: target },
    associatedBannerDetails: banner,
    cartItems: Object.values(selectCartLines(state)).map(({ item }) => lineKey(item)),
    fromPlp,
    pricing_zone_id: selectPricingZoneId(state),
  });
}
