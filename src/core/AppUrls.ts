// Where the API, pictures, animations and documents are. The server names a file, and the app appends that name
// to its folder, so every folder ends in "/".
import { isIos } from '@/platform/os';
import { settings } from './settings';

/** The API root. Only builds for testers change it. */
export let BASE_URL = settings.apiRoot;

/**
 * Reads the root at the moment of the call. A caller that keeps the answer in a constant of its
 * own goes on using the old root after `setBaseURL`.
 */
export function getBaseURL(): string {
  return BASE_URL;
}

/**
 * Swaps the root for as long as the module stays loaded; nothing here stores it, so the next
 * launch starts from `settings.apiRoot` again. The text is taken as it is, without a check or an
 * added "/". The addresses below are built from `settings`, so they don't move with it.
 */
export function setBaseURL(root: string): string {
  BASE_URL = root;
  return BASE_URL;
}

export const IS_TEST_MODE_ON = settings.testMode;
/**
 * Chosen once, while the module loads, because each platform has a Maps key of its own.
 */
export const googleApiKey = isIos ? settings.googleMapsKeyIos : settings.googleMapsKeyAndroid;
export const TERMS_AND_CONDITION_URL = `${settings.webSite}terms_condition.html`;

/**
 * Nearly every address below is this root with a path joined straight on, so it has to end in "/"
 * itself: a root of `r/` gives `r/images/`, but `r` would give `rimages/`.
 */
export const IMG_TAVESCO_URL = settings.contentRoot;
export const IMG = `${IMG_TAVESCO_URL}images/`;
/** Until a film has its first frame. */
export const FILM_PLACEHOLDER = `${IMG}video_placeholder.webp`;
export const IMG_STATIC = `${IMG_TAVESCO_URL}static/`;
export const SMALL_IMAGE_URL = `${IMG_TAVESCO_URL}images/prodsmall/`;
export const NEW_BANNER = `${IMG_TAVESCO_URL}images/product-feed-banners/`;
/**
 * The same folder as `COMBO_IMAGE_URL`, yet the two are separate constants: moving one leaves the
 * other where it was.
 */
export const BANNER_IMAG_URL = `${IMG_TAVESCO_URL}images/promotions/`;
export const COMBO_IMAGE_URL = `${IMG_TAVESCO_URL}images/promotions/`;
export const CATEGORY_IMG_URL = `${IMG_TAVESCO_URL}images/category/`;
export const WIDGET_IMAGES = `${IMG_TAVESCO_URL}images/widget/`;
export const PROMO_PROD_URL = `${IMG_TAVESCO_URL}images/promoproducts/`;
export const TRACEABILITY_IMAGE_URL = `${IMG_TAVESCO_URL}images/products/tags/`;
export const TICKET_IMAGE_URL = `${IMG_TAVESCO_URL}images/ticket/`;
export const PAYMENT_ICON = `${IMG_TAVESCO_URL}images/payments/`;
export const SUBSCRIPTION_IMAGES = `${IMG_TAVESCO_URL}images/subscription/`;
export const MEMBERSHIP_URL = `${IMG_TAVESCO_URL}images/membership_images_PNG/`;
// The content host knows this folder and `ORDER_SUCCESS_URL` under the doubled "/".
export const REFER_AND_EARN = `${IMG_TAVESCO_URL}/images/rne/`;
/**
 * Unlike `REFER_AND_EARN`, this is the general pictures folder, the same address as `IMG`, so a
 * name appended here has to bring any subfolder with it.
 */
export const REFER_AND_EARN_URL = `${IMG_TAVESCO_URL}images/`;
export const RATING_HEADER_IMAGE_URL = `${IMG_TAVESCO_URL}images/`;
export const ORDER_SUCCESS_URL = `${IMG_TAVESCO_URL}/images/`;
export const SAVING_IMG = `${IMG_TAVESCO_URL}images/`;
export const INVOICE_DOWNLOAD_URL = `${IMG_TAVESCO_URL}consumerOrderInvoice/`;

/**
 * The one animation folder with a root of its own. The constants after it are whole files under
 * the content root, to be used without appending a name.
 */
export const LOTTIE_BASE_URL = `${settings.animationRoot}lotties/`;
export const USP_HEADER_LOTTIE = `${IMG_TAVESCO_URL}static/App_Lottie_F2H.json`;
export const SUBSCRIPTION_LOTTIE = `${IMG_TAVESCO_URL}static/Subscrption_Lottie.json`;
export const STARS_LOTTIE = `${IMG_TAVESCO_URL}static/best_value.json`;
export const FLASH_DEAL_LOTTIE = `${IMG_TAVESCO_URL}images/flash_deal.json`;
export const ORDER_SUCCESS_LOTTIE = `${IMG_TAVESCO_URL}images/Order_Success.json`;
export const D2_LOTTIE = `${IMG_TAVESCO_URL}static/Alert_Lottie.json`;
export const ORDER_SUCCESS_REFER_LOTTIE = `${IMG_TAVESCO_URL}images/rne/ConfettiLottie.json`;
export const GREEN_DOT_LOTTIE = `${IMG_TAVESCO_URL}static/lotties//green_dot_animation.json`;
export const REFERAL_EARNING_LOTTIE = `${IMG_TAVESCO_URL}images/rne/ReferralEarningLottieSweepVersion.json`;
export const MEMBERSHIP_IMG_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/Lumeno_Membership_Lottie.json`;
export const MEMBERSHIP_TICK_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/Select_Lottie.json`;
export const HELPCENTER_TICK_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/helpcentertick.json`;
export const ORDER_HISTORY_FREE_LOTTIE = `${IMG_TAVESCO_URL}images/rne/FreeLottieSize50x16.json`;
/**
 * The setting has to hold the complete file name with its extension, since nothing is added after
 * it.
 */
export const LUMENO_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/${settings.membershipAnimation}`;
export const LUMENO_SUCCESS_TICK_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/Success_Lottie.json`;
export const LUMENO_SUCCESS_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/Confetti_Blast.json`;
export const KNOW_HOW_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/know_how_.json`;
export const RENEW_NOW_LOTTIE = `${IMG_TAVESCO_URL}static/lotties/renew_now.json`;
