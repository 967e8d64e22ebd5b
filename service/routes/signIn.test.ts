/*
 * Goes through signing in as the app does it: ask for a code, enter it, then use the token that
 * comes back. The first part runs every listed test person through that journey and compares
 * refusals with a table of odd numbers. The rest takes up single rules: signature and clock, the
 * life of a code, the end of a token, what guests may call, and what a referral code brings at
 * sign-up. Each test starts in a new world, so codes, tokens and balances do not carry over.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { DrawerData } from '../../src/core/records/menu.ts';
import type { ReferralCheck, ReferralSubmitted } from '../../src/core/records/referral.ts';
import type { UserTokenResult } from '../../src/core/records/session.ts';
import { ask, askForCode, enterCode, tokenOf } from '../testing/ask.ts';
import { resetWorld } from '../world/memory.ts';
import { balance } from '../world/money/ledger.ts';
import { customerOfPhone } from '../world/people/customers.ts';
import { people } from '../world/people/people.ts';

const MINUTE = 60_000;

beforeEach(resetWorld);

/** Two tries to sign in: the code of each refusal, and how it ended. */
async function signsIn(phone: string): Promise<unknown[]> {
  const seen: unknown[] = [];
  // Ends with the first success or after two refusals, so a number that never gets in gives two
  // codes and no endless loop.
  while (seen.length < 2) {
    const sent = await askForCode(phone);
    // If the code was not even sent, that refusal stands for the whole try and nothing is entered.
    const session = sent.success ? await enterCode(phone) : sent;
    // A success without access_token is kept apart from a real sign-in.
    if (session.success) return [...seen, 'access_token' in session ? 'in' : 'no token'];
    seen.push(session.error?.code);
  }
  return seen;
}

/**
 * Phones that are not listed here are expected to get in at once, as ['in']. [5020, 'in'] means
 * that the first try was refused and the second worked.
 */
const oddNumbers: Record<string, unknown[]> = {
  '9000000003': [5020, 'in'],
  '9000000004': [5020, 5020],
  '9000000005': [5000, 5000],
  '9000000006': [4090, 'in'],
  '9000000007': [5015, 5015],
  '9000000009': ['no token'],
};

// The second column only fills the title; the test itself needs nothing but the phone.
test.each(people.map(({ phone, shows }) => [phone, shows]))('%s: %s', async (phone) => {
  // Only setTimeout is faked, so waiting costs no real time while the clock that requests are
  // signed with runs on.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // Not awaited yet: the journey has to be under way, waiting on its timers, before they can be
  // moved forward.
  const journey = signsIn(phone);
  // Seven seconds have to cover all the waiting in both tries. The async form lets promises settle
  // between timers, so timers that are set later on also fire.
  await vi.advanceTimersByTimeAsync(7000);
  vi.useRealTimers();
  expect(await journey).toEqual(oddNumbers[phone] ?? ['in']);
});

test('a request needs the right signature over a clock that is about right', async () => {
  const phone = '9000000001';
  const now = Date.now();
  expect((await askForCode(phone, now, 'another')).error?.code).toBe(4003);
  // Ten minutes behind is too far off; the refusal carries the service's own time, which the next
  // request is signed with.
  const late = await askForCode(phone, now - 10 * MINUTE);
  expect(late.error?.code).toBe(5020);
  // Neither refused request sent a code, so there is none to enter.
  expect((await enterCode(phone)).success).toBe(false);
  // Signed again with the time that the service gave.
  expect((await askForCode(phone, late.error?.timestamp)).success).toBe(true);
  expect((await enterCode(phone)).access_token).toBeTruthy();
});

test('a code is good once, for ten minutes, and a wrong one does not use it up', async () => {
  const phone = '9000000001';
  await askForCode(phone);
  // The wrong code comes first on purpose: the right one still works after it, and is refused with
  // 4002 when it is entered again.
  expect((await enterCode(phone, '4321')).error).toMatchObject({ code: 4001, message: 'Incorrect OTP' });
  expect((await enterCode(phone)).access_token).toBeTruthy();
  expect((await enterCode(phone)).error?.code).toBe(4002);
  vi.useFakeTimers({ now: Date.now(), toFake: ['Date'] });
  await askForCode(phone);
  // Eleven minutes, one more than a code lives. Only Date is faked, so the code just asked for
  // ages without any waiting.
  vi.setSystemTime(Date.now() + 11 * MINUTE);
  expect((await enterCode(phone)).error?.code).toBe(4002);
  vi.useRealTimers();
});

test('a token ends with the logout, and 401 is for ended tokens alone', async () => {
  const token = await tokenOf('9000000001');
  // A second token of the same customer, to show that logging out ends one session and leaves the
  // other.
  const other = await tokenOf('9000000001');
  const menu = (options?: { token: string }) =>
    ask<DrawerData>('GET cons/consumer/hamburger/menu/v3/', options);
  expect((await menu({ token })).consumer_info?.name).toBe('Asha Rao');
  await ask('DELETE cons/consumer/tokens/v1/', { token });
  expect(await menu({ token })).toMatchObject({ status: 401, error: { status_code: 401 } });
  expect((await menu({ token: other })).consumer_info?.name).toBe('Asha Rao');
  // Without a token the menu answers a guest with 200, unlike the ended token above.
  expect(await menu()).toMatchObject({ status: 200, success: true, header_data: { title: 'Kelvo' } });
});

test('a guest is refused, never signed out, by what needs a customer', async () => {
  const { handlers } = await import('./consRegistrationAddress.ts');
  const modules = [
    await import('./consConsumer.ts'),
    await import('./consRegistration.ts'),
    await import('./helpcentre.ts'),
  ];
  // The names are read from the handlers themselves, so a call added to one of these modules is
  // tested without a change here.
  const calls = Object.keys(Object.assign({}, handlers, ...modules.map((module) => module.handlers)));
  // Keeps the loop from passing over an empty or shrunken list.
  expect(calls.length).toBeGreaterThan(30);
  // The call stands beside its status only so that a failure names it.
  for (const call of calls) expect([call, (await ask(call, { body: {} })).status]).not.toContain(401);
});

test('only the first sign-in is a new customer’s', async () => {
  const phone = '9812345678';
  await askForCode(phone);
  const first: UserTokenResult = await enterCode(phone);
  expect(first).toMatchObject({
    is_new: true,
    referral_flow: true,
    phone: [phone],
    user_context: { agent_id: 0 },
  });
  await askForCode(phone);
  // The same user_id shows that the second sign-in found the customer of the first and made no new
  // one.
  expect(await enterCode(phone)).toMatchObject({
    is_new: false,
    referral_flow: false,
    user_id: first.user_id,
  });
});

// Each row has the code, what checking it says, and what sending it in brings. An unknown code is
// no error: it gets action_id 0, and the name is still saved.
test.each([
  ['FRESH100', { is_valid: true }, { action_id: 28, coupon_auto_applied: true, recharge_amount: 500 }],
  ['MEMBER1', { is_valid: true, is_membership_coupon: true }, { action_id: 46 }],
  ['NOBODY1', { is_valid: false }, { action_id: 0 }],
])('the code %s at sign-up', async (referral_code, check, outcome) => {
  const token = await tokenOf('9000000002');
  const call = 'cons/registration/validate/referral/code/v2/';
  expect(await ask<ReferralCheck>(`GET ${call}`, { token, query: { referral_code } })).toMatchObject(check);
  // The spaces round the name are deliberate, as the last line expects it trimmed.
  const body = { name: ' Tara ', referral_code };
  expect((await ask<ReferralSubmitted>(`POST ${call}`, { token, body })).data).toMatchObject(outcome);
  expect(customerOfPhone('9000000002')?.name).toBe('Tara');
});

test('a neighbour’s code pays both, once', async () => {
  const token = await tokenOf('9000000002');
  const asha = customerOfPhone('9000000001')!;
  const newcomer = customerOfPhone('9000000002')!;
  const before = [balance(asha, 'reward'), balance(newcomer, 'reward')];
  // Sends the same code twice. Both balances rise by 50 and not by 100, so the second time pays
  // neither of them.
  for (const _ of 'ab') {
    const body = { name: 'Tara', referral_code: `KEL${asha.id}` };
    await ask('POST cons/registration/validate/referral/code/v2/', { token, body });
  }
  expect([balance(asha, 'reward'), balance(newcomer, 'reward')]).toEqual(before.map((sum) => sum + 50));
});
