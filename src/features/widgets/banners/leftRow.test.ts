import { expect, test } from 'vitest';
import { firstWhole, GAP, STEP, TILE_WIDTH } from './leftRow';

test.each([
  ['at the start', 0, 0],
  ['between two pictures', TILE_WIDTH / 2, undefined],
  ['one step on', STEP, 1],
  ['two steps on', 2 * STEP, 2],
  ['at the end, where the last one stands further right', 3 * (TILE_WIDTH + GAP) - 30, 3],
])('which picture can be seen whole: %s', (_, offset, picture) => {
  expect(firstWhole(offset, 4)).toBe(picture);
});
