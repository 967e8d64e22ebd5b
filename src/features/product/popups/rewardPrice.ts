// What a product costs when the reward wallet pays its share, and how to fill a wallet that is too short for that.
import { openBanner } from '@/components/shared/openBanner';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, type RootState, type Store, selectCartLines, selectRewardBalance } from '@/store';

/** Reward money that the cart hasn't taken. Only its lines know: `rewardBalanceUsed` misses what the Cart changes. */
export const selectRewardLeft = (state: RootState) =>
  Object.values(selectCartLines(state)).reduce(
    (left, { item }) => left - (item.reward_amount ?? 0),
    selectRewardBalance(state),
  );

/** A deal looks like the product behind it, and costs what the deal costs. */
export function rewardPriceOf(item: ProductItem, rewardLeft: number) {
  const { price, net_reward_price = price, reward_price_diff = 0 } = item;
  return {
    product: (item.is_flash_deal && item.normal_product) || item,
    price,
    netPrice: net_reward_price,
    saving: price - net_reward_price,
    isCovered: rewardLeft >= reward_price_diff,
  };
}

export function unlockSaving(store: Store, savingAmount: number): void {
  earnReward(store, 'Unlock Extra RW Saving Click', savingAmount);
  closeRewardModal(store);
}

/** Leads to where reward money is earned. */
export function earnReward(store: Store, eventName: string, savingAmount?: number): void {
  reportEvent(eventName);
  const details = store.getState().appReducer.appConfig?.rewad_low_balance?.action_details;
  openBanner(store, {
    actionId: details?.banner_action_id,
    prodId: Number(details?.banner_additional_details) || 0,
    associatedBannerDetails: details,
    savingAmount,
  });
}

export function closeRewardModal(store: Store): void {
  store.dispatch(ActionCreators.setRewardItemData(null));
}
