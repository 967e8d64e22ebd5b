import type { ProductMedia } from '@/core/records/browse';

const PICTURE = 1;
export const FILM = 2;

/** Kinds that this version doesn't know take no page. */
export const isShown = ({ type }: ProductMedia) => type === PICTURE || type === FILM;

/** The page of a row that is on its way: the one it goes to, or the one it hasn't quite left. */
export function pageAt(offset: number, step: number, count: number): number {
  // A browser rests a little beside the mark.
  const page = Math.ceil(offset / step - 0.02);
  return Math.min(count - 1, Math.max(0, page));
}
