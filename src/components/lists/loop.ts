// A row without an end: its slides stand there once, with copies of them, the clones, on both sides. Slides count
// from the first clone, items from 0. It moves on by itself, but never while it is touched or out of sight.
import { useCallback, useEffect, useRef, useState } from 'react';
import type { ScrollView } from 'react-native';
import { wantsLessMotion } from '@/platform/lessMotion';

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

export interface LoopSettings extends Loop {
  slideWidth: number;
  /** Milliseconds that an item stands; without it the row moves only by hand. */
  interval?: number;
  isInSight: boolean;
}

/** After so many ms without a movement the row is at rest. */
const REST_MS = 100;

/** `row` is for a `SnappingRow`, and `follow` has to hear how far that has moved. `slide` is the one in the middle. */
export function useLoop({ count, clones, slideWidth, interval, isInSight }: LoopSettings) {
  const list = useRef<ScrollView>(null);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [slide, setSlide] = useState(clones);
  const [isMoving, setMoving] = useState(false);
  const [isHeld, setHeld] = useState(false);

  const follow = useCallback(
    (offset: number) => {
      setSlide(Math.round(offset / slideWidth));
      setMoving(true);
      clearTimeout(rest.current);
      rest.current = setTimeout(setMoving, REST_MS, false);
    },
    [slideWidth],
  );
  useEffect(() => () => clearTimeout(rest.current), []);

  const original = originalOf(slide, { count, clones });
  const isAtRest = !isMoving && !isHeld;

  useEffect(() => {
    if (!isAtRest) return;
    const moveTo = (next: number, animated: boolean) =>
      list.current?.scrollTo({ x: next * slideWidth, animated });
    if (slide !== original) {
      // From a clone to its original: nobody sees it, and there is always a way to go on.
      moveTo(original, false);
    } else if (interval && isInSight && !wantsLessMotion()) {
      const timer = setTimeout(moveTo, interval, slide + 1, true);
      return () => clearTimeout(timer);
    }
  }, [isAtRest, isInSight, interval, slide, original, slideWidth]);

  const stops = slidesIn({ count, clones });
  return { slide, follow, row: { ref: list, step: slideWidth, stops, start: clones, onHold: setHeld } };
}
