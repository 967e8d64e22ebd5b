// Hands the customer to the payment partner that the service has chosen for this payment, and says what follows.
import { showDialog } from '@/components/overlays';
import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { settings } from '@/core/config/settings';
import { goBack } from '@/core/navigation';
import {
  type IciciData,
  type InstalledUpiApp,
  PaymentGatwayId,
  type PaymentInit,
  PaymentMethodId,
  type PaymentOption,
  type PayUData,
} from '@/core/records/payment';
import { type CheckoutEnd, type PaymentPartners, partnersOnPhone } from '@/platform/pay';
import { selectAccessToken, selectCommonConstant, selectRemoteConstants } from '@/store';
import { openPage, type PaymentVisit, type Result } from './PaymentVisit';
import {
  getPayUParams,
  getPayuParam,
  getTransactionIDFromPayu,
  gokwikRequest,
  razorpayOptions,
  readPayUAnswer,
} from './paymentCodes';
import { outcomeOf, standIns } from './standIns';

/** Ask the service how the payment has ended, or tell the customer that it hasn't, or say nothing. */
export type Next =
  { ask: string; refreshesWallet?: boolean; staysLocked?: boolean } | { tell: Result } | null;

export interface Attempt {
  visit: PaymentVisit;
  partners: PaymentPartners;
  option: PaymentOption;
  app?: InstalledUpiApp;
  amount: string | number;
}

export function partnersFor(visit: PaymentVisit): PaymentPartners {
  const pages = standIns((id) =>
    openPage(visit, {
      title: 'Payment',
      address: settings.paymentPages + id,
      endAt: outcomeOf,
      left: 'left',
      broken: 'error',
    }),
  );
  return settings.livePayments ? { ...pages, ...partnersOnPhone } : pages;
}

export async function handlePaymentGatway(answer: PaymentInit, attempt: Attempt): Promise<Next> {
  const { visit, partners, option, app, amount } = attempt;
  const oops = oopsOf(visit);
  if (!answer.data) return oops;

  switch (answer.gateway_id) {
    case PaymentGatwayId.PAYTM: {
      const { orderId, mid, txnToken, callbackUrl } = answer.data;
      report(visit, 'Paytm open', { amount: answer.data.amount });
      const order = { orderId, mid, txnToken, amount: answer.data.amount, callbackUrl };
      const end = await partners.startTransaction(order);
      return end.outcome === 'paid' ? { ask: end.transactionId ?? orderId } : oops;
    }

    case PaymentGatwayId.RAZORPAY: {
      report(visit, 'RazorPay open', { amount: answer.data.amount, method: answer.data.payment_type });
      const end = await partners.openRazorpay(razorpayOptions(answer.data));
      const isPaid = end.outcome === 'paid';
      if (isPaid) report(visit, 'RazorPay success');
      // Its refusals are no proof either.
      return end.transactionId ? { ask: end.transactionId, staysLocked: isPaid } : oops;
    }

    case PaymentGatwayId.PAYU:
      return option.payment_method_id === PaymentMethodId.UPI
        ? openPayUView(answer.data, attempt)
        : payUNonSeamlessGatway(answer.data, attempt);

    case PaymentGatwayId.SODEXO:
      return initiateSudexoPayment(visit, answer.data);

    case PaymentGatwayId.ICICI:
      return openIciciView(answer.data, attempt);

    case PaymentGatwayId.GOKWIK: {
      const end = await partners.openGokwik(gokwikRequest({ data: answer.data, total: amount, app }));
      if (end.outcome === 'paid') return { ask: answer.data.gokwik_oid };
      return tell('Error', end.message || 'Something went wrong, Please try again.');
    }

    default:
      return oops;
  }
}

async function openPayUView(data: PayUData, { visit, partners, app }: Attempt): Promise<Next> {
  const end = await partners.makeUPIPayment({ payu_payment_params: getPayuParam(data, app?.package ?? '') });
  if (end.outcome === 'paid') return askPayU(end);
  return end.outcome === 'failed' ? tell('Oops!', 'Transaction failed.') : oopsOf(visit);
}

async function payUNonSeamlessGatway(data: PayUData, { visit, partners }: Attempt): Promise<Next> {
  const token = selectAccessToken(visit.store.getState());
  AnalyticsEvent('payment-screen-view', token);
  const end = await partners.openCheckoutScreen(getPayUParams(data));
  switch (end.outcome) {
    case 'paid': {
      AnalyticsEvent('payment-success', token);
      const next = askPayU(end);
      return next && { ...next, staysLocked: true };
    }
    case 'failed':
      AnalyticsEvent('payment-failed', token, { message: 'transaction failed' });
      return tell('Oops!', readPayUAnswer(end.payuResponse)?.Error_Message || 'Transaction failed.');
    case 'left':
      return cancelled;
    default:
      return oopsOf(visit);
  }
}

function askPayU({ payuResponse }: CheckoutEnd) {
  const id = getTransactionIDFromPayu(readPayUAnswer(payuResponse));
  return id ? { ask: id, refreshesWallet: true } : null;
}

/** The meal card is paid on a page of its own, whose last address tells how it went. */
async function initiateSudexoPayment(visit: PaymentVisit, address: string): Promise<Next> {
  const texts = selectCommonConstant(visit.store.getState());
  report(visit, 'Sodexo transaction initiate');
  const end = await openPage<SodexoEnd>(visit, {
    title: texts.webviewPayment || 'Go Back',
    address,
    endAt: sodexoEndAt,
    left: 'left',
    broken: 'broken',
  });
  report(visit, 'Sodexo transaction close');
  if (end === 'left') return null;
  if (end === 'cancelled') {
    const message = texts.paymentCancelByUser || 'Payment procesing cancelled by user';
    return tell(texts.oopsText || 'Oops', message);
  }
  if (end === 'unnamed') return oopsOf(visit);
  if (end === 'broken') {
    const { head, body, button_txt } = selectRemoteConstants(visit.store.getState()).payment_fail ?? {};
    const buttons = [{ text: button_txt || 'Ok', onPress: goBack }];
    showDialog({ title: head || 'OOPS!', message: body || 'Try Again', buttons, mustAnswer: true });
    return null;
  }
  return end.id ? { ask: end.id, refreshesWallet: true, staysLocked: true } : null;
}

type SodexoEnd = { id: string } | 'cancelled' | 'unnamed' | 'left' | 'broken';

export function sodexoEndAt(address: string): SodexoEnd | undefined {
  if (address.includes('cancel')) return 'cancelled';
  if (!address.includes('success') && !address.includes('failure')) return undefined;
  const start = address.indexOf('?q=');
  return start < 0 ? 'unnamed' : { id: address.slice(start + 3) };
}

/** The customer pays in a UPI app of the phone, and may stop waiting for it. */
async function openIciciView(data: IciciData, { visit, partners, app }: Attempt): Promise<Next> {
  const { intent_call: link, transaction_id: transactionId } = data;
  const { state } = visit;
  const stopped = new Promise<null>((resolve) => state.set({ stopWaiting: () => resolve(null) }));
  const end = await Promise.race([partners.openUpiApp({ link, app, transactionId }), stopped]);
  state.set({ stopWaiting: null });
  if (!end) return null;
  if (end.outcome !== 'paid') return cancelled;
  report(visit, 'ICICI transaction response');
  return { ask: transactionId };
}

const tell = (title: string, message: string): Next => ({ tell: { title, message } });
const cancelled = tell('Transaction Cancelled', 'Transaction Cancelled, Please Try Again');

function oopsOf({ store }: PaymentVisit): Next {
  return tell('Oops!', selectCommonConstant(store.getState()).oopsErrorText || COMMON_ERROR);
}

function report({ store }: PaymentVisit, eventName: string, data: Record<string, unknown> = {}): void {
  AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), { eventName, screen: 'Wallet', ...data });
}
