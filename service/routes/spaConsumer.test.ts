/*
 * Sends baskets to the service as the app would, to be checked or ordered, and compares prices,
 * wallets and refusals. A cart comes in two parts, t1 for the next delivery and t2 for the one
 * after, and most sums are told for each. The first tables fix the prices to the rupee, the middle
 * ones take every refusal and what cures it, and the last tests move the clock or the stock
 * between two requests. Balances are read before and after, since a refusal must leave them alone.
 */
import { beforeEach, describe, expect, onTestFinished, test, vi } from 'vitest';
import {
  type AovCouponData,
  BILL_DETAILS_ID,
  type CartSummary,
  type CartValidationRequest,
} from '../../src/core/records/cart.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { type Basket, balances, check, order, requestFor } from '../testing/shopping.ts';
import { dayAfter, HOUR } from '../world/days.ts';
import { resetWorld } from '../world/memory.ts';
import { scenario } from '../world/scenario.ts';

beforeEach(resetWorld);

/**
 * In these notes the first sum is the price of one piece and the second is how much of it reward
 * money can pay. The sums expected further down are worked out from them.
 */
const TOMATO = 1010; // ₹22, of it ₹3 by reward
const POTATO = 1030; // ₹32, ₹3
const PAPAYA = 3030; // ₹58, ₹7
const AVOCADO = 4110; // ₹198, ₹20, the day after
const FREE_POTATO = 1038; // 500 g for members
const DEAL_TOMATO = 1019; // ₹15

/**
 * Gives the amount as the bill prints it, such as '₹158', or undefined when the bill has no such
 * row.
 */
const amountOf = (cart: CartSummary, id: number) =>
  cart.billing_details.data.find((row) => row.id === id)?.amount;

describe('a cart is priced to the rupee', () => {
  // Each case has a title, a phone or undefined for a guest, the basket, additions to the request,
  // and the sums. Packaging adds ₹6 unless chosen otherwise: four potatoes are 128, with 15 for
  // delivery and 6 for packaging 149. With ₹8 of reward money, two tomatoes take 6 and come to 38,
  // the avocado gets the last 2 and comes to 196, and the total is 38 + 196 + 6 = 240.
  const cases: [string, string | undefined, Basket, Partial<CartValidationRequest>, object][] = [
    [
      'delivery is free from ₹149',
      '9000000012',
      { [POTATO]: 5 },
      {},
      { today: 160, later: 0, total: 166, toPay: 0 },
    ],
    [
      'below that it costs ₹15',
      '9000000012',
      { [POTATO]: 4 },
      {},
      { today: 128, later: 0, total: 149, toPay: 0 },
    ],
    [
      'reward money leaves delivery free',
      '9000000001',
      { [POTATO]: 5 },
      {},
      { today: 145, later: 0, total: 151, toPay: 0 },
    ],
    ['a short wallet', '9000000011', { [POTATO]: 5 }, {}, { today: 160, later: 0, total: 166, toPay: 116 }],
    [
      'a guest has no wallet',
      undefined,
      { [POTATO]: 5 },
      {},
      { today: 160, later: 0, total: 166, toPay: 166 },
    ],
    [
      'cloth costs ₹12, and nobody gets another packaging than those on offer',
      '9000000012',
      { [POTATO]: 5 },
      { packaging_charge: 12 },
      { today: 160, later: 0, total: 172, toPay: 6 },
    ],
    [
      'reward money goes to what comes first, and runs out',
      '9000000013',
      { [AVOCADO]: 1, [TOMATO]: 2 },
      {},
      { today: 38, later: 196, total: 240, toPay: 0 },
    ],
    [
      'a coupon counts from its value on',
      '9000000001',
      { [TOMATO]: 2, [PAPAYA]: 1, [AVOCADO]: 1 },
      { coupon_code: 'fresh20 ' },
      { today: 89, later: 178, total: 253, toPay: 0 },
    ],
    [
      'cashback takes nothing off',
      '9000000001',
      { [TOMATO]: 2, [PAPAYA]: 1, [AVOCADO]: 1 },
      { coupon_code: 'BACK30' },
      { today: 89, later: 178, total: 273, toPay: 0 },
    ],
    [
      "a member's produce is free",
      '9000000017',
      { [FREE_POTATO]: 2, [POTATO]: 5 },
      {},
      { today: 160, later: 0, total: 166, toPay: 0 },
    ],
    [
      'a deal has its own price',
      '9000000012',
      { [DEAL_TOMATO]: 2, [POTATO]: 4 },
      {},
      { today: 158, total: 164 },
    ],
    [
      'an earned coupon steps in by itself',
      '9000000029',
      { [POTATO]: 5 },
      { show_referral_earnings_pop_up: false },
      { today: 160, later: 0, total: 126, toPay: 0 },
    ],
  ];
  test.each(cases)('%s', async (_, phone, basket, more, expected) => {
    // Without a phone the token stays undefined and the cart is checked as a guest's.
    const token = phone && (await tokenOf(phone));
    const answer = await check(token, requestFor(basket, more));
    // A refused check has its cart in cart_response instead of data, and its sums are just as good
    // to compare.
    const cart = answer.data ?? answer.cart_response!;
    // Only these four are compared, and a case may leave some out, as the one with the deal does.
    // slice cuts off the ₹ before the number is read.
    expect({
      today: cart.t1_cart.items_total_with_reward,
      later: cart.t2_cart.items_total_with_reward,
      total: Number(amountOf(cart, BILL_DETAILS_ID.total_amt)?.slice(1)),
      toPay: cart.to_pay_amount,
    }).toMatchObject(expected);
  });
});

test('sums of paise are told to the paisa', async () => {
  // The rise is added to the price of each product: 22.1 + 32.1 + 58.1 = 112.3. Plain
  // floating-point sums can miss that by a hair, and the comparison is exact.
  scenario.now.priceRise = 0.1;
  const { data } = await check(undefined, requestFor({ [TOMATO]: 1, [POTATO]: 1, [PAPAYA]: 1 }));
  expect(data!.t1_cart).toMatchObject({ items_actual_amount: 112.3, items_total_with_reward: 112.3 });
});

test('a priced line goes by the number that it was sent with, in one part of the cart', async () => {
  // Numeric keys of an object come in ascending order, however they are written, so this basket
  // lists 1010 before 1019.
  const { data } = await check(
    await tokenOf('9000000012'),
    requestFor({ [DEAL_TOMATO]: 1, [TOMATO]: 1, [AVOCADO]: 1 }),
  );
  // Both parts are put together, so a line that stood in both would turn up twice and break the
  // comparison.
  const lines = [...data!.t1_cart.active_items, ...data!.t2_cart.active_items];
  expect(lines.map(({ id, prod_id, flashIcon }) => [id, prod_id, Boolean(flashIcon)])).toEqual([
    [TOMATO, TOMATO, false],
    [DEAL_TOMATO, DEAL_TOMATO, true],
    [AVOCADO, AVOCADO, false],
  ]);
  expect(data!.t2_cart.active_items.map(({ id }) => id)).toEqual([AVOCADO]);
});

test('an order takes its money once, however often it is sent', async () => {
  const token = await tokenOf('9000000001');
  const request = requestFor({ [TOMATO]: 2, [PAPAYA]: 1, [AVOCADO]: 1 }, { coupon_code: 'FRESH20' });
  // Reward money takes 6 + 7 off the first part and 20 off the second, which leaves 89 and 178.
  // With 6 for packaging and 20 off by the coupon that makes 253. Packaging is charged on the
  // first order only.
  expect(await order(token, request)).toMatchObject({
    success: true,
    data: {
      t1_order: { items_total_amount: 89, packaging_charge: 6 },
      t2_order: { items_total_amount: 178, packaging_charge: 0 },
      total_payable_amount: 253,
    },
  });
  // ₹300 on the meal card, ₹120 of reward money.
  const after = { balance: 1500, sodexo_balance: 47, bonus_balance: 87 };
  // The meal card pays first and covers it all, 300 - 253 = 47, so the cash stays at 1500. Reward
  // money falls by the 33 that it took off, from 120 to 87.
  expect(await balances(token)).toEqual(after);
  // The same request has the same cart_id, and that is what marks it as already ordered.
  const again = await order(token, request);
  expect(again).toMatchObject({ success: false, error: { code: 5011 } });
  expect(await balances(token)).toEqual(after);
  // The app can ask this when it never got the answer to its order; it goes by the cart's id too.
  const placed = await ask<{ is_cart_order_placed: boolean }>(
    'GET myorders/consumer/cart/order/confirm/v1/',
    {
      token,
      query: { cart_id: request.cart_id! },
    },
  );
  expect(placed.is_cart_order_placed).toBe(true);
});

test('an order never costs more than its bill said', async () => {
  const token = await tokenOf('9000000013'); // ₹8 of reward money
  const request = requestFor({ [POTATO]: 5 });
  const { data } = await check(token, request);
  // Five potatoes are 160, less the 8 of reward money, plus 6 for packaging.
  expect(amountOf(data!, BILL_DETAILS_ID.total_amt)).toBe('₹158');
  // Another cart uses up the reward money. Four potatoes could take 12 of it, so nothing is left
  // for the first cart, whose price goes up to 166.
  expect(await order(token, requestFor({ [POTATO]: 4 }))).toMatchObject({ success: true });
  const { balance } = await balances(token);
  // The bill that the customer saw said 158, so the dearer order is refused and the balance stays.
  expect(await order(token, request)).toMatchObject({ error: { code: 5007 } });
  expect(await balances(token)).toMatchObject({ balance });
  // By now the customer has seen the new bill.
  await order(token, request);
  // The refusal has shown the new price, so the same request now goes through at 160 + 6.
  expect(await balances(token)).toMatchObject({ balance: balance - 166 });
});

test('a cancelled order takes its share of the coupon along', async () => {
  const token = await tokenOf('9000000001');
  const request = requestFor({ [TOMATO]: 2, [AVOCADO]: 1 }, { coupon_code: 'FRESH20' });
  const { data } = await order(token, request);
  const before = await balances(token);
  // Cancels only the second of the two orders that came from one cart; the tomatoes stay ordered.
  await ask(`PUT myorders/consumer/cancel/order/v3/${data!.t2_order.order_id}/`, { token, body: {} });
  // Both wallets are added up, so it does not matter which of them the money goes back to. The
  // coupon of 20 is split by value, 20 × 178 / 216 = 16.48, told as 16, and so 162 comes back.
  const { sodexo_balance, balance } = await balances(token);
  // ₹178 of the ₹216 that the products cost.
  expect(sodexo_balance + balance - before.sodexo_balance - before.balance).toBe(178 - 16);
});

describe('every refusal can be met, and changes nothing', () => {
  // ₹160 of potatoes, enough for free delivery, so that a small cart is not what gets refused.
  const dear = { [POTATO]: 5 };
  const both = [check, order];
  // calls lists the requests that must be refused in this way; more is added to the request, and
  // world to the scenario.
  type Meeting = [
    code: number,
    phone: string,
    basket: Basket,
    calls: typeof both,
    more?: object,
    world?: object,
  ];
  // Where only order is listed, the refusal is expected of the order and nothing is said about the
  // check. Rows can differ by one detail: slot_id 1 alone brings 5008, a price rise alone 5007,
  // and the two together 5006 when ordering. The numbers belong to these calls: 5020, for one, is
  // also what a wrong clock gets at sign-in.
  const meetings: Meeting[] = [
    [5001, '9000000022', dear, [order]],
    [5002, '9000000012', { [POTATO]: 4, [TOMATO]: 2 }, [order], {}, { quantityLimit: 3 }],
    [5003, '9000000015', { 3560: 3 }, both],
    [5003, '9000000015', { 4040: 4 }, [order]],
    [5004, '9000000015', { 3520: 2 }, [order]],
    [5004, '9000000015', { 4120: 1, [POTATO]: 5 }, [order]],
    [5005, '9000000012', dear, both, { coupon_code: 'NONSENSE' }],
    [5005, '9000000012', dear, [order], { coupon_code: 'GREEN50' }],
    [5006, '9000000012', dear, [order], { slot_id: 1 }, { priceRise: 1 }],
    [5007, '9000000012', dear, [order], {}, { priceRise: 1 }],
    [5008, '9000000012', dear, both, { slot_id: 1 }],
    [5009, '9000000012', { [POTATO]: 2 }, [order]],
    [5010, '9000000011', dear, [order]],
    [5012, '9000000021', dear, [order]],
    [5013, '9000000008', dear, both],
    [5013, '9000000023', dear, both],
    [5014, '9000000012', dear, [order], { coupon_code: 'LASTCALL' }],
    [5015, '9000000012', {}, both],
    [5016, '9000000012', dear, both, {}, { ordersClosed: true }],
    [5017, '9000000025', dear, both],
    [5018, '9000000029', dear, [check]],
    [5019, '9000000018', { [FREE_POTATO]: 1, ...dear }, both],
    [5020, '9000000019', { [FREE_POTATO]: 1, ...dear }, both],
    [5021, '9000000026', dear, [order]],
    [5011, '9000000030', dear, both],
  ];
  test.each(meetings)('%i, %s', async (code, phone, basket, calls, more = {}, world = {}) => {
    const token = await tokenOf(phone);
    // Read before the scenario changes, so that it is the state that no refusal may touch.
    const before = await balances(token);
    Object.assign(scenario.now, world);
    for (const call of calls) {
      // A fixed cart_id makes check and order speak of one and the same cart.
      const answer = await call(token, requestFor(basket, { ...more, cart_id: 'the same' }));
      expect(answer).toMatchObject({ success: false, error: { code, message: expect.any(String) } });
      // The two always come together, and the cart has what the app can't do without.
      expect(answer.use_cart_resp === true).toBe(answer.cart_response !== undefined);
      // Not every refusal brings a cart, but one that does must have its lists, even when they are
      // empty.
      if (answer.cart_response) {
        expect(answer.cart_response.t1_cart.active_items).toBeInstanceOf(Array);
        expect(answer.cart_response.stock_out_items).toBeInstanceOf(Array);
      }
    }
    expect(await balances(token)).toEqual(before);
    const { orders } = await ask<{ orders: { status_text: string }[] }>(
      'GET myorders/consumer/consumer/orders/v2/',
      { token },
    );
    // Older orders of the customer may be there; only one that is newly placed would show that a
    // refusal had gone through.
    expect(orders.filter(({ status_text }) => status_text === 'Order placed')).toEqual([]);
  });
});

describe('what a refusal asks for lets the order through', () => {
  const preferences = 'POST cons/cart/consumer/preferences/v3/';
  const choice = { is_slot_modified: true, slot_selection: 2 };
  // Each row has a phone, the refusal to begin with, and the calls that cure it. A call's third
  // entry is the code that it is itself refused with; without one it has to succeed. For
  // 9000000027 the same choice is turned down with 2424 once and accepted when sent again.
  const remedies: [phone: string, code: number, remedies: [call: string, body?: object, code?: number][]][] =
    [
      ['9000000021', 5012, [['PUT cons/registration/update/address/v5/', { flat_no: '7' }]]],
      ['9000000022', 5001, [['PUT cons/registration/update/address/v5/', { flat_no: '7' }]]],
      ['9000000023', 5013, [['GET cons/registration/partner/assign/v2/']]],
      ['9000000025', 5017, [[preferences, choice]]],
      ['9000000026', 5021, [[preferences, choice]]],
      [
        '9000000027',
        5021,
        [
          [preferences, choice, 2424],
          [preferences, choice],
        ],
      ],
    ];
  test.each(remedies)('%s, %i', async (phone, code, calls) => {
    const token = await tokenOf(phone);
    // One request is used before and after the remedy, so only what the calls changed can make the
    // difference.
    const request = requestFor({ [POTATO]: 5 });
    expect(await order(token, request)).toMatchObject({ error: { code } });
    for (const [call, body, refused] of calls) {
      // refused is undefined for most calls, and then there must be no error code at all.
      expect((await ask(call, { token, body })).error?.code).toBe(refused);
    }
    expect((await order(token, request)).error).toBeUndefined();
  });
});

test('an order joins those that come on the same morning', async () => {
  // Registered first, so the real clock comes back even if an expectation fails halfway.
  onTestFinished(() => void vi.useRealTimers());
  // 23:00 on the following day, so that two hours more lead past midnight at a known moment,
  // whatever the time of the real clock.
  const evening = dayAfter(Date.now()) + 23 * HOUR;
  vi.useFakeTimers({ now: evening, toFake: ['Date'] });
  const token = await tokenOf('9000000001');
  // Asks the coupon nudge for the value of what is already on its way, which is where the app
  // learns it.
  const coming = async () => {
    const nudge = 'GET kelvocoupons/aov/applicable_coupon/v2/';
    return (await ask<{ data: AovCouponData }>(nudge, { token })).data.existing_order_value;
  };
  const { data } = await order(token, requestFor({ [POTATO]: 4, [AVOCADO]: 1 }));
  // The potatoes' part with its packaging; the avocado comes a day later and must not be counted
  // yet.
  const tomorrow = data!.t1_order.items_total_amount! + data!.t1_order.packaging_charge!;
  expect(await coming()).toBe(tomorrow);
  // After midnight that one is packed, and the next delivery is the avocado's.
  vi.setSystemTime(evening + 2 * HOUR);
  // For the avocado the items alone are enough, as packaging was charged with the first part.
  expect(await coming()).toBe(data!.t2_order.items_total_amount);
});

test("after midnight a cart is told its new day, and the customer's own hour", async () => {
  onTestFinished(() => void vi.useRealTimers());
  const evening = dayAfter(Date.now()) + 23 * HOUR;
  vi.useFakeTimers({ now: evening, toFake: ['Date'] });
  const token = await tokenOf('9000000001');
  const request = requestFor({ [POTATO]: 5 });
  // Accepted at 23:00, so the refusal below can come only from the change of day.
  expect((await check(token, request)).success).toBe(true);
  vi.setSystemTime(evening + 2 * HOUR);
  const { error, cart_response: cart } = await check(token, request);
  // The hour is taken from the cart that the refusal brings, so the message is held against the
  // customer's own preference and not against a fixed text.
  const hours = cart?.t1_cart.delivery_timing?.delivery_slot_preference_time;
  expect(error?.message).toBe(`Your order will now arrive tomorrow, ${hours}.`);
});

test('what was found out while packing holds from then on, and the next try goes through', async () => {
  const token = await tokenOf('9000000015');
  const request = requestFor({ 3520: 1, 4120: 1, [POTATO]: 2 });
  // This order fails, but its answer tells what packing found: 3520 has moved to the later
  // delivery and 4120 is sold out.
  const { cart_response: cart } = await order(token, request);
  expect(cart?.t2_moved_items?.map(({ id }) => id)).toEqual([3520]);
  expect(cart?.stock_out_items.map(({ id }) => id)).toEqual([4120]);
  // The request still has the old split, and the answer already puts 3520 in the later part, so
  // the finding was kept.
  const { data } = await check(token, request);
  expect(data?.t2_cart.active_items.map(({ id }) => id)).toEqual([3520]);
  // The app has learnt that one of them comes later.
  const { items: t2_items } = requestFor({ 3520: 1 });
  // Now 3520 is sent among the later items, 4120 is left out, and the cart keeps its id. The items
  // come from requestFor, which gives them the shape of a request.
  const left = requestFor({ [POTATO]: 2 }, { t2_items, cart_id: request.cart_id });
  expect(await order(token, left)).toMatchObject({ success: true });
});

test('free items follow the value of the cart, unless they were taken out', async () => {
  const token = await tokenOf('9000000029');
  // Tells three things of a cart: the free items in it, those that are only offered, and whether
  // they are unlocked. removed names those that the customer took out.
  const look = async (basket: Basket, removed: number[] = []) => {
    const answer = await check(
      token,
      requestFor(basket, {
        referral_removed_items: removed.map((id) => ({ id, prod_id: id, name: '', price: 0 })),
      }),
    );
    const { t1_cart, referred_items = [], referral_items_unlocked } = answer.data ?? answer.cart_response!;
    const free = t1_cart.active_items.filter(({ is_referral_item }) => is_referral_item);
    return [free.map(({ id }) => id), referred_items.map(({ id }) => id), referral_items_unlocked];
  };
  // Two potatoes are ₹64 and unlock nothing, so both items are only offered; five are ₹160 and
  // bring them in.
  expect(await look({ [POTATO]: 2 })).toEqual([[], [3017, 2117], false]);
  expect(await look({ [POTATO]: 5 })).toEqual([[3017, 2117], [], true]);
  // What was taken out goes back among the offered ones, and the other item stays in the cart.
  expect(await look({ [POTATO]: 5 }, [3017])).toEqual([[2117], [3017], true]);
  await order(token, requestFor({ [POTATO]: 5 }));
  // After an order the free items are used up: the same basket gets none and is offered none,
  // although the value still counts as unlocked.
  expect(await look({ [POTATO]: 5 })).toEqual([[], [], true]);
});
