import type { ProductItem } from '@/core/records/product';
import { addToCart, removeFromCart } from '@/features/product';
import type { WidgetHost } from '@/features/widgets';
import { hideKeyboard } from '@/platform/keyboard';
import type { Store } from '@/store';
import { searchTaps } from '../cartTaps';
import type { Search } from './createSearch';
import { noteFound } from './recentSearches';

/** A result goes into the cart; what it was found by is kept for the next search. */
export function addFound(store: Store, { state }: Search, item: ProductItem, index: number): void {
  hideKeyboard();
  if (addToCart(store, item, searchTaps(index, state.now.text).add)) noteFound(store, item);
}

export function takeOutFound(store: Store, item: ProductItem, index: number): void {
  hideKeyboard();
  removeFromCart(store, item, searchTaps(index).remove);
}

/** For what is offered before anything was typed. */
export const offerTaps = (store: Store): Pick<WidgetHost, 'addProduct' | 'removeProduct'> => ({
  addProduct(item, index) {
    hideKeyboard();
    addToCart(store, item, searchTaps(index).add);
  },
  removeProduct: (item, index) => takeOutFound(store, item, index),
});
