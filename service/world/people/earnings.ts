// What neighbours have brought a customer besides reward money: products that are free on some orders, and coupons.
import type { ReferredItem } from '../../../src/core/records/cart.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { DAY, dayText } from '../days.ts';
import { rememberedFor } from '../memory.ts';
import { ordersOf } from '../orders/orders.ts';
import { plainProductOf } from '../shop/catalogue.ts';
import type { Customer } from './customers.ts';
import type { Gift } from './people.ts';

/** Products for this much must be in the cart. */
export const UNLOCKED_FROM = 149;

export const NEIGHBOUR_COUPON = { code: 'NEIGHBOUR40', least: 149, amount: 40 };

/** Free products have numbers that follow from those of the regular ones. */
const NUMBER = 7;

interface Earnings {
  gifts: Gift[];
  coupons: number;
  /** How many gifts the customer knows of. */
  celebrated: number;
}

const earningsOf = rememberedFor(({ referralItems, earned = {} }: Customer): Earnings => {
  const { gifts = [], coupons = 0 } = referralItems
    ? { gifts: [3010, 2110].map((product) => ({ product, orders: 1 })), coupons: 1 }
    : earned;
  return { gifts: [...gifts], coupons, celebrated: referralItems ? 0 : gifts.length };
});

export function earnGift(customer: Customer, gift: Gift): void {
  earningsOf(customer).gifts.push(gift);
}

export function earnCoupon(customer: Customer): void {
  earningsOf(customer).coupons += 1;
}

/** A cancelled order gives back what it has used. */
const standingOrders = (customer: Customer) => ordersOf(customer).filter(({ cancelledAt }) => !cancelledAt);

interface EarnedGift {
  normal: ProductItem;
  /** On how many orders it is free, and how many of them were placed. */
  orders: number;
  used: number;
}

/** Two neighbours may have brought the same one. */
export function earnedGifts(customer: Customer): EarnedGift[] {
  const ordered = standingOrders(customer).flatMap(({ lines }) => lines.map(({ product }) => product.id));
  const gifts = new Map<number, EarnedGift>();
  for (const { product, orders, used = 0 } of earningsOf(customer).gifts) {
    const before = gifts.get(product);
    gifts.set(product, {
      normal: plainProductOf(product)!,
      orders: orders + (before?.orders ?? 0),
      used: used + (before?.used ?? ordered.filter((id) => id === product + NUMBER).length),
    });
  }
  return [...gifts.values()];
}

export const giftsLeft = (customer: Customer): EarnedGift[] =>
  earnedGifts(customer).filter(({ orders, used }) => used < orders);

/** A cart that comes on two days has used one coupon. */
export function earnedCoupons(customer: Customer): { all: number; left: number } {
  const { coupons: all } = earningsOf(customer);
  const carts = standingOrders(customer)
    .filter(({ coupon }) => coupon?.code === NEIGHBOUR_COUPON.code)
    .map(({ cartId }) => cartId);
  return { all, left: all - new Set(carts).size };
}

/** The last day on which a product is free. */
export const lastDay = (): string => dayText(Date.now() + 6 * DAY);

/** What comes along with the next order. */
export function earnedItems(customer: Customer | undefined): ReferredItem[] {
  const gifts = customer ? giftsLeft(customer) : [];
  return gifts
    .filter(({ normal }) => !normal.out_of_stock)
    .map(({ normal }) => ({
      ...normal,
      id: normal.id + NUMBER,
      prod_id: normal.id + NUMBER,
      price: 0,
      striked_price: normal.price,
      strike_through_price: normal.price,
      reward_price_diff: 0,
      offer_text: '',
      is_subscriptable: false,
      max_quant_limit: 1,
      is_referral_item: true,
      referral_modal_heading: 'Remove your free item?',
      referral_modal_text: `${normal.name} costs you nothing with this order. You can add it again later.`,
      referral_expiry_date: `Free until ${lastDay()}`,
    }));
}

export const isEarned = (id: number): boolean => plainProductOf(id - NUMBER) !== undefined;

/** The first look at what was earned is a small feast. */
export function hasToCelebrate(customer: Customer | undefined): boolean {
  if (!customer) return false;
  const { gifts, celebrated } = earningsOf(customer);
  return gifts.length > celebrated && earnedItems(customer).length > 0;
}

export function celebrate(customer: Customer): void {
  const all = earningsOf(customer);
  all.celebrated = all.gifts.length;
}
