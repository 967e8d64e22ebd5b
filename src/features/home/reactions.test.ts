import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { ApiEndpoints as ask } from '@/core/api/ApiEndpoints';
import { currentRouteName, navigate, replaceScreen } from '@/core/navigation';
import type { UserTokenResult } from '@/core/records/session';
import { session } from '@/core/state/session';
import { ActionCreators as make, type Store, selectCartLines } from '@/store';
import { loadOperations } from '@/store/RequestWorkers';
import { newStore } from '@/testing/app';
import { createHomeVisit, type HomeVisit } from './HomeVisit';
import { followStore } from './reactions';

vi.mock('@/core/navigation', async (original) => ({
  ...(await original<typeof import('@/core/navigation')>()),
  currentRouteName: vi.fn(),
  navigate: vi.fn(),
  replaceScreen: vi.fn(),
}));

/** Paths of the requests that were sent. */
let asked: string[];
let store: Store;

beforeAll(loadOperations);
beforeEach(async () => {
  vi.clearAllMocks();
  vi.useFakeTimers();
  asked = [];
  vi.stubGlobal('fetch', async (url: string) => {
    const path = url.split('/api/')[1];
    if (path) asked.push(path.split('?')[0]!);
    return new Response('{}');
  });
  session.loginToHomeNav = { isGuest: true, isFromLogin: false };
  store = await newStore();
});

/** Home follows the real store, which really asks. */
function follow(): HomeVisit {
  const home = createHomeVisit(store);
  followStore(home);
  return home;
}

type Action = Parameters<Store['dispatch']>[0];

const asha: UserTokenResult = { access_token: 't', user_context: { consumer_id: 41, user_id: 7 } };
const signIn = make.setUserContext(asha);
const signInNew = make.setUserContext({ ...asha, is_new: true, referral_flow: true });
const place = { latitude: 12.9, longitude: 77.6, placeId: 'a' };
const moveIn = make.setUserLocation(place);
const served = { success: true, agent_id: 3, partner_info: { shop_name: 'Asha Stores' } };
const otherPrices = make.saveUserLocResponse({ ...served, can_clear_cart: true });
const fill = make.updateCartItems({
  cartItems: { 1: { item: { id: 1, prod_id: 1, name: 'Okra', price: 9 }, qty: 1 } },
});
const addressIs = (result: object): Action => ({ type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result });
const network = (isBack: boolean) =>
  make.shouldRefreshFeed({ shouldRefreshFeed: isBack, isFromNetInfo: isBack });
const noAddress = addressIs({ success: false, error: { code: 4090 } });
const updateIs = (flag: number): Action => ({
  type: 'APP_VERSION_SUCCESS',
  result: { success: true, update_info: { flag } },
});

const {
  feedApiEndPoint: feed,
  fetchSlotEndPoint: slot,
  drawerDataApi: menu,
  appLaunchConfigEP: config,
} = ask;
const addressAndPartner = [ask.fetchAddressDetailEP, ask.fetchAgentDetailEP];

// What was before Home opened, what happens then, what is asked for (at least this, or nothing), and what is left.
test.each<[what: string, before: Action[], then: Action, asks: string[], left?: object]>([
  // The answer to a new address may have been lost with it.
  [
    'the connection is back',
    [signIn, make.setSlotWhenChanged([{ id: 270102 }])],
    network(true),
    [feed, slot],
  ],
  ['the connection is gone', [signIn], network(false), []],

  ["a customer's cart gets a number", [], signIn, [slot], { cartId: expect.any(String) }],
  ['and keeps it', [make.updateCartId('1')], signIn, [slot], { cartId: '1' }],
  ["a guest's has none", [], make.setReferralCode('A'), [], { cartId: null }],

  ['a guest moves', [], moveIn, [feed]],
  ['a customer without a cart moves', [signIn], moveIn, [feed]],
  ['a customer stays', [signIn, moveIn], make.setUserLocation({ ...place }), []],
  ['there are other prices', [signIn, fill], otherPrices, [feed], { lines: 0 }],
  ['a guest moves on with a new cart', [otherPrices, fill], moveIn, [feed], { lines: 1 }],
  ['a place is refused', [signIn, fill], make.saveUserLocResponse({ success: false }), [], { lines: 1 }],

  [
    'a customer with a cart signs in',
    [make.updateCartId('1')],
    signIn,
    [ask.clearCartEP, slot, menu, config, ask.orderRating],
  ],
  ['a sign-in is refused', [], make.setUserContext({ success: false } as UserTokenResult), []],
  [
    'whoever signs out with half a place has none',
    [signIn, make.setUserLocation({ latitude: 12.9, longitude: 0 })],
    make.logoutResult(),
    [feed],
    { userLocation: null },
  ],
  ['a whole one stays', [signIn, moveIn], make.logoutResult(), [feed], { userLocation: place }],

  [
    'nobody delivers there',
    [signIn],
    make.saveUserLocResponse({ success: false, agent_id: 0, error_title: 'Not yet', error_msg: 'Soon' }),
    addressAndPartner,
    { isUnservisable: true, unservicableTitle: 'Not yet', unservicableMsg: 'Soon' },
  ],
  ['the answer is lost', [signIn], make.saveUserLocResponse({}), [], { isUnservisable: false }],
  [
    'a newcomer has a partner',
    [signInNew, moveIn, make.setIsPartnerChanged(true)],
    make.saveUserLocResponse(served),
    [...addressAndPartner, config],
    { isReferralShow: true, showWalkthrough: true, isPartnerChanged: false },
  ],
  [
    'a newcomer who had no place',
    [signInNew],
    make.saveUserLocResponse(served),
    [...addressAndPartner, config],
    { isReferralShow: false },
  ],

  [
    'the address comes, with a warning',
    [signIn],
    addressIs({ success: true, address: place, error: { code: 5 } }),
    [],
    { userLocation: { latitude: 12.9 }, opened: [] },
  ],
  [
    'none is saved',
    [signIn, moveIn],
    noAddress,
    [],
    { userLocation: null, opened: ['DeliveryLocationOptions'] },
  ],
  [
    'the address is refused',
    [signIn, moveIn],
    addressIs({ success: false, error: { code: 5 } }),
    [],
    { userLocation: place, opened: [] },
  ],
  [
    'a partner can be had',
    [signIn],
    addressIs({ success: true, address: {}, after_login_action: 2 }),
    [ask.autoPartnerAssignmentEndPoint],
    { isUnservisable: false },
  ],
  [
    'nobody delivers to the address',
    [signIn],
    addressIs({ success: true, address: {}, after_login_action: 3, unserviceable_title_pop_up: 'Sorry' }),
    [],
    { isUnservisable: true, unservicableTitle: 'Sorry' },
  ],

  ['an update is forced', [], updateIs(2), [], { updateFlag: 2 }],
  ['an update is offered', [], updateIs(1), [], { updateFlag: 1 }],

  [
    'new slots come',
    [signIn],
    make.setSlotWhenChanged([{ id: 270102 }]),
    [ask.fetchAovCouponEndPoint, ...addressAndPartner, menu],
  ],
  [
    'there is no slot',
    [signIn, make.showProgressBar()],
    make.setSlotWhenChanged([]),
    [...addressAndPartner, menu],
    { isLoading: false },
  ],
  ['an order is cancelled', [], { type: 'CANCEL_ORDER_SUCCESS', result: { success: true } }, [feed]],
])('%s', (_, before, then, asks, left = {}) => {
  for (const action of before) store.dispatch(action);
  const home = follow();
  store.dispatch(then);
  vi.advanceTimersByTime(100);
  expect(asked).toEqual(asks.length > 0 ? expect.arrayContaining(asks) : []);
  expect({
    ...home.state.now,
    ...store.getState().appReducer,
    lines: Object.keys(selectCartLines(store.getState())).length,
    opened: vi.mocked(navigate).mock.calls.map(([screen]) => screen),
  }).toMatchObject(left);
});

test('whoever chooses a place on the map already is left there', () => {
  vi.mocked(currentRouteName).mockReturnValue('GoogleMapComponent');
  follow();
  store.dispatch(noAddress);
  expect(navigate).not.toHaveBeenCalled();
  vi.mocked(currentRouteName).mockReset();
});

test('a reward price waits while the popup says that the wallet is short, and is explained once that is closed', () => {
  const item = { id: 1, prod_id: 1, name: 'Okra', price: 9 };
  store.dispatch(make.setShowInsufficientRewardModal(true));
  const home = follow();
  store.dispatch(make.setRewardItemData(item));
  expect(store.getState().localReducer.rewardItemData).toBeNull();
  // Other screens don't show that popup.
  home.state.set({ isInFocus: false });
  store.dispatch(make.setRewardItemData(item));
  expect(store.getState().localReducer.rewardItemData).toBe(item);
  store.dispatch(make.setRewardItemData(null));
  home.state.set({ isInFocus: true, canShowInsufficientRewardModal: false });
  store.dispatch(make.setRewardItemData(item));
  expect(store.getState().localReducer.rewardItemData).toBe(item);
});

const times = (request: string) => asked.filter((path) => path === request).length;

test('a change is met once, however much changes after it', () => {
  store.dispatch(make.setUserContext(asha));
  follow();
  store.dispatch(make.setSlotWhenChanged([{ id: 270102 }]));
  expect(times(ask.fetchAovCouponEndPoint)).toBe(1);
  store.dispatch(make.setReferralCode('A'));
  store.dispatch(make.setReferralCode('B'));
  expect(times(ask.fetchAovCouponEndPoint)).toBe(1);
});

test('a guest is sent to the sign-in once, and not at all after choosing to look around', () => {
  follow();
  store.dispatch(make.setReferralCode('A'));
  expect(replaceScreen).not.toHaveBeenCalled();
  session.loginToHomeNav.isGuest = false;
  store.dispatch(make.setReferralCode('B'));
  store.dispatch(make.setReferralCode('C'));
  expect(replaceScreen).toHaveBeenCalledExactlyOnceWith('NewLogin');
});

test('the sums of a cart that an older version has stored are reckoned once', () => {
  follow();
  const line = { item: { id: 1, prod_id: 1, name: 'Okra', price: 60, reward_price: 50 }, qty: 2 };
  store.dispatch(make.updateRewardBalance(20));
  store.dispatch(make.updateCartItems({ cartItems: { 1: line }, cartValue: 120 }));
  expect(store.getState().appReducer.cart).toMatchObject({ cartValue: 120, cartValueWithReward: 100 });
  // From now on nothing but the reward wallet can have brought it to 0.
  store.dispatch(make.updateCartItems({ cartItems: { 1: line }, cartValue: 120, cartValueWithReward: 0 }));
  expect(store.getState().appReducer.cart.cartValueWithReward).toBe(0);
});

test('a cart that a guest has filled uses the reward money as soon as it is known', () => {
  follow();
  const item = { id: 1, prod_id: 1, name: 'Okra', price: 60, reward_price_diff: 10 };
  store.dispatch(
    make.updateCartItems({ cartItems: { 1: { item, qty: 2 } }, cartValue: 120, cartValueWithReward: 120 }),
  );
  store.dispatch({
    type: 'FETCH_WALLET_DETAIL_SUCCESS',
    result: { balance: 0, bonus_balance: 15, sodexo_balance: 0 },
  });
  const { cart, rewardBalanceUsed } = store.getState().appReducer;
  expect([cart.cartValue, cart.cartValueWithReward, rewardBalanceUsed]).toEqual([120, 105, 15]);
});

test('a new membership is celebrated for four seconds, also when Home closes meanwhile', () => {
  const home = follow();
  store.dispatch(make.setShowMembershipSuccess(1));
  expect(home.state.now.showMembershipSuccess).toBe(true);
  home.close();
  vi.advanceTimersByTime(4000);
  expect([
    home.state.now.showMembershipSuccess,
    store.getState().localReducer.showMembershipSuccessModal,
  ]).toEqual([false, 0]);
});
