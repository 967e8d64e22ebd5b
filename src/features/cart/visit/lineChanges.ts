// One pack more or less. The store's cart stays as it is until the service has priced the change.
import { showError } from '@/components/overlays/showError';
import { type EventData, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { changeLine, dealLimitMessage, exceedsMembership, packLimitMessage, quantityIn } from '@/core/cart';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, selectIsCartLocked } from '@/store';
import type { CartVisit } from './CartVisit';
import { lockQuantities } from './feedback';
import { wantedLines } from './requests';

export function newItemQtyAdded(visit: CartVisit, item: ProductItem, fromSuggestions = false) {
  const { store } = visit;
  const state = store.getState();
  // Two changes at once would both build on the old lines, and the first one would be lost.
  if (selectIsCartLocked(state)) return;

  const lines = wantedLines(visit);
  const grams = state.appReducer.dailyMembershipQuantityAvailed;
  const refusal =
    packLimitMessage(lines, item) ??
    (exceedsMembership(item, grams) &&
      'Max quantity reached as per your membership plan. You can add more packs at normal price.');
  if (refusal) return showError(store, refusal);

  const { cartItems, line } = changeLine(lines, item, 1);
  countMembership(visit, item, 1);
  report('add-to-cart', item, {
    productId: item.prod_id,
    quantity: line.qty,
    // The reports of the past are kept under this spelling.
    addedFrom: fromSuggestions ? 'Forget Section' : 'Cart Sreen',
    ...(item.is_t2_eligible && { D2_item: true }),
  });
  price(visit, cartItems);
}

export const recommendAdded = (visit: CartVisit, item: ProductItem) => newItemQtyAdded(visit, item, true);

/** With the last pack the Cart closes. */
export function newItemQtyRemoved(visit: CartVisit, item: ProductItem) {
  const { store } = visit;
  const lines = wantedLines(visit);
  if (selectIsCartLocked(store.getState()) || quantityIn(lines, item) === 0) return;

  const { cartItems, line } = changeLine(lines, item, -1);
  countMembership(visit, item, -1);
  report('remove-from-cart', item, { productId: item.id, quantity: line.qty });
  if (Object.keys(cartItems).length > 0) return price(visit, cartItems);
  store.dispatch(ActionCreators.clearCart());
  visit.goBack();
}

function price(visit: CartVisit, cartItems: ReturnType<typeof wantedLines>): void {
  lockQuantities(visit);
  visit.callNewCartValidationApi({ cartItems });
}

function countMembership({ store }: CartVisit, item: ProductItem, by: 1 | -1): void {
  if (!item.is_membership_item) return;
  const grams = store.getState().appReducer.dailyMembershipQuantityAvailed + by * (item.in_gram_value ?? 0);
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
}

function report(type: string, { name, price }: ProductItem, data: EventData): void {
  reportEvent(type, { screen: 'Cart', productName: name, productPrice: price, ...data });
}

/** Only deals pass here. Their own limit comes before all others. */
export function flashDealAdd(visit: CartVisit, item: ProductItem): void {
  if (!item.is_flash_deal) return;
  const refusal = dealLimitMessage(wantedLines(visit), visit.store.getState().localReducer.flashDealInfo);
  if (refusal) showError(visit.store, refusal);
  else newItemQtyAdded(visit, item);
}
