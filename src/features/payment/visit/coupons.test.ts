import '@/testing/api';
// Offers are played without a screen: the service's answers come when, and in the order in which, a test says so.
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchPromoCodeDeals, fetchWalletCouponV3 } from '@/core/api';
import type { PaymentRouteParams } from '@/core/navigation';
import type { WalletCouponAnswer } from '@/core/records/payment';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import { typeCode } from '../offers/codes';
import { applyCoupon, confirmClicked, getCouponData, onRemovePress, showModal, typeAmount } from './coupons';
import { createPaymentVisit, type PaymentVisit } from './PaymentVisit';

vi.mock('@/core/analytics/services');

const offers = [
  { promo_code: 'ADD500', min_recharge: 500 },
  { promo_code: 'ADD1000', min_recharge: 1000 },
];

let store: Store;
let visit: PaymentVisit;
/** What was asked, each waiting for its answer. */
let asked: { code: string; amount: unknown; answer: (answer: WalletCouponAnswer) => Promise<void> }[];

const settle = () => new Promise<void>((done) => setTimeout(done));
const accepted = (message: string, least?: number) => ({
  success: true,
  message,
  min_recharge_amount: least,
});
/** The amount, the code that goes with it, and what the screen says of that. */
const shown = () => {
  const { amount, couponCode, walletCoupon, msg } = visit.state.now;
  return [String(amount), couponCode, walletCoupon?.message ?? msg];
};

function enter(params: PaymentRouteParams = {}): void {
  visit = createPaymentVisit(store, { isFocused: () => true, popToTop: vi.fn() }, params);
}

function enterCode(code: string): void {
  typeCode(visit, code);
  void confirmClicked(visit);
}

beforeEach(async () => {
  store = await newStore({ access_token: 'token' });
  asked = [];
  vi.mocked(fetchPromoCodeDeals).mockResolvedValue({ success: true, data: offers });
  vi.mocked(fetchWalletCouponV3).mockImplementation(
    ({ amount, coupon_code }) =>
      new Promise((resolve) => {
        const answer = (answer: WalletCouponAnswer) => {
          resolve(answer);
          return settle();
        };
        asked.push({ code: coupon_code, amount, answer });
      }),
  );
  enter();
});

test.each<[PaymentRouteParams, amount: string]>([
  [{}, '1000'],
  [{ isFromCart: true, amt: 350 }, '1000'],
  // The order has to be covered, to the last paisa.
  [{ isFromCart: true, amt: 1200.2 }, '1201'],
])('an offer from ₹1000 on, opened with %o, recharges ₹%s', async (params, amount) => {
  enter(params);
  applyCoupon(visit, offers[1], 1);
  void confirmClicked(visit);
  // The service is sent a number then.
  expect(asked).toMatchObject([{ code: 'ADD1000', amount: Number(amount) }]);
  await asked[0].answer(accepted('₹100 back', 1000));
  expect(shown()).toEqual([amount, 'ADD1000', '₹100 back']);
  expect(store.getState().checkoutReducer.amountEnetered).toBe(Number(amount));
});

test("the offer that the Cart's banner promises is applied by itself", async () => {
  const banner = { isFromCart: true, isFromBanner: true, amt: 350, rewardWalletToPay: 350 };
  enter({ ...banner, couponAmt: 500 });
  await getCouponData(visit);
  expect([asked.length, visit.state.now.click, ...shown()]).toEqual([1, 0, '500', 'ADD500', '']);
  enter({ ...banner, couponAmt: 700 });
  await getCouponData(visit);
  expect([asked.length, visit.state.now.click]).toEqual([1, -1]);
});

test.each<[what: string, act: () => void, left: unknown[]]>([
  ['has typed an amount', () => typeAmount(visit, '2000'), ['2000', '', '']],
  ['types a code', () => [showModal(visit, true), typeCode(visit, 'MINE')], ['350', 'MINE', '']],
  ['has left', () => (visit.isOver = true), ['350', '', '']],
])('whoever %s before the offers come keeps to that', async (_, act, left) => {
  enter({ isFromCart: true, isFromBanner: true, amt: 350, rewardWalletToPay: 350, couponAmt: 500 });
  const offersCame = getCouponData(visit);
  act();
  await offersCame;
  expect([asked.length, ...shown()]).toEqual([0, ...left]);
});

test('an answer counts only for the code that is in force', async () => {
  showModal(visit, true);
  enterCode('FIRST');
  enterCode('SECOND');
  await asked[0].answer(accepted('First'));
  expect(shown()).toEqual(['999', 'SECOND', '']);
  await asked[1].answer({ success: false, message: 'Not the second' });
  expect(shown()).toEqual(['999', 'SECOND', 'Not the second']);
  typeCode(visit, 'SECON');
  expect(shown()).toEqual(['999', 'SECON', '']);
});

test.each<[string, WalletCouponAnswer, string]>([
  ['says why', { success: false, message: 'Too late' }, 'Too late'],
  ['says why in its error', { success: false, error: { message: 'Too early' } }, 'Too early'],
  ['is lost', {}, 'Ohh! Something went wrong.'],
])('a refusal that %s is read where the code was chosen', async (_, answer, message) => {
  applyCoupon(visit, offers[0], 0);
  await asked[0].answer(answer);
  expect([visit.state.now.msg, visit.state.now.click]).toEqual([message, -1]);

  showModal(visit, true);
  enterCode('TYPED');
  await asked[1].answer(answer);
  expect([visit.state.now.msg, visit.state.now.walletCoupon?.message]).toEqual(['', message]);
  expect(visit.state.now.toggleModal).toBe(true);
});

test.each<[WalletCouponAnswer, code: string]>([
  [{ success: false }, ''],
  [{}, 'ADD500'],
])('after the answer %j the offer that the opener has promised is "%s"', async (answer, code) => {
  enter({ isFromReferral: true, amt: 500, coupon: 'ADD500' });
  void confirmClicked(visit);
  await asked[0].answer(answer);
  expect(visit.state.now.couponCode).toBe(code);
});

test('an offer goes when the amount falls below it, also while it is being checked', async () => {
  applyCoupon(visit, offers[0], 0);
  await asked[0].answer(accepted('₹40 back', 500));
  typeAmount(visit, '500');
  expect(shown()).toEqual(['500', 'ADD500', '₹40 back']);
  typeAmount(visit, '499');
  expect(shown()).toEqual(['499', '', '']);

  applyCoupon(visit, offers[0], 0);
  typeAmount(visit, '50');
  await asked[1].answer(accepted('₹40 back', 500));
  expect(shown()).toEqual(['50', '', '']);

  // Whoever was referred pays what they were asked to.
  enter({ isFromReferral: true, amt: 500, coupon: 'FRIEND' });
  typeAmount(visit, '500');
  expect(shown()).toEqual(['500', 'FRIEND', '']);
  typeAmount(visit, '499');
  expect(shown()).toEqual(['499', '', '']);
});

test('an offer that is taken off while it is being checked stays off', async () => {
  applyCoupon(visit, offers[0], 0);
  onRemovePress(visit);
  await asked[0].answer(accepted('₹40 back', 500));
  expect(shown()).toEqual(['999', '', '']);
});

test('a dropped offer gives the typed amount back, and the code sheet opens and closes empty', async () => {
  typeAmount(visit, '750');
  applyCoupon(visit, offers[1], 1);
  await asked[0].answer(accepted('₹100 back', 1000));
  onRemovePress(visit);
  expect(shown()).toEqual(['750', '', '']);

  applyCoupon(visit, offers[1], 1);
  showModal(visit, true);
  expect([visit.state.now.toggleModal, ...shown()]).toEqual([true, '1000', '', '']);

  // A code that nobody has accepted doesn't go with the payment.
  typeCode(visit, 'LUMENO');
  showModal(visit, false);
  expect(shown()).toEqual(['1000', '', '']);
  typeAmount(visit, '');
  showModal(visit, true);
  expect([visit.state.now.toggleModal, ...shown()]).toEqual([false, '', '', 'Please enter the amount']);
});
