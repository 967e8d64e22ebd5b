/*
 * Follows a visit without drawing anything: what a refresh does to a list already loaded, and what
 * a quick return does to the clearing that leave has planned. The answers of the service are
 * queued in the order in which the visit asks for them.
 */
import '@/testing/api';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchOrderHistory } from '@/core/api/orders';
import type { OrderSummary } from '@/core/records/order';
import { createOrdersVisit } from './OrdersVisit';

vi.mock('@/core/analytics/services');

afterEach(() => {
  vi.useRealTimers();
});

test('who comes back to the app sees what is new at the top, and keeps the place in the list', async () => {
  const order = (id: number, delivery_date = '') => ({ id, delivery_date }) as OrderSummary;
  const answer = vi.mocked(fetchOrderHistory);
  // Opening uses up two answers, as has_next makes the visit fetch the second page at once.
  answer.mockResolvedValueOnce({ success: true, has_next: true, orders: [order(8, 'Tomorrow')] });
  answer.mockResolvedValueOnce({ success: true, orders: [order(7)] });
  const visit = createOrdersVisit('token');
  await visit.open();
  // An answer without success must leave the list as it was.
  answer.mockResolvedValueOnce({});
  await visit.refresh();
  expect(visit.state.now.items).toEqual([order(8, 'Tomorrow'), order(7)]);
  answer.mockResolvedValueOnce({ success: true, orders: [order(9), order(8, 'Today')] });
  await visit.refresh();
  // Order 8 came twice, and the newer one wins; 7 is kept from the second page.
  expect(visit.state.now.items).toEqual([order(9), order(8, 'Today'), order(7)]);
});

test('who is back at once finds the orders, and not an empty list a moment later', async () => {
  vi.useFakeTimers();
  vi.mocked(fetchOrderHistory).mockResolvedValue({ success: true, orders: [{ id: 7 } as never] });
  const visit = createOrdersVisit('token');
  await visit.open();
  visit.leave();
  await visit.open();
  // Well past the delay that leave sets, so a timer still running would have emptied the list.
  await vi.advanceTimersByTimeAsync(1000);
  expect(visit.state.now).toMatchObject({ status: 'ready', items: [{ id: 7 }] });
});
