// How the feed sets a carousel up, and what holds where it says nothing. Some sizes come as text.
import type { CarouselInfo, WidgetSettings } from '@/core/records/feed';
import { selectCommonConstant, useAppSelector } from '@/store';

export const wholeNumber = (size: number | string | undefined) => Number.parseInt(String(size), 10) || 0;

/** Width to height of the pictures. */
export function contentRatio({ content_width, content_height }: WidgetSettings, width: number): number {
  return (wholeNumber(content_width) || width) / (wholeNumber(content_height) || 83);
}

/** Milliseconds that a banner stands; nothing where the carousel doesn't move by itself. */
export function useAutoScroll({ is_carousal_auto, auto_scroll_timer }: WidgetSettings): number | undefined {
  const speed = useAppSelector((state) => selectCommonConstant(state).home_carousel_speed);
  return is_carousal_auto ? auto_scroll_timer || speed || 5000 : undefined;
}

/** How often a carousel repeats its items on each side. Up to `length_check_Val` items the feed says it. */
export function clonesPerSide(count: number, { length_check_Val, loopClonesPerSide }: CarouselInfo = {}) {
  const isFew = length_check_Val !== undefined && count <= length_check_Val;
  return (isFew && loopClonesPerSide) || 3 * count;
}
