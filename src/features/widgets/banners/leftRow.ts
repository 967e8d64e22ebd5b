// The measures of the row that begins at the left.
import { screenWidth } from '@/core/look/sizes';

export const INDENT = 16;
export const GAP = 12;
export const TILE_WIDTH = screenWidth - 75;
/** From one rest to the next. With each, the pictures stand a little closer to the left edge. */
export const STEP = TILE_WIDTH + 16;

/** The first picture of which at least 99 of 100 parts can be seen when the row has moved by `offset`. */
export function firstWhole(offset: number, count: number): number | undefined {
  for (let picture = 0; picture < count; picture += 1) {
    const left = INDENT + picture * (TILE_WIDTH + GAP) - offset;
    const seen = Math.min(left + TILE_WIDTH, screenWidth) - Math.max(left, 0);
    if (seen >= 0.99 * TILE_WIDTH) return picture;
  }
}
