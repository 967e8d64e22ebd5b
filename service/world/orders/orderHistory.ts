// The orders that a customer brings along, made from the catalogue: always the same ones for the same customer.
import { randomUUID } from 'node:crypto';
import { packItems } from '../../../src/core/cart/packItems.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { dayAfter, HOUR, hourOf, hoursText } from '../days.ts';
import { rememberedFor } from '../memory.ts';
import type { Customer } from '../people/customers.ts';
import { plainProductOf, products } from '../shop/catalogue.ts';
import { combos, deals, memberProducts, productOf } from '../shop/catalogueOffers.ts';
import { FREE_DELIVERY_FROM, PACKAGING } from './charges.ts';
import { itemsTotal, type Order, type OrderedLine, orderTotal } from './order.ts';
import { slotTimeOf } from './preferences.ts';

const ORDERS = 3;
const POTATO = 1030;
const CUCUMBER = 1050;

/** Oldest first. The order history and the ledger tell of the same ones, whichever is asked for first. */
export const pastOrders = rememberedFor((customer: Customer): readonly Order[] => {
  const now = Date.now();
  const count = customer.orders ?? ORDERS;
  const orders = Array.from({ length: count }, (_, index) => pastOrder(customer, count - index, now));
  return customer.lastOrder === 'pending' ? [...orders, pendingOrder(customer, now)] : orders;
});

/** Ordered just now, for tomorrow, with subscribed products and a pack of one thing, and paid from two wallets. */
function pendingOrder(customer: Customer, now: number): Order {
  const [pack] = combos;
  const [part] = packItems(pack!);
  const single = {
    ...pack!,
    name: `${part!.name} Saver Pack`,
    pack_qt: part!.pack_qt,
    price: part!.price!,
    striked_price: part!.actual_price,
    max_price: part!.actual_price,
    small_image_id: part!.small_image_id,
    combo_prod_list: JSON.stringify([part]),
  };
  const lines = [...[1010, 1020, 2010, 3010, 1200].map(productOf), single].map((product) => ({
    product: product!,
    packs: 1,
    total: product!.price,
    reward: 0,
  }));
  const order = pastOrder(customer, 0, now);
  const mealCard = 50;
  const arrivesAt = dayAfter(now, 1) + 7 * HOUR;
  const placed = { ...order, lines, placedAt: now - HOUR, arrivesAt, leavesAt: arrivesAt - 2 * HOUR };
  return {
    ...placed,
    coupon: undefined,
    mealCard,
    cash: orderTotal({ ...placed, coupon: undefined }) - mealCard,
  };
}

/** The customer's order so many orders ago. */
function pastOrder(customer: Customer, ago: number, now: number): Order {
  const { id, address } = customer;
  const random = seeded(id * 100 + ago);
  // Somebody with a long history has an order at the door of the house just now.
  const isLong = (customer.orders ?? 0) > 20;
  const onTheWay = ago === 1 && isLong;
  const arrivesAt = onTheWay ? now + HOUR : dayAfter(now, 4 - ago * 5) + 7 * HOUR;
  const isSingle = ago === 3 || (ago === 1 && customer.lastOrder === 'single');
  const isMixed = ago === 1 && customer.hasMixedOrder;
  const lines = isMixed ? linesOfEveryKind() : someLines(random, isSingle ? 1 : 3 + Math.floor(random() * 6));
  // Whoever is asked about an order has more to say than fits on one page.
  if (ago === 1 && customer.ratingDue) {
    lines.push(
      ...someLines(seeded(id), 4).filter(({ product }) => !lines.some((line) => line.product === product)),
    );
    lines[0]!.short = shortfallOf(lines[0]!);
  }
  if (ago === 2) {
    lines[0]!.short = shortfallOf(lines[0]!);
    const pack = combos[0]!;
    lines.push({ product: pack, packs: 1, total: pack.price, reward: 0 });
    if (customer.membership) {
      lines.push({ product: memberProducts[0]!, packs: 1, total: 0, reward: 0, free: 'membership' });
    }
    // Whoever has reward money has used some before.
    for (const line of customer.rewards ? lines : []) {
      line.reward = (line.product.reward_price_diff ?? 0) * line.packs;
    }
  }
  if (isLong && [5, 6, 11].includes(ago)) lines[0]!.short = shortfallOf(lines[0]!, ago < 11 ? 0.5 : 0);
  if (ago > 2) for (const line of lines) line.rating = 2 + Math.floor(random() * 2);
  const order = {
    id: (id % 100_000) * 100 + (100 - ago),
    cartId: `past:${id}:${ago}`,
    nextDay: false,
    placedAt: arrivesAt - 10 * HOUR - Math.floor(random() * 5 * HOUR),
    lines,
    packaging: PACKAGING[0],
    delivery: 0,
    ...(ago % 4 === 2 &&
      itemsTotal({ lines }) >= 199 && {
        coupon: { code: 'FRESH20', discount: 20, cashback: 0 },
      }),
  };
  return {
    ...order,
    mealCard: 0,
    cash: orderTotal(order),
    leavesAt: onTheWay ? now - HOUR / 2 : arrivesAt - HOUR,
    arrivesAt,
    code: String(1000 + Math.floor(random() * 9000)),
    slotText: onTheWay ? hourAround(arrivesAt) : slotTimeOf(customer),
    address,
    invoice: randomUUID(),
    asked: !(customer.ratingDue && ago === 1),
  };
}

function hourAround(time: number): string {
  const hour = hourOf(time);
  return hoursText(hour, (hour + 1) % 24);
}

function someLines(random: () => number, count: number): OrderedLine[] {
  const lines = new Map<number, OrderedLine>();
  const value = () => itemsTotal({ lines: [...lines.values()] });
  while (lines.size < count || value() < FREE_DELIVERY_FROM) {
    const product = products[Math.floor(random() * products.length)]!;
    // A single thing is bought in plenty, but nobody needs ten of anything.
    const packs = count === 1 ? Math.ceil(FREE_DELIVERY_FROM / product.price) : 1 + Math.floor(random() * 2);
    if (product.out_of_stock || packs > 4 || lines.has(product.id)) continue;
    lines.set(product.id, { product, packs, total: packs * product.price, reward: 0 });
  }
  return [...lines.values()];
}

function linesOfEveryKind(): OrderedLine[] {
  const line = (product: ProductItem, packs = 1): OrderedLine => ({
    product,
    packs,
    total: packs * product.price,
    reward: 0,
  });
  const [pack] = combos;
  // A test may have them all over.
  const [deal] = deals();
  return [
    line(plainProductOf(POTATO)!, 3),
    { ...line(plainProductOf(CUCUMBER)!), subscribed: 'Every day' },
    ...(deal ? [line(deal)] : []),
    { ...line(pack!), short: shortfallOf(line(pack!)) },
  ];
}

function shortfallOf({ product }: OrderedLine, paise = 0): OrderedLine['short'] {
  const refund = Math.max(1, Math.round(product.price / 10)) + paise;
  return { text: `Weighed a little less than ${product.pack_qt}`, refund };
}

/** Numbers from 0 to 1 that look random and are the same every time. */
export function seeded(seed: number): () => number {
  let state = seed >>> 0;
  return () => {
    state = (state + 0x6d2b79f5) >>> 0;
    let mixed = Math.imul(state ^ (state >>> 15), state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
}
