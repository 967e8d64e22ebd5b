/*
 * Turns the service's order into Razorpay's options, opens the checkout and decides by the
 * transaction id that comes back, not by the outcome. An end with an id is asked about, even a
 * failed one; an end without an id gets the general message of failure.
 */
import { Colors } from '@/core/look/Colors';
import type { RazorpayData } from '@/core/records/payment';
import type { RazorpayOptions } from '@/platform/pay';
import { type Gateway, oopsOf, report } from './Gateway';

export const razorpay: Gateway<RazorpayData> = {
  idOf: ({ id }) => id,

  async pay(data, { visit, partners }) {
    report('RazorPay open', { amount: data.amount, method: data.payment_type });
    const end = await partners.openRazorpay(optionsOf(data));
    const isPaid = end.outcome === 'paid';
    if (isPaid) report('RazorPay success');
    // Its refusals are no proof either.
    return end.transactionId ? { ask: end.transactionId, staysLocked: isPaid } : oopsOf(visit);
  },
};

function optionsOf(data: RazorpayData): RazorpayOptions {
  return {
    description: 'Add Money to KELVO wallet',
    currency: data.currency,
    key: data.razor_pay_key,
    amount: data.amount,
    order_id: data.id,
    name: 'KELVO',
    prefill: { email: data.user_email, contact: data.user_phone, method: data.payment_type },
    theme: { color: Colors.themeColor },
  };
}
