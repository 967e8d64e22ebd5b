// How Home follows the store by itself: when the customer signs in, moves, gets another partner, loses the connection
// or comes back. Each reaction looks at two states of the store, and acts when what it waits for lies between them.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getVersionName, saveuserIdCallback } from '@/core/api/headers';
import { withRewardSums } from '@/core/cart';
import { getLatLong } from '@/core/deliveryPoint';
import { currentRouteName, navigate } from '@/core/navigation';
import { NO_SAVED_ADDRESS } from '@/core/records/address';
import type { UserTokenResult } from '@/core/records/session';
import { getTimeStamp } from '@/core/time';
import { UserDataHolder } from '@/core/UserDataHolder';
import { createCartId, getConsumerId, replaceCart } from '@/features/product';
import { closeRewardModal } from '@/features/product/popups';
import { isIos } from '@/platform/os';
import { UtilityManager } from '@/platform/utilityManager';
import {
  ActionCreators,
  type RootState,
  selectAccessToken,
  selectCartId,
  selectRewardBalance,
  selectUser,
  selectUserLocation,
} from '@/store';
import { callCleanCart, callClearCartApi } from './delivery/cartChecks';
import {
  AFTER_LOGIN_ACTION_NO_AGENT_ACTION,
  AFTER_LOGIN_ACTION_PARTNER_ASSIGN_ACTION,
  callAutoPartnerAssignment,
  reloadAddressAndPartner,
  setLocationObject,
} from './delivery/savedAddress';
import { getCouponData, getCurrentSlot } from './delivery/slots';
import { reloadFeedWhenAsked } from './feed/reloads';
import { isSentToLogin } from './guests';
import type { HomeVisit } from './HomeVisit';
import { getRatingData } from './popups/checks';
import { sendToLogin } from './refresh';
import { appLaunchConfig } from './start/configuration';

export interface Step {
  previous: RootState;
  next: RootState;
  /** Whether this part of the store is another one now. A new answer is, also with the same content. */
  changed: (select: (state: RootState) => unknown) => boolean;
}

type Reaction = (home: HomeVisit, step: Step) => void;

/** Whoever is on the map isn't sent back to its beginning. */
const MAPS = ['GoogleMapComponent', 'MapMyIndiaComponent'];

/** They run in this order. */
export const reactions: Record<string, Reaction> = {
  feedIsAskedFor: reloadFeedWhenAsked,

  guestHasToSignIn(home) {
    if (isSentToLogin(home)) sendToLogin(home);
  },

  cartHasNoId({ store }, { next }) {
    if (!selectCartId(next) && getConsumerId(next)) createCartId(store);
  },

  /** Each of these has other products, or other prices. */
  placeMoved(home, { previous, next, changed }) {
    const user = selectUser(next);
    const isLookedAt = changed(selectLocationResponse) && selectLocationResponse(next)?.success;
    const place = selectUserLocation(next)?.placeId;
    const isElsewhere =
      place &&
      place !== selectUserLocation(previous)?.placeId &&
      !selectCartId(previous) &&
      !selectCartId(next);
    if (isLookedAt || (user ? isElsewhere : changed(selectUserLocation))) callCleanCart(home, previous, next);
  },

  signedIn(home, { previous, next, changed }) {
    const user = selectUser(next);
    if (!changed(selectUser) || !user?.access_token) return;
    const { store, state } = home;
    if (selectCartId(previous)) callClearCartApi(home);
    reportSignIn(user.user_context);
    if (user.partner_assign_info?.success && user.partner_assign_info.partner_info) {
      state.set({ isUnservisable: false });
      offerReferral(home, { previous, next });
    }
    if (previous.appReducer.isLoading) store.dispatch(ActionCreators.hideProgressBar());
    if (state.now.isInFocus) getCurrentSlot(home);
    store.dispatch(ActionCreators.drawerDataRequest(user.access_token));
    appLaunchConfig(home);
    getRatingData(home);
  },

  signedOut({ store }, { previous, next, changed }) {
    if (!changed(selectUser) || selectUser(next)) return;
    const { latitude, longitude } = getLatLong(selectUserLocation(previous));
    if (!latitude || !longitude) store.dispatch(ActionCreators.setUserLocation(null));
  },

  nobodyDelivers(home, { next, changed }) {
    const answer = selectLocationResponse(next);
    if (!changed(selectLocationResponse) || answer?.success !== false || answer.agent_id !== 0) return;
    reloadAddressAndPartner(home);
    sayUnserviceable(home, answer.error_title, answer.error_msg);
  },

  partnerFound(home, { previous, next, changed }) {
    const answer = selectLocationResponse(next);
    if (!changed(selectLocationResponse) || !answer?.success) return;
    if (answer.agent_id === 0 || !answer.partner_info) return;
    const { store, state, later } = home;
    reloadAddressAndPartner(home);
    state.set({ isUnservisable: false });
    offerReferral(home, { previous, next });
    later(100, () => store.dispatch(ActionCreators.setIsPartnerChanged(false)));
    appLaunchConfig(home);
  },

  addressArrived(home, { next, changed }) {
    const answer = next.appReducer.addressDetail;
    if (!answer || !changed(({ appReducer }) => appReducer.addressDetail)) return;
    setLocationObject(home, answer);
    if (answer.error?.code === NO_SAVED_ADDRESS && !MAPS.includes(currentRouteName() ?? '')) {
      navigate('DeliveryLocationOptions', { mapProps: { isFromUpdateProfile: false } });
    }
    if (answer.after_login_action === AFTER_LOGIN_ACTION_PARTNER_ASSIGN_ACTION) {
      callAutoPartnerAssignment(home);
    }
    const isUnserved = answer.after_login_action === AFTER_LOGIN_ACTION_NO_AGENT_ACTION;
    // The same answer comes each time that Home is in front again.
    if (isUnserved && !home.toldUnserved) {
      sayUnserviceable(home, answer.unserviceable_title_pop_up, answer.unserviceable_msg_pop_up);
    }
    home.toldUnserved = isUnserved;
  },

  updateChecked({ state }, { next, changed }) {
    const answer = next.apiReducer.appUpdate;
    const updateInfo = answer?.update_info;
    if (!changed(({ apiReducer }) => apiReducer.appUpdate) || !answer?.success || !updateInfo) return;
    state.set({ updateFlag: updateInfo.flag ?? 0 });
  },

  slotsArrived(home, { previous, next, changed }) {
    const { slots } = next.appReducer;
    if (!slots || !changed(({ appReducer }) => appReducer.slots)) return;
    const { store, state, reloadDetailsOnSlots } = home;
    if (!slots[0]?.id && previous.appReducer.isLoading) store.dispatch(ActionCreators.hideProgressBar());
    if (!state.now.isInFocus) return;
    getCouponData(home, slots);
    // Also without a slot: the partner tells whether anybody delivers there at all.
    const accessToken = selectAccessToken(next);
    if (!accessToken || !reloadDetailsOnSlots) return;
    reloadAddressAndPartner(home);
    store.dispatch(ActionCreators.drawerDataRequest(accessToken));
  },

  /** Requests and reports say whose area the customer lives in. */
  partnerHasZone(_, { next }) {
    const { zone_id, zone_polygon_id } = next.appReducer.agentDetail?.agent_info ?? {};
    const { userData } = UserDataHolder;
    if (zone_id) userData.zone_id = zone_id;
    if (zone_polygon_id) userData.zone_polygon_id = zone_polygon_id;
  },

  /** The sign-in has saved the first one. */
  userChanged(_, { next, changed }) {
    const id = selectUser(next)?.user_context?.user_id;
    const saved = UserDataHolder.savedUserdIdInPrefs;
    if (!changed(selectUser) || !id || !saved || saved === String(id)) return;
    UtilityManager.saveUserID(String(id), saveuserIdCallback);
  },

  orderCancelled({ store }, { next, changed }) {
    const { cancelOrder } = next.orderReducer;
    if (cancelOrder && changed(({ orderReducer }) => orderReducer.cancelOrder)) {
      store.dispatch(ActionCreators.shouldRefreshFeed());
    }
  },

  /** Carts of older versions were stored without the sum that counts the reward. */
  cartIsOld({ store }, { next }) {
    const { cart, rewardBalanceUsed } = next.appReducer;
    if (!isRewardValuePending || !cart.cartValue || cart.cartValueWithReward) return;
    isRewardValuePending = false;
    store.dispatch(ActionCreators.updateCartItems(withRewardSums(cart, rewardBalanceUsed)));
  },

  /** A guest who signs in has filled the cart before anybody knew of the reward money. */
  rewardsCame({ store, state }, { next, changed }) {
    const { cart, walletDetail } = next.appReducer;
    if (!state.now.isInFocus || !cart.cartItems || !walletDetail || !changed(selectRewardBalance)) return;
    replaceCart(store, cart.cartItems, cart.flashDealItems);
  },

  /** While the popup says that the reward wallet ran short, nothing explains a reward price. */
  rewardIsExplained(home, { previous, next, changed }) {
    if (isIos || !next.localReducer.rewardItemData) return;
    if (!changed(({ localReducer }) => localReducer.rewardItemData)) return;
    const isShort = previous.localReducer.canShowInsufficientRewardModal;
    const { isInFocus, canShowInsufficientRewardModal } = home.state.now;
    if (isShort && isInFocus && canShowInsufficientRewardModal) closeRewardModal(home.store);
  },

  membershipBought({ store, state }, { next, changed }) {
    const selectCelebration = ({ localReducer }: RootState) => localReducer.showMembershipSuccessModal;
    if (!changed(selectCelebration) || !selectCelebration(next)) return;
    state.set({ showMembershipSuccess: true });
    // Home may be gone by then, and the next one would celebrate again.
    setTimeout(() => {
      state.set({ showMembershipSuccess: false });
      store.dispatch(ActionCreators.setShowMembershipSuccess(0));
    }, 4000);
  },
};

/** Once in a run is enough: a cart that is paid with reward money alone has the same look. */
let isRewardValuePending = true;

const selectLocationResponse = ({ appReducer }: RootState) => appReducer.locationResponse;

function sayUnserviceable({ state }: HomeVisit, title?: string, message?: string): void {
  state.set({
    isUnservisable: true,
    unservicableTitle: title ?? null,
    unservicableMsg: message ?? null,
    isReferralShow: false,
  });
}

/** Somebody new, with a place to deliver to, is asked for a referral code. */
function offerReferral(
  { state, later }: HomeVisit,
  { previous, next }: Pick<Step, 'previous' | 'next'>,
): void {
  const user = selectUser(next);
  const isEligible = Boolean(
    user?.is_new &&
      user.referral_flow &&
      selectUserLocation(previous) &&
      previous.appReducer.canShowReferralModal,
  );
  later(100, () => state.set({ isReferralShow: isEligible, ...(isEligible && { showWalkthrough: true }) }));
}

function reportSignIn(user: UserTokenResult['user_context']): void {
  reportEvent('LogIn', {
    screen: 'Home',
    isNew: false,
    existingUser: true,
    consumerId: user?.consumer_id,
    partnerCode: user?.agent_id,
    timeStamp: getTimeStamp(),
    os_version: '',
    appVersion: getVersionName(),
  });
}

/**
 * Runs the reactions at every change of the store; returns the way to stop. What a reaction changes belongs to the next
 * step, and each step begins where the last one has looked: or the same change would be met for ever.
 */
export function followStore(home: HomeVisit): () => void {
  let previous = home.store.getState();
  let isRunning = false;
  return home.store.subscribe(() => {
    if (isRunning) return;
    isRunning = true;
    try {
      for (let next = home.store.getState(); next !== previous; next = home.store.getState()) {
        const step = stepBetween(previous, next);
        previous = next;
        for (const react of Object.values(reactions)) react(home, step);
      }
    } finally {
      isRunning = false;
    }
  });
}

function stepBetween(previous: RootState, next: RootState): Step {
  return { previous, next, changed: (select) => select(previous) !== select(next) };
}
