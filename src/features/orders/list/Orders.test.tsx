/*
 * Checks that the order history takes no taps just after its first answer has come, however long
 * the page was open before. The answer is a promise settled by hand, so the test decides when
 * loading ends.
 */
import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { fetchOrderHistory } from '@/core/api/orders';
import type { OrderHistoryPage } from '@/core/records/order';
import { drawUnderFinger, inStack, newStore, takesNoTap } from '@/testing/app';
import { Orders } from './Orders';

test('a hasty second tap in the menu opens no order that comes under the finger', async () => {
  let answer = (_: OrderHistoryPage) => {};
  vi.mocked(fetchOrderHistory).mockReturnValue(new Promise((done) => (answer = done)));
  await drawUnderFinger(inStack('Orders', Orders), await newStore({ access_token: 't' }));
  // A slow line: by now the page itself takes taps.
  await act(() => new Promise((done) => setTimeout(done, 750)));
  expect(takesNoTap()).toBe(false);
  // An empty history will do, as it ends the loading and brings a button of its own.
  await act(async () => answer({ success: true, orders: [] }));
  expect(takesNoTap()).toBe(true);
});
