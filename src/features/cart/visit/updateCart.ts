// The store's cart follows the priced one: lines, values, and what the customer has taken out.
import { type CartLines, lineKey } from '@/core/cart';
import type { CartSummary } from '@/core/records/cart';
import type { ConfirmCheckout } from '@/core/records/order';
import { ActionCreators, selectCart, selectCartLines } from '@/store';
import type { CartVisit } from './CartVisit';

/** Whether an answer's cart can be taken over: both days have their list of lines. */
export function isPriced(cart: CartSummary | undefined): cart is CartSummary {
  return Array.isArray(cart?.t1_cart?.active_items) && Array.isArray(cart.t2_cart?.active_items);
}

/** What the bill reckons with. */
export function packagingOf(cart: CartSummary | null): number | undefined {
  return cart?.packaging_handling?.data?.find(({ selected }) => selected)?.value;
}

const packsIn = (lines: CartLines): string =>
  JSON.stringify(Object.entries(lines).map(([key, { qty }]) => [key, qty]));

/** Whether the bill is for what the cart holds: another tab may have changed it. */
export const isBilled = ({ store, billedPacks }: CartVisit): boolean =>
  packsIn(selectCartLines(store.getState())) === billedPacks;

/** Closes the Cart when nothing is left in it. */
export function updateCart(visit: CartVisit, cart: CartSummary, withSlots = false): void {
  const { store, state } = visit;
  const cartItems: CartLines = {};
  for (const item of cart.t1_cart.active_items) cartItems[lineKey(item)] = { item, qty: item.quantity };
  for (const priced of cart.t2_cart.active_items) {
    const item = { ...priced, is_t2_eligible: true };
    cartItems[lineKey(item)] = { item, qty: item.quantity };
  }

  visit.billedPacks = packsIn(cartItems);

  const known = state.now.stockOutReferralItems;
  const gone = (cart.stock_out_items ?? [])
    .filter(({ is_referral_item, prod_id }) => is_referral_item && !known.includes(prod_id))
    .map(({ prod_id }) => prod_id);
  if (gone.length > 0) state.set({ stockOutReferralItems: [...known, ...gone] });

  const changed = {
    cartItems,
    cartValue: sum(cart, 'items_actual_amount'),
    cartValueWithReward: sum(cart, 'items_total_with_reward'),
    cartValueWithRewardT1: cart.t1_cart.items_total_with_reward ?? 0,
    flashDealItems: selectCart(store.getState()).flashDealItems ?? [],
    referralRemovedItem: cart.referral_items_unlocked ? (cart.referred_items ?? []) : [],
  };
  store.dispatch(
    withSlots
      ? ActionCreators.updateCartItemsWithSlot({ ...changed, slots: cart.slots })
      : ActionCreators.updateCartItems(changed),
  );

  const isEmpty = Object.keys(cartItems).length === 0 && cart.stock_out_items?.length === 0;
  if (isEmpty && !visit.membershipExceptionOpen) visit.goBack();
}

function sum({ t1_cart, t2_cart }: CartSummary, field: 'items_actual_amount' | 'items_total_with_reward') {
  return (t1_cart[field] ?? 0) + (t2_cart[field] ?? 0);
}

/** After a refused order, which may bring the cart as it would be now. */
export function rebuildCart(
  visit: CartVisit,
  { use_cart_resp, cart_response }: ConfirmCheckout,
  withSlots = false,
) {
  if (!use_cart_resp || !isPriced(cart_response)) return false;
  updateCart(visit, cart_response, withSlots);
  visit.state.set({ apiData: cart_response, outStockProducts: cart_response.stock_out_items ?? [] });
  return true;
}
