import '@/testing/api';
// What is charged is what is shown: the order carries the coupon of the last bill, whatever was tried since.
import { describe, expect, test, vi } from 'vitest';
import { couponAndPackaging, getCartCoupon } from '@/core/api';
import type { AppliedCoupon, CouponResponse } from '@/core/records/cart';
import { ActionCreators } from '@/store';
import {
  applyTypedCode,
  couponContinueClick,
  couponPressed,
  customCoupon,
  refusedCoupon,
  removeCoupon,
  showModal,
} from './coupons';
import {
  accepted,
  checks,
  close,
  enter,
  enterPriced,
  message,
  orders,
  placed,
  priced,
  store,
  visit,
} from './testVisit';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

const LINES = { 1: 30 };

/** ₹300 of products, with a coupon of ₹20 taken off. */
const bill = (coupon: string, more: Partial<AppliedCoupon> = {}) => {
  const data = { id: 1, coupon, coupon_type: 0, discount: 20, success_text: 'Saved', ...more };
  return accepted(LINES, { coupon_response: { success: true, data }, to_pay_amount: 280 });
};
const plainBill = accepted(LINES, { to_pay_amount: 300 });
const refusal = (coupon_code: string, code = 5005) => {
  const coupon_response: CouponResponse = { success: false, error: { message: 'Not for you.', coupon_code } };
  return {
    success: false,
    use_cart_resp: true,
    cart_response: priced(LINES, { coupon_response, to_pay_amount: 300 }),
    error: { code, heading: 'Sorry', message: 'Refused.' },
  };
};
/** The cart is fine, only the coupon isn't. */
const pricedWithout = (coupon_code: string) => ({ success: true, data: refusal(coupon_code).cart_response });
const card = (coupon_code: string, id = 2) => ({ id, coupon_code });
const refused = () => visit.state.now.couponRefusal?.message;
/** What the customer sees, and what the order then asks for. */
const outcome = () => {
  visit.checkoutHandler();
  return [visit.state.now.apiData?.to_pay_amount, orders.at(-1)?.body.coupon_code];
};

describe('a code', () => {
  test.each([
    ['accepted', '', bill('NEW'), undefined, [280, 'NEW']],
    ['accepted in place of another', 'OLD', bill('NEW'), undefined, [280, 'NEW']],
    ['refused', '', refusal('NEW'), 'Not for you.', [300, '']],
    ['refused beside a coupon, which stays', 'OLD', refusal('NEW'), 'Not for you.', [280, 'OLD']],
    ['refused by the way', '', pricedWithout('NEW'), 'Not for you.', [300, '']],
    ['refused by the way, beside a coupon', 'OLD', pricedWithout('NEW'), 'Not for you.', [280, 'OLD']],
    ['refused without a cart', 'OLD', { success: false, error: refusal('').error }, 'Refused.', [280, 'OLD']],
    ['lost on the way', 'OLD', {}, undefined, [280, 'OLD']],
  ])('%s', async (_, held, answer, why, expected) => {
    await enterPriced(LINES, held ? bill(held).data : plainBill.data);
    couponPressed(visit, card('NEW'));
    couponPressed(visit, card('NEW'));
    expect(checks.slice(1).map(({ body }) => body.coupon_code)).toEqual(['NEW']);
    visit.checkoutHandler();
    expect(orders).toHaveLength(0);

    await checks[1].answer(answer);
    // The bill of a refusal is without any coupon.
    await checks[2]?.answer(bill(checks[2].body.coupon_code ?? ''));
    expect(refused()).toBe(why);
    expect(outcome()).toEqual(expected);
  });

  test('that has been changed since it was asked for counts no more', async () => {
    await enterPriced(LINES, plainBill.data);
    showModal(visit, true);
    applyTypedCode(visit, 'FIRST');
    customCoupon(visit);
    const [, first, without] = checks;
    await first.answer(refusal('FIRST'));
    await without.answer(plainBill);
    expect([refused(), without.body.coupon_code]).toEqual([undefined, undefined]);

    applyTypedCode(visit, 'SECOND');
    await checks[3].answer(bill('SECOND'));
    expect([visit.state.now.showCouponModal, ...outcome()]).toEqual([false, 280, 'SECOND']);
  });

  test('is still asked for when the connection returns meanwhile', async () => {
    await enterPriced(LINES, plainBill.data);
    couponPressed(visit, card('NEW'));
    store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true }));
    expect(checks.map(({ body }) => body.coupon_code)).toEqual([undefined, 'NEW', 'NEW']);
  });
});

test('a coupon goes when the cart has become too small for it, and no bill comes with the refusal', async () => {
  await enterPriced(LINES, bill('OLD').data);
  // The order would follow by itself, but not at a price that nobody has seen.
  visit.checkoutAfterAddressSave = true;
  visit.callNewCartValidationApi();
  await checks[1].answer({ success: false, error: refusal('').error });
  expect(checks[2].body.coupon_code).toBe('');
  await checks[2].answer(plainBill);
  expect(orders).toHaveLength(0);
  expect([refused(), ...outcome()]).toEqual(['Refused.', 300, '']);
});

describe('an order that is refused for its coupon', () => {
  test.each([
    ['in the words of the coupon', 5014, refusal('GONE', 5014), { title: 'Sorry', message: 'Not for you.' }],
    ['in its own', 5005, { error: refusal('').error }, { title: 'Sorry', message: 'Refused.' }],
  ])('says so %s, and the next one is without', async (_, code, answer, error) => {
    await enterPriced(LINES, bill('GONE').data);
    visit.checkoutHandler();
    await orders[0].answer({ success: false, ...answer, error: { ...answer.error, code } });
    expect(refusedCoupon(visit)).toEqual({ success: false, error });

    couponContinueClick(visit);
    visit.checkoutHandler();
    expect([checks[1].body.coupon_code, orders.length]).toEqual(['', 1]);
    await checks[1].answer(plainBill);
    expect(outcome()).toEqual([300, '']);
  });
});

test('a coupon that was taken off is gone with the next bill, and one that was earned does not come back', async () => {
  await enterPriced(LINES, bill('FRIEND', { referral_coupon_flag: true }).data);
  removeCoupon(visit);
  expect(checks[1].body).toMatchObject({ coupon_code: '', referral_coupon_removed: true });
  // Not before that.
  await checks[1].answer({});
  expect(outcome()).toEqual([280, 'FRIEND']);
});

test('what the service has put in by itself is not sent back, and gives way to typed codes only', async () => {
  await enterPriced(LINES, bill('OWN', { referral_coupon_auto_applied: true }).data);
  couponPressed(visit, card('OWN', 1));
  expect(checks).toHaveLength(1);
  couponPressed(visit, card('NEW'));
  await checks[1].answer(bill('OWN', { referral_coupon_auto_applied: true }));
  applyTypedCode(visit, 'typed');
  expect(checks.map(({ body }) => body.coupon_code)).toEqual([undefined, '', 'typed']);
});

test.each([refusal('OLD'), pricedWithout('OLD')])(
  'the coupon of the last visit is asked for again, and whoever loses it hears why',
  async (answer) => {
    await enterPriced(LINES, bill('OLD').data);
    close();
    await enter(LINES);
    expect(checks[0].body.coupon_code).toBe('OLD');
    await checks[0].answer(answer);
    expect([refused(), checks.length, message(), ...outcome()]).toEqual([
      'Not for you.',
      1,
      undefined,
      300,
      '',
    ]);
  },
);

test('the next cart begins without the coupon and the packaging of the last order', async () => {
  await enterPriced(LINES, bill('OLD').data);
  visit.checkoutHandler();
  await orders[0].answer(placed);
  close();
  await enter(LINES);
  const { coupon_code, packaging_charge } = checks[0].body;
  expect([coupon_code, packaging_charge]).toEqual([undefined, 0]);
});

test('the service keeps the choice, and counts only what is taken off at once', async () => {
  vi.mocked(getCartCoupon).mockResolvedValue({ data: { cart_coupon_list: [card('BACK')] } });
  store.dispatch(ActionCreators.setSlotWhenChanged([{ id: 7 }]));
  await enterPriced(LINES, plainBill.data);
  couponPressed(visit, card('BACK'));
  await checks[1].answer(bill('BACK', { coupon_type: 1 }));
  couponPressed(visit, card('NEW', 3));
  await checks[2].answer(bill('NEW'));
  expect(
    vi.mocked(couponAndPackaging).mock.calls.map(([{ body }]) => [body.coupon_code, body.discount]),
  ).toEqual([
    ['', 0],
    ['BACK', 0],
    ['NEW', 20],
  ]);
});
