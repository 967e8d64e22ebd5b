// Finds products by what is typed, and narrows what was found.
import type { FilterChip, FilterValue } from '../../../src/core/records/browse.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { goodOf, products } from './catalogue.ts';
import { combos } from './catalogueOffers.ts';

const wordsOf = (text: string) =>
  text
    .toLowerCase()
    .split(/[^\p{L}\p{N}]+/u)
    .filter(Boolean);

/** What a product is found by: its names first, then its shelf. */
function names(product: ProductItem): [title: string[], rest: string[]] {
  const good = goodOf(product.id);
  return [wordsOf(`${product.name} ${good?.hindi ?? ''}`), wordsOf(`${product.subcat} ${good?.shelf ?? ''}`)];
}

const index = [...products, ...combos].map((product) => ({ product, names: names(product) }));

/** "tomatoes"; "blueberry" for the blueberries */
const stemOf = (word: string) => word.replace(/(?<=\p{L}{3})(ies|es|s|y)$/u, '');

/** As it was typed, else without the ending. */
export function find(text: string): ProductItem[] {
  const typed = wordsOf(text);
  const found = beginningWith(typed);
  return found.length > 0 ? found : beginningWith(typed.map(stemOf));
}

/** Products in which every typed word begins a word; those found by their name come first. */
function beginningWith(typed: string[]): ProductItem[] {
  if (typed.length === 0) return [];
  const begins = (words: string[]) => typed.every((word) => words.some((known) => known.startsWith(word)));
  const byName = index.filter(({ names: [title] }) => begins(title));
  const byRest = index.filter((entry) => !byName.includes(entry) && begins(entry.names.flat()));
  return [...byName, ...byRest].map(({ product }) => product);
}

interface Filter {
  title: string;
  level: string;
  holds: (product: ProductItem) => boolean;
}

const switches: Filter[] = [
  { title: 'On offer', level: 'offer', holds: ({ offer_text }) => Boolean(offer_text) },
  { title: 'Lab tested', level: 'safe', holds: ({ safe_icon }) => Boolean(safe_icon) },
];

const ranges = (level: string, priceOf: (product: ProductItem) => number): Filter[] => [
  { title: 'Under ₹30', level, holds: (product) => priceOf(product) < 30 },
  { title: '₹30 to ₹60', level, holds: (product) => priceOf(product) >= 30 && priceOf(product) <= 60 },
  { title: 'Above ₹60', level, holds: (product) => priceOf(product) > 60 },
];
const prices = ranges('price', ({ price }) => price);
/** Their values are called like those of the prices. */
const rewardPrices = ranges('reward', ({ price, net_reward_price = price }) => net_reward_price);

const kind = (title: string): Filter => ({ title, level: 'kind', holds: ({ subcat }) => subcat === title });

/** What this result can be narrowed by, with the number of products that each value leaves. */
export function chipsFor(found: ProductItem[]): FilterChip[] {
  const count = (filters: Filter[]): FilterValue[] =>
    filters
      .map(({ title, level, holds }) => ({ title, level, doc_count: found.filter(holds).length }))
      .filter(({ doc_count }) => doc_count > 0);
  const kinds = [...new Set(found.map(({ subcat = '' }) => subcat))].map(kind);
  const iconOf = (title: string) => found.find(({ subcat }) => subcat === title)?.small_image_id;
  return [
    {
      title: 'Kind',
      level: 'kind',
      data: count(kinds).map((value) => ({ ...value, icon: `images/prodsmall/${iconOf(value.title)}` })),
    },
    { title: 'Price', level: 'price', data: count(prices) },
    { title: 'With rewards', level: 'reward', data: count(rewardPrices) },
    ...count(switches).map(({ title, level }) => ({ title, level })),
  ];
}

/** Values of one group widen each other, groups narrow each other. */
export function narrowed(
  found: ProductItem[],
  chosen: Pick<FilterValue, 'title' | 'level'>[],
): ProductItem[] {
  const known = [...switches, ...prices, ...rewardPrices];
  const filters = chosen.map(
    ({ title, level }) =>
      known.find((filter) => filter.title === title && filter.level === level) ?? kind(title),
  );
  const levels = [...new Set(filters.map(({ level }) => level))];
  return found.filter((product) =>
    levels.every((level) => filters.some((filter) => filter.level === level && filter.holds(product))),
  );
}
