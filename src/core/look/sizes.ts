// The window, and the banners that several screens draw alike, fixed once at start. A ratio is width / height.
import { frame } from '@/platform/frame';
import { isIos } from '@/platform/os';

export const screenWidth = frame.width;
export const screenHeight = frame.height;

/** A small phone, or a larger one on which all is shown larger. */
export const isNarrow = screenWidth < 360;
/** Lines for a text that has one, and needs a second one on a narrow phone. */
export const lineOrTwo = isNarrow ? 2 : 1;

export const COMMON_HEADER_HEIGHT = isIos ? 44 : 56;

export const RECTANGULAR_ASPECT_RATIO = 2.646;
export const BANNER_WIDTH = screenWidth - 20;

export const CAROUSEL_BANNER_ASPECT_RATIO = 2.166;
export const CAROUSEL_BANNER_WIDTH = screenWidth - 60;
export const CAROUSEL_BANNER_HEIGHT = CAROUSEL_BANNER_WIDTH / CAROUSEL_BANNER_ASPECT_RATIO;
export const SMALL_CAROUSEL_BANNER_WIDTH = screenWidth - 32;
export const SMALL_CAROUSEL_BANNER_ASPECT_RATIO = 4.287;

export const TOP_BRAND_USP_WIDTH = screenWidth - 32;
export const TOP_BRAND_USP_HEIGHT = TOP_BRAND_USP_WIDTH / 4.3;

export const VIDEO_WGT_ASPECT_RATIO = 9 / 16;
export const VIDEO_WGT_WIDTH = 0.384 * screenWidth;

export const REWARD_BALANCE_LOW_ASPECT_RATIO = 2.2129;
