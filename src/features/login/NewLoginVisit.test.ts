import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { fetchUserOTP } from '@/core/api';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import type { UserOtpResult } from '@/core/records/session';
import { sha256 } from '@/platform/digest';
import { newStore } from '@/testing/app';
import { OtpKind } from './code/otpRequest';
import { createNewLoginVisit } from './NewLoginVisit';

vi.mock('@/core/analytics/services');
vi.mock('@/platform/digest', { spy: true });

/** What was asked, each waiting for its answer. */
let asked: { phone: string; timestamp: number; answer: (answer: UserOtpResult) => void }[];
let signIn: ReturnType<typeof createNewLoginVisit>;
const settle = () => new Promise((done) => setTimeout(done));

beforeEach(async () => {
  asked = [];
  vi.mocked(fetchUserOTP).mockImplementation(
    (body) => new Promise((answer) => asked.push({ ...body, answer })),
  );
  signIn = createNewLoginVisit(await newStore());
  signIn.mobilevalidate('9876543210');
  signIn.getOtp(OtpKind.SMS);
});

test('a phone whose clock is wrong asks again with the time of the service, but not for ever', async () => {
  for (let time = 1; time <= 9; time++) {
    asked.at(-1)?.answer({ success: false, error: { code: 5020, timestamp: time, message: 'Wrong time' } });
    await settle();
  }
  expect(asked.slice(1).map(({ timestamp }) => timestamp)).toEqual([1, 2, 3, 4, 5]);
  expect(signIn.state.now.problem.text).toBe('Wrong time');
});

test('what is said about a number that was left says nothing about the next one', async () => {
  signIn.closeOTPModal();
  signIn.mobilevalidate('9876543211');
  signIn.getOtp(OtpKind.SMS);
  asked[0].answer({ success: false, error: { message: 'Blocked' } });
  await settle();
  expect([asked[1].phone, signIn.state.now.problem.text]).toEqual(['9876543211', '']);
});

test('whoever gets no code, since the request can not be signed, hears of it', async () => {
  vi.mocked(sha256).mockRejectedValueOnce(new Error('The code for it was lost'));
  signIn = createNewLoginVisit(await newStore());
  signIn.getOtp(OtpKind.SMS, '9876543210');
  await settle();
  expect(signIn.state.now.problem.text).toBe(COMMON_ERROR);
});
