import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { drawUnderFinger, takesNoTap } from '@/testing/app';
import { tap } from '@/testing/draw';
import { accepted, checks, close, enterPriced, orders, store, visit } from '../visit/testVisit';
import { BottomBar } from './BottomBar';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('a second tap on "View Cart", or on what was said before, orders nothing', async () => {
  const wait = (ms: number) => act(() => vi.advanceTimersByTimeAsync(ms));
  const takesNoneForAMoment = async () => {
    expect(takesNoTap()).toBe(true);
    await wait(1000);
    expect(takesNoTap()).toBe(false);
  };
  await enterPriced();
  await drawUnderFinger(<BottomBar visit={visit} />, store);
  await takesNoneForAMoment();
  visit.callNewCartValidationApi();
  await act(() => checks[1].answer(accepted({ 1: 3 }, { to_pay_text: 'Place Order · ₹180' })));
  await takesNoneForAMoment();
  await tap('Place Order · ₹180');
  expect(orders).toHaveLength(1);
  await act(async () => close());
});
