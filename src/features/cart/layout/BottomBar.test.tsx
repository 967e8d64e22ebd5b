import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { drawUnderFinger, takesNoTap } from '@/testing/app';
import { tap } from '@/testing/draw';
import { close, enterPriced, orders, store, visit } from '../visit/testVisit';
import { BottomBar } from './BottomBar';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('a second tap on "View Cart" orders nothing', async () => {
  await enterPriced();
  await drawUnderFinger(<BottomBar visit={visit} />, store);
  expect(takesNoTap()).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(takesNoTap()).toBe(false);
  await tap('Place Order');
  expect(orders).toHaveLength(1);
  await act(async () => close());
});
