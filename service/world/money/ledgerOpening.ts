// How a customer's ledger begins: with the recharges and orders that led to the balances in people.ts.
import { DAY, HOUR } from '../days.ts';
import { firstPlan, purchaseText } from '../members/plans.ts';
import { type Order, refundedFor, rewardUsed } from '../orders/order.ts';
import { pastOrders } from '../orders/orderHistory.ts';
import type { Customer } from '../people/customers.ts';
import type { Change } from './ledger.ts';
import { sumOf } from './rupees.ts';

/** How many orders one recharge has paid for. */
const ORDERS = 3;

const RECHARGE = { wallet: 'cash', remark: 'Recharge by UPI' } as const;

export function openingMovements(customer: Customer): Change[] {
  const { wallet = 0, rewards = 0, mealCard = 0, earned } = customer;
  const now = Date.now();
  const orders = pastOrders(customer);
  const changes = orders.flatMap((order, index) => [
    ...(index % ORDERS === 0 ? [rechargeFor(orders.slice(index, index + ORDERS))] : []),
    ...movementsOf(order),
  ]);
  const used = sumOf(orders, rewardUsed);
  const fromNeighbours = earned?.money ?? 0;
  if (fromNeighbours > 0) {
    const at = orders[0]!.placedAt - 2 * HOUR;
    const remark = 'Your neighbours joined with your code';
    changes.unshift({ wallet: 'reward', amount: fromNeighbours, remark, cause: 'referral:0', at });
  } else if (used > 0) {
    // More was given than was used in time, so that the ledger shows what becomes of the rest.
    const at = orders[0]!.placedAt - 2 * HOUR;
    changes.unshift({
      wallet: 'reward',
      amount: used + 10,
      remark: 'Cashback on your recharges',
      cause: 'opening:usedReward',
      at,
      expires: now - DAY,
    });
  }
  // Whoever has ordered for long has been given small things again and again.
  for (const { id, arrivesAt } of orders.length > 20 ? orders.slice(0, -2) : []) {
    changes.push({
      wallet: 'reward',
      amount: 5,
      remark: `Thank you for rating order ${id}`,
      cause: `rated:${id}`,
      at: arrivesAt + HOUR,
      expires: arrivesAt + 4 * DAY,
    });
  }
  const member = firstPlan(customer);
  if (member) {
    const { plan, from } = member;
    const paid = { wallet: 'cash', amount: -plan.price, remark: purchaseText(plan) } as const;
    changes.push(
      { ...RECHARGE, amount: plan.price, cause: 'opening:member', at: from + 8 * HOUR },
      { ...paid, cause: 'membership:first', at: from + 9 * HOUR },
    );
  }
  const opening = { at: now - 20 * HOUR, cause: 'opening' };
  // What came back for the last order is still there.
  const amount = wallet - refundsOf(orders.slice(-1));
  if (amount > 0) changes.push({ ...opening, ...RECHARGE, amount });
  const byCard = sumOf(orders, ({ mealCard }) => mealCard);
  if (mealCard + byCard > 0) {
    changes.push({
      ...opening,
      cause: 'opening:mealCard',
      wallet: 'mealCard',
      amount: mealCard + byCard,
      remark: 'Money from your employer',
    });
  }
  const cashback = rewards - Math.max(0, fromNeighbours - used);
  if (cashback > 0) {
    changes.push({
      ...opening,
      cause: 'opening:reward',
      wallet: 'reward',
      amount: cashback,
      remark: 'Cashback on your recharges',
    });
  }
  return changes.sort((one, other) => (one.at ?? now) - (other.at ?? now));
}

const refundsOf = (orders: Order[]): number => sumOf(orders, refundedFor);

/** Refunds help to pay the order after the one they are for. */
function rechargeFor(orders: Order[]): Change {
  const first = orders[0]!;
  return {
    ...RECHARGE,
    amount: sumOf(orders, ({ cash }) => cash) - refundsOf(orders.slice(0, -1)),
    cause: `opening:${first.cartId}`,
    at: first.placedAt - HOUR,
  };
}

/** What an order moved: its payment, and what came back for lighter products. */
export function movementsOf(order: Order): Change[] {
  const { id, placedAt, arrivesAt, cash, mealCard } = order;
  const paid = { remark: `Order ${id}`, orderId: id, at: placedAt };
  const refund = refundedFor(order);
  const changes: Change[] = [
    { ...paid, wallet: 'mealCard', amount: -mealCard, cause: `order:${id}:mealCard` },
    { ...paid, wallet: 'cash', amount: -cash, cause: `order:${id}` },
    { ...paid, wallet: 'reward', amount: -rewardUsed(order), cause: `order:${id}:reward` },
    {
      wallet: 'cash',
      amount: refund,
      remark: `Refund for lower weight, order ${id}`,
      cause: `weight:${id}`,
      orderId: id,
      at: arrivesAt,
      weightRefund: true,
    },
  ];
  return changes.filter(({ amount }) => amount !== 0);
}
