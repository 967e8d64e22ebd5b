// Customers who bring their neighbours: both get reward money when the neighbour signs up with the code.

import { DAY } from '../days.ts';
import { type Movement, move, movements } from '../money/ledger.ts';
import { ordersOf } from '../orders/orders.ts';
import { allCustomers, type Customer } from './customers.ts';

export const REWARD = 50;
export const REWARD_DAYS = 30;

const CAUSE = 'referral:';

export const referralCodeOf = ({ id }: Customer): string => `KEL${id}`;

/** Only somebody who has never ordered can still be brought by a neighbour. */
export function referrerOf(code: string, newcomer: Customer): Customer | undefined {
  if (ordersOf(newcomer).length > 0) return undefined;
  return allCustomers().find((customer) => customer !== newcomer && referralCodeOf(customer) === code);
}

/** Pays both, the first time that the newcomer names somebody. */
export function payReferral(referrer: Customer, newcomer: Customer): void {
  const expires = Date.now() + REWARD_DAYS * DAY;
  const own = { wallet: 'reward', amount: REWARD, expires, cause: `${CAUSE}welcome` } as const;
  if (!move(newcomer, { ...own, remark: `Welcome gift from ${referrer.name || 'your neighbour'}` })) return;
  const remark = `${newcomer.name || 'Your neighbour'} joined with your code`;
  move(referrer, { ...own, remark, cause: CAUSE + newcomer.id });
}

/** What neighbours have earned a customer, oldest first. */
export function referralEarnings(customer: Customer): Movement[] {
  return movements(customer, 'reward').filter(({ cause }) => /^referral:\d+$/.test(cause));
}
