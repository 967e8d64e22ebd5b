import { expect, test } from 'vitest';
import { secondsLeft } from './countdown';

test.each([
  // ms later, seconds left of 30
  [0, 30],
  [999, 30],
  [1000, 29],
  [29_001, 1],
  [30_000, 0],
  // back from another app
  [3_600_000, 0],
  // a clock that was set back
  [-5000, 30],
])('after %i ms: %i s', (later, left) => {
  const since = 1_700_000_000_000;
  expect(secondsLeft(since, 30, since + later)).toBe(left);
});
