// The one road by which a tap changes the cart, but for the Cart itself, where the service prices each change first.
// What it needs it reads from the store at that moment, so that rows and buttons hold nothing but their product.
import { showError } from '@/components/overlays/showError';
import { type EventData, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { addToCartFirebase } from '@/core/analytics/addToCartFirebase';
import {
  type CartLines,
  calculateRewardOnAddSub,
  changeDeals,
  changeLine,
  dealLimitMessage,
  exceedsMembership,
  lineKey,
  packLimitMessage,
} from '@/core/cart';
import type { FlashDealInfo } from '@/core/records/feed';
import type { CartLine, ProductItem } from '@/core/records/product';
import type { Store } from '@/store';
import { ActionCreators, batch, selectCartLines, selectRewardBalance } from '@/store';
import { createCartId } from './cartId';

interface Tap {
  /** Names the screen in analytics. */
  screen: string;
  /** What else the screen tells there, of the place that was tapped and of what led to it. */
  event?: EventData;
  /** Analytics knows the quantity by another name there. */
  quantityName?: string;
}

export interface AddTap extends Tap {
  /** It was promoted under another product's card. */
  isPromoBanner?: boolean;
  /** The rules for deals, where deals are sold. */
  deals?: FlashDealInfo | null;
  /** Where membership products are sold: called in place of the add once the day's quota is used up. */
  onQuotaUsed?: (item: ProductItem) => void;
}

/** One pack more, unless a limit forbids it: then a message tells why, and nothing changes. */
export function addToCart(store: Store, item: ProductItem, tap: AddTap): boolean {
  const { event, isPromoBanner, deals, onQuotaUsed } = tap;
  const state = store.getState();
  const lines = selectCartLines(state);
  createCartId(store);

  if (onQuotaUsed && exceedsMembership(item, state.appReducer.dailyMembershipQuantityAvailed)) {
    onQuotaUsed(item);
    return false;
  }
  const refusal = packLimitMessage(lines, item) ?? (item.is_flash_deal && dealLimitMessage(lines, deals));
  if (refusal) {
    showError(store, refusal);
    return false;
  }

  const { quantity, cartValue } = changeCart(store, item, 1);
  reportEvent('add-to-cart', {
    ...productEvent(item, quantity, tap),
    ...event,
    ...(item.is_t2_eligible && { D2_item: true }),
  });
  addToCartFirebase(item, quantity, cartValue, isPromoBanner);
  return true;
}

/** One pack less. */
export function removeFromCart(store: Store, item: ProductItem, tap: Tap): void {
  createCartId(store);
  const { quantity } = changeCart(store, item, -1);
  reportEvent('remove-from-cart', { ...productEvent(item, quantity, tap), ...tap.event });
}

function productEvent({ id, name, price }: ProductItem, quantity: number, tap: Tap): EventData {
  const { screen, quantityName = 'quantity' } = tap;
  return { screen, productId: id, productName: name, productPrice: price, [quantityName]: quantity };
}

/** The change alone, for screens with limits and events of their own. */
export function changeCart(store: Store, item: ProductItem, by: 1 | -1) {
  const { cart, dailyMembershipQuantityAvailed } = store.getState().appReducer;
  const { cartItems, line } = changeLine(cart.cartItems, item, by);
  const hasChanged = by === 1 || cart.cartItems?.[lineKey(item)];
  if (item.is_membership_item && hasChanged) {
    const grams = dailyMembershipQuantityAvailed + by * (item.in_gram_value ?? 0);
    store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
  }
  const cartValue = replaceCart(store, cartItems, changeDeals(cart.flashDealItems, line, by), line);
  return { quantity: line.qty, cartValue };
}

/** Puts other lines in the place of the cart's, with all that is reckoned from them; returns their value. */
export function replaceCart(
  store: Store,
  lines: CartLines,
  flashDealItems?: CartLine[],
  changedLine?: CartLine,
): number {
  return batch(() => {
    const { newCartItems, rewardBalanceUsed, ...sums } = calculateRewardOnAddSub(
      selectRewardBalance(store.getState()),
      lines,
      (isInsufficient) => store.dispatch(ActionCreators.setShowInsufficientRewardModal(isInsufficient)),
      changedLine,
    );
    store.dispatch(ActionCreators.updateCartItems({ cartItems: newCartItems, ...sums, flashDealItems }));
    store.dispatch(ActionCreators.updateRewardBalance(rewardBalanceUsed));
    return sums.cartValue;
  });
}
