/*
 * Runs followBanner with a store from newStore and checks which screen it asks for and how often
 * it pops the page's stack. Only navigate is mocked, so the routing behind openBanner takes part,
 * and a change in what an action id leads to shows up here too.
 */
import { expect, test, vi } from 'vitest';
import { navigate } from '@/core/navigation';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { newStore } from '@/testing/app';
import { followBanner } from './followBanner';

vi.mock('@/core/navigation', () => ({ navigate: vi.fn() }));

const banner = (action_id: number, additional_action_data?: unknown): OrderSuccessPreferences => ({
  banner_details: { action_details: { action_id, additional_action_data } },
});

test.each<[string, OrderSuccessPreferences, unknown[] | undefined, pops: number]>([
  ['deals named by the answer', { ...banner(24), banner_id: 5 }, ['BannerDetail', { bannerId: 5 }], 0],
  ['deals named by the banner', banner(24, { banner_id: 6 }), ['BannerDetail', { bannerId: 6 }], 0],
  ['deals without a name', banner(24), undefined, 0],
  ['a recharge', banner(28, 300), ['Payment', expect.objectContaining({ amt: 300 })], 1],
])('a banner leads to %s', async (_, preferences, expected, pops) => {
  // All rows share the one mock. Uncleared, its lastCall would still hold the row before, and
  // 'deals without a name' expects no call.
  vi.mocked(navigate).mockClear();
  const nav = { popToTop: vi.fn() };
  followBanner(await newStore({ access_token: 'token' }), nav, preferences);
  expect(vi.mocked(navigate).mock.lastCall).toEqual(expected);
  expect(nav.popToTop).toHaveBeenCalledTimes(pops);
});
