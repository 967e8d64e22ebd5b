import '@/testing/api';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchOrderHistory } from '@/core/api/orders';
import { createOrdersVisit } from './OrdersVisit';

vi.mock('@/core/analytics/services');

afterEach(() => {
  vi.useRealTimers();
});

test('who is back at once finds the orders, and not an empty list a moment later', async () => {
  vi.useFakeTimers();
  vi.mocked(fetchOrderHistory).mockResolvedValue({ success: true, orders: [{ id: 7 } as never] });
  const visit = createOrdersVisit('token');
  await visit.open();
  visit.leave();
  await visit.open();
  await vi.advanceTimersByTimeAsync(1000);
  expect(visit.state.now).toMatchObject({ status: 'ready', items: [{ id: 7 }] });
});
