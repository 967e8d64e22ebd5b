import '@/testing/api';
// Money is added without a screen: the service's answers come when a test says so.
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchPromoCodeDeals, fetchWalletCouponV3, getCashWalletInfo } from '@/core/api';
import { navigate, type RouteParams } from '@/core/navigation';
import type { WalletCouponAnswer } from '@/core/records/payment';
import { checkCode, typeCode } from '@/features/payment/offers';
import { createPaymentVisit } from '@/features/payment/visit/PaymentVisit';
import type { Store } from '@/store';
import { newStore } from '@/testing/app';
import {
  applyCoupon,
  arrive,
  type CashWalletVisit,
  createCashWalletVisit,
  goToPayment,
  showModal,
  typeAmount,
} from './CashWalletVisit';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', async (original) => ({
  ...(await original<typeof import('@/core/navigation')>()),
  navigate: vi.fn(),
}));

const offers = [
  { promo_code: 'ADD500', min_recharge: 500, cashback_amount: 25 },
  { promo_code: 'ADD1000', min_recharge: 1000, cashback_amount: 50 },
];
const accepted = { success: true, message: 'Cashback', min_recharge_amount: 1000 };

let store: Store;
let visit: CashWalletVisit;
/** The answers to codes, in the order in which they were asked for. */
let answers: ((answer: WalletCouponAnswer) => Promise<void>)[];

const settle = () => new Promise<void>((done) => setTimeout(done));
const amount = () => String(visit.state.now.amount);

async function enter(params?: RouteParams['CashWallet']): Promise<void> {
  arrive(visit, params);
  await settle();
}

/** What "Payment" begins with: the amount, the code, and whether its offer is told as accepted. */
function handedOver() {
  goToPayment(visit);
  const params = vi.mocked(navigate).mock.lastCall?.[1] as RouteParams['Payment'];
  const { state } = createPaymentVisit(store, { isFocused: () => true, popToTop: vi.fn() }, params);
  const { now } = state;
  return [now.amount, now.couponCode, params?.isOfferApplied, now.walletCoupon?.success ?? false];
}

beforeEach(async () => {
  store = await newStore({ access_token: 'token' });
  visit = createCashWalletVisit(store);
  answers = [];
  vi.mocked(getCashWalletInfo).mockResolvedValue({});
  vi.mocked(fetchPromoCodeDeals).mockResolvedValue({ success: true, data: offers });
  vi.mocked(fetchWalletCouponV3).mockImplementation(
    () =>
      new Promise((resolve) => {
        answers.push((answer) => {
          resolve(answer);
          return settle();
        });
      }),
  );
});

test.each<[RouteParams['CashWallet'], string, number]>([
  [undefined, '500', -1],
  [{ amount: '750' }, '750', -1],
  [{ amount: '1e9' }, '500', -1],
  [{ amount: 12345678 }, '500', -1],
  [{ savingAmount: 40 }, '1000', 1],
  [{ savingAmount: 150 }, '500', -1],
])('opened with %o, the box holds %s', async (params, expected, click) => {
  await enter(params);
  expect([amount(), visit.state.now.click]).toEqual([expected, click]);
});

test('what was typed stays when the offers come late', async () => {
  arrive(visit);
  typeAmount(visit, '60');
  typeAmount(visit, '60x');
  await settle();
  expect(amount()).toBe('60');
});

test('amount, code and acceptance travel together', async () => {
  await enter();
  applyCoupon(visit, offers[1], 1);
  // Nobody has accepted it yet: "Payment" has it checked.
  expect(handedOver()).toEqual(['1000', 'ADD1000', false, false]);
  await answers[0](accepted);
  expect(handedOver()).toEqual(['1000', 'ADD1000', true, true]);
  typeAmount(visit, '999');
  expect(handedOver()).toEqual(['999', '', false, false]);

  applyCoupon(visit, offers[1], 1);
  await answers[1]({ success: false, message: 'Too late' });
  expect(visit.state.now).toMatchObject({ msg: 'Too late', click: -1 });
  expect(handedOver()).toEqual(['1000', '', false, false]);
});

test('an old answer in the store is not taken for the accepted code', async () => {
  await enter();
  applyCoupon(visit, offers[0], 0);
  applyCoupon(visit, offers[1], 1);
  await answers[1](accepted);
  await answers[0]({ success: true, message: 'Less' });
  expect(visit.state.now.walletCoupon?.message).toBe('Cashback');
  expect(handedOver()).toEqual(['1000', 'ADD1000', true, false]);
});

test('without an amount there is neither a recharge nor a code', async () => {
  vi.mocked(fetchPromoCodeDeals).mockResolvedValue({});
  await enter();
  vi.mocked(navigate).mockClear();
  goToPayment(visit);
  showModal(visit, true);
  expect(visit.state.now).toMatchObject({ toggleModal: false, offersFailed: true });
  expect(visit.state.now.msg).toContain('Please add money first');
  expect(navigate).not.toHaveBeenCalled();

  typeAmount(visit, '1000');
  showModal(visit, true);
  typeCode(visit, 'TYPED');
  void checkCode(visit);
  await answers[0](accepted);
  expect(visit.state.now).toMatchObject({ toggleModal: false, couponCode: 'TYPED' });

  // One that holds for any amount doesn't outlive the amount.
  visit.state.set({ walletCoupon: { success: true }, amount: '' });
  showModal(visit, true);
  expect(visit.state.now).toMatchObject({ toggleModal: false, couponCode: '' });
});
