// What else the shop proposes: beside the cart, and below the customer's subscriptions.
import type { SubscribableProducts, SuggestionAnswer } from '../../src/core/records/browse.ts';
import type { ProductItem } from '../../src/core/records/product.ts';
import type { Handlers } from '../api.ts';
import { pageOf } from '../paging.ts';
import { goodOf, products } from '../world/shop/catalogue.ts';
import { forSubscription } from '../world/shop/catalogueCollections.ts';
import { seenBy } from '../world/shop/catalogueView.ts';

const MOST = 8;

/** What people forget: first the small things that go into every meal. */
const forgotten = [
  2110, 1110, 1080, 1090, 2130, 1010, 1100, 1020, 2120, 3010, 5110, 5120, 1030, 1050, 5010, 3030,
];

/** Milk, bread and eggs. */
const everyMorning = [5010, 5120, 5110];

/** What is needed every morning first; the larger packs of a thing last. */
function subscriptionRank({ id }: ProductItem): number {
  // Milk, bread and eggs get their place in the list, 0 to 2. Any other good gets 3 for the pack
  // that bears its own id and 4 for its other packs.
  const place = everyMorning.indexOf(id);
  if (place >= 0) return place;
  return everyMorning.length + (goodOf(id)?.id === id ? 0 : 1);
}

/**
 * The app sends the ids as JSON text. Missing or broken text, or JSON that is no list, gives an
 * empty list, so the suggestions still come.
 */
function idsIn(text: unknown): number[] {
  try {
    const ids: unknown = JSON.parse(String(text));
    return Array.isArray(ids) ? ids.map(Number) : [];
  } catch {
    return [];
  }
}

export const handlers: Handlers = {
  'POST kelvo/products/suggestion/v5/': ({ body, customer }) => {
    // Goods are compared, not ids, so having one pack size in the cart keeps the other sizes from
    // being proposed.
    const there = new Set(idsIn(body.item_ids).map(goodOf));
    const missing = products.filter(({ id }) => forgotten.includes(id) && !there.has(goodOf(id)));
    // Sorting in place is fine here, since `filter` made a new array and the shared `products`
    // keeps its order.
    missing.sort((one, other) => forgotten.indexOf(one.id) - forgotten.indexOf(other.id));
    return {
      title: 'Did you forget to buy?',
      items: missing.slice(0, MOST).map(seenBy(customer)),
      bg_color_1: '#FFFFFF',
      bg_color_2: '#EFF9E3',
    } satisfies SuggestionAnswer;
  },

  'GET kelvo/subs/subscriptable/products/v7/': ({ query, customer }) => {
    const all = products.filter(({ is_subscriptable }) => is_subscriptable).map(seenBy(customer));
    all.sort((one, other) => subscriptionRank(one) - subscriptionRank(other));
    // Running subscriptions are left out just for the page; `all` still holds them, because the
    // header below depends on whether there are any.
    const page = pageOf(
      all.filter(({ subscription_status }) => !subscription_status),
      query.page,
    );
    const data: SubscribableProducts = {
      prod_list: page.items.map(forSubscription),
      next_page: page.number + 1,
      has_next: page.more,
      available_subs_prod_header: all.some(({ subscription_status }) => subscription_status)
        ? 'Subscribe to more'
        : 'Start with one of these',
    };
    return { data };
  },
};
