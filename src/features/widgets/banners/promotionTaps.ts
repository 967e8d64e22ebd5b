import { navigateOnCategoryClick } from '@/core/links/actionRouters';
import type { BannerElement } from '@/core/records/feed';
import { type Store, selectAccessToken, selectPricingZoneId } from '@/store';
import type { WidgetHost } from '../host';
import { bannerClicked, setBannerClicked } from './bannerClicked';

/** A tap on a promotion; the list that holds it knows where it leads. `position` counts from 1. */
export function bannerPress(host: WidgetHost, banner: BannerElement, position: number): void {
  if (bannerClicked.val) return;
  if (banner.action_details?.action_id !== 0) setBannerClicked();
  if (banner.link) host.bannerClick?.(banner, position);
  else if (banner.landing_page) host.btnClick?.(banner, position);
}

/** A tap on the small picture in a promotion's corner. */
export function lottieClicked(store: Store, { associated_banner_details }: BannerElement): void {
  const state = store.getState();
  const accessToken = selectAccessToken(state);
  const target = associated_banner_details?.items;
  if (bannerClicked.val || !accessToken || !target || Object.keys(target).length === 0) return;
  setBannerClicked();
  navigateOnCategoryClick(target, selectPricingZoneId(state), accessToken);
}
