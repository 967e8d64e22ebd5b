/*
 * Checks what cartTaps makes of each place, in two ways. The taps go through the real addToCart
 * and removeFromCart, with only AnalyticsEvent replaced, so the events are seen as they are
 * finally put together. The functions that tell what led to a listing are called directly, as they
 * need no store.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import { addToCart, removeFromCart } from '@/features/product';
import { newStore } from '@/testing/app';
import { ledToBanner, ledToCategory, miniFeedTaps, searchTaps, videoTaps } from './cartTaps';

/**
 * Vitest lifts vi.mock above the imports, so its factory can only use a variable that is lifted as
 * well.
 */
const events = vi.hoisted(() => vi.fn());
vi.mock('@/core/analytics/AnalyticsEvent', async (original) => ({
  ...(await original<object>()),
  // The token is dropped here, which lets the tests compare the kind and the data alone.
  AnalyticsEvent: (kind: string, _token: unknown, data: unknown) => events(kind, data),
}));

const mango: ProductItem = { id: 7, prod_id: 70, name: 'Mango', price: 90, is_t2_eligible: true };
const product = { productId: 7, productName: 'Mango', productPrice: 90 };

// The taps are built when the table is read, before there is a store. Index 2 becomes verticalRank
// 3. Only videoTaps needs the product, because its removal tells D2_item for an eligible one.
test.each([
  [
    searchTaps(4, 'man'),
    { screen: 'Search', quantity: 1, addedFrom: 'Search Bar', posInList: 4, searched_text: 'man' },
    { screen: 'Search', quantity: 0, posInList: 4 },
  ],
  [
    miniFeedTaps(2, { widget_type: 'cat_prod_wd', widget_tag: 'fruits' }),
    {
      screen: 'Mini Feed',
      quantity: 1,
      verticalRank: 3,
      feed_name: null,
      addedFrom: 'cat_prod_wd',
      widget_tag: 'fruits',
    },
    { screen: 'Mini Feed', quantity: 0 },
  ],
  [
    videoTaps(mango),
    { screen: 'Video Feed', quantiyOfProduct: 1, addedFrom: 'Video_widget' },
    { screen: 'Video Feed', quantiyOfProduct: 0, D2_item: true },
  ],
])('each screen reports its own: %o', async (taps, added, removed) => {
  const store = await newStore();
  addToCart(store, mango, taps.add);
  expect(events).toHaveBeenLastCalledWith('add-to-cart', {
    eventName: 'Add to Cart',
    ...product,
    ...added,
    D2_item: true,
  });
  // The add before it put the mango into this store's cart. The expected data has no eventName,
  // unlike that of an add.
  removeFromCart(store, mango, taps.remove);
  expect(events).toHaveBeenLastCalledWith('remove-from-cart', { ...product, ...removed });
});

test('what led to a listing is told with each add', () => {
  const widget = { banner_type: 'CUSTOM', widget_type: 'deal_wd', widget_tag: 'deals', rank: 2 } as const;
  const banner = { id: 5, banner_type: 'IMAGE', campaign_name: 'Monsoon', rank: 3 } as const;
  const fromBanner = { bannerId: 5, feedRank: 3 };

  expect(ledToCategory(null)).toEqual({ addedFrom: 'Category' });
  expect(ledToCategory(widget)).toMatchObject({ addedFrom: 'deal_wd', widget_tag: 'deals', rank: 2 });
  // The banner's kind is read from data, and the source itself isn't 'CUSTOM', so no widget fields
  // are added.
  expect(ledToCategory({ data: banner, rank: 3 })).toEqual({
    ...fromBanner,
    addedFrom: 'Feed banner type (image)',
  });
  expect(ledToBanner(banner, null)).toEqual({ ...fromBanner, addedFrom: 'Feed banner type image' });
  // The virtual category alone tells the campaign's name. Its own addedFrom, 'Virtual Category',
  // is replaced by 'deal_wd', because the widget's fields are spread last.
  expect(ledToBanner({ ...banner, banner_type: 'VIRTUL' }, widget)).toMatchObject({
    ...fromBanner,
    feedName: 'Monsoon',
    addedFrom: 'deal_wd',
  });
  expect(ledToBanner(undefined, null)).toEqual({});
});
