// What only later screens show: the first page comes without these addresses. Folders end in "/" here too.
import { isIos } from '@/platform/os';
import { IMG, IMG_TAVESCO_URL } from './AppUrls';
import { settings } from './settings';

export const IMG_STATIC = `${IMG_TAVESCO_URL}static/`;
export const TRACEABILITY_IMAGE_URL = `${IMG}products/tags/`;
export const COMBO_IMAGE_URL = `${IMG}promotions/`;
export const PROMO_PROD_URL = `${IMG}promoproducts/`;
export const TICKET_IMAGE_URL = `${IMG}ticket/`;
export const PAYMENT_ICON = `${IMG}payments/`;
export const SUBSCRIPTION_IMAGES = `${IMG}subscription/`;
export const MEMBERSHIP_URL = `${IMG}membership_images_PNG/`;
// The content host knows this folder and `ORDER_SUCCESS_URL` under the doubled "/".
export const REFER_AND_EARN = `${IMG_TAVESCO_URL}/images/rne/`;
export const REFER_AND_EARN_URL = IMG;
export const RATING_HEADER_IMAGE_URL = IMG;
export const ORDER_SUCCESS_URL = `${IMG_TAVESCO_URL}/images/`;
export const SAVING_IMG = IMG;
export const INVOICE_DOWNLOAD_URL = `${IMG_TAVESCO_URL}consumerOrderInvoice/`;
export const LOTTIE_BASE_URL = `${settings.animationRoot}lotties/`;
/** Until a film has its first frame. */
export const FILM_PLACEHOLDER = `${IMG}video_placeholder.webp`;
export const TERMS_AND_CONDITION_URL = `${settings.webSite}terms_condition.html`;
export const googleApiKey = isIos ? settings.googleMapsKeyIos : settings.googleMapsKeyAndroid;
