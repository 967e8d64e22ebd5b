import { expect, test, vi } from 'vitest';
import { isFlashDealAvailable, networkLoggingEnable } from './AppUtils';
import type { CartLine } from './records/product';

/**
 * Hoisted because `vi.mock` runs before the imports.
 */
const remote = vi.hoisted(() => ({ value: {} }));
vi.mock('./remoteConfig', () => ({ readRemoteValue: () => remote.value }));

test.each([
  [{}, false],
  [{ user_id: [], device_id: [] }, false],
  [{ user_id: [7] }, true],
  [{ user_id: ['7'] }, false],
  [{ device_id: ['phone'] }, true],
])('with %j the viewers are offered: %s', (value, offered) => {
  remote.value = value;
  expect(networkLoggingEnable(7, 'phone')).toBe(offered);
});

test('a flash deal shows by its mark on the product', () => {
  const line = (item: object) => ({ item, qty: 1 }) as CartLine;
  expect(isFlashDealAvailable({ 1: line({}), 2: line({ flashIcon: 'bolt.png' }) })).toBe(true);
  expect(isFlashDealAvailable({ 1: line({}) })).toBe(false);
  expect(isFlashDealAvailable(null)).toBe(false);
});
