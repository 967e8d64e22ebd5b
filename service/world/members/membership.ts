// The paid daily membership: who has one, and how much of today's free produce is taken.
import { DAY, dayAfter, daysBetween } from '../days.ts';
import { remembered, rememberedFor } from '../memory.ts';
import { balance, move } from '../money/ledger.ts';
import { rupees, sumOf } from '../money/rupees.ts';
import { DAILY_GRAMS } from '../orders/charges.ts';
import type { Order } from '../orders/order.ts';
import type { Customer } from '../people/customers.ts';
import { firstPlan, type Plan, purchaseText } from './plans.ts';

export interface Membership {
  id: number;
  plan: Plan;
  from: number;
  /** The first day without it. */
  until: number;
  /** Follows when this one ends. */
  renewal?: Plan;
  /** What was taken from each day's share: grams by day. */
  taken: { at: number; grams: number; orderId?: number }[];
}

/** The first day after the plan that runs now. */
export const endOfPlan = ({ until, renewal }: Membership): number => until - (renewal?.days ?? 0) * DAY;

const memberships = rememberedFor((customer: Customer) => ({ last: firstOf(customer), changes: 0 }));
const nextId = remembered(() => ({ id: 9100 }));

/** The running membership, or the last one. */
export const membershipOf = (customer: Customer): Membership | undefined => memberships(customer).last;

/** How often the customer has bought or ended one. */
export const membershipChanges = (customer: Customer): number => memberships(customer).changes;

function firstOf(customer: Customer): Membership | undefined {
  const first = firstPlan(customer);
  if (!first) return undefined;
  const { plan, from } = first;
  const taken = [{ at: from + DAY, grams: 750 }];
  if (customer.membership === 'usedUp') taken.push({ at: dayAfter(Date.now()), grams: DAILY_GRAMS });
  return { id: 9000 + (customer.id % 100), plan, from, until: from + plan.days * DAY, taken };
}

export function isMember(customer: Customer | undefined): boolean {
  const membership = customer && membershipOf(customer);
  return Boolean(membership && membership.until > Date.now());
}

export function gramsTakenToday(customer: Customer): number {
  const today = dayAfter(Date.now());
  return sumOf(membershipOf(customer)?.taken ?? [], ({ at, grams }) => (at >= today ? grams : 0));
}

/** Takes from the share of the order's day; a cancelled one gives its grams back with a number below 0. */
export function takeGrams(customer: Customer, grams: number, { id, placedAt }: Order): void {
  if (grams !== 0) membershipOf(customer)?.taken.push({ at: placedAt, grams, orderId: id });
}

/** Pays a plan from the cash wallet, if that holds enough. A member's next plan starts when the running one ends. */
export function startMembership(customer: Customer, plan: Plan): void {
  if (balance(customer, 'cash') < plan.price) return;
  const running = isMember(customer) ? membershipOf(customer) : undefined;
  if (running?.renewal) return;
  const id = running?.id ?? nextId.now.id++;
  const cause = `${running ? 'renewal' : 'membership'}:${id}`;
  move(customer, { wallet: 'cash', amount: -plan.price, remark: purchaseText(plan), cause });
  if (running) {
    running.renewal = plan;
    running.until += plan.days * DAY;
  } else {
    const from = dayAfter(Date.now());
    memberships(customer).last = { id, plan, from, until: from + plan.days * DAY, taken: [] };
  }
  memberships(customer).changes += 1;
  customer.membership = 'active';
}

interface MembershipRefund {
  paid: number;
  daysLeft: number;
  amount: number;
}

/** The days not used yet come back, today not counted, each at the price of its own plan. */
export function refundOf({ plan, renewal, until }: Membership): MembershipRefund {
  const paid = plan.price + (renewal?.price ?? 0);
  const daysLeft = Math.max(0, daysBetween(Date.now(), until) - 1);
  const renewed = Math.min(daysLeft, renewal?.days ?? 0);
  const worth = ({ price, days }: Plan, left: number) => (price * left) / days;
  const amount = worth(plan, daysLeft - renewed) + (renewal ? worth(renewal, renewed) : 0);
  return { paid, daysLeft, amount: Math.floor(rupees(amount)) };
}

export function endMembership(customer: Customer): MembershipRefund | undefined {
  const membership = membershipOf(customer);
  if (!membership || !isMember(customer)) return undefined;
  const refund = refundOf(membership);
  const cause = `membershipRefund:${membership.id}`;
  if (refund.amount > 0) {
    move(customer, {
      wallet: 'cash',
      amount: refund.amount,
      remark: 'Refund of your daily membership',
      cause,
    });
  }
  memberships(customer).last = undefined;
  memberships(customer).changes += 1;
  customer.membership = undefined;
  return refund;
}
