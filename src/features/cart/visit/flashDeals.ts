// The deals below the cart: those of the home feed, less what is sold out by now.
import type { FlashDealInfo, FlashDealWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { CartVisit } from './CartVisit';

/** Of several widgets with deals, the last one counts. */
export function setFlashDealData({ store, state }: CartVisit): void {
  const feed = store.getState().feedReducer.feedData ?? [];
  const flashDealIndex = feed.findLastIndex(({ widget_type }) => widget_type === 'deal_wd');
  if (flashDealIndex < 0) return;
  state.set({ flashDealData: feed[flashDealIndex] as FlashDealWidget, flashDealIndex });
}

export function removeFlashDealData({ state }: CartVisit, soldOut: ProductItem[]): void {
  const { flashDealData } = state.now;
  if (!flashDealData?.data?.items || soldOut.length === 0) return;
  const gone = new Set(soldOut.map(({ prod_id }) => prod_id));
  const items = flashDealData.data.items.filter(({ prod_id }) => !gone.has(prod_id));
  state.set({ flashDealData: { ...flashDealData, data: { ...flashDealData.data, items } } });
}

/** Offers the regular product in place of a deal that can't be had. */
export function showRegularItem(
  { state }: CartVisit,
  { regularItemData, flashDealInfo }: { regularItemData: ProductItem; flashDealInfo?: FlashDealInfo | null },
): void {
  state.set({ regularItemData, showRegularItemModal: true, flashDlInfo: flashDealInfo ?? null });
}

export const hideRegularItemModal = ({ state }: CartVisit) => state.set({ showRegularItemModal: false });
