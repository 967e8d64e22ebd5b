/*
 * Passes taps on products to the cart, both for search results and for what is offered before a
 * search. Adding and removing hide the keyboard first and send the position in the list along.
 * Results also carry the searched text, and only they are noted as found.
 */
import type { ProductItem } from '@/core/records/product';
import { addToCart, removeFromCart } from '@/features/product';
import type { WidgetHost } from '@/features/widgets';
import { hideKeyboard } from '@/platform/keyboard';
import type { Store } from '@/store';
import { noteFound } from './recentSearches';
import type { SearchVisit } from './SearchVisit';

const screen = 'Search';

/** A result goes into the cart; what it was found by is kept for the next search. */
export function addFound(store: Store, { state }: SearchVisit, item: ProductItem, posInList: number): void {
  // Noted only if `addToCart` returned true; an addition that was turned down leaves no trace
  // among the recent searches.
  if (add(store, item, posInList, state.now.text)) noteFound(store, item);
}

export function takeOutFound(store: Store, item: ProductItem, posInList: number): void {
  hideKeyboard();
  removeFromCart(store, item, { screen, event: { posInList } });
}

/** For what is offered before anything was typed. */
export const offerTaps = (store: Store): Pick<WidgetHost, 'addProduct' | 'removeProduct'> => ({
  addProduct: (item, index) => void add(store, item, index),
  removeProduct: (item, index) => takeOutFound(store, item, index),
});

function add(store: Store, item: ProductItem, posInList: number, searched_text?: string): boolean {
  hideKeyboard();
  const event = { addedFrom: 'Search Bar', posInList, ...(searched_text && { searched_text }) };
  return addToCart(store, item, { screen, event });
}
