import { screenHeight } from '@/core/look/sizes';

const HEIGHT = screenHeight * 0.88;

/** A sheet that is a page of its own. Its cross stands above it. */
export const tallSheet = { height: HEIGHT, maxHeight: HEIGHT, flexShrink: 1, paddingBottom: 0 };
