import { expect, test, vi } from 'vitest';
import { networkLoggingEnable } from './testers';

const remote = vi.hoisted(() => ({ value: {} }));
vi.mock('../config/remoteConfig', () => ({ readRemoteValue: () => remote.value }));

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
