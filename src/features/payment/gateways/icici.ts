// The customer pays in a UPI app of the phone, and may stop waiting for it.
import type { IciciData } from '@/core/records/payment';
import { cancelled, type Gateway, report } from './Gateway';

export const icici: Gateway<IciciData> = {
  idOf: ({ transaction_id }) => transaction_id,

  async pay({ intent_call: link, transaction_id: transactionId }, { visit: { state }, partners, app }) {
    const stopped = new Promise<null>((resolve) => state.set({ stopWaiting: () => resolve(null) }));
    const end = await Promise.race([partners.openUpiApp({ link, app, transactionId }), stopped]);
    state.set({ stopWaiting: null });
    if (!end) return null;
    if (end.outcome !== 'paid') return cancelled;
    report('ICICI transaction response');
    return { ask: transactionId };
  },
};
