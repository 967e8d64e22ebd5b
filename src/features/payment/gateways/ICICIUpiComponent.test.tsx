import '@/testing/api';
import { act } from 'react';
import { expect, test, vi } from 'vitest';
import { useWatched, watched } from '@/core/state/watched';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { ICICIUpiComponent } from './ICICIUpiComponent';

vi.mock('@react-navigation/native', async (original) => ({
  ...(await original<object>()),
  useNavigation: () => ({ canGoBack: () => true }),
}));

const payment = watched({ isOpen: true });
const Page = () =>
  useWatched(payment, ({ isOpen }) => isOpen) && <ICICIUpiComponent stopWaiting={() => {}} />;

test('nobody is asked whether to cancel a payment that has ended meanwhile', async () => {
  const page = await drawInApp(<Page />, await newStore());
  await tap('Back');
  expect(page.textContent).toContain('ConfirmationAre you sure you want to cancel the payment?YESNO');
  await act(async () => payment.set({ isOpen: false }));
  await act(() => new Promise((done) => setTimeout(done, 500)));
  expect(page.textContent).not.toContain('cancel the payment?');
});
