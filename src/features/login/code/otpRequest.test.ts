import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { settings } from '@/core/config/settings';
import { OtpKind, otpRequest, timeToResend } from './otpRequest';

const remote = vi.hoisted(() => ({ text: '' }));
vi.mock('@/core/config/remoteConfig', () => ({ getRemoteValue: () => remote }));

test.each([
  // what the remote configuration holds, the salt
  ['{"key":"a1b2c3d4e5"}', 'a1b2c3d4e5'],
  ['', settings.otpSalt],
  ['{"key":""}', null],
  ['{}', null],
  ['null', null],
  ['{"key":', null],
])('with %s the salt is %s', async (text, salt) => {
  remote.text = text;
  const signature = createHash('sha256').update(`1700000000000_${salt}_9876543210`).digest('hex');
  expect(await otpRequest(OtpKind.CALL, '9876543210', 1700000000000)).toEqual(
    salt && { phone: '9876543210', is_voice_otp: 1, timestamp: 1700000000000, otp_salt: signature },
  );
});

const stale = { code: 5020, timestamp: 1700000000000 };

test.each([
  // the refusal          resends  limit      again
  [stale, 0, undefined, true],
  [stale, 4, undefined, true],
  [stale, 5, undefined, false],
  [stale, 2, 3, true],
  [stale, 3, 3, false],
  [stale, 4, 0, true],
  [{ code: 5020 }, 0, undefined, false],
  [{ code: 5015, timestamp: 1700000000000 }, 0, undefined, false],
  [undefined, 0, undefined, false],
])('%j after %i resends of %s: %s', (error, resends, limit, again) => {
  expect(timeToResend({ error }, resends, limit)).toBe(again ? stale.timestamp : undefined);
});
