// Where the API and the content are, and what the first page shows; `LaterUrls.ts` has the other folders. The server
// names a file, and the app appends that name to its folder, so every folder ends in "/".
import { settings } from './settings';

/** The API root. Only builds for testers change it. */
let BASE_URL = settings.apiRoot;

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
export const SMALL_IMAGE_URL = `${IMG}prodsmall/`;
export const NEW_BANNER = `${IMG}product-feed-banners/`;
export const BANNER_IMAG_URL = `${IMG}promotions/`;
export const CATEGORY_IMG_URL = `${IMG}category/`;
export const WIDGET_IMAGES = `${IMG}widget/`;

export const USP_HEADER_LOTTIE = `${IMG_TAVESCO_URL}static/App_Lottie_F2H.json`;
