import { expect, test } from 'vitest';
import type { DeliverySlot } from '@/core/records/cart';
import type { FeedWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators as make } from './ActionCreators';
import { frozen } from './frozen';
import { type RootState, rootReducer } from './rootReducer';
import type { StoreAction } from './slice';

const reduce = frozen(rootReducer);
const after = (actions: StoreAction[], state?: RootState) =>
  actions.reduce<RootState>(reduce, state ?? reduce(undefined, make.drawerDataRequest(null)));

const tomato: ProductItem = { id: 1, prod_id: 1, name: 'Tomato', price: 40 };
const lines = { 1: { item: tomato, qty: 2 } };
const morning: DeliverySlot = { id: 7 };
const evening: DeliverySlot = { id: 8 };
const [first, second, third] = ['a', 'b', 'c'].map((widget_tag) => ({ widget_tag }) as FeedWidget);
const commonError = { message: 'Ohh! Something went wrong.', error: true };
const refused = { success: false, error: { message: 'No' } };

type Changes = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

test.each<[string, StoreAction[], Changes]>([
  [
    'a cart replaces the old one whole, with sums that are left out as 0',
    [
      make.updateCartItems({ cartItems: lines, cartValueWithReward: 70, flashDealItems: [lines[1]] }),
      make.updateCartItems({ cartItems: lines, cartValue: 80 }),
    ],
    {
      appReducer: {
        cart: {
          cartItems: lines,
          cartValue: 80,
          cartValueWithReward: 0,
          cartValueWithRewardT1: 0,
          flashDealItems: undefined,
          referralRemovedItem: [],
        },
      },
    },
  ],
  [
    'clearing the cart leaves the reward money that screens reckon',
    [
      make.updateRewardBalance(15),
      make.setDailyMembershipQuantityAvailed(500),
      make.updateCartItemsWithSlot({ cartItems: lines, referralRemovedItem: [tomato], slots: [morning] }),
      make.clearCart(),
    ],
    { appReducer: { cart: {}, dailyMembershipQuantityAvailed: 0, rewardBalanceUsed: 15, slots: [morning] } },
  ],
  [
    'a refused menu leaves the old one',
    [
      { type: 'SET_DRAWER_SUCCESS', result: { success: true, consumer_info: { id: 5 } } },
      { type: 'SET_DRAWER_SUCCESS', result: refused },
    ],
    { appReducer: { drawerData: { success: true, consumer_info: { id: 5 } } } },
  ],
  [
    'a refused sign-in is kept for its message, without a toast',
    [
      make.fetchUserTokenRequest({ phone: '9', otp: '1', referral_code: '' }),
      { type: 'FETCH_TOKEN_ERROR', error: refused },
    ],
    { appReducer: { userTokenResult: refused, isLoading: false, snackBar: null } },
  ],
  [
    'videos are added, and replaced after some were deleted',
    [
      make.setVdoCacheDetails({ data: [{ videoFileName: 'a' }, { videoFileName: 'b' }] as never }),
      make.setVdoCacheDetails({ data: [{ videoFileName: 'c' }] as never, isFromdel: true }),
      make.setVdoCacheDetails({ data: [{ videoFileName: 'd' }] as never }),
    ],
    { appReducer: { videoDetails: [{ videoFileName: 'c' }, { videoFileName: 'd' }] as never } },
  ],
  [
    'a toast lies in two slices, and is taken from both',
    [make.showSnackBar({ message: 'Hi' }), make.showSnackBarWithIcon({ message: 'Ho' }), make.hideSnackBar()],
    {
      appReducer: { snackBar: null, snackBarWithIcon: { message: 'Ho' } },
      apiReducer: { snackBar: null, snackBarWithIcon: { message: 'Ho' } },
    },
  ],
  [
    'a refused cart brings its priced cart and coupon; only its own action drops the coupon',
    [
      make.setUseCartRespValidation({
        use_cart_resp: true,
        cart_response: { coupon_response: { success: true } } as never,
      }),
      make.clearCheckoutReducer(),
    ],
    { checkoutReducer: { coupon: { success: true } } },
  ],
  [
    'a checked cart without a coupon drops the old one',
    [
      make.setCartValidation({ success: true, data: { coupon_response: { success: true } } as never }),
      make.setCartValidation({ success: true, data: {} as never }),
    ],
    { checkoutReducer: { coupon: null } },
  ],
  [
    'a recharge code that could not be asked counts as refused',
    [{ type: 'FETCH_COUPON_ERROR', error: { message: 'Broken' } }],
    {
      checkoutReducer: {
        walletCoupon: { type: 'FETCH_COUPON_ERROR', error: { message: 'Broken' } } as never,
        snackBar: commonError,
      },
    },
  ],
  [
    'a refused cancel still tells Home that an answer has come',
    [
      make.cancelOrderRequest({ accessToken: 't', orderId: 3 }),
      { type: 'CANCEL_ORDER_SUCCESS', result: refused },
    ],
    { orderReducer: { cancelOrder: true, cancelRes: refused, isLoading: false } },
  ],
  [
    'the order page draws its own placeholders while it loads',
    [make.fetchOrderDetailsRequest({ accessToken: 't', orderId: 3 })],
    { orderReducer: { orderDetails: null, isLoading: false } },
  ],
  [
    'a later reason for a new feed forgets the earlier one',
    [
      make.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: true, isFromBackground: true }),
      make.shouldRefreshFeed(),
    ],
    { localReducer: { shouldRefreshFeed: true, isFromNetInfo: false, isFromBackground: false } },
  ],
  [
    'feed pages are appended, and page 1 starts anew',
    [
      make.setFeedData({ feedData: [first], page: 1 }),
      make.setFeedData({ feedData: [second], page: 1 }),
      make.setFeedData({ feedData: [third], page: 2 }),
    ],
    { feedReducer: { feedData: [second, third] } },
  ],
])('%s', (_, actions, changes) => {
  const state = after(actions);
  for (const slice of Object.keys(changes) as (keyof RootState)[]) {
    const named = Object.keys(changes[slice]!).map((field) => [field, Reflect.get(state[slice], field)]);
    expect(Object.fromEntries(named)).toEqual(changes[slice]);
  }
});

test('lost answers leave slots and address as they were, and end the loading', () => {
  const { slots } = after([{ type: 'FETCH_SLOT_SUCCESS', result: { success: false } }]).appReducer;
  expect(slots).toEqual([]);

  const address = { success: true, address: { city: 'Pune' } };
  const known = after([
    { type: 'FETCH_SLOT_SUCCESS', result: { success: true, data: { slots: [morning] } } },
    { type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: address },
  ]);
  // No network, a time-out, a proxy's page, a refusal.
  const refused = { success: false, error: { message: 'Please wait', code: 5 } };
  for (const lost of [{}, { message: 'Request timed out' }, '<html>' as never, refused]) {
    const { appReducer } = after(
      [
        make.fetchSlotRequest({ data: { accessToken: 't' } }),
        make.fetchAddressDetailRequest('t'),
        { type: 'FETCH_SLOT_SUCCESS', result: lost },
        { type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: lost },
      ],
      known,
    );
    expect(appReducer).toMatchObject({
      slots: [morning],
      addressDetail: address,
      isLoading: false,
      addressRequested: false,
      saveAddressCalled: true,
    });
  }

  const moved = { success: false, error: { code: 4090 } };
  const { appReducer } = after(
    [
      { type: 'FETCH_SLOT_SUCCESS', result: { success: true, data: { slots: [evening] } } },
      { type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: moved },
    ],
    known,
  );
  expect(appReducer).toMatchObject({ slots: [evening], addressDetail: moved });
});

test('while the app is developed, writing into a record of the store fails', () => {
  const { appReducer } = after([make.updateCartItems({ cartItems: { 1: { item: { ...tomato }, qty: 2 } } })]);
  expect(() => {
    appReducer.cart.cartItems![1]!.item.price = 1;
  }).toThrow(TypeError);
});

test('an action that changes nothing leaves the very same state', () => {
  const state = after([]);
  const idle = [make.fetchWalletDetailRequest('t')];
  expect(after(idle, state)).toBe(state);
});
