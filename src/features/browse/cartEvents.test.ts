/*
 * Adds and removes one mango through the tap handlers of the search, a mini feed and a film, and
 * checks what reaches the mocked CleverTapEvent. Each test gets a new store and fake timers, which
 * are run out before the mock is read.
 */
import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CleverTapEvent } from '@/core/analytics/services';
import type { ProductItem } from '@/core/records/product';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { miniFeedCart } from './feeds/feedTaps';
import { addFound, offerTaps } from './search/foundTaps';
import { createSearchVisit } from './search/SearchVisit';
import { videoCart } from './stories/productVideos';

vi.mock('@/core/analytics/services');
afterEach(() => {
  vi.useRealTimers();
});

const mango: ProductItem = { id: 7, prod_id: 70, name: 'Mango', price: 90, is_t2_eligible: true };
const product = { productId: 7, productName: 'Mango', productPrice: 90 };
/**
 * An event sent from a timer is counted too. Only the newest call is returned, so each tap has to
 * be checked before the next one.
 */
const reported = () => {
  vi.runAllTimers();
  return vi.mocked(CleverTapEvent).mock.lastCall;
};

let store: Store;
beforeEach(async () => {
  // Awaited while the timers are still real: under fake ones, a timer it waited for would not fire
  // by itself.
  store = await newStore();
  vi.useFakeTimers();
});

// The handlers are all called with index 4. The search tells it as posInList 4, counted from 0,
// the mini feed as verticalRank 5, counted from 1, and the film not at all.
test.each([
  [
    'the search',
    offerTaps,
    { screen: 'Search', quantity: 1, addedFrom: 'Search Bar', posInList: 4 },
    { screen: 'Search', quantity: 0, posInList: 4 },
  ],
  [
    'a mini feed',
    miniFeedCart,
    {
      screen: 'Mini Feed',
      quantity: 1,
      verticalRank: 5,
      feed_name: null,
      addedFrom: 'cat_prod_wd',
      widget_tag: 'fruits',
    },
    { screen: 'Mini Feed', quantity: 0 },
  ],
  [
    'a film',
    videoCart,
    { screen: 'Video Feed', quantiyOfProduct: 1, addedFrom: 'Video_widget' },
    { screen: 'Video Feed', quantiyOfProduct: 0, D2_item: true },
  ],
])('what is added in %s is reported with its place', (_, tapsOf, added, removed) => {
  const taps = tapsOf(store);
  taps.addProduct(mango, 4, { widget_type: 'cat_prod_wd', widget_tag: 'fruits' });
  expect(reported()).toEqual(['Add to Cart', null, { ...product, ...added, D2_item: true }]);
  // Uses the same store as the add, so there is a mango in the cart to take out.
  taps.removeProduct(mango, 4);
  expect(reported()).toEqual(['Remove from Cart', null, { ...product, ...removed }]);
});

test('a result is reported with what it was found by', () => {
  const search = createSearchVisit(store);
  search.state.set({ text: 'man' });
  addFound(store, search, mango, 4);
  expect(reported()?.[2]).toMatchObject({ addedFrom: 'Search Bar', posInList: 4, searched_text: 'man' });
});
