import type { PaytmData } from '@/core/records/payment';
import { type Gateway, oopsOf, report } from './Gateway';

export const paytm: Gateway<PaytmData> = {
  idOf: ({ orderId }) => orderId,

  async pay({ orderId, mid, txnToken, amount, callbackUrl }, { visit, partners }) {
    report('Paytm open', { amount });
    const end = await partners.startTransaction({ orderId, mid, txnToken, amount, callbackUrl });
    return end.outcome === 'paid' ? { ask: end.transactionId ?? orderId } : oopsOf(visit);
  },
};
