// What one screen leaves for another, and what screens keep while the process lives.
import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { Animation } from '@/core/state/session';
import type { Answer } from './RequestWorkers';
import type { AddedFromEvent, DeleteImgData, FlashDealShareData } from './records';
import { createSlice } from './slice';

interface LocalState {
  // Feeds: who asks for a reload, and why
  shouldRefreshFeed: boolean;
  isFromNetInfo: boolean;
  /** How often the connection has come back. Home takes the flag above back before others have seen it. */
  networkReturns: number;
  isFromBackground: boolean;
  /** The home feed has to empty itself before it loads again. */
  clearFeed: boolean;
  /** False while a network is there that doesn't reach the internet. Whether one is there: `core/state/connection`. */
  isInternetRechable: boolean;
  /** The splash is over. */
  showLoader: boolean;
  /** Home has counted its first view. */
  firstLaunch: boolean;
  /** When Home went to the background, in ms. */
  refreshTimestamp: number;
  /** When Home opened the cart, in ms; 0 for not since. */
  refreshForCartTimestamp: number;

  // Products, deals and rewards
  flashDealInfo: FlashDealInfo | null;
  flashDealShareData: FlashDealShareData | null;
  addedFromEvent: AddedFromEvent | null;
  /** The product whose reward price is explained. */
  rewardItemData: ProductItem | null;
  canShowInsufficientRewardModal: boolean;
  /** The `prod_id` of the card whose delivery day is explained. */
  selectedItemDAT: number | null;
  uspLottie: Animation | null;

  // Cart
  /** Null before a cart was priced, missing when the last one had nothing to choose. */
  packageCharge?: number | null;
  canShowCartReferralPopup: boolean;
  referralCouponRemoved: boolean;

  // Subscriptions and membership
  subscriptionConstants: Answer<'FETCH_SUBSCRIPTION_REQUEST'> | null;
  shouldRefreshSubscription: boolean;
  /** Not 0: Home celebrates a new membership. */
  showMembershipSuccessModal: number;
  membershipPlanAmount: number;

  // Elsewhere
  deleteImgData: DeleteImgData | null;
  isFromPlaystore: boolean;
}

const initial: LocalState = {
  shouldRefreshFeed: false,
  isFromNetInfo: false,
  networkReturns: 0,
  isFromBackground: false,
  clearFeed: false,
  isInternetRechable: true,
  showLoader: false,
  firstLaunch: false,
  refreshTimestamp: 0,
  refreshForCartTimestamp: 0,

  flashDealInfo: null,
  flashDealShareData: null,
  addedFromEvent: null,
  rewardItemData: null,
  canShowInsufficientRewardModal: false,
  selectedItemDAT: null,
  uspLottie: null,

  packageCharge: null,
  canShowCartReferralPopup: true,
  referralCouponRemoved: false,

  subscriptionConstants: null,
  shouldRefreshSubscription: false,
  showMembershipSuccessModal: 0,
  membershipPlanAmount: 0,

  deleteImgData: null,
  isFromPlaystore: false,
};

export const localReducer = createSlice(initial, {
  SHOULD_REFRESH_FEED: ({ networkReturns }, { payload }) => ({
    shouldRefreshFeed: payload?.shouldRefreshFeed ?? false,
    isFromNetInfo: payload?.isFromNetInfo ?? false,
    networkReturns: networkReturns + (payload?.isFromNetInfo ? 1 : 0),
    isFromBackground: payload?.isFromBackground ?? false,
  }),
  CLEAR_FEED: (_, { payload }) => ({ clearFeed: payload }),
  SET_INTERNET_STATE: (_, { payload }) => ({ isInternetRechable: payload }),
  SHOW_LOADER: () => ({ showLoader: true }),
  FIRST_LAUNCH: () => ({ firstLaunch: true }),
  SET_REFRESH_TIMESTAMP: (_, { payload }) => ({ refreshTimestamp: payload }),
  SET_REFRESH_FOR_CART_TIMESTAMP: (_, { payload }) => ({ refreshForCartTimestamp: payload }),

  FLASH_DEAL_DATA: (_, { payload }) => ({ flashDealInfo: payload?.info ?? null }),
  SET_FLASH_DEAL_SHARE_DATA: (_, { payload }) => ({ flashDealShareData: payload }),
  ADDED_FROM_EVENT: (_, { payload }) => ({ addedFromEvent: payload }),
  SET_REWARD_ITEM_DATA: (_, { payload }) => ({ rewardItemData: payload }),
  CAN_SHOW_INSUFFICIENT_REWARD_MODAL: (_, { payload }) => ({ canShowInsufficientRewardModal: payload }),
  SET_SELECTED_ITEM_DAT: (_, { payload }) => ({ selectedItemDAT: payload }),
  USP_LOTTIE: (_, { payload }) => ({ uspLottie: payload }),

  PACKAGE_CHARGE: (_, { payload }) => ({ packageCharge: payload }),
  SET_SHOW_CART_REFERRAL_POPUP: (_, { payload }) => ({ canShowCartReferralPopup: payload }),
  SET_REFERRAL_COUPON_REMOVED: (_, { payload }) => ({ referralCouponRemoved: payload }),

  // The old texts stay until there are new ones.
  FETCH_SUBSCRIPTION_SUCCESS: (_, { result }) =>
    result.constant_info ? { subscriptionConstants: result } : undefined,
  REFRESH_SUBSCRIPTION: (_, { payload }) => ({ shouldRefreshSubscription: payload }),
  SET_MEMBERSHIP_SUCCESS: (_, { payload }) => ({ showMembershipSuccessModal: payload }),
  SET_MEMBERSHIP_AMOUNT: (_, { payload }) => ({ membershipPlanAmount: payload }),

  DELETE_IMG_MODAL_DATA: (_, { payload }) => ({ deleteImgData: payload }),
  IS_RATING_FROM_PLAYSTORE: (_, { payload }) => ({ isFromPlaystore: payload }),
});
