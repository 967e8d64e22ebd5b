import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test } from 'vitest';
import { session } from '@/core/state/session';
import { ActionCreators as make } from './ActionCreators';
import { frozen } from './frozen';
import { rootReducer } from './rootReducer';
import { forgetSearches } from './sessionEnd';
import type { StoreAction } from './slice';

const expired = { success: false, error: { status_code: 401 } };
const expiry = { message: 'Your session expired, please login again!', error: true };
const user = { access_token: 'secret', user_id: 4 };
const place = { latitude: 18.5, longitude: 73.8, name: 'Asha', flat_no: '12', block: 'B', consumerId: 4 };
const samePlace = { ...place, name: null, flat_no: null, block: null, consumerId: null };
// The next customer neither pays this one's packaging nor misses a coupon.
const nothingChosen = { packageCharge: null, referralCouponRemoved: false };
/** The next customer on this phone sees none of it. */
const nothingOfUser = {
  userTokenResult: null,
  cartId: null,
  userLocation: samePlace,
  addressDetail: null,
  agentDetail: null,
  slots: null,
  walletDetail: null,
  aovCouponData: null,
  drawerData: null,
  notificationData: [],
  expireNotificationData: [],
};

function signedIn() {
  const store = createStore(frozen(rootReducer), applyMiddleware(forgetSearches));
  const actions: StoreAction[] = [
    make.setUserContext(user),
    make.updateCartItems({ cartItems: {}, cartValue: 80 }),
    make.updateCartId('4-1'),
    make.updateRewardBalance(10),
    make.setUserLocation(place),
    make.canShowReferral(false),
    make.setSlotWhenChanged([{ id: 7 }]),
    make.setFeedData({ feedData: [{ widget_tag: 'a' } as never], page: 1 }),
    make.savePackageCharge(12),
    make.setShowInsufficientRewardModal(true),
    make.setReferralCouponRemoved(true),
    make.enterAmount('500'),
    make.setNotificationList([{ title: 'Your order is on its way' } as never]),
    make.setExpireNotificationList([{ title: 'Your coupon' } as never]),
    make.setCartValidation({ success: true, data: { coupon_response: { success: true } } as never }),
    { type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: { success: true, address: place } },
    { type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id: 3 } } },
    { type: 'SET_DRAWER_SUCCESS', result: { success: true } },
    { type: 'SET_AOV_COUPON_DATA', result: { success: true, data: {} as never } },
    { type: 'FETCH_WALLET_DETAIL_SUCCESS', result: { balance: 9, bonus_balance: 0, sodexo_balance: 0 } },
    { type: 'FETCH_SECTORS_SUCCESS', result: { success: true } },
    { type: 'FETCH_ORDER_DETAILS_SUCCESS', result: { success: true } },
    { type: 'FETCH_PAYMENT_STATUS_SUCCESS', result: { success: true } },
  ];
  actions.forEach(store.dispatch);
  return store;
}

beforeEach(() => {
  session.recentSearchArr = [1, 2];
});

test('an expired session takes the user and the cart, and says so once', () => {
  const store = signedIn();
  store.dispatch({ type: 'FETCH_PLACE_ORDER_SUCCESS', result: expired });

  const state = store.getState();
  expect(state).toMatchObject({
    appReducer: {
      ...nothingOfUser,
      rewardBalanceUsed: 0,
      canShowReferralModal: true,
      snackBar: expiry,
    },
    checkoutReducer: {
      confirmCheckout: null,
      coupon: null,
      walletRes: null,
      snackBar: null,
      amountEnetered: '500',
    },
    orderReducer: { orderDetails: null, areas: { success: true }, snackBar: null },
    localReducer: { ...nothingChosen, canShowInsufficientRewardModal: false },
    apiReducer: { snackBar: expiry },
    feedReducer: { feedData: [{ widget_tag: 'a' }] },
  });
  expect(state.appReducer.cart).toEqual({});
  expect(session.recentSearchArr).toEqual([]);

  store.dispatch(make.hideSnackBar());
  store.dispatch({ type: 'SET_DRAWER_SUCCESS', result: expired });
  expect(store.getState().appReducer.snackBar).toEqual(expiry);

  // Sent in the same moment as the one that was refused first.
  store.dispatch({ type: 'FETCH_SLOT_SUCCESS', result: expired, isLate: true });
  expect(store.getState().appReducer.slots).toBeNull();
});

test.each<[string, StoreAction]>([
  ['the status as text', { type: 'FETCH_SECTORS_SUCCESS', result: refusal('401') }],
  ['another status', { type: 'FETCH_SECTORS_SUCCESS', result: refusal(403) }],
  ['no `success`', { type: 'FETCH_SECTORS_SUCCESS', result: { error: { status_code: 401 } } }],
  ['a lost answer', { type: 'FETCH_SECTORS_SUCCESS', result: {} }],
  ['an answer that a screen hands in', make.saveUserLocResponse(expired)],
  ['a refused code of a second sign-in', { type: 'FETCH_OTP_ERROR', error: expired }],
])('a session outlives %s', (_, action) => {
  const store = signedIn();
  store.dispatch(action);
  expect(store.getState().appReducer.userTokenResult).toBe(user);
  expect(session.recentSearchArr).toEqual([1, 2]);
});

function refusal(status_code: unknown) {
  return { success: false, error: { status_code: status_code as number } };
}

test('a refused sign-in shows its own message, whatever its status', () => {
  const store = signedIn();
  store.dispatch({ type: 'FETCH_TOKEN_ERROR', error: expired });
  expect(store.getState().appReducer).toMatchObject({ userTokenResult: expired, snackBar: null });
});

test('what comes after the session isn’t kept for the next customer', () => {
  const store = signedIn();
  store.dispatch(make.logoutResult());
  const late: StoreAction[] = [
    { type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: { success: true, address: place }, isLate: true },
    { type: 'FETCH_AGENT_DETAIL_SUCCESS', result: { agent_info: { id: 3 } }, isLate: true },
    { type: 'SET_DRAWER_SUCCESS', result: { success: true }, isLate: true },
    {
      type: 'FETCH_WALLET_DETAIL_SUCCESS',
      result: { balance: 9, bonus_balance: 0, sodexo_balance: 0 },
      isLate: true,
    },
  ];
  for (const answer of late) store.dispatch(answer);
  expect(store.getState().appReducer).toMatchObject(nothingOfUser);
});

test('signing out takes all that is the customer’s, without a message', () => {
  const store = signedIn();
  store.dispatch(make.showSnackBar({ message: 'Bye' }));
  store.dispatch(make.logoutResult());

  expect(store.getState()).toMatchObject({
    appReducer: {
      ...nothingOfUser,
      snackBar: null,
      // The screen that signs out sees to these.
      rewardBalanceUsed: 10,
      canShowReferralModal: false,
    },
    checkoutReducer: { coupon: null, walletRes: null },
    orderReducer: { areas: null },
    localReducer: nothingChosen,
    apiReducer: { snackBar: { message: 'Bye' } },
    feedReducer: { feedData: [{ widget_tag: 'a' }] },
  });
  expect(session.recentSearchArr).toEqual([]);
});

test('without a place, signing out leaves a record of just the four fields', () => {
  const store = createStore(rootReducer);
  store.dispatch(make.logoutResult());
  expect(store.getState().appReducer.userLocation).toEqual({
    name: null,
    flat_no: null,
    block: null,
    consumerId: null,
  });
});
