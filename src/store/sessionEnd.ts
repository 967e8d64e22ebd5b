// What the store forgets when a session ends: by signing out, or by an answer that says it has expired. The feeds stay.
import type { Middleware } from 'redux';
import type { ApiResponse } from '@/core/api/types';
import { session } from '@/core/state/session';
import type { AppState } from './appReducer';
import { initialOrderState } from './orderReducer';
import type { RootState } from './rootReducer';
import type { StoreAction } from './slice';
import { sessionExpired } from './toasts';

type Resets = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

const ofUser = ({ userLocation }: AppState): Partial<AppState> => ({
  isLoading: false,
  userTokenResult: null,
  userOTPResult: null,
  cart: {},
  cartId: null,
  dailyMembershipQuantityAvailed: 0,
  ProductRatingVisibility: false,
  locationResponse: null,
  // The place stays, whose home it is doesn't.
  userLocation: { ...userLocation, name: null, flat_no: null, block: null, consumerId: null },
  isPartnerChanged: false,
  addressDetail: null,
  isInSociety: false,
  agentDetail: null,
  slots: null,
  walletDetail: null,
  aovCouponData: null,
  hasMembership: false,
  // Name, phone and address; the guest's menu is asked for.
  drawerData: null,
  notificationData: [],
  expireNotificationData: [],
});

const ofCheckout: Resets['checkoutReducer'] = {
  isLoading: false,
  snackBar: null,
  confirmCheckout: null,
  coupon: null,
  walletCoupon: null,
  walletRes: null,
  paymentInitData: null,
};

/** The next customer chooses anew. */
const ofCart = { packageCharge: null, referralCouponRemoved: false };

const onExpiry = ({ appReducer }: RootState): Resets => ({
  appReducer: {
    ...ofUser(appReducer),
    canShowReferralModal: true,
    rewardBalanceUsed: 0,
    snackBar: sessionExpired(),
  },
  checkoutReducer: ofCheckout,
  orderReducer: {
    isLoading: false,
    orderDetails: null,
    cancelOrder: false,
    cancelRes: null,
    ticketDetails: null,
    ticketSuccessInfo: null,
    ticketFeedbackInfo: null,
  },
  localReducer: {
    ...ofCart,
    canShowInsufficientRewardModal: false,
    isFromPlaystore: false,
    shouldRefreshFeed: false,
    isFromNetInfo: false,
    uspLottie: null,
  },
  apiReducer: { snackBar: sessionExpired() },
});

const onSignOut = ({ appReducer }: RootState): Resets => ({
  appReducer: {
    ...ofUser(appReducer),
    snackBar: null,
  },
  checkoutReducer: ofCheckout,
  orderReducer: initialOrderState,
  localReducer: { ...ofCart, isFromPlaystore: false },
});

function resetsBy(action: StoreAction): ((state: RootState) => Resets) | undefined {
  if (action.type === 'LOGOUT_USER') return onSignOut;
  // Only what a request of this session was answered through the store counts.
  const answer = 'result' in action && !action.isLate ? (action.result as ApiResponse) : null;
  return answer?.success === false && answer.error?.status_code === 401 ? onExpiry : undefined;
}

/** The state after an action that ends the session; nothing for any other action. */
export function afterSession(state: RootState, action: StoreAction): RootState | undefined {
  const resets = resetsBy(action)?.(state);
  if (!resets) return undefined;
  return {
    ...state,
    appReducer: { ...state.appReducer, ...resets.appReducer },
    checkoutReducer: { ...state.checkoutReducer, ...resets.checkoutReducer },
    orderReducer: { ...state.orderReducer, ...resets.orderReducer },
    localReducer: { ...state.localReducer, ...resets.localReducer },
    apiReducer: { ...state.apiReducer, ...resets.apiReducer },
  };
}

/** The searches of the last customer aren't reported for the next one. */
export const forgetSearches: Middleware = () => (next) => (action) => {
  if (resetsBy(action as StoreAction)) session.recentSearchArr = [];
  return next(action);
};
