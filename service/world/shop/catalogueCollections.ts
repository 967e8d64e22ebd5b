// Lists of products across the categories: what a banner or a virtual category opens, by its banner id.
import type { ProductItem } from '../../../src/core/records/product.ts';
import { goodOf, products, shelves } from './catalogue.ts';
import { combos } from './catalogueOffers.ts';

/**
 * Keeps a rule instead of a list; productsIn applies it to the catalogue at each call.
 */
interface Collection {
  id: number;
  name: string;
  /** "SUBSCR" offers subscriptions in place of Add. */
  type: 'VIRTUL' | 'SUBSCR' | 'BANNER' | 'IMAGE';
  /** Below images/promotions; none for no picture. */
  image?: string;
  /** Stands in the place of a picture. */
  film?: string;
  /** Its tabs are parts of categories. */
  byShelf?: boolean;
  /**
   * For "SUBSCR" it is asked about combos as well as plain products.
   */
  holds: (product: ProductItem) => boolean;
}

/**
 * Former price over present price: 60 down to 50 gives 1.2. Without a former price it is 0, so
 * such a product is no saving.
 */
const savings = ({ price, striked_price = 0 }: ProductItem) => striked_price / price;
/**
 * A combo has no good behind it, so its shelf reads as '' and matches none of the keys.
 */
const on =
  (...keys: string[]) =>
  (product: ProductItem) =>
    keys.includes(goodOf(product.id)?.shelf ?? '');
/**
 * Goes by the id of a single pack, so another pack of the same good needs its own number in the
 * list.
 */
const named =
  (...ids: number[]) =>
  (product: ProductItem) =>
    ids.includes(product.id);

export const OFFERS = 501;

export const collections: readonly Collection[] = [
  {
    id: OFFERS,
    name: 'Best offers',
    type: 'VIRTUL',
    image: 'best-offers.webp',
    // At least a sixth off the former price.
    holds: (item) => savings(item) >= 1.2,
  },
  { id: 502, name: 'Under ₹30', type: 'VIRTUL', holds: ({ price }) => price < 30 },
  { id: 503, name: 'Under ₹50', type: 'VIRTUL', holds: ({ price }) => price < 50 },
  { id: 504, name: 'Under ₹99', type: 'VIRTUL', holds: ({ price }) => price < 99 },
  {
    id: 505,
    name: 'Subscribe and save',
    type: 'SUBSCR',
    image: 'morning-milk.webp',
    // Lets in combos with a daily amount too, since they carry the same flag.
    holds: (item) => !!item.is_subscriptable,
  },
  {
    id: 506,
    name: 'Lab tested',
    type: 'VIRTUL',
    film: 'farm',
    holds: (item) => !!item.safe_icon,
  },
  {
    id: 507,
    name: 'Exotic week',
    type: 'BANNER',
    image: 'head-exotic.webp',
    holds: on('exotic-vegetables', 'exotic-fruits'),
  },
  {
    id: 508,
    name: 'Fresh from the field',
    type: 'BANNER',
    image: 'head-field.webp',
    holds: on('everyday', 'leafy', 'roots', 'cabbage'),
  },
  {
    id: 509,
    name: 'Fruit basket',
    type: 'IMAGE',
    image: 'head-fruit.webp',
    byShelf: true,
    holds: on('daily-fruits', 'apples', 'citrus', 'season'),
  },
  {
    id: 510,
    name: 'Flowers for the pooja',
    type: 'BANNER',
    image: 'pooja-flowers.webp',
    holds: on('flowers'),
  },
  {
    id: 511,
    name: 'Salad bar',
    type: 'BANNER',
    image: 'head-salad.webp',
    holds: named(2040, 1050, 1010, 1510, 1520, 4110, 5140, 2050, 1080),
  },
  {
    id: 512,
    name: 'Reward wallet favourites',
    type: 'VIRTUL',
    holds: ({ reward_price_diff = 0 }) => reward_price_diff > 0,
  },
];

/**
 * Takes the id as text or number. An unknown or missing id falls back to the first collection, so
 * OFFERS has to stay at the top of the list.
 */
export const collectionOf = (id: unknown): Collection =>
  collections.find((collection) => collection.id === Number(id)) ?? collections[0]!;

/** The offer is on the price without a subscription. */
export const forSubscription = (item: ProductItem): ProductItem => ({ ...item, offer_text: '' });

export function productsIn({ holds, type }: Collection): ProductItem[] {
  const found = products.filter(holds);
  // forSubscription copies the products, which keeps the shared records' offer text intact. Combos
  // are added unchanged and keep theirs.
  return type === 'SUBSCR' ? [...found.map(forSubscription), ...combos.filter(holds)] : found;
}

/** The products of a sub-category; what is sold out comes last. */
export function productsOn(shelfId: number): ProductItem[] {
  // An unknown id leaves this undefined; no product's shelf equals that, so the result is empty.
  const shelf = [...shelves.values()].find(({ id }) => id === shelfId);
  // Combos are not among products and would not be found by shelf.
  if (shelf?.key === 'packs') return [...combos];
  const there = products.filter(({ id }) => goodOf(id)?.shelf === shelf?.key);
  // filter has made a new array, so sorting in place is harmless to products. The sort is stable:
  // both groups keep the catalogue's order.
  return there.sort((one, other) => Number(!!one.out_of_stock) - Number(!!other.out_of_stock));
}
