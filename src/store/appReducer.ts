// What the whole app shares: the session, the cart, the delivery location, settings. The one slice that outlives the
// process.
import type { Id } from '@/core/api/types';
import {
  type AgentDetail,
  type LocationResponse,
  NO_SAVED_ADDRESS,
  type UserLocation,
} from '@/core/records/address';
import type { AovCouponData, DeliverySlot } from '@/core/records/cart';
import type { AppConfig, PlatformSwitch } from '@/core/records/config';
import type { Cart } from '@/core/records/product';
import type { TooltipData } from '@/core/records/referral';
import type { LoginData, UserTokenResult } from '@/core/records/session';
import type { WalletDetail } from '@/core/records/wallet';
import type { VideoDetails } from '@/core/videoCache';
import type { Answer } from './RequestWorkers';
import type { CrashRecord, InboxMessage, InstallInfo } from './records';
import { createSlice } from './slice';
import { commonError, type SnackBar, type SnackBarWithIcon, type SubscriptionSnackBar } from './toasts';

export interface AppState {
  // Session and login
  /** Without an `access_token` the user is a guest, and this may be a refused sign-in. */
  userTokenResult: UserTokenResult | null;
  /** Nobody reads it here today: the login has it from `answerTo`. */
  userOTPResult: Answer<'FETCH_OTP_REQUEST'> | null;
  loginData: LoginData | null;
  referralCode: string | null;
  referalCodeProdId: Id;
  canShowReferralModal: boolean;
  firstAppLaunch: boolean;
  tooltipData: TooltipData | null;

  // Overlays
  isLoading: boolean;
  snackBar: SnackBar | null;
  snackBarWithIcon: SnackBarWithIcon | null;
  subscriptionSnackBar: SubscriptionSnackBar | null;

  // Cart
  cart: Cart;
  cartId: string | null;
  /** Rupees of the reward wallet. */
  rewardBalanceUsed: number;
  /** Grams of membership items in use today. */
  dailyMembershipQuantityAvailed: number;
  aovCouponData: AovCouponData | null;

  // Delivery location and partner
  userLocation: UserLocation | null;
  locationResponse: LocationResponse | null;
  addressDetail: Answer<'FETCH_ADDRESS_DETAIL_REQUEST'> | null;
  addressRequested: boolean;
  /** An answer with the saved address has come since a screen last cleared this. */
  saveAddressCalled: boolean;
  agentDetail: AgentDetail | null;
  /** The first is the current one. Null until the service has answered. */
  slots: DeliverySlot[] | null;
  /** The society's name. */
  isInSociety: string | false;
  isPartnerChanged: boolean;
  isPrefrenceVisible: boolean;

  // Answers and settings of the service
  appConfig: AppConfig | null;
  drawerData: Answer<'SET_DRAWER_REQUEST'> | null;
  walletDetail: WalletDetail | null;
  /** Numeric text once the launch configuration has come. */
  walletMinVal: string | number | undefined;
  rewardWalletMinVal: string | number | undefined;
  hasMembership: boolean;
  ProductRatingVisibility: boolean;
  showAppInbox: PlatformSwitch;

  // Device, install and developer settings
  installInfo: InstallInfo | null;
  uniqueID: string | null;
  advId: string | null;
  uuId: string | null;
  enable_http_client: PlatformSwitch;
  baseUrlDev: string | null;
  appCrashDetect: CrashRecord | false;

  // App inbox
  notificationData: InboxMessage[];
  expireNotificationData: InboxMessage[];

  // Splash and kept videos
  /** 0 a picture, 1 a video. */
  loginType: number;
  videoCount: number;
  imageCount: number;
  splashVideoFile: string;
  splashImageFile: string;
  videoDetails: VideoDetails[];
}

export const initialAppState: AppState = {
  userTokenResult: null,
  userOTPResult: null,
  loginData: null,
  referralCode: null,
  referalCodeProdId: 0,
  canShowReferralModal: true,
  firstAppLaunch: true,
  tooltipData: null,

  isLoading: false,
  snackBar: null,
  snackBarWithIcon: null,
  subscriptionSnackBar: null,

  cart: {},
  cartId: null,
  rewardBalanceUsed: 0,
  dailyMembershipQuantityAvailed: 0,
  aovCouponData: null,

  userLocation: null,
  locationResponse: null,
  addressDetail: null,
  addressRequested: false,
  saveAddressCalled: false,
  agentDetail: null,
  slots: null,
  isInSociety: false,
  isPartnerChanged: false,
  isPrefrenceVisible: false,

  appConfig: null,
  drawerData: null,
  walletDetail: null,
  walletMinVal: 99,
  rewardWalletMinVal: 20,
  hasMembership: false,
  ProductRatingVisibility: false,
  showAppInbox: { android: true, ios: true },

  installInfo: null,
  uniqueID: null,
  advId: null,
  uuId: null,
  enable_http_client: { android: true, ios: false },
  baseUrlDev: null,
  appCrashDetect: false,

  notificationData: [],
  expireNotificationData: [],

  loginType: 1,
  videoCount: 0,
  imageCount: 0,
  splashVideoFile: '',
  splashImageFile: '',
  videoDetails: [],
};

export const appReducer = createSlice(initialAppState, {
  // Requests
  FETCH_OTP_REQUEST: () => ({ isLoading: false, userOTPResult: null }),
  FETCH_OTP_SUCCESS: (_, { result }) => ({ isLoading: false, userOTPResult: result }),
  FETCH_OTP_ERROR: () => ({ isLoading: false, userOTPResult: null, snackBar: commonError() }),

  FETCH_TOKEN_REQUEST: () => ({ isLoading: true, userTokenResult: null }),
  FETCH_TOKEN_SUCCESS: (_, { result }) => ({ isLoading: false, userTokenResult: result }),
  // The login screen takes the service's message from here.
  FETCH_TOKEN_ERROR: (_, { error }) => ({ isLoading: false, userTokenResult: error ?? null }),

  FETCH_SLOT_REQUEST: (_, { payload }) => ({ isLoading: !payload?.hideLoader }),
  // A lost or refused answer leaves the slots, since without one nothing can be ordered; but nobody waits any longer.
  // Whoever signs in next still waits for the own ones.
  FETCH_SLOT_SUCCESS: (state, { result, isLate }) => ({
    isLoading: false,
    slots: isLate ? state.slots : (result.data?.slots ?? state.slots ?? []),
  }),
  FETCH_SLOT_ERROR: () => ({ isLoading: false, snackBar: commonError() }),

  // Of the customer's own, nothing is kept that comes after the session: the next one would see it.
  SET_DRAWER_SUCCESS: (_, { result, isLate }) =>
    result.success === true && !isLate ? { drawerData: result } : undefined,

  FETCH_AGENT_DETAIL_SUCCESS: (_, { result, isLate }) => (isLate ? undefined : { agentDetail: result }),
  FETCH_AGENT_DETAIL_ERROR: () => ({ agentDetail: null, snackBar: commonError() }),

  FETCH_ADDRESS_DETAIL_REQUEST: () => ({ addressRequested: true }),
  // The last one stays until the service has another, or says that there is none.
  FETCH_ADDRESS_DETAIL_SUCCESS: (state, { result, isLate }) =>
    isLate
      ? { addressRequested: false }
      : {
          addressDetail:
            result.success || result.error?.code === NO_SAVED_ADDRESS ? result : state.addressDetail,
          addressRequested: false,
          saveAddressCalled: true,
          isInSociety: result.address ? result.address.society_name || false : state.isInSociety,
        },
  FETCH_ADDRESS_DETAIL_ERROR: () => ({ addressRequested: false, snackBar: commonError() }),

  FETCH_WALLET_DETAIL_SUCCESS: (_, { result, isLate }) => (isLate ? undefined : { walletDetail: result }),
  FETCH_WALLET_DETAIL_ERROR: () => ({ walletDetail: null, snackBar: commonError() }),

  SET_AOV_COUPON_DATA: (_, { result, isLate }) =>
    isLate ? undefined : { aovCouponData: result.data ?? null },

  // Messages and the progress overlay
  SHOW_SNACK_BAR: (_, { payload }) => ({ snackBar: payload }),
  HIDE_SNACK_BAR: () => ({ snackBar: null }),
  SHOW_SNACK_BAR_WITH_ICON: (_, { payload }) => ({ snackBarWithIcon: payload }),
  HIDE_SNACK_BAR_WITH_ICON: () => ({ snackBarWithIcon: null }),
  SHOW_SUBSCRIPTION_SNACK_BAR: (_, { payload }) => ({ subscriptionSnackBar: payload }),
  HIDE_SUBSCRIPTION_SNACK_BAR: () => ({ subscriptionSnackBar: null }),
  SHOW_PROGRESS_BAR: () => ({ isLoading: true }),
  HIDE_PROGRESS_BAR: () => ({ isLoading: false }),

  // Session and login
  SET_USER_CONTEXT: (_, { payload }) => ({ userTokenResult: payload }),
  CLEAR_OTP_RESULT: () => ({ isLoading: false, userOTPResult: null }),
  CLEAR_USER_TOKEN_RESULT: () => ({ isLoading: false, userTokenResult: null }),
  CLEAR_ONBOARD_INFO_RESULT: () => ({ isLoading: false, userTokenResult: null, userOTPResult: null }),
  SET_LOGIN_DATA: (_, { payload }) => ({ loginData: payload }),
  SET_REFERRAL_CODE: (_, { payload }) => ({ referralCode: payload }),
  SET_REFERRAL_PRODUCT_ID: (_, { payload }) => ({ referalCodeProdId: payload }),
  CAN_SHOW_REFERRAL: (_, { payload }) => ({ canShowReferralModal: payload }),
  FIRST_APP_LAUNCH: (_, { payload }) => ({ firstAppLaunch: payload }),
  TOOL_TIP_DATA: (_, { payload }) => ({ tooltipData: payload }),

  // Cart
  UPDATE_CART_ITEMS: (_, { payload }) => ({ cart: cartOf(payload) }),
  UPDATE_CART_ITEMS_WITH_SLOT: (state, { payload }) => ({
    cart: cartOf(payload),
    slots: payload?.slots ?? state.slots,
  }),
  CLEAR_CART: () => ({ cart: {}, cartId: null, dailyMembershipQuantityAvailed: 0 }),
  UPDATE_CART_ID: (_, { payload }) => ({ cartId: payload }),
  UPDATE_REWARD_BALANCE: (_, { payload }) => ({ rewardBalanceUsed: payload }),
  SET_DAILY_MEMBERSHIP_QUANTITY_AVAILED: (_, { payload }) => ({ dailyMembershipQuantityAvailed: payload }),
  SET_SLOT_WHEN_CHANGED: (state, { payload }) => ({ slots: payload ?? state.slots }),

  // Delivery location and partner
  SET_USER_LOCATION: (_, { payload }) => ({ userLocation: payload }),
  USER_LOCATION_RESPONSE: (_, { payload }) => ({ locationResponse: payload }),
  IS_PARTNER_CHANGED: (_, { payload }) => ({ isPartnerChanged: payload }),
  SET_PREFRENCE_VISIBILITY: (_, { payload }) => ({ isPrefrenceVisible: payload }),
  CLEAR_SAVEADDRESS_CALLED: () => ({ saveAddressCalled: false }),

  // Settings of the service
  SET_APP_CONFIG: (_, { payload }) => ({ appConfig: payload }),
  SET_MIN_VAL: (_, { payload }) => ({ walletMinVal: payload }),
  SET_MIN_VAL_REWARD: (_, { payload }) => ({ rewardWalletMinVal: payload }),
  HAS_MEMBERSHIP: (_, { payload }) => ({ hasMembership: payload }),
  UPDATE_RATING_VISIBILITY: (_, { payload }) => ({ ProductRatingVisibility: payload }),
  TOGGLE_APP_INBOX: (_, { payload }) => ({ showAppInbox: payload }),

  // Device, install and developer settings
  INSTALL_STATUS: (_, { payload }) => ({ installInfo: payload }),
  SET_UNIQUE_ID: (_, { payload }) => ({ uniqueID: payload }),
  SET_ADV_ID: (_, { payload }) => ({ advId: payload }),
  SET_UU_ID: (_, { payload }) => ({ uuId: payload }),
  SET_HTTP_CLIENT_FLAG: (_, { payload }) => ({ enable_http_client: payload }),
  SET_BASE_URL_DEV: (_, { payload }) => ({ baseUrlDev: payload }),
  APP_CRASH_DETECT: (_, { payload }) => ({ appCrashDetect: payload }),

  // App inbox
  SET_NOTIFICATION_LIST: (_, { payload }) => ({ notificationData: payload }),
  SET_EXPIRE_NOTIFICATION_LIST: (_, { payload }) => ({ expireNotificationData: payload }),

  // Splash and kept videos
  SET_LOGIN_TYPE: (_, { payload }) => ({ loginType: payload }),
  SET_VIDEO_COUNT: (state) => ({ videoCount: state.videoCount + 1 }),
  SET_IMAGE_COUNT: (state) => ({ imageCount: state.imageCount + 1 }),
  RESET_VIDEO_COUNT: () => ({ videoCount: 0 }),
  RESET_IMAGE_COUNT: () => ({ imageCount: 0 }),
  SET_VIDEO_FILE: (_, { payload }) => ({ splashVideoFile: payload }),
  SET_IMAGE_FILE: (_, { payload }) => ({ splashImageFile: payload }),
  SET_VIDEO_CACHE_DETAILS: (state, { payload }) => {
    const videos = payload?.data ?? [];
    return { videoDetails: payload?.isFromdel ? videos : [...state.videoDetails, ...videos] };
  },
});

/** Nothing of the old cart is carried over. */
function cartOf(given: Cart | undefined): Cart {
  return {
    cartItems: given?.cartItems,
    cartValue: given?.cartValue ?? 0,
    cartValueWithReward: given?.cartValueWithReward ?? 0,
    cartValueWithRewardT1: given?.cartValueWithRewardT1 ?? 0,
    flashDealItems: given?.flashDealItems,
    referralRemovedItem: given?.referralRemovedItem ?? [],
  };
}
