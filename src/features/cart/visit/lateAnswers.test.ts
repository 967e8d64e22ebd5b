import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { couponAndPackaging, getCartCoupon, getRecommendedSuggestions } from '@/core/api';
import type { SuggestionAnswer } from '@/core/records/browse';
import type { CartCouponList } from '@/core/records/cart';
import { ActionCreators } from '@/store';
import { accepted, checks, enter, orders, placed, product, settle, store, visit } from './testVisit';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('suggestions that are shown stay, also when another question about them is answered later', async () => {
  store.dispatch(ActionCreators.setSlotWhenChanged([{ id: 7 }]));
  const answers: ((answer: SuggestionAnswer) => void)[] = [];
  vi.mocked(getRecommendedSuggestions).mockImplementation(
    () => new Promise((resolve) => answers.push(resolve)),
  );
  await enter();
  visit.callNewCartValidationApi();
  for (const [index, answer] of answers.entries()) answer({ success: true, items: [product(index)] });
  await settle();
  expect(answers).toHaveLength(2);
  expect(visit.state.now.suggestionData?.items?.map(({ id }) => id)).toEqual([0]);
});

test('coupons that come after the order begin no new record of its cart', async () => {
  store.dispatch(ActionCreators.setSlotWhenChanged([{ id: 7 }]));
  let answer = (_: { data: CartCouponList }) => {};
  vi.mocked(getCartCoupon).mockReturnValue(new Promise((resolve) => (answer = resolve)));
  await enter();
  await checks[0]!.answer(accepted({ 1: 3 }));
  visit.checkoutHandler();
  await orders[0]!.answer(placed);
  vi.mocked(couponAndPackaging).mockClear();
  answer({ data: { cart_coupon_list: [] } });
  await settle();
  expect(couponAndPackaging).not.toHaveBeenCalled();
});
