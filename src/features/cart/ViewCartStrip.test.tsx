/*
 * Checks what the strip says about the cart, for whom it appears, and how its coupon line follows
 * the cart's value. The tests change the store as the app would, through `fill` and a few
 * dispatched actions, and read the text of the whole page. The clock is fake, so time passes only
 * through `wait`, which `fill` also calls at its end.
 */
import '@/testing/api';
import { act } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { AovCouponData } from '@/core/records/cart';
import { ActionCreators as make, type Store } from '@/store';
import { drawInApp, newStore } from '@/testing/app';
import { ViewCartStrip } from './ViewCartStrip';

/**
 * A cart of 50 lacks 50 for the first coupon, 120 reaches the first, and 220 reaches both.
 */
const offers: AovCouponData = {
  aov_coupon_list: [
    { min_order_value: 100, discount_amount: 10, coupon_code: 'A' },
    { min_order_value: 200, discount_amount: 20, coupon_code: 'B' },
  ],
};

let store: Store;
beforeEach(async () => {
  store = await newStore();
  vi.useFakeTimers();
});
afterEach(() => {
  vi.useRealTimers();
});

/** As many lines as there are quantities. */
const fill = async (cartValueWithReward: number, ...quantities: number[]) => {
  // The index serves as product id, so lines never collide. The value is given apart and isn't
  // worked out from price and quantity, which lets a test pair a full cart with a value of 0.
  await act(async () => {
    const lines = quantities.map((qty, id) => [
      id,
      { item: { id, prod_id: id, name: 'Okra', price: 1 }, qty },
    ]);
    store.dispatch(make.updateCartItems({ cartItems: Object.fromEntries(lines), cartValueWithReward }));
  });
  // The button that was tapped is drawn first.
  await wait(30);
};
/**
 * Within `act`, so that what the timers change is drawn before the test reads the page.
 */
const wait = (ms: number) => act(async () => vi.advanceTimersByTime(ms));
const show = () => drawInApp(<ViewCartStrip />, store);

test('tells what is in the cart, as long as there is something', async () => {
  store.dispatch(make.saveUserLocResponse({ agent_id: 4 }));
  const page = await show();
  expect(page.textContent).toBe('');
  await fill(245.46, 3, 5);
  // Lines are counted and not pieces: quantities 3 and 5 make 2 items. 245.46 is rounded to one
  // decimal.
  expect(page.textContent).toBe('2 items₹245.5View Cart');
  await fill(30, 3);
  expect(page.textContent).toBe('1 item₹30.0View Cart');
  // The reward wallet pays it all.
  await fill(0, 1);
  // Whether the strip is there depends on the lines, not on the value.
  expect(page.textContent).toBe('1 item₹0.0View Cart');
  await fill(0);
  expect(page.textContent).toBe('');
});

// After the name come the token, the partner's id, the `agent_id` of the place and whether the
// strip is shown. A customer whose partner is 0 is still served if the place has agent 4.
test.each([
  ['a guest without a place', undefined, undefined, undefined, false],
  ['a guest whom nobody serves', undefined, undefined, 0, false],
  ['a guest', undefined, undefined, 4, true],
  ['a customer', 'token', undefined, undefined, true],
  ['a customer without a partner', 'token', 0, undefined, false],
  ['a customer at a new place', 'token', 0, 4, true],
])('is there for whom somebody can deliver to: %s', async (_, access_token, id, agent_id, isShown) => {
  store.dispatch(make.setUserContext({ access_token }));
  store.dispatch({ type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id } } as never });
  // Undefined leaves the place unknown, which is another case than 0, a place that nobody serves;
  // both hide the strip from a guest.
  if (agent_id !== undefined) store.dispatch(make.saveUserLocResponse({ agent_id }));
  const page = await show();
  await fill(10, 1);
  expect(page.textContent).toBe(isShown ? '1 item₹10.0View Cart' : '');
});

test('the news of a better coupon is not cut short by that of the one before', async () => {
  store.dispatch(make.saveUserLocResponse({ agent_id: 4 }));
  // Both are needed for the coupon line: the switch in the config and a list that isn't empty.
  store.dispatch(make.setAppLaunchConfig({ show_aov_strip: true }));
  store.dispatch({ type: 'SET_AOV_COUPON_DATA', result: { data: offers } });
  const page = await show();
  await fill(50, 1);
  // The coupon part is imported when first wanted, so its text can't be there before this.
  await act(() => vi.dynamicImportSettled());
  expect(page.textContent).toContain('50 to save ₹10 | Code A');
  await fill(120, 1);
  expect(page.textContent).toContain('A Offer Unlocked');
  await wait(1500);
  await fill(220, 1);
  await wait(1500);
  // 3000 ms after the first coupon's news, but 1500 after the second's: a timer left over from the
  // first would have ended it by now.
  expect(page.textContent).toContain('B Offer Unlocked');

  await fill(50, 1);
  await fill(120, 1);
  // Left alone for 2100 ms, the news gives way to what the next coupon still needs.
  await wait(2100);
  expect(page.textContent).toContain('74 to save ₹20 | Code B');
});
