import { screenHeight } from '@/core/look/sizes';

/** Of a sheet that is a page of its own. Its cross stands above it. */
export const SHEET_HEIGHT = screenHeight * 0.88;
