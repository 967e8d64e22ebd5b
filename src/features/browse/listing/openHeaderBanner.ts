import { openBanner } from '@/components/shared/openBanner';
import type { Store } from '@/store';

/** What the banner above a listing may tell of its target. */
interface HeaderBanner {
  action_id?: number;
  /** A banner, a product or a category. */
  addition_action_data?: number | string;
  url?: string;
}

/** `fromPlp`: in a category, a banner opens no other one. */
export function openHeaderBanner(store: Store, banner: HeaderBanner, fromPlp = false): void {
  const target = Number(banner.addition_action_data) || 0;
  openBanner(store, {
    actionId: banner.action_id,
    prodId: target,
    data: { banner_id: target },
    associatedBannerDetails: banner,
    fromPlp,
  });
}
