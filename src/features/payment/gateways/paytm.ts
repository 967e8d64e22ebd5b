/*
 * Opens Paytm's checkout for the order and asks about a paid end by the id that comes back with
 * it, or by orderId when none does.
 */
import type { PaytmData } from '@/core/records/payment';
import { cancelled, type Gateway, oopsOf, report } from './Gateway';

export const paytm: Gateway<PaytmData> = {
  idOf: ({ orderId }) => orderId,

  async pay({ orderId, mid, txnToken, amount, callbackUrl }, { visit, partners }) {
    report('Paytm open', { amount });
    const end = await partners.startTransaction({ orderId, mid, txnToken, amount, callbackUrl });
    if (end.outcome === 'left') return cancelled;
    return end.outcome === 'paid' ? { ask: end.transactionId ?? orderId } : oopsOf(visit);
  },
};
