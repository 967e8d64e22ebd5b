import { expect, test } from 'vitest';
import type { PaymentRouteParams } from '@/core/navigation';
import { digitsOf, isBelowCart, isPayable, startAmount, toPayAmt } from './amount';

test.each<[PaymentRouteParams, start: string, toPay: number]>([
  [{}, '999', 0],
  [{ isFromCart: true, amt: 450 }, '450', 450],
  // Recharges are whole rupees, and must cover what is to pay.
  [{ isFromCart: true, amt: 449.2 }, '450', 449.2],
  [{ isFromReferral: true, amt: 500 }, '500', 500],
  [{ isFromDeeplink: true, amt: '300' }, '300', 300],
  [{ isFromDeeplink: true, amt: 'all' }, '999', 0],
  [{ isFromWallet: true, amt: 0 }, '999', 0],
  // Nobody says for what.
  [{ amt: 450 }, '999', 0],
  [{ isFromCart: true, isFromBanner: true, amt: 450, rewardWalletToPay: 350 }, '450', 350],
  [{ isFromCart: true, isFromBanner: true, amt: 450, rewardWalletToPay: null }, '450', 450],
])('%o starts with ₹%s, to pay ₹%d', (params, start, toPay) => {
  expect(startAmount(params)).toBe(start);
  expect(toPayAmt(params)).toBe(toPay);
});

test('only digits are taken, and only a sum that covers the order is payable', () => {
  expect(digitsOf('1,50a0')).toBe('1500');
  expect(['', '0', '000', '1', '1500'].filter(isPayable)).toEqual(['1', '1500']);
  const cart = { isFromCart: true, amt: 449.5 };
  expect(['90', '449', '450', '1000'].filter((amount) => isBelowCart(cart, amount))).toEqual(['90', '449']);
  expect(isBelowCart({ amt: 450 }, '90')).toBe(false);
});
