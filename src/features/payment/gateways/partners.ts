// The partners' own checkouts. Where one can't open, in a browser and without real keys, a page of the service stands
// for it: the customer says there how the payment ends.
import { settings } from '@/core/config/settings';
import type { PaymentPageOutcome } from '@/core/records/payment';
import { type CheckoutEnd, type PaymentPartners, partnersOnPhone } from '@/platform/pay';
import { UPI_APPS } from '@/platform/payApps';
import type { PaymentVisit } from '../visit/PaymentVisit';
import { openPage } from './openPage';

export function partnersFor(visit: PaymentVisit): PaymentPartners {
  const open = (transactionId: string) =>
    openPage<PaymentPageOutcome>(visit, {
      title: 'Payment',
      address: settings.paymentPages + transactionId,
      endAt: outcomeOf,
      left: 'left',
      broken: 'error',
    });
  const pay = async (transactionId: string): Promise<CheckoutEnd> => ({
    outcome: await open(transactionId),
    transactionId,
  });
  const payByPayU = async (txnid: string): Promise<CheckoutEnd> => ({
    outcome: await open(txnid),
    payuResponse: JSON.stringify({ result: { txnid } }),
  });
  return {
    intentApps: async () => UPI_APPS,
    openUpiApp: ({ transactionId }) => pay(transactionId),
    startTransaction: ({ orderId }) => pay(orderId),
    openRazorpay: ({ order_id }) => pay(order_id),
    makeUPIPayment: ({ payu_payment_params }) => payByPayU(payu_payment_params.transaction_id),
    openCheckoutScreen: ({ payUPaymentParams }) => payByPayU(payUPaymentParams.transactionId),
    openGokwik: (request) => pay(JSON.parse(request).gokwik_oid),
    ...(settings.livePayments && partnersOnPhone),
  };
}

const ENDINGS: Record<string, PaymentPageOutcome> = {
  success: 'paid',
  failure: 'failed',
  cancel: 'left',
  error: 'error',
};

/** The page ends on an address like /pay/ID/success?q=ID. */
function outcomeOf(address: string): PaymentPageOutcome | undefined {
  const ending = /\/(\w+)\?q=\w*$/.exec(address)?.[1] ?? '';
  return Object.hasOwn(ENDINGS, ending) ? ENDINGS[ending] : undefined;
}
