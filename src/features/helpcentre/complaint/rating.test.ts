/*
 * Follows an unsatisfied answer through createRating to the mocked service and back into the
 * state.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { submitFeedback } from '@/core/api/helpCentre';
import { newStore } from '@/testing/app';
import { createRating } from './rating';

test('who is not satisfied says why, once, and reads what follows', async () => {
  const feedback_text = { 1: 'Happy cooking.', 2: 'We will look at it again.' };
  vi.mocked(submitFeedback).mockResolvedValue({ success: true, data: { feedback_text } });
  const rating = createRating(await newStore(), 'item', { order_details: { id: 5 } });
  rating.unsatisfied();
  rating.state.set({ words: 'It came again' });
  // The first call sets isSending before it waits for anything, so the second one returns at once
  // and a single request goes out.
  await Promise.all([rating.tellWhy(), rating.tellWhy()]);
  expect(vi.mocked(submitFeedback).mock.calls).toMatchObject([
    [{ data: { order_id: 5, type: 'item', value: 0, text: 'It came again' } }],
  ]);
  // An unsatisfied answer is sent as 0 but reads its message under 2.
  expect(rating.state.now).toMatchObject({ isTold: true, message: 'We will look at it again.' });
});
