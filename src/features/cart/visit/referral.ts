// Free items that were earned by referring neighbours: taken out of the cart, and taken back.
import { type EventData, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { changeLine } from '@/core/cart';
import type { CartSummary, SavingsEntry } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { os } from '@/platform/os';
import { ActionCreators, selectCart, selectConsumerId, selectIsCartLocked } from '@/store';
import type { CartVisit } from './CartVisit';
import { lockQuantities } from './feedback';
import { wantedLines } from './requests';

export function referralItemAdd(visit: CartVisit, item: ProductItem): void {
  const { store } = visit;
  if (selectIsCartLocked(store.getState())) return;
  lockQuantities(visit);
  const stillOut = removedItems(visit).filter(({ prod_id }) => prod_id !== item.prod_id);
  visit.callNewCartValidationApi({
    referralRemovedItem: stillOut,
    canClearReferralRemovedItem: stillOut.length === 0,
  });
  reportItem(visit, 'Referral Product Add on Cart', item);
}

/** Asks first: the customer may not know that the item is free. */
export const referralItemRemovedClick = ({ state }: CartVisit, item: ProductItem) =>
  state.set({ referralRemovedItem: item });

export function closeReferralModal(visit: CartVisit): void {
  answerQuestion(visit, 'No');
}

export function removeReferralItem(visit: CartVisit) {
  const item = answerQuestion(visit, 'Yes');
  if (!item) return;
  reportItem(visit, 'Referral Product Remove Cart', item);
  const { cartItems } = changeLine(wantedLines(visit), item, -1);
  if (Object.keys(cartItems).length === 0) {
    visit.store.dispatch(ActionCreators.clearCart());
    return visit.goBack();
  }
  lockQuantities(visit);
  const referralRemovedItem = [...removedItems(visit), item];
  visit.callNewCartValidationApi({ cartItems, referralRemovedItem });
}

/** Returns the item that was asked about, once. */
function answerQuestion(visit: CartVisit, responseSelected: 'Yes' | 'No'): ProductItem | null {
  const item = visit.state.now.referralRemovedItem;
  if (item) reportItem(visit, 'Referral Product Remove Pop-up', item, { responseSelected });
  visit.state.set({ referralRemovedItem: null });
  return item;
}

const removedItems = ({ store }: CartVisit): ProductItem[] =>
  selectCart(store.getState()).referralRemovedItem ?? [];

export function showReferralEarnings(visit: CartVisit, cart: CartSummary | undefined): void {
  const earnings = cart?.referral_earnings_pop_up_data ?? null;
  report(visit, 'Referral Animation on Cart', { scheme: schemeOf(earnings?.savings_list ?? []) });
  visit.state.set({ referralEarningsPopUpData: earnings });
}

export const closeReferralEarningModal = ({ state }: CartVisit) =>
  state.set({ referralEarningsPopUpData: null });

/** What kind of thing was earned, in the words of the reports. */
export function schemeOf(savings: readonly SavingsEntry[]): string {
  const products = savings.filter(({ is_item }) => is_item).length;
  if (savings.length === 0 || (products > 0 && products < savings.length)) return 'Mixed';
  if (products === 0) return 'Cart Coupon';
  return products === 1 ? 'Product' : 'Multiple Product';
}

function reportItem(
  visit: CartVisit,
  eventName: string,
  { prod_id, name }: ProductItem,
  more?: EventData,
): void {
  report(visit, eventName, { productId: prod_id, name, platform: os, ...more });
}

function report({ store }: CartVisit, eventName: string, data: EventData): void {
  reportEvent(eventName, { consumerId: selectConsumerId(store.getState()), ...data });
}
