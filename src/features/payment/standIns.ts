// A page of the service stands for every partner whose own checkout can't open: in a browser, and without real keys.
// The customer says there how the payment ends.
import type { PaymentPageOutcome } from '@/core/records/payment';
import type { CheckoutEnd, PaymentPartners } from '@/platform/pay';
import { UPI_APPS } from '@/platform/payApps';

export function standIns(openPage: (transactionId: string) => Promise<PaymentPageOutcome>): PaymentPartners {
  const pay = async (transactionId: string): Promise<CheckoutEnd> => ({
    outcome: await openPage(transactionId),
    transactionId,
  });
  const payByPayU = async (txnid: string): Promise<CheckoutEnd> => ({
    outcome: await openPage(txnid),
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
  };
}

const ENDINGS: Record<string, PaymentPageOutcome> = {
  success: 'paid',
  failure: 'failed',
  cancel: 'left',
  error: 'error',
};

/** The page ends on an address like /pay/ID/success?q=ID. */
export function outcomeOf(address: string): PaymentPageOutcome | undefined {
  const ending = /\/(\w+)\?q=\w*$/.exec(address)?.[1] ?? '';
  return Object.hasOwn(ENDINGS, ending) ? ENDINGS[ending] : undefined;
}
