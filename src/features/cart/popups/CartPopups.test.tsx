/*
 * Checks that dismissing the question about removing all removes nothing. A cart is priced, the
 * flag is raised in the visit's state as the section header does it, and Escape closes the popup.
 */
import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { drawInApp } from '@/testing/app';
import { checks, close, enterPriced, store, visit } from '../visit/testVisit';
import { CartPopups } from './CartPopups';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('whoever leaves the question whether to remove all keeps the next day', async () => {
  await enterPriced({ 1: 3 }, { remove_all_popup_header_text: 'Remove all?' });
  const page = await drawInApp(<CartPopups visit={visit} />, store);
  await act(async () => visit.state.set({ isRemoveModalVisible: true }));
  expect(page.textContent).toContain('Remove all?');
  await act(async () => void window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' })));
  // Both are compared at once: the flag is down again, and the number of checks is still one.
  expect([visit.state.now.isRemoveModalVisible, checks.length]).toEqual([false, 1]);
  await act(async () => close());
});
