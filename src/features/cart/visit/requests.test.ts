import '@/testing/api';
import { beforeEach, describe, expect, test } from 'vitest';
import type { CouponResponse } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { watched } from '@/core/state/watched';
import { ActionCreators, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { initialCartState, type Wish } from './CartVisit';
import { getVal } from './recharge';
import { getCheckoutItemsNew, orderRequest, validationRequest } from './requests';

const product = (fields: Partial<ProductItem>): ProductItem => ({
  id: 1,
  prod_id: 1,
  name: 'Okra',
  price: 30,
  ...fields,
});
const line = (fields: Partial<ProductItem>, qty = 1) => ({ item: product(fields), qty });

describe('a line goes to the service', () => {
  const deal = {
    id: 19,
    price: 15,
    normal_product: product({ name: 'Tomato', pack_qt: '500 g', max_price: 28, is_t2_eligible: 1 }),
  };
  test.each([
    ['under its own number', line({ id: 5, prod_id: 9 }), { prod_id: 5, price: 30, max_price: 0 }],
    ['under a number that is held as text', line({ id: '7' as never }), { prod_id: 7 }],
    [
      'as its regular product, at the price of the deal',
      line(deal, 2),
      { prod_id: 19, price: 15, name: 'Tomato', pack_qt: '500 g', max_price: 28, quantity: 2 },
    ],
    ['not at all without a number', line({ id: undefined, prod_id: undefined }), undefined],
  ])('%s', (_, given, expected) => {
    const [sent] = getCheckoutItemsNew({ 1: given }).checkoutItems;
    if (expected) expect(sent).toMatchObject(expected);
    else expect(sent).toBeUndefined();
  });

  test('with those of its day', () => {
    const { firstDayCartItems, secondDayCartItems } = getCheckoutItemsNew({
      2: line({ id: 2 }),
      19: line(deal),
    });
    expect([firstDayCartItems, secondDayCartItems].map(([{ prod_id }]) => prod_id)).toEqual([2, 19]);
  });
});

describe('the rest of a request', () => {
  let store: Store;
  beforeEach(async () => {
    store = await newStore();
  });
  const applied = (data: object) => ({ success: true, data }) as CouponResponse;
  const ask = (options: Wish, coupon: CouponResponse | null = null, visit = {}) => {
    store.dispatch({ type: 'SET_CART_VALIDATION', payload: { data: { coupon_response: coupon } as never } });
    const state = watched({ ...initialCartState, ...visit });
    return validationRequest({ store, state }, options);
  };

  test.each([
    ['the code that holds', {}, { coupon: 'OLD' }, 'OLD'],
    ['a new one', { couponCode: 'NEW' }, { coupon: 'OLD' }, 'NEW'],
    ['none once it was taken off', { couponCode: '' }, { coupon: 'OLD' }, ''],
    ["never the service's own", {}, { coupon: 'FRIEND', referral_coupon_auto_applied: true }, ''],
  ])('coupon: %s', (_, options, coupon, sent) => {
    expect(ask(options, applied(coupon)).coupon_code).toBe(sent);
  });

  test.each([
    ['none yet', { packagingCharge: null }, 6, null],
    ['the new choice', { packagingCharge: 12 }, 6, 12],
    ['the present one', {}, 6, 6],
    ['no packaging', { packagingCharge: 0 }, 0, 0],
  ])('packaging: %s', (_, options, packagingCharge, sent) => {
    expect(ask(options, null, { packagingCharge }).packaging_charge).toBe(sent);
  });

  test('free items that were taken out stay out, until they are taken back', () => {
    const [kept, gone] = [product({ id: 8 }), product({ id: 9 })];
    store.dispatch(ActionCreators.updateCartItems({ referralRemovedItem: [kept] }));
    const removed = (options: Wish) => ask(options).referral_removed_items;
    expect(removed({})).toEqual([kept]);
    expect(removed({ referralRemovedItem: [gone] })).toEqual([gone]);
    expect(removed({ canClearReferralRemovedItem: true })).toEqual([]);
  });

  test('only a check can drop the next-day part', () => {
    expect(ask({ clearT2Cart: true }).remove_all).toBe(true);
    expect(ask({})).not.toHaveProperty('remove_all');
    const state = watched(initialCartState);
    expect(orderRequest({ store, state })).toMatchObject({ coupon_code: '', accessToken: null });
  });
});

test.each([
  ['₹40', 500],
  [60, 1000],
  ['₹300', 2000],
  ['soon', 2000],
])('an offer that saves %s asks for ₹%i', (saveAmount, least) => {
  const offers = [
    { min_recharge: 1000, cashback_amount: 100 },
    { min_recharge: 500, cashback_amount: 40 },
    { min_recharge: 2000, cashback_amount: 250 },
  ];
  expect(getVal(offers, saveAmount)?.min_recharge).toBe(least);
});
