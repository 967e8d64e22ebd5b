import '@/testing/api';
// The road from a tap to the wallet, played without a screen: a page of the service stands for every partner.
import { beforeEach, expect, test, vi } from 'vitest';
import { paymentInititateApiCall, paymentStatusApiCall } from '@/core/api';
import { goBack, navigate, type PaymentRouteParams } from '@/core/navigation';
import { PaymentGatwayId, PaymentMethodId, type PaymentOption } from '@/core/records/payment';
import { ActionCreators, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { openPayment } from '..';
import { createPaymentVisit, type PaymentVisit } from './PaymentVisit';
import { hasPaidBefore, paymentAction, unlock } from './recharge';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', () => ({ goBack: vi.fn(), navigate: vi.fn() }));

const initiate = vi.mocked(paymentInititateApiCall);
const askStatus = vi.mocked(paymentStatusApiCall);
const heard = vi.fn();
const card: PaymentOption = { payment_method_id: PaymentMethodId.CARD };
const wallet: PaymentOption = { payment_method_id: PaymentMethodId.WALLET };
const mealCard: PaymentOption = { payment_method_id: PaymentMethodId.SODEXO };
const added = { success: true, title: 'Money added', message: '₹250' };

let store: Store;
let count: number;
let isFocused: boolean;
const popToTop = vi.fn();

/** Every timer and promise that is due has run. */
const settle = () => new Promise((done) => setTimeout(done));

/** The payment screen as the opener has opened it. */
function enter(params: PaymentRouteParams = { isFromCart: true, amt: 250 }): PaymentVisit {
  openPayment(store, params, heard);
  const opened = vi.mocked(navigate).mock.lastCall?.[1] as PaymentRouteParams;
  return createPaymentVisit(store, { isFocused: () => isFocused, popToTop }, opened);
}

async function tap(visit: PaymentVisit, option = card) {
  void paymentAction(visit, option);
  await settle();
}

async function endPage({ state }: PaymentVisit, ending = 'success') {
  state.now.page?.onAddress(`${state.now.page.address}/${ending}?q=T`);
  await settle();
}

beforeEach(async () => {
  vi.resetAllMocks();
  isFocused = true;
  count = 0;
  store = await newStore({ access_token: 'token' });
  initiate.mockImplementation(async ({ body }) => {
    count += 1;
    const id = `T${count}`;
    if (body.payment_method_id === PaymentMethodId.SODEXO) {
      return { success: true, gateway_id: PaymentGatwayId.SODEXO, data: `https://pay/${id}` } as never;
    }
    const isCard = body.payment_method_id === PaymentMethodId.CARD;
    const gateway_id = isCard ? PaymentGatwayId.RAZORPAY : PaymentGatwayId.PAYTM;
    return { success: true, gateway_id, data: { id, orderId: id } } as never;
  });
  askStatus.mockResolvedValue(added);
});

test('a recharge is started once, asked about once, and heard of by whoever opened it', async () => {
  store.dispatch(ActionCreators.updateCartId('4-1'));
  store.dispatch(ActionCreators.setSlotWhenChanged([{ id: 7 }]));
  const visit = enter({ isFromCart: true, amt: 250, coupon: 'MANGO' });
  void paymentAction(visit, card);
  void paymentAction(visit, wallet);
  await settle();
  const body = { amount: '250', coupon_code: 'MANGO', cart_id: '4-1', slot_id: 7, membership_id: -1 };
  expect(initiate.mock.calls).toEqual([[{ accessToken: 'token', body: expect.objectContaining(body) }]]);
  await endPage(visit);
  expect(askStatus.mock.calls).toEqual([[{ accessToken: 'token', transaction_id: 'T1' }]]);
  expect(goBack).toHaveBeenCalledOnce();
  expect(heard.mock.calls).toEqual([[added]]);
  // Nothing that could sign a payment stays behind.
  expect(store.getState().checkoutReducer.paymentInitData).toBeNull();
});

test('nobody hears of a recharge that another has opened', async () => {
  const below = enter();
  const other = vi.fn();
  openPayment(store, { isFromWallet: true, amt: 100 }, other);
  const byLink = createPaymentVisit(store, { isFocused: () => true, popToTop });
  for (const visit of [byLink, below]) {
    await tap(visit);
    await endPage(visit);
  }
  expect(goBack).toHaveBeenCalledTimes(2);
  expect(heard).not.toHaveBeenCalled();
  expect(other).not.toHaveBeenCalled();
});

test('an opener never finds an old result', () => {
  store.dispatch({ type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: added });
  enter();
  expect(store.getState().checkoutReducer.walletRes).toBeNull();
});

test('no checkout opens for a screen that has closed meanwhile', async () => {
  const early = enter();
  void paymentAction(early, card);
  early.isOver = true;
  await settle();
  expect(initiate).not.toHaveBeenCalled();

  const late = enter();
  const start = initiate.getMockImplementation()!;
  initiate.mockImplementationOnce((request) => {
    late.isOver = true;
    return start(request);
  });
  await tap(late);
  expect([initiate.mock.calls.length, late.state.now.page]).toEqual([1, null]);
});

test.each([
  [card, 'success'],
  [wallet, 'cancel'],
])('an end below another screen is told at the next tap: %o', async (option, ending) => {
  const visit = enter();
  await tap(visit, option);
  isFocused = false;
  await endPage(visit, ending);
  expect([vi.mocked(goBack).mock.calls.length, heard.mock.calls.length]).toEqual([0, 0]);
  isFocused = true;
  await tap(visit);
  expect([initiate.mock.calls.length, heard.mock.calls]).toEqual([1, [[added]]]);
});

test('who leaves while the end is asked for still gets the money counted', async () => {
  const visit = enter();
  await tap(visit);
  askStatus.mockImplementation(async () => {
    visit.isOver = true;
    return added;
  });
  await endPage(visit);
  expect(goBack).not.toHaveBeenCalled();
  expect(heard).toHaveBeenCalledOnce();
});

test.each([
  [card, { success: false, title: 'No', message: 'Refused' }, { title: 'No', message: 'Refused' }, false],
  [card, { success: false, error: { message: 'Not now' } }, { title: 'Oops!', message: 'Not now' }, false],
  // The service has said no, and not why.
  [card, { success: false }, null, true],
  [wallet, { success: false }, null, false],
  // A failure of the call itself is no word of the service.
  [card, { message: 'Timed out' }, null, false],
])('%o, then the status %o', async (option, status, result, isLocked) => {
  const visit = enter();
  askStatus.mockResolvedValue(status);
  await tap(visit, option);
  await endPage(visit);
  expect(visit.state.now).toMatchObject({ result, paymentOptionClicked: isLocked });
  expect(goBack).not.toHaveBeenCalled();
});

test('after a lost answer the next tap asks again, and pays nothing twice', async () => {
  const visit = enter();
  await tap(visit);
  askStatus.mockResolvedValueOnce({}).mockResolvedValueOnce({});
  await endPage(visit);
  expect(store.getState().appReducer.snackBar?.error).toBe(true);
  // That answer is lost, too.
  await tap(visit, wallet);
  expect(visit.state.now.result?.title).toBe('Oops!');
  await tap(visit, wallet);
  expect(initiate).toHaveBeenCalledOnce();
  expect(heard.mock.calls).toEqual([[added]]);
});

test('a payment from before a reload is found, and orders nothing', async () => {
  await tap(enter());
  const later = enter();
  expect(await hasPaidBefore(later)).toBe(true);
  expect(later.state.now.result).toEqual({ title: 'Money added', message: '₹250' });
  expect(goBack).not.toHaveBeenCalled();
  expect(heard).not.toHaveBeenCalled();
  expect(await hasPaidBefore(later)).toBe(false);
});

test('the question of the opened screen, when it fails late, leaves a payment alone', async () => {
  await tap(enter());
  const later = enter();
  let lose = (_: object) => {};
  askStatus.mockReturnValueOnce(new Promise((resolve) => (lose = resolve)));
  const opening = hasPaidBefore(later);
  await settle();
  askStatus.mockResolvedValue({ success: false });
  await tap(later);
  lose({});
  await opening;
  expect(later.state.now).toMatchObject({ paymentOptionClicked: true, result: null });
});

test('payments that came to nothing stand in nobody’s way', async () => {
  const visit = enter();
  // To a question without a name the service has no answer.
  askStatus.mockImplementation(async ({ transaction_id }) => (transaction_id ? { success: false } : {}));
  for (const option of [wallet, mealCard]) {
    await tap(visit, option);
    await endPage(visit, 'cancel');
    unlock(visit);
  }
  await tap(visit, wallet);
  expect(initiate).toHaveBeenCalledTimes(3);
  expect(visit.state.now.page).not.toBeNull();
});

test.each([
  [[added], []],
  [[{ success: false }, added], ['Transaction Cancelled']],
])('a partner says cancelled, the service %j', async (answers, told) => {
  const visit = enter();
  await tap(visit, wallet);
  for (const answer of answers) askStatus.mockResolvedValueOnce(answer);
  await endPage(visit, 'cancel');
  expect(visit.state.now.result?.title).toBe(told[0]);
  // The customer has read it.
  if (told.length > 0) unlock(visit);
  await settle();
  expect(heard.mock.calls).toEqual([[added]]);
});

test('what the bank takes after the service has heard nothing of it is not paid again', async () => {
  const visit = enter();
  const open = { success: false, title: 'Payment pending' };
  askStatus.mockResolvedValue(open);
  for (let payment = 1; payment <= 2; payment++) {
    await tap(visit, wallet);
    await endPage(visit);
    visit.state.set({ result: null });
  }
  askStatus.mockImplementation(async ({ transaction_id }) => (transaction_id === 'T1' ? added : open));
  await tap(visit, wallet);
  expect(initiate).toHaveBeenCalledTimes(2);
  expect(visit.state.now.result).toEqual({ title: 'Money added', message: '₹250' });
});

test.each([
  ['', 'Minimum amount should be Rs: 1', 0],
  ['249', 'Amount cannot be less than cart value', 0],
  ['250', undefined, 1],
])('an order of ₹250 with ₹%s in the box', async (amount, message, starts) => {
  const visit = enter();
  visit.state.set({ amount });
  await tap(visit);
  expect(store.getState().appReducer.snackBar?.message).toBe(message);
  expect(initiate).toHaveBeenCalledTimes(starts);
});

test('a refused start says why, and lets the customer try again', async () => {
  const visit = enter();
  initiate.mockResolvedValueOnce({ success: false, error: { message: 'Too much' } });
  await tap(visit);
  expect(visit.state.now).toMatchObject({ result: { title: 'Oops!', message: 'Too much' }, tapped: null });
  initiate.mockResolvedValueOnce({});
  await tap(visit);
  expect(visit.state.now.result).toEqual({ title: 'Oops!', message: 'Something went wrong.' });
  // A start that says nothing of the payment.
  initiate.mockResolvedValueOnce({ success: true, gateway_id: PaymentGatwayId.PAYTM } as never);
  await tap(visit);
  expect(visit.state.now).toMatchObject({ result: { title: 'Oops!' }, paymentOptionClicked: false });
});

test.each([
  ['199', 0],
  ['500', 1],
])('a membership of ₹199, recharged with ₹%s', async (amount, walletOpened) => {
  const membership_data = {
    amount: 199,
    membership_plan_amount: 299,
    plan_name: 'Daily',
    payment_details: [],
  };
  const visit = enter({ isFromMembership: true, amt: 199, membership_data, membership_plan_id: 4 });
  visit.state.set({ amount });
  vi.mocked(navigate).mockClear();
  await tap(visit);
  expect(initiate.mock.lastCall?.[0].body).toMatchObject({
    membership_id: 4,
    membership_amount: 299,
    membership_to_pay: 199,
  });
  await endPage(visit);
  expect(popToTop).toHaveBeenCalledOnce();
  expect(navigate).toHaveBeenCalledTimes(walletOpened);
});
