import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import type { ProductItem } from '@/core/records/product';
import { drawInApp } from '@/testing/app';
import { tap } from '@/testing/draw';
import { checks, close, enterPriced, product, store, visit } from '../visit/testVisit';
import { QuantityComponent } from './QuantityComponent';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

async function drawLine(qty: number, more: Partial<ProductItem> = {}) {
  await enterPriced({ 1: qty });
  await drawInApp(<QuantityComponent visit={visit} item={product(1, more)} qty={qty} />, store);
  // Whoever has just tapped "Add" doesn't mean the minus.
  await act(() => vi.advanceTimersByTimeAsync(310));
}
const names = () =>
  [...document.querySelectorAll('[role=button]')].map((button) => button.getAttribute('aria-label'));
/** The quantities that the service was asked to price. */
const asked = () => checks.slice(1).map(({ body }) => body.items.map(({ quantity }) => quantity));

test('a tap has the change priced, and no other one counts before the answer', async () => {
  await drawLine(2);
  await tap('One more P1');
  await tap('One more P1');
  await tap('One less P1');
  expect(asked()).toEqual([[3]]);
  await act(async () => close());
});

test.each<[what: string, qty: number, more: Partial<ProductItem>, buttons: string[], left: number[][]]>([
  ['a deal', 2, { flashIcon: 'deal.png' }, ['One less P1'], [[1]]],
  ['the last pack of a deal', 1, { flashIcon: 'deal.png' }, ['Remove P1'], []],
  ['a free item, after a question,', 1, { is_referral_item: 1 }, ['Remove P1'], []],
])('%s can only be taken out', async (_, qty, more, buttons, left) => {
  await drawLine(qty, more);
  expect(names()).toEqual(buttons);
  await tap(buttons[0]!);
  expect(asked()).toEqual(left);
  expect(visit.state.now.referralRemovedItem?.id).toBe(more.is_referral_item && 1);
  expect(visit.isOver).toBe(Boolean(more.flashIcon) && qty === 1);
  await act(async () => close());
});
