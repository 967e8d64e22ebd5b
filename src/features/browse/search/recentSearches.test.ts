/*
 * Checks that a product found twice is noted once, for a guest and for a customer, and that
 * forgetting lets it be noted again. Only a customer with an access token causes the second kind
 * of request.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { recentSearchHistory, recentSearchPost } from '@/core/api/products';
import { session } from '@/core/state/session';
import { newStore } from '@/testing/app';
import { noteFound } from './recentSearches';

const mango = { id: 1, prod_id: 10, name: 'Mango', price: 90, small_image_id: 'mango.webp' };

beforeEach(() => {
  vi.clearAllMocks();
  // The session is shared by the tests, so a product noted in one would be skipped in the next.
  session.recentSearchArr = [];
});

test.each([
  ['a guest', undefined, 0],
  ['a customer', { access_token: 't' }, 1],
])('what %s has found is noted once, until it is forgotten', async (_, user, posts) => {
  const store = await newStore(user);
  noteFound(store, mango);
  noteFound(store, mango);
  expect(vi.mocked(recentSearchHistory).mock.calls).toEqual([
    [{ accessToken: user?.access_token, body: { prod_list: [{ prod_id: 10, name: 'Mango' }] } }],
  ]);
  expect(recentSearchPost).toHaveBeenCalledTimes(posts);
  session.recentSearchArr = [];
  noteFound(store, mango);
  expect(recentSearchHistory).toHaveBeenCalledTimes(2);
});
