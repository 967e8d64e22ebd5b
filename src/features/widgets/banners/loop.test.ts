import { expect, test } from 'vitest';
import { clonesPerSide, itemAt, originalOf, slidesIn } from './loop';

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

test.each([
  // Fewer clones than items, as many, and more.
  [{ count: 5, clones: 2 }, [3, 4, 0, 1, 2, 3, 4, 0, 1]],
  [{ count: 2, clones: 2 }, [0, 1, 0, 1, 0, 1]],
  [{ count: 3, clones: 5 }, [1, 2, 0, 1, 2, 0, 1, 2, 0, 1, 2, 0, 1]],
])('%o goes round', (loop, items) => {
  const slides = Array.from({ length: slidesIn(loop) }, (_, slide) => slide);
  expect(slides.map((slide) => itemAt(slide, loop))).toEqual(items);
  for (const slide of slides) {
    const original = originalOf(slide, loop);
    expect(itemAt(original, loop)).toBe(itemAt(slide, loop));
    expect(original).toBeGreaterThanOrEqual(loop.clones);
    expect(original).toBeLessThan(loop.clones + loop.count);
  }
});
