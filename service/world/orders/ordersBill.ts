// The bill of a placed order: what it cost, how it was paid, and what a cancellation would bring back.
import { BILL_DETAILS_ID as id } from '../../../src/core/records/cart.ts';
import type { BillEntry, OrderBill } from '../../../src/core/records/order.ts';
import { onDayText } from '../days.ts';
import { SUPPORT_PHONE } from '../help/tickets.ts';
import { subscriptionTo } from '../members/subscriptions.ts';
import type { Customer } from '../people/customers.ts';
import { money } from '../texts.ts';
import { itemsTotal, type Order, orderTotal, refundedFor, rewardUsed, stageOf } from './order.ts';

/**
 * Rows, invoice names and cancellation are put together from one reading of the stage. A pending
 * order gets the subscription entries and the cancellation sheet, a delivered one shows its
 * invoice, and one on the way or cancelled gets neither.
 */
export function billOf(customer: Customer, order: Order): OrderBill {
  // Read once, because stageOf looks at the clock: a second call could fall after leavesAt and mix
  // the parts of two stages.
  const stage = stageOf(order);
  const { partner } = customer;
  return {
    text: 'Bill details',
    data: [...rowsOf(order), ...(stage === 'pending' ? subscribedIn(customer, order) : [])],
    is_invoice_visible: stage === 'delivered',
    invoice: {
      invoice_text: 'Invoice',
      invoice_detail: [
        { type: 'invoice', name: 'Invoice' },
        ...(refundedFor(order) > 0 ? [{ type: 'refund', name: 'Refund note' }] : []),
      ],
    },
    ...(partner && {
      partner_details: {
        heading: 'Your delivery partner',
        sub_heading: partner.shopName,
        contact: SUPPORT_PHONE,
      },
    }),
    ...(stage === 'pending' && { cancellation_info: cancellationOf(order) }),
  };
}

/**
 * Products of ₹200, packaging of 6, free delivery and a coupon of 20 give 186 paid. With 50 on the
 * meal card the cash row says 136, and a weight refund of 5 makes the final bill 181.
 */
function rowsOf(order: Order): BillEntry[] {
  const { packaging, delivery, coupon, mealCard, cash } = order;
  // Shown for information only: itemsTotal has already taken it off, so it must not be subtracted
  // again.
  const reward = rewardUsed(order);
  const refund = refundedFor(order);
  // Worked out anew from lines and charges, while the wallet rows use the stored amounts. They
  // agree because cash was set to this total less the meal card when the order was made.
  const total = orderTotal(order);
  // A row that does not apply becomes false and is dropped at the end. Delivery stays even at
  // zero, to say FREE, and a cashback coupon has no row because its discount is 0.
  const rows: (BillEntry | false)[] = [
    {
      id: id.item_total,
      heading: 'Item total',
      amount: money(itemsTotal(order)),
      sub_heading: reward > 0 ? `${money(reward)} paid with reward money` : '',
    },
    packaging > 0 && { id: id.packaging, heading: 'Packaging', amount: money(packaging) },
    { id: id.delivery, heading: 'Delivery', amount: delivery > 0 ? money(delivery) : 'FREE' },
    coupon !== undefined &&
      coupon.discount > 0 && {
        id: id.coupon,
        heading: `Coupon ${coupon.code}`,
        amount: `−${money(coupon.discount)}`,
      },
    {
      id: id.paid,
      heading: 'Paid',
      amount: money(total),
      wallet_payments: [
        ...(mealCard > 0 ? [{ id: id.sodexo, heading: 'Meal card', amount: money(mealCard) }] : []),
        ...(cash > 0 ? [{ id: id.cash_wallet, heading: 'Cash wallet', amount: money(cash) }] : []),
      ],
    },
    refund > 0 && {
      id: id.weight_refund,
      heading: 'Refund for lower weight',
      amount: `−${money(refund)}`,
    },
    refund > 0 && { id: id.final_bill, heading: 'Final bill', amount: money(total - refund) },
  ];
  return rows.filter((row) => row !== false);
}

/** No rows of the bill: the sheet that asks before a cancellation lists them. */
function subscribedIn(customer: Customer, { lines }: Order): BillEntry[] {
  return lines
    .filter(({ product }) => subscriptionTo(customer, product.id))
    .map(({ product }) => ({
      id: 0,
      is_subscribed: true,
      prod_name: product.name,
      small_image_id: product.small_image_id,
      new_subscription_text: 'Your subscription will continue',
    }));
}

/** The row below the wallets. */
const SUM = 4;

/**
 * Tells beforehand what cancelOrder moves back to each wallet, so the two must change together.
 * Reward money stays out of the total and has its own sentence: cash 136, meal card 50 and reward
 * 12 show a total of ₹186.
 */
function cancellationOf(order: Order): OrderBill['cancellation_info'] {
  const { cash, mealCard } = order;
  const reward = rewardUsed(order);
  return {
    title: 'Cancel this order?',
    subtitle: `It is due to arrive ${onDayText(order.arrivesAt)}.`,
    refund_text: 'You get a full refund instantly',
    bill_details: [
      ...(mealCard > 0 ? [{ id: id.sodexo, heading: 'To your meal card', amount: money(mealCard) }] : []),
      ...(cash > 0 ? [{ id: id.cash_wallet, heading: 'To your cash wallet', amount: money(cash) }] : []),
      { id: SUM, heading: 'Total refund', amount: money(cash + mealCard) },
    ],
    reward_text: reward > 0 ? `${money(reward)} of reward money will be refunded too.` : '',
  };
}
