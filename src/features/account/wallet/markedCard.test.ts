/*
 * Checks markedCard between and at the ends: 2.6 rounds to 3, while 4.6 stops at 4, the last of
 * five.
 */
import { expect, test } from 'vitest';
import { markedCard } from './markedCard';

test.each([
  [0.01, 2, 0, 1],
  [0, 2, 1, 0],
  [2.6, 5, 2, 3],
  [0.9, 5, 1, 1],
  [0, 5, 1, 0],
  [4.6, 5, 4, 4],
])('after %d cards of %d, with %d marked before, it is %d', (moved, cards, before, expected) => {
  expect(markedCard(moved, cards, before)).toBe(expected);
});
