/*
 * Runs `createImpressions` on a fake clock and a fake remote setting, and looks at the ranks that
 * reach its callback. The period lives in the shared `session.time`, while each reporter keeps its
 * own set of seen positions, so the tests move the clock and then call the reporters in a chosen
 * order.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { session } from '@/core/state/session';
import { createImpressions } from './impressions';

const MINUTE = 60_000;
const remote = vi.hoisted(() => ({ analytics_v1: '' }));
vi.mock('@/core/config/remoteConfig', async (original) => ({
  ...(await original<object>()),
  readRemoteValue: (_: string, fallback: unknown) =>
    remote.analytics_v1 ? JSON.parse(remote.analytics_v1) : fallback,
}));

beforeEach(() => {
  vi.useFakeTimers({ now: 100 * MINUTE });
  session.time = Date.now();
  remote.analytics_v1 = '{"flashdealscroll":true}';
});
afterEach(() => {
  vi.useRealTimers();
});

test('each deal is reported once in a period', () => {
  const ranks: number[] = [];
  const see = createImpressions((rank) => ranks.push(rank));
  see([0, 1]);
  see([1, 2]);
  // Exactly 30 minutes is still the old period, since the comparison is strict: position 0 stays
  // silent until one more millisecond has passed.
  vi.advanceTimersByTime(30 * MINUTE);
  see([0]);
  expect(ranks).toEqual([1, 2, 3]);

  vi.advanceTimersByTime(1);
  see([2, 3]);
  expect(ranks).toEqual([1, 2, 3, 3, 4]);
});

test('the service chooses the period', () => {
  remote.analytics_v1 = '{"flashdealscroll":true,"sessiontime":1000}';
  const report = vi.fn();
  const see = createImpressions(report);
  see([0]);
  vi.advanceTimersByTime(1001);
  see([0]);
  expect(report).toHaveBeenCalledTimes(2);
});

test('widgets share the period, and each counts its own', () => {
  const [home, cart] = [vi.fn(), vi.fn()];
  const [seeHome, seeCart] = [createImpressions(home), createImpressions(cart)];
  seeHome([0]);
  seeCart([0]);
  vi.advanceTimersByTime(31 * MINUTE);
  // This call moves `session.time` to now, so Home then measures 0 ms and keeps its set, with
  // position 0 in it.
  seeCart([0]);
  // The cart has begun the new period, in which Home hasn't forgotten yet.
  seeHome([0]);
  expect(cart).toHaveBeenCalledTimes(2);
  expect(home).toHaveBeenCalledTimes(1);
});

test('nothing is reported unless the service asks for it, but the periods go on', () => {
  remote.analytics_v1 = '';
  const report = vi.fn();
  const see = createImpressions(report);
  vi.advanceTimersByTime(31 * MINUTE);
  see([0]);
  expect(report).not.toHaveBeenCalled();
  // The period is renewed before the flag is looked at, so the time moves on without a report.
  expect(session.time).toBe(Date.now());
});
