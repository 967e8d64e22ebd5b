import { act } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import type { RatingCard } from '@/core/records/order';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { sendRating } from '../sendRating';
import { RatingComponent } from './RatingComponent';

vi.mock('../sendRating');

afterEach(() => {
  vi.useRealTimers();
});

test('a tap that was meant for Home passes over no question', async () => {
  const card = { popup_name: 'overall', can_show: true, cancel_button: true, rating: [1, 2] } as RatingCard;
  const store = await newStore({ access_token: 'token' });
  vi.useFakeTimers();
  const host = { closeRating: vi.fn(), inappRating: vi.fn() };
  await drawInApp(<RatingComponent ratingdata={{ Rating_list: [card] }} orderId={7} {...host} />, store);
  await tap('Close');
  expect(sendRating).not.toHaveBeenCalled();
  await act(() => vi.advanceTimersByTimeAsync(1000));
  await tap('Close');
  expect(sendRating).toHaveBeenCalledOnce();
});
