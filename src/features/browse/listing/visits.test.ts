/*
 * Runs category and banner visits against requests that the tests settle by hand. Each call to a
 * mocked fetch function leaves a resolver in `answers`, so a test decides when and in which order
 * the replies arrive. The expectations then read the visit's state, its pages and the arguments
 * the mocks recorded.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchBannerClick, fetchProducts } from '@/core/api/products';
import type { BannerPage, ListingRow, ProductPage } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { createBannerVisit } from './BannerVisit';
import { createCategoryVisit } from './CategoryVisit';

// Calls to the global fetch get an empty response and do not reach the network.
vi.stubGlobal('fetch', async () => new Response());

let store: Store;
/** Answers the requests, in the order in which they were sent. */
let answers: ((answer: object) => Promise<unknown>)[];

beforeEach(async () => {
  answers = [];
  const ask = () =>
    new Promise<object>((resolve) => {
      // Adds `success: true` unless the test's answer sets it otherwise.
      answers.push((answer) => {
        resolve({ success: true, ...answer });
        // A timer fires after the pending promise callbacks, so awaiting an answer gives the visit
        // time to take it in before the next expectation.
        return new Promise((done) => setTimeout(done));
      });
    });
  // The reset also drops recorded calls; without it `askedFor` would list requests of earlier
  // tests.
  vi.mocked(fetchProducts).mockReset().mockImplementation(ask);
  vi.mocked(fetchBannerClick).mockReset().mockImplementation(ask);
  store = await newStore();
});

const product = (id: number): ProductItem => ({ id, prod_id: id, name: `${id}`, price: 1 });
const rows = (...ids: number[]) => ids.map((id): ListingRow => ({ item_type: 'product', data: product(id) }));
const idsIn = (items: ListingRow[]) => items.map((row) => (row.item_type === 'product' ? row.data.id : null));

const fruits = {
  id: 3,
  name: 'Fruits',
  sub_cat: [
    { id: 31, name: 'Daily' },
    { id: 32, name: 'Apples' },
  ],
};
const flowers = { id: 6, name: 'Flowers', sub_cat: [] };
/**
 * `more` is spread last, so a test can replace the single row with id 1.
 */
const shop = (selected_cat: number, more: ProductPage = {}): ProductPage => ({
  all_category: [fruits, flowers],
  selected_cat,
  items: rows(1),
  current_page: 1,
  ...more,
});
/**
 * One triple per request: category, part, page.
 */
const askedFor = () =>
  vi.mocked(fetchProducts).mock.calls.map(([{ data }]) => [data.cat_id, data.sub_cat_id, data.page]);

test('a category shows what the last choice asked for, whatever comes in between', async () => {
  const { state, pages, ...visit } = createCategoryVisit(store, { item: { id: 3 } });
  pages.reload();
  await answers[0]!(shop(3, { associated_banner_details: { new_image_id: 'a' } }));
  expect(state.now).toMatchObject({
    category: fruits,
    subCategory: { id: 31 },
    banner: { new_image_id: 'a' },
  });

  // Part 31 is already chosen, so no request goes out and the next one is `answers[1]`.
  expect(visit.selectSubCategory(fruits.sub_cat[0]!)).toBe(false);
  visit.selectSubCategory(fruits.sub_cat[1]!);
  visit.selectCategory(flowers);
  expect([state.now.banner, pages.state.now.items]).toEqual([undefined, []]);
  // The newest request is answered first. The late reply for part 32, with row 2, must then change
  // neither category nor rows.
  await answers[2]!(shop(6, { items: rows(9) }));
  await answers[1]!(shop(3, { items: rows(2) }));
  expect([state.now.category.name, idsIn(pages.state.now.items)]).toEqual(['Flowers', [9]]);
  expect(askedFor()).toEqual([
    [3, undefined, 1],
    [3, 32, 1],
    [6, undefined, 1],
  ]);
});

// The third column is the part the request carries. Text goes out unchanged as '32' and becomes
// the number 32 once the answer's own part replaces it.
test.each([
  ['a list', [{ id: 32 }, { id: 31 }], 32],
  ['a number', 32, 32],
  ['text, by a link', '32' as unknown as number, '32'],
  ['an empty list', [], undefined],
])('the part to begin with may come as %s', async (_, sub_cat, asked) => {
  const { state, pages } = createCategoryVisit(store, { item: { id: 3, sub_cat } });
  pages.reload();
  expect(askedFor()).toEqual([[3, asked, 1]]);
  await answers[0]!(shop(3));
  // With no part asked for, the first of the category is taken, which is 31.
  expect(state.now.subCategory?.id).toBe(asked ? 32 : 31);
});

// With `cat_show` the second tab asks by its category, 2; without it by its part, 22.
test.each([
  [true, { cat_id: 2 }],
  [false, { sub_cat_id: 22 }],
])('tabs are categories, or parts of one: %s', async (cat_show, tab) => {
  const tabs = [
    { cat_id: 1, sub_cat_id: 11, name: 'A' },
    { cat_id: 2, sub_cat_id: 22, name: 'B' },
  ];
  const page = (more: BannerPage): BannerPage => ({ category_list: tabs, cat_show, has_next: true, ...more });
  const { state, pages, selectTab } = createBannerVisit(store, { bannerId: 501 });
  pages.reload();
  // `next_page` is 4, so the second request must ask for page 4 and not 2.
  await answers[0]!(page({ data: [product(1)], next_page: 4 }));
  pages.more();
  // The empty `category_list` of a later page must not wipe the tabs.
  await answers[1]!(page({ data: [product(2)], category_list: [], has_next: false }));
  expect([idsIn(pages.state.now.items), state.now.tabs]).toEqual([[1, 2], tabs]);

  selectTab(tabs[0]!);
  selectTab(tabs[1]!);
  // Title and kind of the list stay.
  expect([pages.state.now.items, state.now.answer?.cat_show]).toEqual([[], cat_show]);
  const asked = vi.mocked(fetchBannerClick).mock.calls.map(([question]) => question);
  // First page, the page named by the answer, then page 1 again. Two tabs were tapped but three
  // requests are counted, so the tap on the first tab sent none.
  expect(asked.map(({ page: number }) => number)).toEqual([1, 4, 1]);
  expect(asked.at(-1)).toMatchObject(tab);
});
