// Placed orders: taking the money for them, giving it back, and what the customer says about them.
import { randomInt, randomUUID } from 'node:crypto';
import type { OrderRatingBody } from '../../../src/core/records/order.ts';
import { DAY, dayAfter, HOUR } from '../days.ts';
import { takeGrams } from '../members/membership.ts';
import { remembered, rememberedFor } from '../memory.ts';
import { balance, move } from '../money/ledger.ts';
import { movementsOf } from '../money/ledgerOpening.ts';
import { rupees, sumOf } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { deliveriesAt } from '../shop/slots.ts';
import type { PricedCart, PricedLine } from './carts.ts';
import { itemsTotal, type Order, orderTotal, rewardUsed, stageOf } from './order.ts';
import { pastOrders } from './orderHistory.ts';
import { slotTimeOf } from './preferences.ts';

/** Newest first. */
const histories = rememberedFor((customer: Customer) => [...pastOrders(customer)].reverse());
const nextId = remembered(() => ({ id: 7_100_001 }));

export function ordersOf(customer: Customer): Order[] {
  const orders = histories(customer);
  for (const order of orders) payCashback(customer, order);
  return orders;
}

/** Nobody sees the orders of somebody else. */
export function orderOf(customer: Customer, id: unknown): Order | undefined {
  return ordersOf(customer).find((order) => order.id === Number(id));
}

/** A cart is ordered once: its id tells. */
export function ordersOfCart(customer: Customer, cartId: unknown): Order[] {
  return ordersOf(customer).filter((order) => order.cartId === String(cartId));
}

/** What the orders are worth that tomorrow's delivery brings already. */
export function comingValue(customer: Customer | undefined): number {
  if (!customer) return 0;
  const [next] = deliveriesAt();
  const coming = ordersOf(customer).filter(
    (order) => stageOf(order) === 'pending' && deliveryDay(order) === next.day,
  );
  return sumOf(coming, orderTotal);
}

/** Takes the money and places one order for each delivery day. The cart must be paid for whole. */
export function placeOrder(customer: Customer, cartId: string, cart: PricedCart): Order[] {
  const today = cart.lines.filter(({ nextDay }) => !nextDay);
  const later = cart.lines.filter(({ nextDay }) => nextDay);
  const { applied } = cart.verdict;
  let { mealCard } = cart;
  let discount = applied?.discount ?? 0;
  const placed = [today, later]
    .filter((lines) => lines.length > 0)
    .map((lines, index, { length }) => {
      const order = newOrder(customer, cartId, lines);
      // Charges and cashback belong to the first order. Each has its share of a discount, or the other one could be
      // cancelled and leave it all.
      if (index === 0) Object.assign(order, { packaging: cart.packaging, delivery: cart.delivery });
      if (applied) {
        const share = itemsTotal({ lines }) / itemsTotal(cart);
        const off = index === length - 1 ? discount : Math.round(discount * share);
        order.coupon = { code: applied.code, discount: off, cashback: index === 0 ? applied.cashback : 0 };
        discount -= off;
      }
      const total = orderTotal(order);
      order.mealCard = Math.min(mealCard, total);
      order.cash = rupees(total - order.mealCard);
      mealCard = rupees(mealCard - order.mealCard);
      return order;
    });
  for (const order of placed) {
    for (const change of movementsOf(order)) move(customer, change);
    takeGrams(customer, gramsIn(order), order);
    ordersOf(customer).unshift(order);
  }
  return placed;
}

function newOrder(customer: Customer, cartId: string, lines: PricedLine[]): Order {
  const [next, later] = deliveriesAt();
  const nextDay = lines.some((line) => line.nextDay);
  const day = nextDay || scenario.now.partnerAway ? later.day : next.day;
  return {
    id: nextId.now.id++,
    cartId,
    nextDay,
    placedAt: Date.now(),
    lines: lines.map(({ nextDay: _, ...line }) => line),
    packaging: 0,
    delivery: 0,
    mealCard: 0,
    cash: 0,
    leavesAt: day + 5 * HOUR,
    arrivesAt: day + 7 * HOUR,
    code: String(randomInt(1000, 10_000)),
    slotText: slotTimeOf(customer),
    address: customer.address,
    invoice: randomUUID(),
  };
}

const gramsIn = ({ lines }: Order): number =>
  sumOf(lines, ({ free, product, packs }) =>
    free === 'membership' ? packs * (product.in_gram_value ?? 0) : 0,
  );

/** Until the partner is on the way; everything that was paid comes back. */
export function cancelOrder(customer: Customer, order: Order): boolean {
  if (stageOf(order) !== 'pending') return false;
  order.cancelledAt = Date.now();
  const back = { remark: `Refund for order ${order.id}`, orderId: order.id };
  const cause = `refund:${order.id}`;
  const amounts = { cash: order.cash, mealCard: order.mealCard, reward: rewardUsed(order) };
  for (const wallet of ['cash', 'mealCard', 'reward'] as const) {
    const amount = amounts[wallet];
    if (amount > 0) move(customer, { ...back, wallet, amount, cause: `${cause}:${wallet}` });
  }
  takeGrams(customer, -gramsIn(order), order);
  return true;
}

/** Until the partner is on the way. */
export function deliverLater(order: Order): boolean {
  if (stageOf(order) !== 'pending') return false;
  order.leavesAt += DAY;
  order.arrivesAt += DAY;
  return true;
}

/** A cashback coupon pays once the order has arrived. */
function payCashback(customer: Customer, order: Order): void {
  const cashback = order.coupon?.cashback ?? 0;
  if (cashback === 0 || stageOf(order) !== 'delivered') return;
  move(customer, {
    wallet: 'reward',
    amount: cashback,
    remark: `Cashback for ${order.coupon?.code}`,
    cause: `cashback:${order.id}`,
    orderId: order.id,
  });
}

/** Keeps what the customer said. Any answer about the order ends the question for it. */
export function rateOrder(order: Order, { product, partner, overall }: Partial<OrderRatingBody>): void {
  for (const { id, rating } of product ?? []) {
    const line = order.lines.find((one) => one.product.id === Number(id));
    if (line) line.rating = Number(rating);
  }
  if (partner || overall) order.asked = true;
}

export const spendable = (customer: Customer): number =>
  rupees(balance(customer, 'cash') + balance(customer, 'mealCard'));

export const deliveryDay = ({ arrivesAt }: Order): number => dayAfter(arrivesAt);
