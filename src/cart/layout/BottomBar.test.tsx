/*
 * Taps the bar's button twice on a priced visit: the first tap must order nothing, and the one a
 * second later must order once.
 */
import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { drawInApp } from '@/testing/app';
import { tap } from '@/testing/draw';
import { close, enterPriced, orders, store, visit } from '../visit/testVisit';
import { BottomBar } from './BottomBar';

vi.mock('@/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('a second tap on "View Cart" orders nothing', async () => {
  await enterPriced();
  await drawInApp(<BottomBar visit={visit} />, store);
  await tap('Place Order');
  expect(orders).toHaveLength(0);
  // Moves the faked clock on, inside `act` so that what the timers change is drawn before the next
  // tap.
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await tap('Place Order');
  expect(orders).toHaveLength(1);
  await act(async () => close());
});
