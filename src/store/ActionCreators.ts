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

const make = <Type extends ActionType, Payload>(type: Type, payload: Payload) => ({ type, payload });

/** Carries what the operation behind the request takes. */
const request =
  <Type extends RequestType>(type: Type) =>
  (payload: Asked<Type>) =>
    make(type, payload);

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
  fetchUserOTPRequest: request('FETCH_OTP_REQUEST'),
  fetchUserTokenRequest: request('FETCH_TOKEN_REQUEST'),
  drawerDataRequest: request('SET_DRAWER_REQUEST'),
  fetchAppVersionRequest: request('APP_VERSION_REQUEST'),

  // Requests: location and partner
  fetchAgentDetailRequest: request('FETCH_AGENT_DETAIL_REQUEST'),
  fetchAddressDetailRequest: request('FETCH_ADDRESS_DETAIL_REQUEST'),
  /** With `hideLoader` the progress overlay stays away. */
  fetchSlotRequest: (payload: Asked<'FETCH_SLOT_REQUEST'> & { hideLoader?: 1 | boolean }) =>
    make('FETCH_SLOT_REQUEST', payload),
  fetchSectors: request('FETCH_SECTORS_REQUEST'),

  // Requests: catalogue
  fetchAutosuggestProductsRequest: request('FETCH_AUTOSUGGEST_PRODUCTS_REQUEST'),
  bannerClickRequest: request('FETCH_BANNER_CLICK_REQUEST'),
  fetchSubscriptionConstant: request('FETCH_SUBSCRIPTION_REQUEST'),

  // Requests: cart, order and payment
  fetchAovCouponData: request('FETCH_AOV_COUPON_DATA'),
  getCouponList: request('COUPON_LIST_REQUEST'),
  fetchPlaceOrder: request('FETCH_PLACE_ORDER_REQUEST'),
  fetchHarvestingData: request('FETCH_HARVESTING_DATA'),
  fetchWalletDetailRequest: request('FETCH_WALLET_DETAIL_REQUEST'),
  fetchCoupon: request('FETCH_COUPON_REQUEST'),
  fetchPaymentInititateData: request('FETCH_PAYMENT_INITIATE_REQUEST'),
  fetchPaymentStatusData: request('FETCH_PAYMENT_STATUS_REQUEST'),

  // Requests: placed orders and tickets
  fetchOrderDetailsRequest: request('FETCH_ORDER_DETAILS_REQUEST'),
  cancelOrderRequest: request('CANCEL_ORDER_REQUEST'),
  fetchOrderTicketDetailsRequest: request('FETCH_ORDER_TICKET_DETAILS_REQUEST'),
  createOrderTicketRequest: request('CREATE_ORDER_TICKET_REQUEST'),
  submitFeedbackRequest: request('TICKET_FEEDBACK_REQUEST'),

  // Messages, the progress overlay, signing out
  showSnackBar: (payload: SnackBar) => make('SHOW_SNACK_BAR', payload),
  hideSnackBar: plain('HIDE_SNACK_BAR'),
  showSnackBarWithIcon: (payload: SnackBarWithIcon) => make('SHOW_SNACK_BAR_WITH_ICON', payload),
  hideSnackBarWithIcon: plain('HIDE_SNACK_BAR_WITH_ICON'),
  showSubscriptionSnackBar: (payload: SubscriptionSnackBar) => make('SHOW_SUBSCRIPTION_SNACK_BAR', payload),
  hideSubscriptionSnackBar: plain('HIDE_SUBSCRIPTION_SNACK_BAR'),
  showProgressBar: plain('SHOW_PROGRESS_BAR'),
  hideProgressBar: plain('HIDE_PROGRESS_BAR'),
  /** The splash is over: from now on the progress overlay may show. */
  showLoader: plain('SHOW_LOADER'),
  logoutResult: plain('LOGOUT_USER'),

  // The signed-in user, the device and the launch
  clearOTPResult: plain('CLEAR_OTP_RESULT'),
  clearUserTokenResult: plain('CLEAR_USER_TOKEN_RESULT'),
  clearOnBoardInfoResult: plain('CLEAR_ONBOARD_INFO_RESULT'),
  setUserContext: (payload: UserTokenResult) => make('SET_USER_CONTEXT', payload),
  setLoginData: (payload: LoginData | null) => make('SET_LOGIN_DATA', payload),
  setAppLaunchConfig: (payload: AppConfig | null) => make('SET_APP_CONFIG', payload),
  setUniqueID: (payload: string) => make('SET_UNIQUE_ID', payload),
  setAdvId: (payload: string) => make('SET_ADV_ID', payload),
  setUuId: (payload: string) => make('SET_UU_ID', payload),
  setHttpClientFlag: (payload: PlatformSwitch) => make('SET_HTTP_CLIENT_FLAG', payload),
  toggleAppInbox: (payload: PlatformSwitch) => make('TOGGLE_APP_INBOX', payload),
  updateInstallInfo: (payload: InstallInfo) => make('INSTALL_STATUS', payload),
  setFirstAppLaunch: (payload: boolean) => make('FIRST_APP_LAUNCH', payload),
  /** 0 a picture, 1 a video. */
  setLoginType: (payload: number) => make('SET_LOGIN_TYPE', payload),
  setImageFile: (payload: string) => make('SET_IMAGE_FILE', payload),
  setVideoFile: (payload: string) => make('SET_VIDEO_FILE', payload),
  setImageCount: plain('SET_IMAGE_COUNT'),
  setVideoCount: plain('SET_VIDEO_COUNT'),
  resetImageCount: plain('RESET_IMAGE_COUNT'),
  resetVideoCount: plain('RESET_VIDEO_COUNT'),
  setAppCrashState: (payload: CrashRecord | false) => make('APP_CRASH_DETECT', payload),
  setBaseURLDev: (payload: string | null) => make('SET_BASE_URL_DEV', payload),
  /** Adds to the list of kept videos, or replaces it with `isFromdel`. */
  setVdoCacheDetails: (payload: { data: VideoDetails[]; isFromdel?: boolean }) =>
    make('SET_VIDEO_CACHE_DETAILS', payload),
  setNotificationList: (payload: InboxMessage[]) => make('SET_NOTIFICATION_LIST', payload),
  setExpireNotificationList: (payload: InboxMessage[]) => make('SET_EXPIRE_NOTIFICATION_LIST', payload),
  updateRatingVisibility: (payload: boolean) => make('UPDATE_RATING_VISIBILITY', payload),
  setTooltipData: (payload: TooltipData | null) => make('TOOL_TIP_DATA', payload),

  // Cart, wallet, referral and membership
  /** Replaces the cart whole: what is left out is gone. */
  updateCartItems: (payload: Cart) => make('UPDATE_CART_ITEMS', payload),
  updateCartItemsWithSlot: (payload: Cart & { slots?: DeliverySlot[] | null }) =>
    make('UPDATE_CART_ITEMS_WITH_SLOT', payload),
  updateCartId: (payload: string | null) => make('UPDATE_CART_ID', payload),
  clearCart: plain('CLEAR_CART'),
  setSlotWhenChanged: (payload: DeliverySlot[]) => make('SET_SLOT_WHEN_CHANGED', payload),
  updateRewardBalance: (payload: number) => make('UPDATE_REWARD_BALANCE', payload),
  minValueWallet: (payload: string | number | undefined) => make('SET_MIN_VAL', payload),
  rewardMinValueWallet: (payload: string | number | undefined) => make('SET_MIN_VAL_REWARD', payload),
  canShowReferral: (payload: boolean) => make('CAN_SHOW_REFERRAL', payload),
  setReferralCode: (payload: string | null) => make('SET_REFERRAL_CODE', payload),
  setReferralProductId: (payload: Id) => make('SET_REFERRAL_PRODUCT_ID', payload),
  hasMembership: (payload: boolean) => make('HAS_MEMBERSHIP', payload),
  /** Grams. */
  setDailyMembershipQuantityAvailed: (payload: number) =>
    make('SET_DAILY_MEMBERSHIP_QUANTITY_AVAILED', payload),

  // Delivery location and partner
  setUserLocation: (payload: UserLocation | null) => make('SET_USER_LOCATION', payload),
  saveUserLocResponse: (payload: LocationResponse | null) => make('USER_LOCATION_RESPONSE', payload),
  setIsPartnerChanged: (payload: boolean) => make('IS_PARTNER_CHANGED', payload),
  setPrefrenceVisibility: (payload: boolean) => make('SET_PREFRENCE_VISIBILITY', payload),
  clearSaveAddressCalled: plain('CLEAR_SAVEADDRESS_CALLED'),

  // Checkout and recharge
  /** A successful check of the cart. */
  setCartValidation: (payload: CartValidationResponse) => make('SET_CART_VALIDATION', payload),
  /** A refused check or order that brings a priced cart in `cart_response`. */
  setUseCartRespValidation: (payload: CartValidationResponse | ConfirmCheckout) =>
    make('SET_USE_CART_RESP_VALIDATION', payload),
  /** True while the cart is checked: quantity buttons ignore taps. */
  setDisableClickRecommended: (payload: boolean) => make('DISABLE_STATE_RECOMMENDED', payload),
  clearPlaceOrder: plain('CLEAR_PLACE_ORDER'),
  clearCheckoutReducer: plain('CLEAR_CHECKOUT_REDUCER'),
  clearCoupon: plain('CLEAR_COUPON'),
  clearWalletCoupon: plain('CLEAR_WALLET_COUPON'),
  clearWalletResponse: plain('CLEAR_WALLET_RES'),
  clearPaytmMoney: plain('CLEAR_PAYTM_MONEY'),
  clearHarvestigData: plain('CLEAR_HARVESTING_DATA'),
  enterAmount: (payload: string | number) => make('ENTERED_AMOUNT', payload),

  // Placed orders and tickets
  resetCancelOrderAction: plain('RESET_CANCEL_ORDER'),
  resetTicketSuccessInfo: plain('RESET_TICKET_SUCCESS_INFO'),
  resetTicketFeedbackInfo: plain('RESET_TICKET_FEEDBACK'),

  // What one screen leaves for another
  /** Without more words: Home asks for its feed anew, once it can be seen. */
  shouldRefreshFeed: (payload: FeedRefresh = { shouldRefreshFeed: true, isFromNetInfo: false }) =>
    make('SHOULD_REFRESH_FEED', payload),
  setInternetState: (payload: boolean) => make('SET_INTERNET_STATE', payload),
  /** True: the home feed empties itself at its next reload. */
  setClearFeed: (payload: boolean) => make('CLEAR_FEED', payload),
  setFirstLaunch: plain('FIRST_LAUNCH'),
  /** Milliseconds, as the next one. */
  setRefreshTimestamp: (payload: number) => make('SET_REFRESH_TIMESTAMP', payload),
  setRefreshForCartTimestamp: (payload: number) => make('SET_REFRESH_FOR_CART_TIMESTAMP', payload),
  setUspLottie: (payload: Animation | null) => make('USP_LOTTIE', payload),
  setFlashDealData: (payload: FlashDealWidget['data'] | null) => make('FLASH_DEAL_DATA', payload),
  setFlashDealShareData: (payload: FlashDealShareData) => make('SET_FLASH_DEAL_SHARE_DATA', payload),
  setAddedFromEvent: (payload: AddedFromEvent | null) => make('ADDED_FROM_EVENT', payload),
  setRewardItemData: (payload: ProductItem | null) => make('SET_REWARD_ITEM_DATA', payload),
  setShowInsufficientRewardModal: (payload: boolean) => make('CAN_SHOW_INSUFFICIENT_REWARD_MODAL', payload),
  setSelectedItemDAT: (payload: number | null) => make('SET_SELECTED_ITEM_DAT', payload),
  savePackageCharge: (payload?: number) => make('PACKAGE_CHARGE', payload),
  setShowCartReferralPopup: (payload: boolean) => make('SET_SHOW_CART_REFERRAL_POPUP', payload),
  setReferralCouponRemoved: (payload: boolean) => make('SET_REFERRAL_COUPON_REMOVED', payload),
  setShowMembershipSuccess: (payload: number) => make('SET_MEMBERSHIP_SUCCESS', payload),
  setMembershipAmount: (payload: number) => make('SET_MEMBERSHIP_AMOUNT', payload),
  refreshSubscription: (payload: boolean) => make('REFRESH_SUBSCRIPTION', payload),
  isRatingFromPlaystore: (payload: boolean) => make('IS_RATING_FROM_PLAYSTORE', payload),
  setDeleteImgData: (payload: DeleteImgData | null) => make('DELETE_IMG_MODAL_DATA', payload),

  // Feeds
  setFeedData: (payload: { feedData?: FeedWidget[]; page: number }) => make('SET_FEED_DATA', payload),
  setFeedName: (payload: string | null) => make('SET_FEED_NAME', payload),
  clearFeed: plain('CLEAR_FEED_DATA'),
  setsearchFeedId: (payload: Id | null) => make('SET_SEARCH_FEED_ID', payload),
  setMembershipVisible: (payload: boolean) => make('SET_MEMBERSHIP_VISIBLE', payload),
};

/** Every action that a screen can send. */
export type CreatedAction = ReturnType<(typeof ActionCreators)[keyof typeof ActionCreators]>;
