import { afterEach, expect, test, vi } from 'vitest';
import { getDateWithHoursAndMin, getTimeStamp } from './time';

afterEach(() => {
  vi.useRealTimers();
});

test('the two stamps fill up with zeros, or not', () => {
  vi.useFakeTimers({ now: new Date(2026, 2, 5, 9, 7, 2) });
  expect(getTimeStamp()).toBe('9:07:02, 05-03-2026');
  expect(getDateWithHoursAndMin()).toBe('5-3-2026,9:7:2');
});
