// Where the API and the content are, and what the first page shows; `LaterUrls.ts` has the other folders. The server names a file, and the app appends that name
// to its folder, so every folder ends in "/".
import { settings } from './settings';

/** The API root. Only builds for testers change it. */
export let BASE_URL = settings.apiRoot;

export function getBaseURL(): string {
  return BASE_URL;
}

export function setBaseURL(root: string): string {
  BASE_URL = root;
  return BASE_URL;
}

export const IS_TEST_MODE_ON = settings.testMode;

export const IMG_TAVESCO_URL = settings.contentRoot;
export const IMG = `${IMG_TAVESCO_URL}images/`;
export const SMALL_IMAGE_URL = `${IMG_TAVESCO_URL}images/prodsmall/`;
export const NEW_BANNER = `${IMG_TAVESCO_URL}images/product-feed-banners/`;
export const BANNER_IMAG_URL = `${IMG_TAVESCO_URL}images/promotions/`;
export const CATEGORY_IMG_URL = `${IMG_TAVESCO_URL}images/category/`;
export const WIDGET_IMAGES = `${IMG_TAVESCO_URL}images/widget/`;

export const USP_HEADER_LOTTIE = `${IMG_TAVESCO_URL}static/App_Lottie_F2H.json`;
