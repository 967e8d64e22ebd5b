// What the shop sells, as records that the app's listings take. The goods themselves are in catalogue.json.
import type { Category } from '../../../src/core/records/browse.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { rupees } from '../money/rupees.ts';
import goods from './catalogue.json' with { type: 'json' };

/** One kind of fruit, vegetable or other fresh thing; it is sold in one pack or two. */
export interface Good {
  id: number;
  name: string;
  /** How it is called at the market; search finds it by this too. */
  hindi: string;
  /** A file in images/prodsmall. */
  picture: string;
  shelf: string;
  source: string;
  about: string;
  packs: [size: string, price: number, formerPrice?: number][];
  /** Rupees of reward money that the first pack may use. */
  reward?: number;
  subscribe?: boolean;
  /** Tested in a laboratory, with a report. */
  lab?: boolean;
  stock?: 'out' | 'few';
  /** Comes with the later of the two deliveries. */
  nextDay?: boolean;
  /** What becomes of it only when it is ordered. */
  atOrder?: 'soldOut' | 'few' | 'nextDay';
}

interface Shelf {
  id: number;
  key: string;
  name: string;
  picture: string;
}

type CategoryRow = [
  id: number,
  name: string,
  ground: string,
  label: string,
  shelves: [string, string, string][],
];

const categoryRows: CategoryRow[] = [
  [
    1,
    'Vegetables',
    '#EAF6DF',
    '#CFE9B8',
    [
      ['everyday', 'Daily Sabzi', 'tomato'],
      ['roots', 'Roots', 'carrot'],
      ['cabbage', 'Cabbage & Gobhi', 'cauliflower'],
      ['beans', 'Peas & Beans', 'peas'],
      ['peppers', 'Capsicum & Chilli', 'capsicum'],
    ],
  ],
  [
    2,
    'Leafy & Herbs',
    '#E2F5EA',
    '#BFE6CF',
    [
      ['leafy', 'Leafy', 'spinach'],
      ['herbs', 'Herbs', 'coriander'],
    ],
  ],
  [
    3,
    'Fruits',
    '#FFF1DC',
    '#FFDDA8',
    [
      ['daily-fruits', 'Daily Fruits', 'banana'],
      ['apples', 'Apples & Pears', 'apple'],
      ['citrus', 'Citrus', 'orange'],
      ['melons', 'Melons', 'watermelon'],
      ['season', 'In Season', 'mango'],
    ],
  ],
  [
    4,
    'Exotics',
    '#F0EBFF',
    '#D8CCFA',
    [
      ['exotic-vegetables', 'Vegetables', 'broccoli'],
      ['exotic-fruits', 'Fruits', 'avocado'],
    ],
  ],
  [
    5,
    'Dairy & Breakfast',
    '#E8F2FC',
    '#C6DEF5',
    [
      ['dairy', 'Dairy', 'milk'],
      ['breakfast', 'Breakfast', 'egg'],
    ],
  ],
  [6, 'Pooja Flowers', '#FDE9EE', '#F8C9D5', [['flowers', 'Flowers', 'marigold']]],
  [7, 'Value Packs', '#FFF6D6', '#FBE39A', [['packs', 'Packs', 'salad']]],
];

/** Sub-categories, by the key that the goods name. */
export const shelves = new Map<string, Shelf & { category: number }>();

export const categories: readonly Category[] = categoryRows.map(([id, name, ground, label, rows]) => {
  const sub_cat = rows.map(([key, shelfName, picture], index) => {
    const shelf = { id: id * 10 + index + 1, key, name: shelfName, picture };
    shelves.set(key, { ...shelf, category: id });
    return { id: shelf.id, name: shelfName, filter_chip_image: `../prodsmall/${picture}.webp` };
  });
  return {
    id,
    name,
    sub_cat,
    new_image_id: `category-${id}.webp`,
    category_bg_color: ground,
    category_txt_bg_color: label,
    text_color_new: '#1A1A1A',
    ...(id === 3 && {
      offer_text: 'Up to 20% off',
      offer_text_color: '#FFFFFF',
      rect_strip_img: 'offer-strip.webp',
    }),
  };
});

/** "500 g" is half of a "kg". */
export function amountOf(pack: string): { amount: number; unit: string } {
  const [, number = '1', unit = 'pc'] = /^([\d.]+) (\w+)/.exec(pack) ?? [];
  const amount = Number(number);
  if (unit === 'g') return { amount: amount / 1000, unit: 'kg' };
  if (unit === 'ml') return { amount: amount / 1000, unit: 'L' };
  return { amount, unit: unit === 'pcs' ? 'pc' : unit };
}

/** The price of one unit, and the unit. */
function unitPrice(price: number, pack: string): Pick<ProductItem, 'selling_price' | 'weight_unit'> {
  const { amount, unit } = amountOf(pack);
  return { selling_price: rupees(price / amount), weight_unit: unit };
}

/** What part of its price a product may take from the reward wallet, with the texts that tell so. */
export function rewardOf(price: number, reward: number): Partial<ProductItem> {
  return {
    reward_price_diff: reward,
    net_reward_price: price - reward,
    pay_text: 'You pay',
    with_text: 'with',
    percent_off_text: `${Math.round((reward / price) * 100)}% less with your reward wallet`,
    unlock_text: 'Recharge your wallet to earn reward money',
    earn_bonus_btn_text: 'Get it at',
    reward_button_bg_color: '#FFE600',
  };
}

/** Cut in the morning. */
const LEAFY = 2;

function recordOf(good: Good, index: number): ProductItem {
  const [pack, price, former = 0] = good.packs[index]!;
  const shelf = shelves.get(good.shelf)!;
  const { category_bg_color } = categories.find(({ id }) => id === shelf.category)!;
  const picture = `${good.picture}.webp`;
  const reward = Math.round(((good.reward ?? 0) * price) / good.packs[0]![1]);
  const subscribed = Math.round(price * 0.95);
  const [town, state] = good.source.split(', ');
  // What is made in a dairy or a kitchen comes from no farm.
  const farm = state ? `From a farm near ${town}` : good.source;
  return {
    id: good.id + index,
    prod_id: good.id + index,
    name: good.name,
    subcat: shelf.name,
    price,
    striked_price: former,
    // Beside the pack's old price, the price of a kilo would read as the new one.
    ...(former === 0 && unitPrice(price, pack)),
    pack_qt: pack,
    new_pack_qt: pack,
    max_price: former || price,
    moq: 1,
    price_label: 'MRP',
    max_quant_limit: good.stock === 'few' ? 2 : 10,
    small_image_id: picture,
    image_id: picture,
    large_image_id: `large/${picture}`,
    feed_prod_image_id: `../prodsmall/${picture}`,
    feed_prod_bg_color: category_bg_color,
    text_color: '#1A1A1A',
    add_button_bg_color: '#62BB09',
    add_button_color: '#FFFFFF',
    subs_button_bg_color: '#2C85EB',
    subs_button_color: '#FFFFFF',
    subscribed_bg_color: '#DFEEFF',
    is_pdp_enable: true,
    show_add_btn: true,
    prod_source: good.source,
    product_attributes: good.about,
    quality_attributes: good.about,
    offer_text: former > price ? `${Math.round((1 - price / former) * 100)}% OFF` : '',
    ...(good.stock === 'out' && { out_of_stock: true, out_of_stock_text: 'Out of stock' }),
    ...(good.stock === 'few' && { is_limited: true, limited_stock_text: 'Only a few left' }),
    ...(good.nextDay && {
      is_t2_eligible: true,
      t2_delivery_date: 'Day after tomorrow',
      t2_delivery_text: 'This travels a little farther. We deliver it a day after the rest of your order.',
    }),
    ...(reward > 0 && rewardOf(price, reward)),
    ...(good.subscribe && {
      is_subscriptable: true,
      is_subscribed: false,
      subscribed_price: subscribed,
      subscribed_offer_title: 'Subscribe',
      subscribed_offer_text: `Save ₹${price - subscribed}`,
      should_show_subscribed_offer_text: price > subscribed,
    }),
    ...(shelf.category === LEAFY && { fresh_icon: 'fresh.webp' }),
    ...(good.lab && {
      safe_icon: 'safe.webp',
      hundred_per_txt: '100% safe, lab tested',
      hundred_per_icon: '../safe.webp',
      show_tracebility: true,
      trace_id: `F${good.id}`,
      tracebility_text: farm,
      tracebility: farm,
      tracebility_text_color: '#3F7D16',
      tracebility_icon: '../farm.webp',
    }),
  };
}

/** The files hold no types: this is where they get theirs. */
const everyGood = goods as unknown as Good[];

/** Everything that has a price of its own, without deals, packs and membership items. */
export const products: readonly ProductItem[] = everyGood.flatMap((good) =>
  good.packs.map((_, index) => recordOf(good, index)),
);

const goodsByProduct = new Map(
  everyGood.flatMap((good) => good.packs.map((_, index) => [good.id + index, good])),
);
const byId = new Map(products.map((product) => [product.id, product]));

export const goodOf = (id: unknown): Good | undefined => goodsByProduct.get(Number(id));
export const plainProductOf = (id: unknown): ProductItem | undefined => byId.get(Number(id));

/** The other packs of the same thing. */
export function variantsOf(id: unknown): ProductItem[] {
  const good = goodOf(id);
  return products.filter((product) => product.id !== Number(id) && goodOf(product.id) === good);
}
