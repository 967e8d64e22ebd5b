/*
 * Follows a payment from the start of a recharge to the page that ends it. A recharge is begun
 * through ask, and the id or address in its answer is then opened by calling payPlace directly.
 * Both work on the same world in memory, so a page can be found only after its recharge was
 * started. Results are read from the redirects and from the customer's balance.
 */
import { beforeEach, expect, test } from 'vitest';
import type { PaymentInit } from '../../src/core/records/payment.ts';
import { ask, tokenOf } from '../testing/ask.ts';
import { balances } from '../testing/shopping.ts';
import { resetWorld } from '../world/memory.ts';
import { payPlace } from './pay.ts';

// The tests share one phone number and count on a balance of 50 at their start, so nothing may
// remain from the test before.
beforeEach(resetWorld);

const visit = (path: string, method = 'GET', body = '') =>
  payPlace({ method, path, query: {}, headers: {}, body: Buffer.from(body) });

/**
 * The given fields come last and win: the test of refused amounts replaces the 250 in this way.
 */
const start = (token: string, body: object) =>
  ask<PaymentInit>('POST bhugtan/recharge/init/v1/', {
    token,
    body: { amount: '250', membership_id: -1, ...body },
  });

// Each row holds the chosen option, the gateway expected for it, and the field of the answer in
// which that gateway's id is found. Method 10 depends on the UPI app as well.
test.each([
  [{ payment_method_id: 4 }, 3, 'id'],
  [{ payment_method_id: 3 }, 4, 'trans_id'],
  [{ payment_method_id: 1 }, 4, 'trans_id'],
  [{ payment_method_id: 5 }, 2, 'orderId'],
  [{ payment_method_id: 10, upi_intent_method: 'com.phonepe.app' }, 6, 'transaction_id'],
  [{ payment_method_id: 10, upi_intent_method: 'com.google.android.apps.nbu.paisa.user' }, 7, 'gokwik_oid'],
  [{ payment_method_id: 10, upi_intent_method: 'net.one97.paytm' }, 4, 'trans_id'],
])('%o leads to gateway %i, whose id opens its page', async (option, gateway, field) => {
  const answer = await start(await tokenOf('9000000011'), option);
  expect(answer.gateway_id).toBe(gateway);
  const id = (answer.data as unknown as Record<string, string>)[field];
  expect(visit(`/pay/${id}`)).toMatchObject({ body: expect.stringContaining('₹250') });
});

test("the meal card's page ends on an address that tells how it went", async () => {
  const token = await tokenOf('9000000011');
  // The rounds share one customer, so the paid one stands last: 50 stays 50 twice, then 50 + 250
  // makes 300.
  for (const [outcome, ending, balance] of [
    ['left', /\/cancel\?q=\w+$/, 50],
    ['failed', /\/failure\?q=\w+$/, 50],
    ['paid', /\/success\?q=\w+$/, 300],
  ] as const) {
    const address = (await start(token, { payment_method_id: 7 })).data as string;
    expect(address).not.toMatch(/cancel|success|failure/);
    const page = new URL(address).pathname;
    const { headers } = visit(page, 'POST', `outcome=${outcome}`);
    expect(headers?.location).toMatch(ending);
    // The first word counts: going back and paying again changes nothing.
    visit(page, 'POST', 'outcome=paid');
    expect(visit(page).headers?.location).toBe(headers?.location);
    expect((await balances(token)).balance).toBe(balance);
  }
});

test('an address alone pays nothing, and nothing of it is drawn', async () => {
  const token = await tokenOf('9000000011');
  const page = new URL((await start(token, { payment_method_id: 7 })).data as string).pathname;
  expect(visit(`${page}/success`).headers?.location).toBe(page);
  // Every plain object inherits a property of this name, so a simple lookup among the endings
  // would accept it.
  expect(visit(page, 'POST', 'outcome=constructor').status).toBe(404);
  expect(visit('/pay/<script>').status).toBe(404);
  expect((await balances(token)).balance).toBe(50);
});

test.each(['0', '-5', '2.5', 'abc', '1000000'])('a recharge of %s is refused', async (amount) => {
  const answer = await start(await tokenOf('9000000011'), { amount, payment_method_id: 4 });
  expect(answer).toMatchObject({ success: false, error: { message: expect.any(String) } });
});
