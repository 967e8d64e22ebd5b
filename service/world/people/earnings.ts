// Free products that a customer earned by referring neighbours; each comes once, with an order of some size.
import type { ReferredItem } from '../../../src/core/records/cart.ts';
import { DAY, dayText } from '../days.ts';
import { remembered } from '../memory.ts';
import { plainProductOf } from '../shop/catalogue.ts';
import type { Customer } from './customers.ts';

/** Products for this much must be in the cart. */
export const UNLOCKED_FROM = 149;

/** Their numbers follow from those of the regular products. */
const NUMBER = 7;
const EARNED = [3010, 2110];

const ordered = remembered(() => new Set<string>());
const celebrated = remembered(() => new Set<number>());

export function earnedItems(customer: Customer | undefined): ReferredItem[] {
  if (!customer?.referralItems) return [];
  const expiry = `Free until ${dayText(Date.now() + 6 * DAY)}`;
  return EARNED.filter((id) => !ordered.now.has(`${customer.id}:${id}`)).map((id) => {
    const normal = plainProductOf(id)!;
    return {
      ...normal,
      id: id + NUMBER,
      prod_id: id + NUMBER,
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
      referral_expiry_date: expiry,
    };
  });
}

export const isEarned = (id: number): boolean => EARNED.includes(id - NUMBER);

export function takeEarned({ id }: Customer, product: number): void {
  if (isEarned(product)) ordered.now.add(`${id}:${product - NUMBER}`);
}

export function giveBackEarned({ id }: Customer, product: number): void {
  ordered.now.delete(`${id}:${product - NUMBER}`);
}

/** The first look at what was earned is a small feast. */
export function hasToCelebrate(customer: Customer | undefined): boolean {
  return Boolean(customer?.referralItems) && !celebrated.now.has(customer!.id);
}

export function celebrate({ id }: Customer): void {
  celebrated.now.add(id);
}
