import { beforeEach, expect, test } from 'vitest';
import type {
  ActiveEarningsInfo,
  NextOrderEarningsInfo,
  ReferHomeInfo,
} from '../../src/core/records/referral.ts';
import type { RewardWalletInfo } from '../../src/core/records/wallet.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { balances, order, requestFor } from '../testing/shopping.ts';
import { resetWorld } from '../world/memory.ts';
import { endRecharge, startRecharge } from '../world/money/recharges.ts';
import { customerOfPhone } from '../world/people/customers.ts';

beforeEach(resetWorld);

const active = (token: string) =>
  ask<ActiveEarningsInfo>('GET cons/refer_and_earn/active/earnings/v1/', { token });

const waiting = async (token: string) => {
  const path = 'GET cons/refer_and_earn/next/order/earnings/v1/';
  const { next_order_earnings = [] } = await ask<NextOrderEarningsInfo>(path, { token });
  return next_order_earnings.map(({ name }) => name);
};

/** A neighbour signs up with what the customer has sent: the last gift, where there are some. */
async function bringNeighbour(token: string): Promise<void> {
  const info = await ask<ReferHomeInfo>('GET cons/refer_and_earn/home/new/v1/', { token });
  const gift = info.scheme_json?.product_data?.findLast(({ not_in_stock }) => !not_in_stock);
  const text = (gift ?? info).refer_now_text ?? '';
  const link = new URL(text.slice(text.indexOf('http'))).searchParams;
  const newcomer = await tokenOf('9000000002');
  const body = { name: 'Tara', referral_code: link.get('referralCode'), prod_id: link.get('productId') };
  await ask('POST cons/registration/validate/referral/code/v2/', { token: newcomer, body });
}

/** Past orders have left some of it. */
const money = expect.stringMatching(/^₹\d+ reward money$/);

test.each([
  ['9000000101', [], ['₹50 reward money']],
  ['9000000102', ['₹40 off'], ['₹40 off']],
  ['9000000103', [money, 'Coriander'], [money, 'Coriander']],
  ['9000000104', [], ['Coriander']],
  ['9000000029', ['₹40 off', 'Banana', 'Coriander'], ['₹40 off', 'Banana', 'Coriander']],
])('%s gets for a neighbour what the invitation promised', async (phone, before, after) => {
  const token = await tokenOf(phone);
  expect(await waiting(token)).toEqual(before);
  await bringNeighbour(token);
  expect(await waiting(token)).toEqual(after);
});

test('reward money ends on one day, whichever page tells it', async () => {
  const token = await tokenOf('9000000103');
  const { data } = await ask<{ data: RewardWalletInfo }>('GET payment/ext/reward/wallet/info/v1/', { token });
  const [earned] = (await active(token)).active_earning_list ?? [];
  expect(earned?.expiry_text).toMatch(/^Use it by \d/);
  expect(earned?.expiry_text).toBe(data.reward_expiry_info?.string_2);
});

test('a neighbour who adds money brings more, once', async () => {
  const token = await tokenOf('9000000101');
  await bringNeighbour(token);
  for (const amount of [200, 300]) {
    const customer = customerOfPhone('9000000002')!;
    const recharge = startRecharge({ customer, amount, method: 'UPI', offerCode: '' });
    endRecharge(recharge, 'paid');
  }
  expect((await balances(token)).bonus_balance).toBe(50 + 30);
});

test('an order uses a coupon and one of the free products; cancelled, it gives them back', async () => {
  const [token, other] = [await tokenOf('9000000102'), await tokenOf('9000000103')];
  const used = async (of: string) =>
    (await active(of)).active_earning_list?.map(({ usage_tag }) => usage_tag).at(-1);
  expect([await used(token), await used(other)]).toEqual(['0 of 1', '1 of 3']);
  const cart = requestFor({ 1010: 8 });
  const [first, second] = [await order(token, cart), await order(other, cart)];
  expect([await used(token), await used(other)]).toEqual([undefined, '2 of 3']);
  for (const [of, { data }] of [
    [token, first],
    [other, second],
  ] as const) {
    await ask(`PUT myorders/consumer/cancel/order/v3/${data?.t1_order.order_id}/`, { token: of, body: {} });
  }
  expect([await used(token), await used(other)]).toEqual(['0 of 1', '1 of 3']);
});
