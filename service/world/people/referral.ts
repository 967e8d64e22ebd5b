// Customers who bring their neighbours: what both get for it.
import { DAY, dayAfter, daysBetween } from '../days.ts';
import { remembered } from '../memory.ts';
import { type Movement, move, movements } from '../money/ledger.ts';
import { ordersOf } from '../orders/orders.ts';
import { plainProductOf } from '../shop/catalogue.ts';
import { allCustomers, type Customer } from './customers.ts';
import { earnCoupon, earnGift } from './earnings.ts';
import type { Gift } from './people.ts';

export const REWARD = 50;
export const REWARD_DAYS = 30;

/** More for a neighbour who also recharges, while the campaign lasts. */
export const RECHARGE_REWARD = 30;
const CAMPAIGN_DAYS = 12;

/** What a neighbour brings to those who get products: they choose one. */
export const gifts: readonly Gift[] = [
  { product: 3010, orders: 1 },
  { product: 2110, orders: 3 },
  { product: 3420, orders: 1 },
];

export const schemeOf = ({ scheme, referralItems }: Customer): Customer['scheme'] =>
  scheme ?? (referralItems ? 'product' : undefined);

const campaignEnd = remembered(() => dayAfter(Date.now(), CAMPAIGN_DAYS));

export const campaignDaysLeft = (): number => Math.max(0, daysBetween(Date.now(), campaignEnd.now));

const CAUSE = 'referral:';

export const referralCodeOf = ({ id }: Customer): string => `KEL${id}`;

/** Only somebody who has never ordered can still be brought by a neighbour. */
export function referrerOf(code: string, newcomer: Customer): Customer | undefined {
  if (ordersOf(newcomer).length > 0) return undefined;
  return allCustomers().find((customer) => customer !== newcomer && referralCodeOf(customer) === code);
}

/** Thanks both, the first time that the newcomer names somebody. `product`: the gift that the invitation spoke of. */
export function payReferral(referrer: Customer, newcomer: Customer, product?: unknown): void {
  const welcome = `Welcome gift from ${referrer.name || 'your neighbour'}`;
  if (!reward(newcomer, REWARD, 'welcome', welcome)) return;
  switch (schemeOf(referrer)) {
    case 'coupon':
      earnCoupon(referrer);
      break;
    case 'product':
      earnGift(referrer, giftFor(product));
      break;
    default:
      reward(referrer, REWARD, `${newcomer.id}`, `${nameOf(newcomer)} joined with your code`);
  }
}

/** Who typed the code without the link gets the first that is there. */
function giftFor(wanted: unknown): Gift {
  const there = gifts.filter(({ product }) => !plainProductOf(product)?.out_of_stock);
  return there.find(({ product }) => product === Number(wanted)) ?? there[0]!;
}

/** Once for each neighbour. */
export function payForRecharge(newcomer: Customer): void {
  if (campaignDaysLeft() === 0) return;
  const referrer = allCustomers().find(
    (customer) =>
      customer.scheme === 'recharge' &&
      referralEarnings(customer).some(({ cause }) => cause === CAUSE + newcomer.id),
  );
  if (!referrer) return;
  reward(referrer, RECHARGE_REWARD, `${newcomer.id}:recharge`, `${nameOf(newcomer)} added money`);
}

const nameOf = ({ name }: Customer): string => name || 'Your neighbour';

function reward(customer: Customer, amount: number, cause: string, remark: string): boolean {
  const expires = Date.now() + REWARD_DAYS * DAY;
  return move(customer, { wallet: 'reward', amount, expires, remark, cause: CAUSE + cause });
}

/** The reward money that neighbours have earned a customer, oldest first. */
export function referralEarnings(customer: Customer): Movement[] {
  return movements(customer, 'reward').filter(({ cause }) => /^referral:\d/.test(cause));
}
