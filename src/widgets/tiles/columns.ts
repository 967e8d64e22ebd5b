// Widths of tiles that share a line, 16 from the screen's sides. Every grid of the feed keeps to them, so that its
// columns go on from one widget to the next.
import { screenWidth } from '@/core/sizes';

export const third = (screenWidth - 60) / 3;
export const half = (screenWidth - 48) / 2;
