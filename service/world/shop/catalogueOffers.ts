// What is sold on terms of its own: flash deals, the free produce of members, and packs of several products.
// Each has a number of its own, close to that of the product behind it.
import type { ComboPackItem, ProductItem } from '../../../src/core/records/product.ts';
import { dayAfter } from '../days.ts';
import { sumOf } from '../money/rupees.ts';
import { DAILY_GRAMS } from '../orders/charges.ts';
import { scenario } from '../scenario.ts';
import { amountOf, plainProductOf, products, rewardOf } from './catalogue.ts';

/**
 * Without a third value a customer may have one; the fourth marks a deal that is sold out from the
 * start.
 */
const dealRows: [product: number, price: number, most?: number, soldOut?: boolean][] = [
  [1010, 15, 2],
  [3010, 29],
  [2110, 5, 2],
  [1050, 15],
  [3070, 49, 1],
  [1140, 25, 1, true],
];

/**
 * Added to the product's id: the deal on 1010 is 1019, and the member's version is 1018. Packs of
 * a good count up from its id, so these endings must stay free.
 */
const DEAL = 9;
const MEMBER = 8;

/**
 * Built once, without an end time; deals adds that at each call.
 */
const dealRecords: readonly ProductItem[] = dealRows.map(
  ([product, price, most = 1, sold_out = false], index) => {
    // The row must name a plain product. An unknown number would throw when the price is read,
    // while the module loads.
    const normal_product = plainProductOf(product)!;
    const id = product + DEAL;
    // The product comes first so that the fields after it win. Its usual price becomes the struck
    // one, and reward and subscription are switched off because they belong to the usual price.
    return {
      ...normal_product,
      id,
      prod_id: id,
      price,
      striked_price: normal_product.price,
      selling_price: 0,
      offer_text: `${Math.round((1 - price / normal_product.price) * 100)}% OFF`,
      image_id: `deal-${normal_product.image_id}`,
      max_quant_limit: most,
      reward_price_diff: 0,
      is_subscriptable: false,
      is_flash_deal: true,
      sold_out,
      rank: index + 1,
      normal_product,
      deal_over_heading_new: 'This deal is over',
      deal_over_text_new: 'It sold out fast. You can still buy it at the usual price.',
      qty_exceed_heading_new: `Only ${most} at this price`,
      qty_exceed_text_new: 'You can buy more at the usual price.',
    };
  },
);

/** Today's deals; they end at midnight. A test can have them all sold out, or over. */
export function deals(now = Date.now()): ProductItem[] {
  // Read at each call, so a state set by a test counts at once. "ended" and "exhausted" change
  // nothing in this function.
  const { deals: state } = scenario.now;
  if (state === 'over') return [];
  // Divided by 1000 to give seconds, where now is in milliseconds.
  const end_time = dayAfter(now, 1) / 1000;
  // Copies, so a test's sold-out state never sticks to the shared records. A deal marked sold out
  // in its row stays so in any state.
  return dealRecords.map((deal) => ({ ...deal, end_time, sold_out: deal.sold_out || state === 'soldOut' }));
}

/**
 * The pack is the member's own size and may differ from the one in the shop; the third value
 * overrides whatever the record would say.
 */
const memberRows: [product: number, pack: string, more?: Partial<ProductItem>][] = [
  [1030, '500 g'],
  [1020, '500 g'],
  [1010, '500 g'],
  [1200, '250 g'],
  [1050, '250 g', { out_of_stock: true }],
  [2110, '100 g', { max_quant_limit: 2 }],
];

/** Free for members, up to a weight for each day. */
export const memberProducts: readonly ProductItem[] = memberRows.map(([product, pack, more]) => {
  const normal = plainProductOf(product)!;
  const { amount } = amountOf(pack);
  // The shop's unit price times the member's amount: if a kilo costs ₹40, 500 g are worth ₹20.
  // Both packs must be measured in the same kind of unit.
  const worth = Math.round((normal.price / amountOf(normal.pack_qt ?? '').amount) * amount);
  const id = product + MEMBER;
  // The price is zero and the worth is shown struck through. amountOf gives kilos, so the amount
  // is multiplied back into grams, 0.5 to 500, which holds for packs given by weight.
  return {
    ...normal,
    id,
    prod_id: id,
    price: 0,
    selling_price: 0,
    striked_price: worth,
    strike_through_price: worth,
    max_price: worth,
    pack_qt: pack,
    new_pack_qt: pack,
    offer_text: '',
    reward_price_diff: 0,
    is_subscriptable: false,
    is_membership_item: true,
    in_gram_value: amount * 1000,
    max_avail_quant: DAILY_GRAMS,
    lumeno_icon: 'member.webp',
    normal_product: normal,
    ...more,
  };
});

interface ComboRow {
  id: number;
  name: string;
  /**
   * Numbers of plain products; a deal, a member's item or another combo is not found here.
   */
  parts: [product: number, count: number][];
  /** Drawn like one product. */
  plain?: boolean;
  /** Only to be subscribed to: how much comes each day. */
  perDay?: string;
  /**
   * Spread last into the record, so it overrides the fields worked out before it.
   */
  stock?: Partial<ProductItem>;
}

const comboRows: ComboRow[] = [
  {
    id: 7010,
    name: 'Sabzi Basics',
    parts: [
      [1010, 2],
      [1020, 1],
      [1030, 1],
    ],
  },
  {
    id: 7020,
    name: 'Family Fruit Bowl',
    parts: [
      [3010, 1],
      [3210, 1],
      [3310, 2],
      [3060, 1],
    ],
    stock: { is_limited: true },
  },
  {
    id: 7030,
    name: 'Salad Box',
    parts: [
      [1050, 1],
      [1200, 1],
      [1080, 1],
      [2040, 1],
    ],
    plain: true,
    stock: {
      is_t2_eligible: true,
      t2_delivery_date: 'Day after tomorrow',
      t2_delivery_text: 'We cut it to order, and deliver it a day after the rest.',
    },
  },
  {
    id: 7040,
    name: 'Green Juice Kit',
    parts: [
      [2010, 1],
      [1050, 1],
      [3340, 1],
    ],
    perDay: '1 glass a day',
  },
  {
    id: 7050,
    name: 'Palak Paneer Kit',
    parts: [
      [2010, 2],
      [5020, 1],
      [1010, 1],
    ],
    stock: { out_of_stock: true, out_of_stock_text: 'Back on Monday' },
  },
];

/** A pack costs a tenth less than its parts. */
const PACK_PRICE = 0.9;

export const combos: readonly ProductItem[] = comboRows.map(({ id, name, parts, plain, perDay, stock }) => {
  // An unknown product number stops the module from loading, as the list below reads its fields.
  const items = parts.map(([product, count]) => ({ product: plainProductOf(product)!, count }));
  const sum = sumOf(items, ({ product, count }) => product.price * count);
  // Rounded once for the whole pack, while the parts are rounded one by one and may add up
  // differently: parts of ₹15 and ₹25 show 14 and 23, but the pack costs 36.
  const price = Math.round(sum * PACK_PRICE);
  const first = items[0]!.product;
  // actual_price keeps the full price times the count, so these add up to the struck price of the
  // pack.
  const list = items.map(
    ({ product, count }): ComboPackItem => ({
      prod_id: product.prod_id,
      prod_name: product.name,
      name: product.name,
      prod_source: product.prod_source,
      pack_qt: count > 1 ? `${count} × ${product.pack_qt}` : product.pack_qt,
      small_image_id: product.small_image_id,
      actual_price: product.price * count,
      price: Math.round(product.price * count * PACK_PRICE),
      ...(product.reward_price_diff &&
        rewardOf(Math.round(product.price * count * PACK_PRICE), product.reward_price_diff)),
    }),
  );
  // A pack with a daily amount can be subscribed to but not added, and has no reward. Any other
  // pack may take 8% of its price from the reward wallet: ₹16 of ₹200. The parts travel as JSON
  // text, which a reader has to parse. The offer text is fixed and must change together with
  // PACK_PRICE.
  return {
    id,
    prod_id: id,
    combo_id: id,
    name,
    subcat: 'Packs',
    price,
    striked_price: sum,
    selling_price: perDay ? price : 0,
    max_price: sum,
    moq: 1,
    pack_qt: `${items.length} products`,
    new_pack_qt: `${items.length} products`,
    unit: 'pack',
    price_label: 'Separately',
    max_quant_limit: 5,
    small_image_id: `combo-${id}.webp`,
    image_id: `combo-${id}.webp`,
    large_image_id: `large/combo-${id}.webp`,
    spec_image_id: `combo-${id}.webp`,
    feed_prod_image_id: first.feed_prod_image_id,
    feed_prod_bg_color: '#FFF6D6',
    text_color: '#1A1A1A',
    is_pdp_enable: true,
    is_combo: true,
    combo_prod_list: JSON.stringify(list),
    new_combo_design: plain ?? false,
    show_add_btn: !perDay,
    offer_text: '10% OFF',
    prod_source: 'Packed this morning',
    ...(perDay
      ? {
          pc_per_day: perDay,
          is_subscriptable: true,
          subscribed_price: price,
          subscribed_offer_title: 'Subscribe',
        }
      : rewardOf(price, Math.round(price * 0.08))),
    ...stock,
  };
});

/**
 * Holds dealRecords and not the result of deals, so a deal found by number has no end time and
 * ignores the scenario. Later entries replace earlier ones with the same id, which is why numbers
 * may not overlap.
 */
const byId = new Map(
  [...products, ...dealRecords, ...memberProducts, ...combos].map((item) => [item.id, item]),
);

/** Whatever has this number: a product, a deal, a member's product or a pack. */
export const productOf = (id: unknown): ProductItem | undefined => byId.get(Number(id));
