import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { drawInApp } from '@/testing/app';
import { checks, close, enter, product, store, visit } from '../visit/testVisit';
import { CartFooter } from './CartFooter';

vi.mock('@/features/payment', () => ({ openPayment: vi.fn() }));
vi.mock('@/core/analytics/services');

test('what else is for sale waits for the first prices, or for their failure', async () => {
  await enter();
  visit.state.set({ suggestionData: { items: [product(9)] } });
  await drawInApp(<CartFooter visit={visit} nextDayLines={[]} isEmpty={false} />, store);
  const isOffered = () => document.body.textContent?.includes('Did you forget to buy?');
  expect(isOffered()).toBe(false);
  await act(() => checks[0]!.answer({}));
  expect(isOffered()).toBe(true);
  await act(async () => close());
});
