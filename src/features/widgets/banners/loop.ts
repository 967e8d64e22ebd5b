// A row without an end: its slides stand there once, with copies of them, the clones, on both sides. Slides count
// from the first clone, items from 0.
import type { CarouselInfo } from '@/core/records/feed';

/** Up to `length_check_Val` items the feed says how many clones stand on each side. */
export function clonesPerSide(count: number, { length_check_Val, loopClonesPerSide }: CarouselInfo = {}) {
  const isFew = length_check_Val !== undefined && count <= length_check_Val;
  return (isFew && loopClonesPerSide) || 3 * count;
}

export interface Loop {
  count: number;
  clones: number;
}

export const slidesIn = ({ count, clones }: Loop) => clones + count + clones;

/** The item that a slide shows. */
export function itemAt(slide: number, { count, clones }: Loop): number {
  return (((slide - clones) % count) + count) % count;
}

/** The slide that a clone was made of; it looks the same, and has neighbours on both sides. */
export function originalOf(slide: number, loop: Loop): number {
  return loop.clones + itemAt(slide, loop);
}
