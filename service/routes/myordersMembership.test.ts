import { beforeEach, expect, test, vi } from 'vitest';
import type {
  CancelMembershipPreview,
  MembershipActivation,
  MembershipToPay,
} from '../../src/core/records/membership.ts';
import { ask, tokenOf } from '../testing/ask.ts';

import { balances, check, endPayment, order, requestFor } from '../testing/shopping.ts';
import { dayAfter } from '../world/days.ts';
import { refundOf } from '../world/members/membership.ts';
import { planOf } from '../world/members/plans.ts';
import { resetWorld } from '../world/memory.ts';

const HOUR = 3_600_000;

beforeEach(resetWorld);

const buy = (token: string, plan_id: number) =>
  ask<MembershipActivation>('POST myorders/membership/activate/v1/', { token, body: { plan_id } });

async function previewOfEnd(token: string): Promise<CancelMembershipPreview> {
  const path = 'GET myorders/membership/cancel/preview/v1/';
  return (await ask<{ data: CancelMembershipPreview }>(path, { token })).data;
}

async function end(token: string, preview?: CancelMembershipPreview) {
  const { membership_mapping_id } = preview ?? (await previewOfEnd(token));
  return ask('POST myorders/membership/cancel/v2/', { token, body: { membership_mapping_id } });
}

test('a plan is paid from the wallet, and the days left come back', async () => {
  const token = await tokenOf('9000000014');
  // The second time it is the browser, which has lost the first answer.
  for (const _ of 'ab') expect(await buy(token, 1)).toMatchObject({ success: true });
  expect((await balances(token)).balance).toBe(300 - 249);
  const preview = await previewOfEnd(token);
  // 29 of 30 days.
  expect(preview).toMatchObject({ days_remaining: 29, refund_amount: '₹240' });
  expect((await end(token, preview)).success).toBe(true);
  expect((await end(token, preview)).success).toBe(false);
  expect((await balances(token)).balance).toBe(51 + 240);
});

test('a short wallet is told what is missing, and the recharge for it starts the membership', async () => {
  const token = await tokenOf('9000000011');
  const { error } = await buy(token, 1);
  expect(error).toMatchObject({ developer_code: 1000, data: { amount: 199, membership_plan_amount: 249 } });
  expect((await balances(token)).balance).toBe(50);
  const { amount } = error!.data as MembershipToPay;
  const body = { amount, payment_method_id: 4, membership_id: 1 };
  const { data } = await ask<{ data: { id: string } }>('POST bhugtan/recharge/init/v1/', { token, body });
  endPayment(data.id);
  expect((await balances(token)).balance).toBe(0);
  const { data: cart } = await check(token, requestFor({ 1038: 1 }));
  expect(cart?.t1_cart.active_items).toMatchObject([{ id: 1038, quantity: 1, reward_price: 0 }]);
});

test.each([
  ['runs', 500],
  ['was ended', 500 + 240],
])(
  'a recharge for a plan that was paid another way meanwhile, and %s, stays in the wallet',
  async (now, left) => {
    const token = await tokenOf('9000000011');
    const recharge = async (amount: number) => {
      const body = { amount, payment_method_id: 4, membership_id: 1 };
      return (await ask<{ data: { id: string } }>('POST bhugtan/recharge/init/v1/', { token, body })).data.id;
    };
    const leftHalfWay = await recharge(500);
    endPayment(await recharge(199));
    if (now === 'was ended') await end(token);
    endPayment(leftHalfWay);
    expect((await balances(token)).balance).toBe(left);
  },
);

test.each([
  // 2 of 30 days for ₹249, and all of ₹999.
  [1, 3, 3, 1015],
  // 60 of 180 days for ₹999, and all of ₹249.
  [3, 1, 61, 582],
  // The first plan is over: 10 of 30 days for ₹249.
  [3, 1, -19, 83],
])('plan %i, renewed by plan %i with %i days to go, brings back ₹%i', (first, next, days, amount) => {
  const [plan, renewal] = [planOf(first)!, planOf(next)!];
  const until = dayAfter(Date.now(), days + renewal.days);
  expect(refundOf({ id: 1, plan, renewal, from: 0, until, taken: [] }).amount).toBe(amount);
});

test("the day's share counts over all orders, and a cancelled one gives it back", async () => {
  const token = await tokenOf('9000000017');
  const placed = await order(token, requestFor({ 1038: 1, 1030: 5 }));
  expect(placed.success).toBe(true);
  const more = requestFor({ 1038: 2 });
  const refused = await check(token, more);
  expect(refused).toMatchObject({
    error: { code: 5020 },
    cart_response: { current_membership_quantity: 1000 },
  });
  expect(refused.cart_response?.t1_cart.active_items).toMatchObject([{ id: 1038, quantity: 1 }]);
  const id = placed.data?.t1_order.order_id;
  await ask(`PUT myorders/consumer/cancel/order/v3/${id}/`, { token, body: {} });
  expect((await check(token, more)).success).toBe(true);
});

test("what was ordered yesterday is taken from yesterday's share, and goes back there", async () => {
  const lateEvening = dayAfter(Date.now()) + 23 * HOUR;
  vi.useFakeTimers({ now: lateEvening, toFake: ['Date'] });
  const token = await tokenOf('9000000017');
  const placed = await order(token, requestFor({ 1038: 1, 1030: 5 }));
  vi.setSystemTime(lateEvening + 2 * HOUR);
  const id = placed.data?.t1_order.order_id;
  expect(await ask(`PUT myorders/consumer/cancel/order/v3/${id}/`, { token, body: {} })).toMatchObject({
    success: true,
  });
  expect((await check(token, requestFor({ 1038: 3 }))).error?.code).toBe(5020);
  vi.useRealTimers();
});
