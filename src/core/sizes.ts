// Sizes and proportions of banners, carousels and media tiles, fixed once at start, so that every screen
// draws a kind of picture alike. A ratio is width / height, except the login carousel's (height / width).
import { frame } from '@/platform/frame';
import { isIos } from '@/platform/os';

export const screenWidth = frame.width;
export const screenHeight = frame.height;

export const COMMON_HEADER_HEIGHT = isIos ? 44 : 56;

export const RECTANGULAR_ASPECT_RATIO = 2.646;
export const BANNER_WIDTH = screenWidth - 20;
export const BANNER_HEIGHT = BANNER_WIDTH / RECTANGULAR_ASPECT_RATIO;
export const LONG_BANNER_HEIGHT = BANNER_WIDTH / 2.166;
export const VIEW_H = screenWidth / RECTANGULAR_ASPECT_RATIO;
export const BANNER_SPACE_H = VIEW_H + 20;

export const CAROUSEL_BANNER_ASPECT_RATIO = 2.166;
export const CAROUSEL_BANNER_WIDTH = screenWidth - 60;
export const CAROUSEL_BANNER_HEIGHT = CAROUSEL_BANNER_WIDTH / CAROUSEL_BANNER_ASPECT_RATIO;
export const SMALL_CAROUSEL_BANNER_WIDTH = screenWidth - 32;
export const SMALL_CAROUSEL_BANNER_ASPECT_RATIO = 4.287;
export const SMALL_CAROUSEL_BANNER_HEIGHT = SMALL_CAROUSEL_BANNER_WIDTH / SMALL_CAROUSEL_BANNER_ASPECT_RATIO;

export const TOP_BRAND_USP_WIDTH = screenWidth - 32;
export const TOP_BRAND_USP_ASPECT_RATIO = 4.3;
export const TOP_BRAND_USP_HEIGHT = TOP_BRAND_USP_WIDTH / TOP_BRAND_USP_ASPECT_RATIO;
export const BRAND_USP_IMAGE_WIDTH = screenWidth;
export const BRAND_USP_IMAGE_ASPECT_RATIO = 0.756;
export const BRAND_USP_IMAGE_HEIGHT = BRAND_USP_IMAGE_WIDTH / BRAND_USP_IMAGE_ASPECT_RATIO;

export const LOGIN_CAROUSEL_BANNER_WIDTH = screenWidth;
export const LOGIN_CAROUSEL_BANNER_ASPECT_RATIO = 1.429;
export const LOGIN_CAROUSEL_BANNER_HEIGHT = LOGIN_CAROUSEL_BANNER_WIDTH * LOGIN_CAROUSEL_BANNER_ASPECT_RATIO;

export const RECTANGULAR_PLP_ASPECT_RATIO = 2.586;
export const BANNER_PLP_WIDTH = screenWidth;
export const BANNER_PLP_HEIGHT = BANNER_PLP_WIDTH / RECTANGULAR_PLP_ASPECT_RATIO;

export const RECTANGULAR_SUBS_ASPECT_RATIO = 2.64;
export const SUBS_BANNER_WIDTH = screenWidth - 60;
export const SUBS_BANNER_HEIGHT = SUBS_BANNER_WIDTH / RECTANGULAR_SUBS_ASPECT_RATIO;

export const VIDEO_WGT_ASPECT_RATIO = 9 / 16;
export const VIDEO_WGT_WIDTH = 0.384 * screenWidth;
export const VIDEO_DETAILS_ASPECT_RATIO = 9 / 16;
export const VIDEO_DETAILS_WIDTH = (screenWidth - 48) / 2;

export const REFER_IMG_WIDTH = screenWidth - 30;
export const REFER_IMG_HEIGHT = REFER_IMG_WIDTH / 2.078;
export const REFER_IMG_TOP_WIDTH = screenWidth - 50;
export const REFER_IMG_TOP_HEIGHT = REFER_IMG_TOP_WIDTH / 5.26;

export const FLASH_DEAL_ASPECT_RATIO = 3.86;
export const BESTVALUE_ASPECT_RATIO = 2.916;
export const ORDER_SUCCRSS_BIG_BANNER_ASPECT_RATIO = 2.11;
export const ORDER_SUCCRSS_SMALL_BANNER_ASPECT_RATIO = 5.27;
export const SUBS_SUCCRSS_BIG_BANNER_ASPECT_RATIO = 2.29;
export const SUBS_SUCCRSS_SMALL_BANNER_ASPECT_RATIO = 5.7;
export const REWARD_BALANCE_LOW_ASPECT_RATIO = 2.2129;
