import '@/testing/api';
import { expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import { selectCart, selectIsCartLocked } from '@/store';
import {
  closeReferralModal,
  referralItemAdd,
  referralItemRemovedClick,
  removeReferralItem,
  schemeOf,
} from './referral';
import {
  accepted,
  checks,
  enterPriced,
  navigation,
  priced,
  product,
  quantities,
  store,
  visit,
} from './testVisit';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

const free = (id: number) => product(id, { is_referral_item: true });
const [mango, lemon] = [free(8), free(9)];
const out = (...referred_items: ProductItem[]) => ({ referral_items_unlocked: true, referred_items });
const sent = (check = checks.at(-1)!) => [
  check.body.items.map(({ prod_id, quantity }) => [prod_id, quantity]),
  check.body.referral_removed_items.map(({ prod_id }) => prod_id),
];

test('free items that were taken out are taken back one by one', async () => {
  await enterPriced({ 1: 3 }, out(mango, lemon));
  referralItemAdd(visit, mango);
  referralItemAdd(visit, lemon);
  expect([checks.length, sent()]).toEqual([2, [[[1, 3]], [9]]]);
  await checks[1].answer(accepted({ 1: 3, 8: 1 }, out(lemon)));
  referralItemAdd(visit, lemon);
  expect(sent()[1]).toEqual([]);
});

test.each([
  [{ 1: 3, 8: 1 }, [[1, 3]]],
  [
    { 1: 3, 8: 2 },
    [
      [1, 3],
      [8, 1],
    ],
  ],
])('a free item leaves %o after a Yes, not after a No, once the service agrees', async (lines, left) => {
  await enterPriced(lines, out(lemon));
  referralItemRemovedClick(visit, mango);
  closeReferralModal(visit);
  removeReferralItem(visit);
  expect(checks).toHaveLength(1);
  referralItemRemovedClick(visit, mango);
  removeReferralItem(visit);
  removeReferralItem(visit);
  expect([checks.length, sent()]).toEqual([2, [left, [9, 8]]]);
  await checks[1].answer({});
  expect([quantities(), selectCart(store.getState()).referralRemovedItem]).toEqual([lines, [lemon]]);
  expect(selectIsCartLocked(store.getState())).toBe(false);
});

test('the Cart closes with its last line, also when that was free', async () => {
  await enterPriced({ 8: 1 });
  referralItemRemovedClick(visit, mango);
  removeReferralItem(visit);
  expect([checks.length, quantities(), store.getState().appReducer.cartId]).toEqual([1, {}, null]);
  expect(navigation.dispatch).toHaveBeenCalledOnce();
});

test('what neighbours have brought is celebrated, and the service hears that it was', async () => {
  const earnings = { heading: 'Thank you!', savings_list: [{ is_item: true }] };
  await enterPriced();
  visit.callNewCartValidationApi();
  await checks[1].answer({
    success: false,
    use_cart_resp: true,
    error: { code: 5018 },
    cart_response: priced({ 1: 3 }, { referral_earnings_pop_up_data: earnings }),
  });
  expect(visit.state.now.referralEarningsPopUpData).toBe(earnings);
  visit.callNewCartValidationApi();
  expect(checks[2].body.show_referral_earnings_pop_up).toBe(false);
});

test.each([
  [[], 'Mixed'],
  [[false], 'Cart Coupon'],
  [[false, false], 'Cart Coupon'],
  [[true], 'Product'],
  [[true, true], 'Multiple Product'],
  [[true, false], 'Mixed'],
])('products among the savings: %o', (kinds, scheme) => {
  expect(schemeOf(kinds.map((is_item) => ({ is_item })))).toBe(scheme);
});
