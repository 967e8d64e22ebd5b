/*
 * Checks that the confirmation can't be closed by a tap meant for the page before it. The screen
 * is drawn under a finger, must refuse taps at first, and must take them a second later, when its
 * button goes back exactly once.
 */
import '@/testing/api';
import { act } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { fetchOrderSuccessPrefData } from '@/core/api';
import { goBack, type ScreenProps } from '@/core/navigation';
import { drawUnderFinger, newStore, takesNoTap } from '@/testing/app';
import { tap } from '@/testing/draw';
import { cartRoutes } from '../routes';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', async (original) => ({ ...(await original<object>()), goBack: vi.fn() }));

afterEach(() => {
  vi.useRealTimers();
});

test('a second tap on "Place Order" leaves the confirmation open', async () => {
  const store = await newStore({ access_token: 'token' });
  const OrderPlaced = await cartRoutes.RateUs.load();
  vi.mocked(fetchOrderSuccessPrefData).mockResolvedValue({
    success: true,
    data: { submit_button_text: 'Continue shopping' },
  });
  // Switched on only after the store and the screen have loaded, so that those waits still run on
  // real time.
  vi.useFakeTimers();
  const props = { navigation: {}, route: {} } as ScreenProps<'RateUs'>;
  await drawUnderFinger(<OrderPlaced {...props} />, store);
  expect(takesNoTap()).toBe(true);
  await act(() => vi.advanceTimersByTimeAsync(1000));
  expect(takesNoTap()).toBe(false);
  await tap('Continue shopping');
  expect(goBack).toHaveBeenCalledOnce();
});
