import { expect, test, vi } from 'vitest';
import type { AovCouponData } from '@/core/records/cart';
import { nothingSaid, type Suggestion, suggest } from './couponSuggestion';

const offers: AovCouponData = {
  aov_coupon_list: [
    { min_order_value: 199, discount_amount: 20, coupon_code: 'A' },
    { min_order_value: 299, discount_amount: 40, coupon_code: 'B' },
  ],
  minimum_order_value: 99,
  existing_order_value: 0,
  min_order_strip_msg_6: 'Add ₹',
  aov_suffix_2: ' to order',
  min_order_strip_msg_4: ' or pay ₹',
  min_order_strip_msg_5: ' for delivery',
  delivery_charge_list: [
    { max_cart_value: 100, delivery_charge: 40 },
    { max_cart_value: 200, delivery_charge: 25 },
  ],
};

/** What a cart is told that takes these values one after the other. */
function tell(values: number[], changes: Partial<AovCouponData> = {}) {
  const unlocked = vi.fn();
  const celebrated = vi.fn();
  let said: Suggestion = nothingSaid;
  for (const aovItemsValue of values) {
    const cart = { aovItemsValue, aovCartTotal: aovItemsValue + 6 };
    said = suggest(
      said,
      cart,
      { ...offers, ...changes },
      { aovTextHandler: unlocked, successAovAnim: celebrated },
    );
  }
  return {
    text: { default: '', blue: said.suggestText, green: said.unlockText }[said.stripColour],
    next: said.needTimeOut ? said.suggestText : '',
    celebrated: celebrated.mock.calls.length,
    unlocked,
  };
}

const A = 'A Offer Unlocked | Use it to save ₹20';
const B = 'B Offer Unlocked | Use it to save ₹40';

test.each<[number[], string, string, number]>([
  [[150], 'Add ₹49 to save ₹20 | Code A', '', 0],
  [[150, 210], A, 'Add ₹83 to save ₹40 | Code B', 1],
  [[150, 210, 320], B, '', 2],
  [[150, 210, 320, 250], 'Add ₹49 to save ₹40 | Code B', '', 2],
  [[150, 210, 320, 250, 90], 'Add ₹3 to order', '', 2],
  // What was reached before the strip first showed is no news.
  [[210], 'Add ₹89 to save ₹40 | Code B', '', 0],
  [[320], B, '', 0],
  [[150, 320], B, '', 2],
])('a cart of %j', (values, text, next, celebrated) => {
  expect(tell(values)).toMatchObject({ text, next, celebrated });
});

test('a smaller cart falls back to the coupon that it still reaches', () => {
  expect(tell([150, 210, 320, 250]).unlocked).toHaveBeenLastCalledWith(A);
  expect(tell([150, 210, 150]).unlocked).toHaveBeenLastCalledWith('');
});

test('the least that can be ordered', () => {
  const joining = { existing_order_value: 120, minimum_order_value: 250 };
  expect(tell([74], joining).text).toBe('Add ₹50 or pay ₹25 for delivery');
  expect(tell([10], { is_membership: 1 }).text).toBe('Add ₹189 to save ₹20 | Code A');
  expect(tell([10], { existing_order_value: undefined }).text).toBe('Add ₹189 to save ₹20 | Code A');
  expect(tell([10], { aov_coupon_list: [] }).text).toBe('Add ₹83 to order');
  // Without coupons there is nothing more to ask for.
  expect(tell([10, 100], { aov_coupon_list: [] }).text).toBe('');
});
