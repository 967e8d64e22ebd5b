/*
 * Drives a deletion visit without a screen: a send held back for want of acceptance, two sends at
 * once, then the service's answer, given once as success and once as refusal. Back is tried
 * before, during and after, and the token shows whether the customer was signed out.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { deleteAccount } from '@/core/api';
import { selectAccessToken } from '@/store';
import { newStore } from '@/testing/app';
import { createAccountDeleteVisit, handleBack, send } from './AccountDeleteVisit';

vi.stubGlobal('fetch', async () => new Response('{}'));

test.each([
  [{ success: true }, undefined],
  [{ success: false, error: { message: 'An order is on its way.' } }, 't'],
])('two taps ask once, nobody leaves before %o, and Back leads Home then', async (answer, token) => {
  let tell = (_: object) => {};
  vi.mocked(deleteAccount).mockClear();
  vi.mocked(deleteAccount).mockReturnValue(new Promise((resolve) => (tell = resolve)));
  const store = await newStore({ access_token: 't' });
  const popToTop = vi.fn();
  const visit = createAccountDeleteVisit(store, { popToTop });
  expect(handleBack(visit)).toBe(false);

  visit.state.set({ reason: 2 });
  await send(visit);
  expect(deleteAccount).not.toHaveBeenCalled();
  visit.state.set({ hasAccepted: true });
  // The first send sets isSending before it awaits anything, so the second finds it set and
  // returns with nothing asked.
  const asked = [send(visit), send(visit)];
  expect(deleteAccount).toHaveBeenCalledOnce();
  expect([handleBack(visit), popToTop.mock.calls.length]).toEqual([true, 0]);

  tell(answer);
  await Promise.all(asked);
  expect([handleBack(visit), popToTop.mock.calls.length]).toEqual([true, 1]);
  expect(selectAccessToken(store.getState())).toBe(token);
});
