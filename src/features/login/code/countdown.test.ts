import { afterEach, expect, test, vi } from 'vitest';
import { secondsLeft } from './countdown';

afterEach(() => {
  vi.useRealTimers();
});

test.each([
  // ms later, seconds left of 30
  [0, 30],
  [999, 30],
  [1000, 29],
  [29_001, 1],
  [30_000, 0],
  // back from another app
  [3_600_000, 0],
  // the clock was set back, as the page may have asked
  [-3_600_000, 0],
])('after %i ms: %i s', (later, left) => {
  const since = 1_700_000_000_000;
  vi.useFakeTimers({ now: since + later });
  expect(secondsLeft(since, 30)).toBe(left);
});
