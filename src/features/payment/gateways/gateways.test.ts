/*
 * Sends each service answer through handlePaymentGatway, with a proxy in the place of the
 * partners' checkouts, and checks both ends of the trip: what the partner is handed, and what is
 * to follow. A test sets the shared `end` first and then calls `pay`, which makes a fresh visit on
 * the one store; the proxy keeps its argument in `handed` and answers with `end`. The meal card
 * opens a page and no partner, so only the reading of its addresses is tested. GoKwik's request is
 * also compared as exact text.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import {
  PaymentGatwayId as gateway,
  PaymentMethodId as method,
  type PaymentInit,
} from '@/core/records/payment';
import type { CheckoutEnd, PaymentPartners } from '@/platform/pay';
import { configureStore } from '@/store';
import { createPaymentVisit } from '../visit/PaymentVisit';
import { handlePaymentGatway, transactionIdOf } from '.';
import type { Next } from './Gateway';
import { gokwikRequest } from './gokwik';
import { sodexoEndAt } from './sodexo';

// Vitest lifts this call above the imports, so modules that import the analytics services get the
// mocked ones from the start.
vi.mock('@/core/analytics/services');

/**
 * The title isn't TEZ, so GoKwik's request carries it unchanged, as upi_app "App".
 */
const app = { package: 'com.app', title: 'App', showName: 'App' };
const { store } = configureStore();
/**
 * Read by the proxy at the moment a checkout is called, so a test must set it before it pays.
 */
let end: CheckoutEnd;
let handed: Record<string, unknown>;

/** Every partner's checkout ends in the same way, and what it was handed is kept. */
const partners = new Proxy({} as PaymentPartners, {
  // The name of the called method becomes the only key of `handed`, which shows which checkout was
  // chosen. GoKwik's request is a text and is parsed here, so that the table can compare it as an
  // object like the others.
  get: (_, name: string) => async (given: unknown) => {
    handed = { [name]: typeof given === 'string' ? JSON.parse(given) : given };
    return end;
  },
});

// Without this, a case that calls no partner would still see what the case before it handed over.
beforeEach(() => {
  handed = {};
});

/**
 * The visit is new for each payment, so a page or a wait of one case can't reach the next. Of the
 * gateways paid here, PayU alone looks at the method, and GoKwik alone at the amount '250'; the
 * others take what they need from the answer.
 */
async function pay(answer: object, methodId: number): Promise<Next> {
  const visit = createPaymentVisit(store, { isFocused: () => true, popToTop: vi.fn() });
  const option = { payment_method_id: methodId };
  return handlePaymentGatway(answer as PaymentInit, { visit, partners, option, app, amount: '250' });
}

/**
 * Each partner keeps the transaction in a field of its own, and here it is T in all of them, so
 * one expected id serves every gateway.
 */
const paytm = {
  gateway_id: gateway.PAYTM,
  data: { orderId: 'T', mid: 'm', txnToken: 't', amount: '250.00' },
};
const razorpay = { gateway_id: gateway.RAZORPAY, data: { id: 'T', amount: 25000, razor_pay_key: 'k' } };
const payu = { gateway_id: gateway.PAYU, data: { trans_id: 'T', amount: 250, key: 'k', phone: '9' } };
const icici = { gateway_id: gateway.ICICI, data: { intent_call: 'upi://pay?tr=T', transaction_id: 'T' } };
const gokwik = { gateway_id: gateway.GOKWIK, data: { gokwik_oid: 'T', mid: 'm' } };

test.each([
  [
    'Paytm',
    paytm,
    method.WALLET,
    { startTransaction: { orderId: 'T', mid: 'm', txnToken: 't', amount: '250.00' } },
  ],
  [
    'Razorpay',
    razorpay,
    method.CARD,
    { openRazorpay: { order_id: 'T', amount: 25000, key: 'k', name: 'KELVO', theme: { color: '#1d5022' } } },
  ],
  [
    'PayU, by UPI',
    payu,
    method.UPI,
    { makeUPIPayment: { payu_payment_params: { transaction_id: 'T', package_name: 'com.app' } } },
  ],
  [
    'PayU, else',
    payu,
    method.NETBANKING,
    { openCheckoutScreen: { payUPaymentParams: { transactionId: 'T', amount: '250' } } },
  ],
  ['ICICI', icici, method.UPI, { openUpiApp: { link: 'upi://pay?tr=T', app, transactionId: 'T' } }],
  ['GoKwik', gokwik, method.UPI, { openGokwik: { gokwik_oid: 'T', total: '250', upi_app: 'App' } }],
  ['a new partner', { gateway_id: 8, data: {} }, method.PAY_LATER, {}],
  ['nobody', { gateway_id: gateway.PAYTM }, method.WALLET, {}],
])('the service chooses %s', async (_, answer, methodId, expected) => {
  // How the checkout ends doesn't matter here, but `end` must hold something that the gateways can
  // read.
  end = { outcome: 'left' };
  await pay(answer, methodId);
  expect(handed).toMatchObject(expected);
  // toMatchObject lets extra keys pass, so {} would match any call. Comparing the keys shows that
  // the expected checkout was called, or none: gateway 8 has no row in the table, and the last
  // Paytm answer has no data.
  expect(Object.keys(handed)).toEqual(Object.keys(expected));
});

test('a payment is known before its checkout opens, so that it can be asked about whatever happens there', () => {
  const started = [paytm, razorpay, payu, icici, gokwik] as unknown as PaymentInit[];
  expect(started.map(transactionIdOf)).toEqual(['T', 'T', 'T', 'T', 'T']);
});

const told = (title: string, message: string) => ({ tell: { title, message } });
const oops = told('Oops!', 'Ohh! Something went wrong.');
const cancelled = told('Transaction Cancelled', 'Transaction Cancelled, Please Try Again');
/**
 * Its id is P where the order's is T, so a case that expects P proves that PayU's own answer names
 * the payment.
 */
const payuResponse = JSON.stringify({ Error_Message: 'Too late', result: { txnid: 'P' } });

// The columns are the partner, the service's answer, the method, how the checkout ends and what
// must follow. Razorpay's refusal comes with p and is asked about as p, not as the order's T. The
// text '<' is no JSON, so PayU's paid end leads to null: there is no id to ask about.
test.each<[string, object, number, CheckoutEnd, Next]>([
  ['Paytm', paytm, method.WALLET, { outcome: 'paid', transactionId: 'T' }, { ask: 'T' }],
  ['Paytm', paytm, method.WALLET, { outcome: 'failed', transactionId: 'T' }, oops],
  ['Paytm', paytm, method.WALLET, { outcome: 'left' }, cancelled],
  [
    'Razorpay',
    razorpay,
    method.CARD,
    { outcome: 'paid', transactionId: 'T' },
    { ask: 'T', staysLocked: true },
  ],
  // A refusal is asked about as well, when it has a name.
  [
    'Razorpay',
    razorpay,
    method.CARD,
    { outcome: 'failed', transactionId: 'p' },
    { ask: 'p', staysLocked: false },
  ],
  ['Razorpay', razorpay, method.CARD, { outcome: 'failed' }, oops],
  [
    'PayU in an app',
    payu,
    method.UPI,
    { outcome: 'paid', payuResponse },
    { ask: 'P', refreshesWallet: true },
  ],
  ['PayU in an app', payu, method.UPI, { outcome: 'paid', payuResponse: '<' }, null],
  ['PayU in an app', payu, method.UPI, { outcome: 'failed' }, told('Oops!', 'Transaction failed.')],
  ['PayU in an app', payu, method.UPI, { outcome: 'error' }, oops],
  ['PayU in an app', payu, method.UPI, { outcome: 'left' }, cancelled],
  [
    'PayU',
    payu,
    method.NETBANKING,
    { outcome: 'paid', payuResponse },
    { ask: 'P', refreshesWallet: true, staysLocked: true },
  ],
  ['PayU', payu, method.NETBANKING, { outcome: 'failed', payuResponse }, told('Oops!', 'Too late')],
  ['PayU', payu, method.NETBANKING, { outcome: 'failed' }, told('Oops!', 'Transaction failed.')],
  ['PayU', payu, method.NETBANKING, { outcome: 'left' }, cancelled],
  ['ICICI', icici, method.UPI, { outcome: 'paid' }, { ask: 'T' }],
  ['ICICI', icici, method.UPI, { outcome: 'failed' }, cancelled],
  ['GoKwik', gokwik, method.UPI, { outcome: 'paid' }, { ask: 'T' }],
  ['GoKwik', gokwik, method.UPI, { outcome: 'error', message: 'No' }, told('Error', 'No')],
  ['GoKwik', gokwik, method.UPI, { outcome: 'left' }, cancelled],
  ['a new partner', { gateway_id: 8, data: {} }, method.PAY_LATER, { outcome: 'paid' }, oops],
])('%s ends: %o', async (_, answer, methodId, how, next) => {
  end = how;
  expect(await pay(answer, methodId)).toEqual(next);
});

test('who stops waiting for a UPI app can pay otherwise', async () => {
  const visit = createPaymentVisit(store, { isFocused: () => true, popToTop: vi.fn() });
  // This promise never settles, so nothing but stopWaiting can win the race in the ICICI gateway.
  const neverBack = { openUpiApp: () => new Promise(() => {}) } as unknown as PaymentPartners;
  const option = { payment_method_id: method.UPI };
  const attempt = { visit, partners: neverBack, option, app, amount: '250' };
  // Not awaited yet: the gateway runs up to its race within this call, so stopWaiting is already
  // there for the next line. Awaiting here would wait forever.
  const next = handlePaymentGatway(icici as PaymentInit, attempt);
  visit.state.now.stopWaiting?.();
  // The payment ends with nothing to do next, and the gateway has taken its stopWaiting out of the
  // state.
  expect([await next, visit.state.now.stopWaiting]).toEqual([null, null]);
});

// undefined means that the page goes on. An address with both cancel and success counts as
// cancelled, since cancel is looked for first. The id is all that follows ?q=, so &more=2 stays in
// it, and it may be empty.
test.each([
  ['https://pay/T', undefined],
  ['https://pay/T/cancel?q=success', 'cancelled'],
  ['https://pay/T/success?q=T1', { id: 'T1' }],
  ['https://pay/T/failure?q=T1&more=2', { id: 'T1&more=2' }],
  ['https://pay/T/success?q=', { id: '' }],
  ['https://pay/T/success', 'unnamed'],
])("the meal card's page comes to %s", (address, how) => {
  expect(sodexoEndAt(address)).toEqual(how);
});

test('GoKwik gets its fields in order, and a name that it knows', () => {
  const asked = { order_type: 'upi', phone: '9', mid: 'm', moid: 'o', gokwik_oid: 'g', request_id: 'r' };
  const tez = { package: 'com.tez', title: 'TEZ', showName: 'TEZ' };
  // Compared as text, because toEqual on parsed objects would not notice a change in the keys'
  // order.
  expect(gokwikRequest(asked, '250', tez)).toBe(
    '{"order_type":"upi","phone":"9","mid":"m","moid":"o","gokwik_oid":"g","request_id":"r","total":"250","upi_app":"tez","upi_app_package":"com.tez"}',
  );
  // Without an app both fields are still there, as null.
  expect(gokwikRequest(asked, '250')).toContain('"upi_app":null,"upi_app_package":null');
});
