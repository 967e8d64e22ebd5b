import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** A tap on what a product costs with the reward wallet. Guests have none. `type` is the place, for analytics. */
export function showRewardModal(store: Store, item: ProductItem, type: string): void {
  reportEvent('Reward Wallet Price Click', { type });
  if (selectAccessToken(store.getState())) store.dispatch(ActionCreators.setRewardItemData(item));
}
