// The only way to make a store action. A creator builds the record and does nothing else; the first group starts a
// request, whose answer comes back into the store by itself.

import type { Id } from '@/core/api/types';
import type { LocationResponse, UserLocation } from '@/core/records/address';
import type { CartValidationResponse, DeliverySlot } from '@/core/records/cart';
import type { AppConfig, PlatformSwitch } from '@/core/records/config';
import type { FeedWidget, FlashDealWidget } from '@/core/records/feed';
import type { ConfirmCheckout } from '@/core/records/order';
import type { Cart, ProductItem } from '@/core/records/product';
import type { TooltipData } from '@/core/records/referral';
import type { LoginData, UserTokenResult } from '@/core/records/session';
import type { Animation } from '@/core/state/session';
import type { VideoDetails } from '@/core/videoCache';
import type { ActionType } from './ActionTypes';
import { ActionTypes } from './ActionTypes';
import type { Asked, RequestType } from './RequestWorkers';
import type {
  AddedFromEvent,
  CrashRecord,
  DeleteImgData,
  FlashDealShareData,
  InboxMessage,
  InstallInfo,
} from './records';
import type { SnackBar, SnackBarWithIcon, SubscriptionSnackBar } from './toasts';

/** Carries what the operation behind the request takes. */
const request =
  <Type extends RequestType>(type: Type) =>
  (payload: Asked<Type>) => ({ type, payload });

const plain =
  <Type extends ActionType>(type: Type) =>
  () => ({ type });

interface FeedRefresh {
  shouldRefreshFeed: boolean;
  isFromNetInfo: boolean;
  isFromBackground?: boolean;
}

export const ActionCreators = {
  // Requests: sign-in and configuration
  fetchUserOTPRequest: request(ActionTypes.FETCH_OTP_REQUEST),
  fetchUserTokenRequest: request(ActionTypes.FETCH_TOKEN_REQUEST),
  drawerDataRequest: request(ActionTypes.SET_DRAWER_REQUEST),
  fetchAppVersionRequest: request(ActionTypes.APP_VERSION_REQUEST),

  // Requests: location and partner
  fetchAgentDetailRequest: request(ActionTypes.FETCH_AGENT_DETAIL_REQUEST),
  fetchAddressDetailRequest: request(ActionTypes.FETCH_ADDRESS_DETAIL_REQUEST),
  /** With `hideLoader` the progress overlay stays away. */
  fetchSlotRequest: (payload: Asked<'FETCH_SLOT_REQUEST'> & { hideLoader?: 1 | boolean }) => ({
    type: ActionTypes.FETCH_SLOT_REQUEST,
    payload,
  }),
  fetchSectors: request(ActionTypes.FETCH_SECTORS_REQUEST),

  // Requests: catalogue
  fetchAutosuggestProductsRequest: request(ActionTypes.FETCH_AUTOSUGGEST_PRODUCTS_REQUEST),
  bannerClickRequest: request(ActionTypes.FETCH_BANNER_CLICK_REQUEST),
  fetchSubscriptionConstant: request(ActionTypes.FETCH_SUBSCRIPTION_REQUEST),

  // Requests: cart, order and payment
  fetchAovCouponData: request(ActionTypes.FETCH_AOV_COUPON_DATA),
  getCouponList: request(ActionTypes.COUPON_LIST_REQUEST),
  fetchPlaceOrder: request(ActionTypes.FETCH_PLACE_ORDER_REQUEST),
  fetchHarvestingData: request(ActionTypes.FETCH_HARVESTING_DATA),
  fetchWalletDetailRequest: request(ActionTypes.FETCH_WALLET_DETAIL_REQUEST),
  fetchCoupon: request(ActionTypes.FETCH_COUPON_REQUEST),
  fetchPaymentInititateData: request(ActionTypes.FETCH_PAYMENT_INITIATE_REQUEST),
  fetchPaymentStatusData: request(ActionTypes.FETCH_PAYMENT_STATUS_REQUEST),

  // Requests: placed orders and tickets
  fetchOrderDetailsRequest: request(ActionTypes.FETCH_ORDER_DETAILS_REQUEST),
  cancelOrderRequest: request(ActionTypes.CANCEL_ORDER_REQUEST),
  fetchOrderTicketDetailsRequest: request(ActionTypes.FETCH_ORDER_TICKET_DETAILS_REQUEST),
  createOrderTicketRequest: request(ActionTypes.CREATE_ORDER_TICKET_REQUEST),
  submitFeedbackRequest: request(ActionTypes.TICKET_FEEDBACK_REQUEST),

  // Messages, the progress overlay, signing out
  showSnackBar: (payload: SnackBar) => ({ type: ActionTypes.SHOW_SNACK_BAR, payload }),
  hideSnackBar: plain(ActionTypes.HIDE_SNACK_BAR),
  showSnackBarWithIcon: (payload: SnackBarWithIcon) => ({
    type: ActionTypes.SHOW_SNACK_BAR_WITH_ICON,
    payload,
  }),
  hideSnackBarWithIcon: plain(ActionTypes.HIDE_SNACK_BAR_WITH_ICON),
  showSubscriptionSnackBar: (payload: SubscriptionSnackBar) => ({
    type: ActionTypes.SHOW_SUBSCRIPTION_SNACK_BAR,
    payload,
  }),
  hideSubscriptionSnackBar: plain(ActionTypes.HIDE_SUBSCRIPTION_SNACK_BAR),
  showProgressBar: plain(ActionTypes.SHOW_PROGRESS_BAR),
  hideProgressBar: plain(ActionTypes.HIDE_PROGRESS_BAR),
  /** The splash is over: from now on the progress overlay may show. */
  showLoader: plain(ActionTypes.SHOW_LOADER),
  logoutResult: plain(ActionTypes.LOGOUT_USER),

  // The signed-in user, the device and the launch
  clearOTPResult: plain(ActionTypes.CLEAR_OTP_RESULT),
  clearUserTokenResult: plain(ActionTypes.CLEAR_USER_TOKEN_RESULT),
  clearOnBoardInfoResult: plain(ActionTypes.CLEAR_ONBOARD_INFO_RESULT),
  setUserContext: (payload: UserTokenResult) => ({ type: ActionTypes.SET_USER_CONTEXT, payload }),
  setLoginData: (payload: LoginData | null) => ({ type: ActionTypes.SET_LOGIN_DATA, payload }),
  setAppLaunchConfig: (payload: AppConfig | null) => ({ type: ActionTypes.SET_APP_CONFIG, payload }),
  setUniqueID: (payload: string) => ({ type: ActionTypes.SET_UNIQUE_ID, payload }),
  setAdvId: (payload: string) => ({ type: ActionTypes.SET_ADV_ID, payload }),
  setUuId: (payload: string) => ({ type: ActionTypes.SET_UU_ID, payload }),
  setHttpClientFlag: (payload: PlatformSwitch) => ({ type: ActionTypes.SET_HTTP_CLIENT_FLAG, payload }),
  toggleAppInbox: (payload: PlatformSwitch) => ({ type: ActionTypes.TOGGLE_APP_INBOX, payload }),
  updateInstallInfo: (payload: InstallInfo) => ({ type: ActionTypes.INSTALL_STATUS, payload }),
  setFirstAppLaunch: (payload: boolean) => ({ type: ActionTypes.FIRST_APP_LAUNCH, payload }),
  /** 0 a picture, 1 a video. */
  setLoginType: (payload: number) => ({ type: ActionTypes.SET_LOGIN_TYPE, payload }),
  setImageFile: (payload: string) => ({ type: ActionTypes.SET_IMAGE_FILE, payload }),
  setVideoFile: (payload: string) => ({ type: ActionTypes.SET_VIDEO_FILE, payload }),
  setImageCount: plain(ActionTypes.SET_IMAGE_COUNT),
  setVideoCount: plain(ActionTypes.SET_VIDEO_COUNT),
  resetImageCount: plain(ActionTypes.RESET_IMAGE_COUNT),
  resetVideoCount: plain(ActionTypes.RESET_VIDEO_COUNT),
  setAppCrashState: (payload: CrashRecord | false) => ({ type: ActionTypes.APP_CRASH_DETECT, payload }),
  setBaseURLDev: (payload: string | null) => ({ type: ActionTypes.SET_BASE_URL_DEV, payload }),
  /** Adds to the list of kept videos, or replaces it with `isFromdel`. */
  setVdoCacheDetails: (payload: { data: VideoDetails[]; isFromdel?: boolean }) => ({
    type: ActionTypes.SET_VIDEO_CACHE_DETAILS,
    payload,
  }),
  setNotificationList: (payload: InboxMessage[]) => ({ type: ActionTypes.SET_NOTIFICATION_LIST, payload }),
  setExpireNotificationList: (payload: InboxMessage[]) => ({
    type: ActionTypes.SET_EXPIRE_NOTIFICATION_LIST,
    payload,
  }),
  updateRatingVisibility: (payload: boolean) => ({ type: ActionTypes.UPDATE_RATING_VISIBILITY, payload }),
  setTooltipData: (payload: TooltipData | null) => ({ type: ActionTypes.TOOL_TIP_DATA, payload }),

  // Cart, wallet, referral and membership
  /** Replaces the cart whole: what is left out is gone. */
  updateCartItems: (payload: Cart) => ({ type: ActionTypes.UPDATE_CART_ITEMS, payload }),
  updateCartItemsWithSlot: (payload: Cart & { slots?: DeliverySlot[] | null }) => ({
    type: ActionTypes.UPDATE_CART_ITEMS_WITH_SLOT,
    payload,
  }),
  updateCartId: (payload: string | null) => ({ type: ActionTypes.UPDATE_CART_ID, payload }),
  clearCart: plain(ActionTypes.CLEAR_CART),
  setSlotWhenChanged: (payload: DeliverySlot[]) => ({ type: ActionTypes.SET_SLOT_WHEN_CHANGED, payload }),
  updateRewardBalance: (payload: number) => ({ type: ActionTypes.UPDATE_REWARD_BALANCE, payload }),
  minValueWallet: (payload: string | number | undefined) => ({ type: ActionTypes.SET_MIN_VAL, payload }),
  rewardMinValueWallet: (payload: string | number | undefined) => ({
    type: ActionTypes.SET_MIN_VAL_REWARD,
    payload,
  }),
  canShowReferral: (payload: boolean) => ({ type: ActionTypes.CAN_SHOW_REFERRAL, payload }),
  setReferralCode: (payload: string | null) => ({ type: ActionTypes.SET_REFERRAL_CODE, payload }),
  setReferralProductId: (payload: Id) => ({ type: ActionTypes.SET_REFERRAL_PRODUCT_ID, payload }),
  hasMembership: (payload: boolean) => ({ type: ActionTypes.HAS_MEMBERSHIP, payload }),
  /** Grams. */
  setDailyMembershipQuantityAvailed: (payload: number) => ({
    type: ActionTypes.SET_DAILY_MEMBERSHIP_QUANTITY_AVAILED,
    payload,
  }),

  // Delivery location and partner
  setUserLocation: (payload: UserLocation | null) => ({ type: ActionTypes.SET_USER_LOCATION, payload }),
  saveUserLocResponse: (payload: LocationResponse | null) => ({
    type: ActionTypes.USER_LOCATION_RESPONSE,
    payload,
  }),
  setIsPartnerChanged: (payload: boolean) => ({ type: ActionTypes.IS_PARTNER_CHANGED, payload }),
  setPrefrenceVisibility: (payload: boolean) => ({ type: ActionTypes.SET_PREFRENCE_VISIBILITY, payload }),
  clearSaveAddressCalled: plain(ActionTypes.CLEAR_SAVEADDRESS_CALLED),

  // Checkout and recharge
  /** A successful check of the cart. */
  setCartValidation: (payload: CartValidationResponse) => ({
    type: ActionTypes.SET_CART_VALIDATION,
    payload,
  }),
  /** A refused check or order that brings a priced cart in `cart_response`. */
  setUseCartRespValidation: (payload: CartValidationResponse | ConfirmCheckout) => ({
    type: ActionTypes.SET_USE_CART_RESP_VALIDATION,
    payload,
  }),
  /** True while the cart is checked: quantity buttons ignore taps. */
  setDisableClickRecommended: (payload: boolean) => ({
    type: ActionTypes.DISABLE_STATE_RECOMMENDED,
    payload,
  }),
  clearPlaceOrder: plain(ActionTypes.CLEAR_PLACE_ORDER),
  clearCheckoutReducer: plain(ActionTypes.CLEAR_CHECKOUT_REDUCER),
  clearCoupon: plain(ActionTypes.CLEAR_COUPON),
  clearWalletCoupon: plain(ActionTypes.CLEAR_WALLET_COUPON),
  clearWalletResponse: plain(ActionTypes.CLEAR_WALLET_RES),
  clearPaytmMoney: plain(ActionTypes.CLEAR_PAYTM_MONEY),
  clearHarvestigData: plain(ActionTypes.CLEAR_HARVESTING_DATA),
  enterAmount: (payload: string | number) => ({ type: ActionTypes.ENTERED_AMOUNT, payload }),

  // Placed orders and tickets
  resetCancelOrderAction: plain(ActionTypes.RESET_CANCEL_ORDER),
  resetTicketSuccessInfo: plain(ActionTypes.RESET_TICKET_SUCCESS_INFO),
  resetTicketFeedbackInfo: plain(ActionTypes.RESET_TICKET_FEEDBACK),

  // What one screen leaves for another
  /** Without more words: Home asks for its feed anew, once it can be seen. */
  shouldRefreshFeed: (payload: FeedRefresh = { shouldRefreshFeed: true, isFromNetInfo: false }) => ({
    type: ActionTypes.SHOULD_REFRESH_FEED,
    payload,
  }),
  setInternetState: (payload: boolean) => ({ type: ActionTypes.SET_INTERNET_STATE, payload }),
  /** True: the home feed empties itself at its next reload. */
  setClearFeed: (payload: boolean) => ({ type: ActionTypes.CLEAR_FEED, payload }),
  setFirstLaunch: plain(ActionTypes.FIRST_LAUNCH),
  /** Milliseconds, as the next one. */
  setRefreshTimestamp: (payload: number) => ({ type: ActionTypes.SET_REFRESH_TIMESTAMP, payload }),
  setRefreshForCartTimestamp: (payload: number) => ({
    type: ActionTypes.SET_REFRESH_FOR_CART_TIMESTAMP,
    payload,
  }),
  setUspLottie: (payload: Animation | null) => ({ type: ActionTypes.USP_LOTTIE, payload }),
  setFlashDealData: (payload: FlashDealWidget['data'] | null) => ({
    type: ActionTypes.FLASH_DEAL_DATA,
    payload,
  }),
  setFlashDealShareData: (payload: FlashDealShareData) => ({
    type: ActionTypes.SET_FLASH_DEAL_SHARE_DATA,
    payload,
  }),
  setAddedFromEvent: (payload: AddedFromEvent | null) => ({ type: ActionTypes.ADDED_FROM_EVENT, payload }),
  setRewardItemData: (payload: ProductItem | null) => ({ type: ActionTypes.SET_REWARD_ITEM_DATA, payload }),
  setShowInsufficientRewardModal: (payload: boolean) => ({
    type: ActionTypes.CAN_SHOW_INSUFFICIENT_REWARD_MODAL,
    payload,
  }),
  setSelectedItemDAT: (payload: number | null) => ({ type: ActionTypes.SET_SELECTED_ITEM_DAT, payload }),
  savePackageCharge: (payload?: number) => ({ type: ActionTypes.PACKAGE_CHARGE, payload }),
  setShowCartReferralPopup: (payload: boolean) => ({
    type: ActionTypes.SET_SHOW_CART_REFERRAL_POPUP,
    payload,
  }),
  setReferralCouponRemoved: (payload: boolean) => ({
    type: ActionTypes.SET_REFERRAL_COUPON_REMOVED,
    payload,
  }),
  setShowMembershipSuccess: (payload: number) => ({ type: ActionTypes.SET_MEMBERSHIP_SUCCESS, payload }),
  setMembershipAmount: (payload: number) => ({ type: ActionTypes.SET_MEMBERSHIP_AMOUNT, payload }),
  refreshSubscription: (payload: boolean) => ({ type: ActionTypes.REFRESH_SUBSCRIPTION, payload }),
  isRatingFromPlaystore: (payload: boolean) => ({ type: ActionTypes.IS_RATING_FROM_PLAYSTORE, payload }),
  setDeleteImgData: (payload: DeleteImgData | null) => ({ type: ActionTypes.DELETE_IMG_MODAL_DATA, payload }),

  // Feeds
  setFeedData: (payload: { feedData?: FeedWidget[]; page: number }) => ({
    type: ActionTypes.SET_FEED_DATA,
    payload,
  }),
  setFeedName: (payload: string | null) => ({ type: ActionTypes.SET_FEED_NAME, payload }),
  clearFeed: plain(ActionTypes.CLEAR_FEED_DATA),
  setsearchFeedId: (payload: Id | null) => ({ type: ActionTypes.SET_SEARCH_FEED_ID, payload }),
  setMembershipVisible: (payload: boolean) => ({ type: ActionTypes.SET_MEMBERSHIP_VISIBLE, payload }),
};

/** Every action that a screen can send. */
export type CreatedAction = ReturnType<(typeof ActionCreators)[keyof typeof ActionCreators]>;
