import { expect, test } from 'vitest';
import { clonesPerSide } from './settings';

test.each([
  // items, what the feed says, clones on each side
  [7, { length_check_Val: 7, loopClonesPerSide: 2 }, 2],
  [8, { length_check_Val: 7, loopClonesPerSide: 2 }, 24],
  [4, { loopClonesPerSide: 2 }, 12],
  [4, { length_check_Val: 5 }, 12],
  [4, undefined, 12],
])('%i items with %o have %i clones', (count, info, clones) => {
  expect(clonesPerSide(count, info)).toBe(clones);
});
