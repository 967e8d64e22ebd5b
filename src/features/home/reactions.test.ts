import { beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { currentRouteName } from '@/core/navigation';
import type { UserTokenResult } from '@/core/records/session';
import { session } from '@/core/state/session';
import { ActionCreators as make, type RootState, type Store } from '@/store';
import { loadOperations } from '@/store/RequestWorkers';
import { newStore } from '@/testing/app';
import { createHome, type Home } from './createHome';
import type { HomeState } from './homeState';
import { followStore, reactions, stepBetween } from './reactions';

vi.mock('@/core/navigation', async (original) => ({
  ...(await original<typeof import('@/core/navigation')>()),
  currentRouteName: vi.fn(),
  navigate: vi.fn((screen) => did.push(`open ${screen}`)),
  replaceScreen: vi.fn((screen) => did.push(`replace by ${screen}`)),
}));

/** What Home did, in order: types of store actions, paths of requests, screens. */
let did: string[];
let store: Store;

beforeAll(loadOperations);
beforeEach(async () => {
  vi.useFakeTimers();
  did = [];
  vi.stubGlobal('fetch', async (url: string) => {
    const path = url.split('/api/')[1];
    if (path) did.push(`ask ${path.split('?')[0]}`);
    return new Response('{}');
  });
  session.loginToHomeNav = { isGuest: true, isFromLogin: false };
  store = await newStore();
});

type Changes = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

function changed(state: RootState, changes: Changes): RootState {
  const slices = Object.entries(changes) as [keyof RootState, object][];
  return {
    ...state,
    ...Object.fromEntries(slices.map(([name, fields]) => [name, { ...state[name], ...fields }])),
  };
}

/** One reaction between two states; the store only listens. */
function react(reaction: string, before: Changes, after: Changes, known: Partial<HomeState> = {}): Home {
  const previous = changed(store.getState(), before);
  const next = changed(previous, after);
  const dispatch = ((action: { type: string }) => did.push(action.type)) as unknown as Store['dispatch'];
  const home = createHome({ ...store, getState: () => next, dispatch });
  home.state.set(known);
  reactions[reaction]?.(home, stepBetween(previous, next));
  vi.advanceTimersByTime(100);
  return home;
}

const asha: UserTokenResult = { access_token: 't', user_context: { consumer_id: 41, user_id: 7 } };
const newcomer = { ...asha, is_new: true, referral_flow: true };
const served = { success: true, agent_id: 3, partner_info: { shop_name: 'Asha Stores' } };
const addressAndPartner = ['FETCH_ADDRESS_DETAIL_REQUEST', 'FETCH_AGENT_DETAIL_REQUEST'];
const home = { latitude: 12.9, longitude: 77.6, placeId: 'a' };

test.each<
  [reaction: string, what: string, before: Changes, after: Changes, did: string[], Partial<HomeState>?]
>([
  [
    'networkIsBack',
    'back',
    { appReducer: { userTokenResult: asha }, localReducer: { isInternetRechable: false } },
    { localReducer: { isInternetRechable: true } },
    ['FETCH_SLOT_REQUEST'],
  ],
  [
    'networkIsBack',
    'gone',
    { appReducer: { userTokenResult: asha } },
    { localReducer: { isInternetRechable: false } },
    [],
  ],

  ['cartHasNoId', 'customer', {}, { appReducer: { userTokenResult: asha } }, ['UPDATE_CART_ID']],
  ['cartHasNoId', 'has one', { appReducer: { cartId: '1' } }, { appReducer: { userTokenResult: asha } }, []],
  ['cartHasNoId', 'guest', {}, {}, []],

  ['placeMoved', 'guest', {}, { appReducer: { userLocation: home } }, ['SHOULD_REFRESH_FEED']],
  [
    'placeMoved',
    'customer without a cart',
    { appReducer: { userTokenResult: asha } },
    { appReducer: { userLocation: home } },
    ['SHOULD_REFRESH_FEED'],
  ],
  [
    'placeMoved',
    'same place again',
    { appReducer: { userTokenResult: asha, userLocation: home } },
    { appReducer: { userLocation: { ...home } } },
    [],
  ],
  [
    'placeMoved',
    'other prices there',
    {},
    { appReducer: { userTokenResult: asha, locationResponse: { ...served, can_clear_cart: true } } },
    ['SHOULD_REFRESH_FEED', 'CLEAR_CART'],
  ],
  [
    'placeMoved',
    'a guest with a new cart moves on',
    { appReducer: { locationResponse: { ...served, can_clear_cart: true } } },
    { appReducer: { userLocation: home } },
    ['SHOULD_REFRESH_FEED'],
  ],
  [
    'placeMoved',
    'refused',
    {},
    { appReducer: { userTokenResult: asha, locationResponse: { success: false } } },
    [],
  ],

  [
    'signedIn',
    'with a cart',
    { appReducer: { cartId: '1' } },
    { appReducer: { userTokenResult: asha } },
    [
      'ask myorders/consumer/cart/order/confirm/v1/',
      'FETCH_SLOT_REQUEST',
      'SET_DRAWER_REQUEST',
      'ask cons/consumer/applaunchconfig/kelvoapp/v1/',
      'ask myorders/consumer/total/order/rating/v3',
    ],
  ],
  ['signedIn', 'refused', {}, { appReducer: { userTokenResult: { success: false } as UserTokenResult } }, []],

  [
    'signedOut',
    'with half a place',
    { appReducer: { userTokenResult: asha, userLocation: { latitude: 12.9, longitude: 0 } } },
    { appReducer: { userTokenResult: null } },
    ['SET_USER_LOCATION'],
  ],
  [
    'signedOut',
    'with a place',
    { appReducer: { userTokenResult: asha, userLocation: home } },
    { appReducer: { userTokenResult: null } },
    [],
  ],

  [
    'nobodyDelivers',
    'there',
    { appReducer: { userTokenResult: asha } },
    {
      appReducer: {
        locationResponse: { success: false, agent_id: 0, error_title: 'Not yet', error_msg: 'Soon' },
      },
    },
    addressAndPartner,
    { isUnservisable: true, unservicableTitle: 'Not yet', unservicableMsg: 'Soon' },
  ],
  [
    'nobodyDelivers',
    'lost answer',
    {},
    { appReducer: { locationResponse: {} } },
    [],
    { isUnservisable: false },
  ],

  [
    'partnerFound',
    'for a newcomer',
    { appReducer: { userTokenResult: newcomer, userLocation: home } },
    { appReducer: { locationResponse: served } },
    [...addressAndPartner, 'ask cons/consumer/applaunchconfig/kelvoapp/v1/', 'IS_PARTNER_CHANGED'],
    { isReferralShow: true, showWalkthrough: true },
  ],
  [
    'partnerFound',
    'for a newcomer who had no place',
    { appReducer: { userTokenResult: newcomer } },
    { appReducer: { locationResponse: served } },
    [...addressAndPartner, 'ask cons/consumer/applaunchconfig/kelvoapp/v1/', 'IS_PARTNER_CHANGED'],
    { isReferralShow: false },
  ],

  [
    'addressArrived',
    'served',
    {},
    { appReducer: { addressDetail: { success: true, address: {} } } },
    ['SET_USER_LOCATION'],
  ],
  [
    'addressArrived',
    'none saved',
    {},
    { appReducer: { addressDetail: { success: false, error: { code: 4090 } } } },
    ['SET_USER_LOCATION', 'open DeliveryLocationOptions'],
  ],
  [
    'addressArrived',
    'refused for another reason',
    {},
    { appReducer: { addressDetail: { success: false, error: { code: 5 } } } },
    [],
  ],
  [
    'addressArrived',
    'a partner can be had',
    {},
    { appReducer: { addressDetail: { success: true, address: {}, after_login_action: 2 } } },
    ['SET_USER_LOCATION', 'ask cons/registration/partner/assign/v2/'],
  ],
  [
    'addressArrived',
    'nobody delivers',
    {},
    {
      appReducer: {
        addressDetail: {
          success: true,
          address: {},
          after_login_action: 3,
          unserviceable_title_pop_up: 'Sorry',
        },
      },
    },
    ['SET_USER_LOCATION'],
    { isUnservisable: true, unservicableTitle: 'Sorry' },
  ],

  [
    'updateChecked',
    'forced',
    {},
    { apiReducer: { appUpdate: { success: true, update_info: { flag: 2 } } } },
    [],
    { updateFlag: 2 },
  ],
  [
    'updateChecked',
    'offered',
    {},
    { apiReducer: { appUpdate: { success: true, update_info: { flag: 1 } } } },
    [],
    { updateFlag: 1 },
  ],

  [
    'slotsArrived',
    'new ones',
    { appReducer: { userTokenResult: asha } },
    { appReducer: { slots: [{ id: 270102 }] } },
    ['FETCH_AOV_COUPON_DATA', ...addressAndPartner, 'SET_DRAWER_REQUEST'],
  ],
  [
    'slotsArrived',
    'none to be had',
    { appReducer: { userTokenResult: asha, isLoading: true } },
    { appReducer: { slots: [] } },
    ['HIDE_PROGRESS_BAR', ...addressAndPartner, 'SET_DRAWER_REQUEST'],
  ],

  ['orderCancelled', '', {}, { orderReducer: { cancelOrder: true } }, ['SHOULD_REFRESH_FEED']],
])('%s: %s', (reaction, _, before, after, expected, state = {}) => {
  const { state: known } = react(reaction, before, after);
  expect(did).toEqual(expected);
  expect(known.now).toMatchObject(state);
});

test('whoever chooses a place on the map already is left there', () => {
  vi.mocked(currentRouteName).mockReturnValueOnce('GoogleMapComponent');
  react('addressArrived', {}, { appReducer: { addressDetail: { success: false, error: { code: 4090 } } } });
  expect(did).toEqual(['SET_USER_LOCATION']);
});

test.each([
  ['waits while the popup says that the wallet is short', true, ['SET_REWARD_ITEM_DATA']],
  ['is explained once that is closed', false, []],
])('a reward price %s', (_, canShowInsufficientRewardModal, expected) => {
  const wallet = { localReducer: { canShowInsufficientRewardModal: true } };
  const tapped = { localReducer: { rewardItemData: { id: 1, prod_id: 1, name: '', price: 1 } } };
  react('rewardIsExplained', wallet, tapped, { canShowInsufficientRewardModal });
  expect(did).toEqual(expected);
});

/** Home follows the real store, which really asks. */
function follow(): Home {
  const home = createHome(store);
  followStore(home);
  return home;
}
const times = (request: string) => did.filter((done) => done === `ask ${request}`).length;

test('a change is met once, however much changes after it', () => {
  store.dispatch(make.setUserContext(asha));
  follow();
  store.dispatch(make.setSlotWhenChanged([{ id: 270102 }]));
  expect(times('kelvocoupons/aov/applicable_coupon/v2/')).toBe(1);
  store.dispatch(make.setReferralCode('A'));
  store.dispatch(make.setReferralCode('B'));
  expect(times('kelvocoupons/aov/applicable_coupon/v2/')).toBe(1);
});

test('a guest is sent to the sign-in once, and not at all after choosing to look around', () => {
  follow();
  store.dispatch(make.setReferralCode('A'));
  expect(did).toEqual([]);
  session.loginToHomeNav.isGuest = false;
  store.dispatch(make.setReferralCode('B'));
  store.dispatch(make.setReferralCode('C'));
  expect(did.filter((done) => done === 'replace by NewLogin')).toHaveLength(1);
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
