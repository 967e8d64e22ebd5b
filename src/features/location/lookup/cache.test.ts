/*
 * Plays a service that finds each timestamp stale, and checks that saving an address gives up
 * after the first send and three more.
 */
import '@/testing/api';
import { createHash } from 'node:crypto';
import { expect, test, vi } from 'vitest';
import { setGeohashLocation } from '@/core/api/location';
import { settings } from '@/core/config/settings';
import { rememberAddress } from './cache';

test('an address is signed again with the time that the service wants, a few times', async () => {
  const send = vi.mocked(setGeohashLocation);
  let time = 1000;
  // Each refusal names a later time, 1001, 1002 and so on; the 1004 of the fourth refusal is not
  // sent any more.
  send.mockImplementation(async () => ({ success: false, error: { code: 5020, timestamp: ++time } }));
  expect(await rememberAddress({ latitude: 28, longitude: 77 })).toBe(false);
  const sent = send.mock.calls.map(([body]) => body);
  expect(sent.slice(1).map(({ timestamp }) => timestamp)).toEqual([1001, 1002, 1003]);
  const signature = createHash('sha256').update(`1003_${settings.geohashSalt}`).digest('hex');
  expect(sent.at(-1)).toMatchObject({ latitude: 28, hash_salt: signature });
});
