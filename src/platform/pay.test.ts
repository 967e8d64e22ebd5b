import { startActivityAsync } from 'expo-intent-launcher';
import RazorpayCheckout from 'react-native-razorpay';
import { expect, test, vi } from 'vitest';
import { partnersOnPhone, type RazorpayOptions } from './pay.ts';

vi.mock('expo-intent-launcher', () => ({ startActivityAsync: vi.fn() }));
vi.mock('react-native-razorpay', () => ({ default: { open: vi.fn() } }));

const link = 'upi://pay?tr=T';
const app = { package: 'com.phonepe.app', title: 'PhonePe' };

test.each([
  ['the app reports a success', { resultCode: -1, extra: { Status: 'SUCCESS' } }, 'paid'],
  ['it reports nothing that we know', { resultCode: 0, extra: { response: 'undefined' } }, 'paid'],
  ['it reports a failure', { resultCode: -1, extra: { response: 'txnId=1&Status=FAILURE' } }, 'failed'],
  ['Android closes the app, and calls it cancelled', { resultCode: 0 }, 'paid'],
])('a payment in a UPI app: %s', async (_, result, outcome) => {
  vi.mocked(startActivityAsync).mockResolvedValueOnce(result);
  expect(await partnersOnPhone.openUpiApp?.({ link, app, transactionId: 'T' })).toEqual({ outcome });
  const to = expect.objectContaining({ data: link, packageName: app.package });
  expect(startActivityAsync).toHaveBeenLastCalledWith(expect.any(String), to);
});

test.each([
  [{ details: { metadata: { payment_id: 'P' } } }, 'P'],
  [{ code: 2, description: 'Payment failed' }, 'T'],
])('the refusal %j is asked about as %s', async (refusal, transactionId) => {
  vi.mocked(RazorpayCheckout.open).mockRejectedValueOnce(refusal);
  const end = await partnersOnPhone.openRazorpay?.({ order_id: 'T' } as RazorpayOptions);
  expect(end).toEqual({ outcome: 'failed', transactionId });
});
