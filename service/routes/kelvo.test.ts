/*
 * Calls the route handlers for listings, products, search and suggestions directly, with no server
 * and no token between. Their tables are merged into one, and `ask` picks a handler by its key and
 * hands it a small made-up call. Requests are anonymous unless a test passes a customer, which
 * matters for recent searches and subscriptions. The world is reset before each test, as some
 * routes store what they are sent.
 */
import { beforeEach, expect, test } from 'vitest';
import type { FilterChip, ListingRow, ProductPage, SearchResultPage } from '../../src/core/records/browse.ts';
import type { Call, Handlers } from '../api.ts';
import { resetWorld } from '../world/memory.ts';
import { customerOfPhone } from '../world/people/customers.ts';
import { handlers as listings } from './kelvoListings.ts';
import { handlers as product } from './kelvoProduct.ts';
import { handlers as search } from './kelvoSearch.ts';
import { handlers as extras } from './kelvoSuggestions.ts';

const routes: Handlers = { ...extras, ...listings, ...product, ...search };

/**
 * The key must match exactly, down to the closing slash, since an unknown one gives `undefined`
 * and no error. Fields in `call` replace the empty defaults. The handler's result is returned as
 * it is, so what it throws reaches the test.
 */
function ask<T>(route: string, call: Partial<Call>): T {
  const [method = ''] = route.split(' ');
  return routes[route]?.({ method, params: {}, query: {}, body: {}, headers: {}, ...call }) as T;
}

/**
 * Rows that are no products appear under their `item_type`, so a test can see where a `suggestion`
 * or `widget` stands among the names.
 */
const names = (rows: ListingRow[] = []) =>
  rows.map((row) => (row.item_type === 'product' ? row.data.name : row.item_type));

beforeEach(resetWorld);

const page = (query: Record<string, string>) => ask<ProductPage>('GET kelvo/products/v6/', { query });

test('the pages of a sub-category follow each other, and the last one asks what was missing', () => {
  const first = page({ cat_id: '1', sub_cat_id: '11', page: '1' });
  const second = page({ cat_id: '1', sub_cat_id: '11', page: '2' });
  expect([first.has_next_page, second.has_next_page]).toEqual([true, false]);
  expect(names(second.items).at(-1)).toBe('suggestion');
  const all = [...names(first.items), ...names(second.items)];
  expect(all).toContain('Tomato');
  expect(all).toContain('Sambar Onion');
  // A page far past the end is no error: it has exactly one row, whatever that is.
  expect(page({ cat_id: '1', sub_cat_id: '11', page: '9' }).items).toEqual([expect.anything()]);
});

test.each([
  [{ cat_id: '3' }, 3, 'Banana'],
  [{ cat_id: '3', sub_cat_id: '33' }, 3, 'Nagpur Orange'],
  // See More of a widget may name a sub-category alone.
  [{ cat_id: '33' }, 3, 'Nagpur Orange'],
  [{}, 1, 'Tomato'],
  [{ cat_id: 'gone', sub_cat_id: '-1' }, 1, 'Tomato'],
])('%o shows category %i', (query, category, first) => {
  const answer = page(query as Record<string, string>);
  // The first name shows whether the sub-category was applied: category 3 starts with Banana, but
  // with 33 it starts with Nagpur Orange. Unknown ids fall back to category 1.
  expect([answer.selected_cat, names(answer.items)[0]]).toEqual([category, first]);
});

/**
 * The body comes after `page: 1`, so a caller can ask for a further page.
 */
const find = (body: object) =>
  ask<{ data: SearchResultPage }>('POST kelvo/products/search/v6/', { body: { page: 1, ...body } }).data;

test.each([
  ['tamatar', 'Tomato'],
  ['  TOM', 'Tomato'],
  ['gobhi', 'Cauliflower'],
  ['green app', 'Green Apple'],
  ['citrus', 'Nagpur Orange'],
  ['tomatoes', 'Tomato'],
  ['cherries', 'Cherry'],
])('"%s" finds %s', (search_text, name) => {
  // Finding a name takes more than looking for the text in it: `tamatar` is another word for the
  // product, `tomatoes` is longer than its name, and spaces and capitals don't count.
  expect(names(find({ search_text }).items)).toContain(name);
});

test('a filter leaves as many products as its chip has promised', () => {
  const all = find({ search_text: 'c' });
  // Chips without `data` have no values to filter by, so they are left out.
  const groups = all.chips?.filter((chip): chip is Required<FilterChip> => Boolean(chip.data)) ?? [];
  expect(groups.length).toBeGreaterThan(1);
  for (const value of groups.flatMap(({ data }) => data)) {
    let count = 0;
    // Goes through the pages until `has_next` is false; `more` starts as true so that the first
    // page is always asked for. Only products are counted, as other rows would push the sum above
    // `doc_count`.
    for (let number = 1, more = true; more; number += 1) {
      // Further pages send what the last answer has named.
      const result = find({ search_text: all.search_text, filters: [value], page: number });
      count += result.items?.filter(({ item_type }) => item_type === 'product').length ?? 0;
      more = Boolean(result.has_next);
    }
    // The title stands on both sides only so that a failure names the filter.
    expect([value.title, count]).toEqual([value.title, value.doc_count]);
  }
});

test('what is not sold gives the empty result that opens the form for suggestions', () => {
  // The whole answer is compared, so not even a `suggestion` row may appear, though the listings
  // end with one.
  expect(find({ search_text: 'durian' })).toEqual({
    items: [],
    has_next: false,
    search_text: 'durian',
    filters: [],
  });
  expect(ask('POST kelvo/products/autosuggest/v1/', { body: { search_text: 'durian' } })).toEqual({
    data: [],
  });
});

test('a tapped suggestion is what is searched for, and found again next time', () => {
  const customer = customerOfPhone('9000000001');
  // The tapped `title` wins over the typed `to`. The set folds packs of the same name into one.
  const result = find({ search_text: 'to', title: 'Tomato', icon: 'x', auto_suggest: true });
  expect([result.search_text, new Set(names(result.items))]).toEqual([
    'Tomato',
    new Set(['Tomato', 'suggestion']),
  ]);
  const product_list = [{ prod_id: 1010, name: 'Tomato', small_image_id: 'tomato.webp' }];
  ask('POST kelvo/products/recent/search/v1', { body: { product_list }, customer });
  // `find` sends no customer, so this search is written out: recent searches belong to the
  // customer who made them.
  const next = ask<{ data: SearchResultPage }>('POST kelvo/products/search/v6/', {
    body: { search_text: 'b', page: 1 },
    customer,
  });
  expect(next.data.items).toContainEqual({
    item_type: 'widget',
    data: expect.objectContaining({ data: { items: [{ name: 'Tomato', icon: 'tomato.webp' }] } }),
  });
});

test('the cart is not offered what it holds', () => {
  const items = (item_ids: string) =>
    ask<{ items: { id: number }[] }>('POST kelvo/products/suggestion/v5/', { body: { item_ids } }).items;
  // The larger pack of coriander counts too.
  expect(items('["2111"]').map(({ id }) => id)).not.toContain(2110);
  // The first two are no JSON, and `5` is JSON but no list. All three count as an empty cart, for
  // which 2110 comes first. That also shows that 2110 is left out above because of the cart.
  for (const damaged of ['', '{', '5']) expect(items(damaged)[0]?.id).toBe(2110);
});

test('a subscribed product says so, a paused one leads to the subscriptions', () => {
  const shown = (phone: string, id: string) =>
    ask<{ sections_data: [{ data: { items: [object] } }] }>('GET kelvo/products/details/v1/', {
      query: { prod_id: id },
      customer: customerOfPhone(phone),
    }).sections_data[0].data.items[0];
  expect(shown('9000000001', '5010')).toMatchObject({ is_subscribed: true });
  expect(shown('9000000015', '2010')).toMatchObject({ is_subscribed: false, subscription_status: 'paused' });
  // Wrapped in a function, because the handler throws during the call itself and `expect` has to
  // catch it.
  expect(() => shown('9000000001', '1')).toThrow('We no longer have this product.');
});
