// Prices a cart: what comes when, what it costs, and who pays how much of it.
import type { CartValidationRequest, CheckoutItem, ReferredItem } from '../../../src/core/records/cart.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { gramsTakenToday, isMember } from '../members/membership.ts';
import { remembered } from '../memory.ts';
import { balance } from '../money/ledger.ts';
import { rupees, sumOf } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { earnedItems, isEarned, UNLOCKED_FROM } from '../people/earnings.ts';
import { scenario } from '../scenario.ts';
import { goodOf } from '../shop/catalogue.ts';
import { deals, productOf } from '../shop/catalogueOffers.ts';
import { DAILY_GRAMS, DELIVERY_CHARGE, FREE_DELIVERY_FROM, PACKAGING } from './charges.ts';
import { judge, type Verdict } from './coupons.ts';
import { itemsTotal, type OrderedLine, orderTotal } from './order.ts';

/** Packs of a product that is running out. */
const FEW = 2;

export interface PricedLine extends OrderedLine {
  nextDay: boolean;
}

/** What differs from what the customer has seen; each may be a reason to ask again. */
export interface Changes {
  soldOut: PricedLine[];
  /** Comes a day later than the customer thinks. */
  moved: PricedLine[];
  /** Fewer packs than wanted: the shop is running out, or the customer may have no more. */
  limited: PricedLine[];
  tooMany: PricedLine[];
  notMember: boolean;
  overShare: boolean;
}

export interface PricedCart {
  lines: PricedLine[];
  changes: Changes;
  packaging: number;
  delivery: number;
  verdict: Verdict;
  /** Of today's share of free produce, with this cart. */
  grams: number;
  /** Earned products that are not in the cart. */
  earned: { items: ReferredItem[]; unlocked: boolean };
  total: number;
  /** How it would be paid, and what is missing for it. */
  mealCard: number;
  cash: number;
  toPay: number;
}

export type CartRequest = Partial<CartValidationRequest>;

/**
 * `ordering`: some stocks are only found to be short when the order is packed. From then on the customer's cart
 * is priced with what was found. `existing`: the value of an order that this one comes with.
 */
export function priceCart(
  customer: Customer | undefined,
  request: CartRequest,
  { ordering = false, existing = 0 } = {},
): PricedCart {
  const changes: Changes = {
    soldOut: [],
    moved: [],
    limited: [],
    tooMany: [],
    notMember: false,
    overShare: false,
  };
  const wanted = wantedLines(request);
  const member = takeMembersShare(customer, wanted, changes);
  const bought = wanted.filter(({ product }) => !product.is_membership_item);
  const paid = bought.flatMap((line) => stocked(customer, line, ordering, changes));
  const value = sumOf(paid, ({ total }) => total);
  const earned = earnedPart(customer, request, value);
  const lines = [...paid, ...member.lines, ...earned.lines];
  spendReward(lines, customer ? balance(customer, 'reward') : 0);
  const items = itemsTotal({ lines });
  const verdict = judge(customer, {
    code: request.coupon_code,
    value: items,
    referralRemoved: request.referral_coupon_removed === true,
  });
  const packaging = lines.length === 0 ? 0 : packagingOf(request.packaging_charge);
  // Reward money may come between the bill and the order, and must not make it dearer.
  const delivery = value + existing >= FREE_DELIVERY_FROM || lines.length === 0 ? 0 : DELIVERY_CHARGE;
  const total = orderTotal({ lines, packaging, delivery, coupon: verdict.applied });
  return {
    lines,
    changes,
    packaging,
    delivery,
    verdict,
    grams: member.grams,
    earned,
    total,
    ...payment(customer, total),
  };
}

/** The meal card pays first: its money is good for food only. */
function payment(customer: Customer | undefined, total: number) {
  const mealCard = Math.min(total, customer ? balance(customer, 'mealCard') : 0);
  const cash = Math.min(rupees(total - mealCard), customer ? balance(customer, 'cash') : 0);
  return { mealCard, cash, toPay: rupees(total - mealCard - cash) };
}

const packagingOf = (wanted: unknown): number =>
  PACKAGING.find((charge) => charge === wanted) ?? PACKAGING[0];

/** One line for each product, though it may have been sent in both parts of the cart. */
function wantedLines({ items, t2_items, remove_all }: CartRequest): PricedLine[] {
  const lines = new Map<number, PricedLine>();
  const add = (item: Partial<CheckoutItem>, nextDay: boolean) => {
    const product = productOf(item?.prod_id);
    const packs = Math.min(Math.floor(Number(item?.quantity)), 99);
    if (!product || !(packs > 0)) return;
    const before = lines.get(product.id);
    lines.set(product.id, {
      product: { ...product, price: priceNow(product) },
      packs: packs + (before?.packs ?? 0),
      total: 0,
      reward: 0,
      nextDay: nextDay || Boolean(product.is_t2_eligible ?? product.normal_product?.is_t2_eligible),
    });
  };
  for (const item of listOf(items)) add(item, false);
  for (const item of listOf(t2_items)) add(item, true);
  return [...lines.values()].filter(({ nextDay }) => !(remove_all && nextDay));
}

const listOf = (value: unknown): Partial<CheckoutItem>[] => (Array.isArray(value) ? value : []);

/** A test can let all prices rise while somebody shops. */
function priceNow({ price }: ProductItem): number {
  return price > 0 ? price + (scenario.now.priceRise ?? 0) : price;
}

/** What somebody has tried to order, and the shop has looked for: "customer:product". */
const found = remembered(() => new Set<string>());

function stocked(
  customer: Customer | undefined,
  line: PricedLine,
  ordering: boolean,
  changes: Changes,
): PricedLine[] {
  const { product } = line;
  const good = goodOf(product.normal_product?.id ?? product.id);
  const key = `${customer?.id}:${product.id}`;
  if (ordering) found.now.add(key);
  const atOrder = found.now.has(key) ? good?.atOrder : undefined;
  const deal = product.is_flash_deal ? deals().find(({ id }) => id === product.id) : undefined;
  const gone = product.is_flash_deal ? !deal || deal.sold_out : false;
  if (gone || product.out_of_stock || good?.stock === 'out' || atOrder === 'soldOut') {
    changes.soldOut.push(line);
    return [];
  }
  if (atOrder === 'nextDay' && !line.nextDay) {
    line.nextDay = true;
    changes.moved.push(line);
  }
  if ((good?.stock === 'few' || atOrder === 'few') && line.packs > FEW) {
    changes.limited.push(line);
    line.packs = FEW;
  }
  const most = Math.min(product.max_quant_limit ?? 99, scenario.now.quantityLimit ?? 99);
  if (ordering && line.packs > most) {
    changes.tooMany.push(line);
    line.packs = most;
  }
  line.total = rupees(line.packs * product.price);
  return [line];
}

/** Free for members, as far as today's share reaches. */
function takeMembersShare(customer: Customer | undefined, wanted: PricedLine[], changes: Changes) {
  const asked = wanted.filter(({ product }) => product.is_membership_item);
  let grams = customer ? gramsTakenToday(customer) : 0;
  const lines: PricedLine[] = [];
  if (asked.length > 0 && !isMember(customer)) changes.notMember = true;
  else {
    for (const line of asked) {
      const each = line.product.in_gram_value ?? 0;
      const packs = Math.min(line.packs, Math.floor((DAILY_GRAMS - grams) / each));
      if (packs < line.packs) changes.overShare = true;
      if (packs <= 0) continue;
      grams += packs * each;
      lines.push({ ...line, packs, free: 'membership' });
    }
  }
  return { lines, grams };
}

/** Earned products come along by themselves once the cart is worth it, unless the customer took them out. */
function earnedPart(customer: Customer | undefined, request: CartRequest, value: number) {
  const unlocked = value >= UNLOCKED_FROM;
  const removed = new Set(listOf(request.referral_removed_items).map(({ prod_id }) => Number(prod_id)));
  const items = earnedItems(customer);
  const stays = (item: ReferredItem) => unlocked && !removed.has(item.id);
  const lines = items.filter(stays).map(
    (product): PricedLine => ({
      product,
      packs: 1,
      total: 0,
      reward: 0,
      free: 'referral',
      nextDay: false,
    }),
  );
  return { lines, unlocked, items: items.filter((item) => !stays(item)) };
}

/** As the app reckons it too: what comes first is served first, then by the product's number. */
function spendReward(lines: PricedLine[], money: number): void {
  const order = [...lines].sort(
    (one, other) => Number(one.nextDay) - Number(other.nextDay) || one.product.id - other.product.id,
  );
  let left = money;
  for (const line of order) {
    const most = (line.product.reward_price_diff ?? 0) * line.packs;
    line.reward = line.free ? 0 : rupees(Math.max(0, Math.min(left, most)));
    left = rupees(left - line.reward);
  }
}

/** The prices that the app sent and the service doesn't ask any more. */
export function pricesHaveChanged({ items, t2_items }: CartRequest, { lines }: PricedCart): boolean {
  const sent = [...listOf(items), ...listOf(t2_items)];
  return sent.some(({ prod_id, price }) => {
    const line = lines.find(({ product }) => product.id === Number(prod_id));
    return line && !line.free && !isEarned(Number(prod_id)) && line.product.price !== price;
  });
}
