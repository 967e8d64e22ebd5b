import '@/testing/api';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import type { Secrets } from '@/platform/secrets';
import { storage } from '@/platform/storage';
import { ActionCreators as make } from './ActionCreators';
import { initialAppState } from './appReducer';
import { configureStore } from './configureStore';

// A browser has no key store; the tests of a phone put one here.
const phone = vi.hoisted(() => ({ secrets: null as Secrets | null }));
vi.mock('@/platform/secrets', () => phone);

const tomato = { id: 1, prod_id: 1, name: 'Tomato', price: 40 };
const cart = { cartItems: { 1: { item: tomato, qty: 2 } }, cartValue: 80 };
const user = { access_token: 'secret', user_id: 4 };

const write = vi.spyOn(storage, 'set');
const stored = () => JSON.parse(localStorage.getItem('root') ?? 'null');

/** A start of the app, up to where its first screen may be drawn. */
async function start() {
  const { store, persistor } = configureStore();
  // A browser has it at once, and so does its first screen.
  expect(persistor.isRestored()).toBe(!phone.secrets);
  await new Promise<void>((done) => persistor.subscribe(done));
  return store;
}

function leave() {
  const page = vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  document.dispatchEvent(new Event('visibilitychange'));
  page.mockRestore();
}

beforeEach(() => {
  vi.useFakeTimers();
  localStorage.clear();
  write.mockClear();
  phone.secrets = null;
});

afterEach(() => {
  vi.useRealTimers();
});

test('taps write nothing; what they changed is written once, soon after', async () => {
  const store = await start();
  for (let qty = 1; qty <= 5; qty++) {
    store.dispatch(make.updateCartItems({ cartItems: { 1: { item: tomato, qty } } }));
    vi.advanceTimersByTime(50);
  }
  expect(write).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  expect(write).toHaveBeenCalledOnce();
  expect(stored().cart.cartItems[1].qty).toBe(5);

  store.dispatch(make.setClearFeed(true));
  vi.advanceTimersByTime(1000);
  expect(write).toHaveBeenCalledOnce();
});

test('leaving the app writes at once, and a start brings back all but what was for the moment', async () => {
  const first = await start();
  first.dispatch(make.setUserContext(user));
  first.dispatch(make.updateCartItems(cart));
  first.dispatch(make.showSnackBar({ message: 'Hi' }));
  first.dispatch(make.showProgressBar());
  first.dispatch(make.fetchAddressDetailRequest(null));
  const { appReducer } = first.getState();
  leave();

  const second = await start();
  expect(second.getState().appReducer).toEqual({
    ...appReducer,
    isLoading: false,
    addressRequested: false,
    snackBar: null,
  });
});

test.each([
  ['nothing', null, {}],
  ['text that was cut off', '{"cartId":"4-1","ca', {}],
  ['another kind of record', '[1,2]', {}],
  ['an older version', { cartId: '4-1', videoCount: 3, removedLongAgo: 1 }, { cartId: '4-1', videoCount: 3 }],
  [
    'fields of the wrong kind',
    {
      cartId: '4-1',
      slots: 'none',
      videoDetails: [null],
      userLocation: 7,
      videoCount: null,
      splashVideoFile: {},
    },
    { cartId: '4-1' },
  ],
  [
    'fields of more than one kind',
    { isInSociety: 'Palm Grove', walletMinVal: '99', appCrashDetect: {} },
    null,
  ],
  [
    'a line without its product',
    { cartId: '4-1', cart: { cartItems: { 1: { qty: 2 } } } },
    { cartId: '4-1' },
  ],
  ['deals that are no list', { cartId: '4-1', cart: { ...cart, flashDealItems: 5 } }, { cartId: '4-1' }],
  ['a sum that is none', { cart: { ...cart, cartValue: null } }, {}],
  ['a sound cart', { cart }, null],
  [
    'an exception',
    {
      cartId: '4-1',
      appCrashDetect: {},
      appConfig: { search_data: [{}] },
      loginData: { skip_txt: {} },
      slots: [{}],
    },
    { cartId: '4-1', appCrashDetect: {} },
  ],
])('a start after %s keeps what can be kept', async (_, text, kept) => {
  if (text) localStorage.setItem('root', typeof text === 'string' ? text : JSON.stringify(text));
  const store = await start();
  expect(store.getState().appReducer).toEqual({ ...initialAppState, ...(kept ?? (text as object)) });
});

test('a storage that fails neither stops the start nor a later write', async () => {
  vi.spyOn(localStorage, 'getItem').mockImplementationOnce(() => {
    throw new Error('Blocked');
  });
  const store = await start();
  write.mockRejectedValueOnce(new Error('Full'));
  store.dispatch(make.updateCartId('4-1'));
  await vi.advanceTimersByTimeAsync(1000);
  store.dispatch(make.setReferralCode('12'));
  await vi.advanceTimersByTimeAsync(1000);
  expect(stored()).toMatchObject({ cartId: '4-1', referralCode: '12' });
});

test('on a phone the access token lies in the key store alone', async () => {
  const keys = new Map<string, string>();
  phone.secrets = {
    get: async (name) => keys.get(name) ?? null,
    set: async (name, text) => void (text === null ? keys.delete(name) : keys.set(name, text)),
  };
  const restart = async () => {
    await vi.advanceTimersByTimeAsync(1000);
    return start();
  };

  const first = await start();
  first.dispatch(make.setUserContext(user));
  const second = await restart();
  expect(localStorage.getItem('root')).not.toContain('secret');
  expect(second.getState().appReducer.userTokenResult).toEqual(user);

  second.dispatch(make.logoutResult());
  const third = await restart();
  expect([...keys]).toEqual([]);
  expect(third.getState().appReducer.userTokenResult).toBeNull();
});

test('a phone whose key store fails asks to sign in again, and keeps the cart', async () => {
  const fail = () => Promise.reject(new Error('No keys'));
  phone.secrets = { get: fail, set: fail };
  const first = await start();
  first.dispatch(make.setUserContext(user));
  first.dispatch(make.updateCartId('4-1'));
  await vi.advanceTimersByTimeAsync(1000);

  const { appReducer } = (await start()).getState();
  expect(appReducer).toMatchObject({ userTokenResult: null, cartId: '4-1' });
});

test('two tabs: each takes over what the other one has stored, and keeps what it has yet to write', async () => {
  const store = await start();
  const state = () => store.getState().appReducer;
  const other = (fields: object) => {
    const text = JSON.stringify({ ...stored(), ...fields });
    localStorage.setItem('root', text);
    window.dispatchEvent(new StorageEvent('storage', { key: 'root', newValue: text }));
  };
  store.dispatch(make.setUserContext(user));
  store.dispatch(make.setUserLocation({ placeId: 'a' }));
  store.dispatch(make.setLoginData({ success: true }));
  vi.advanceTimersByTime(1000);
  const { userLocation } = state();

  store.dispatch(make.setReferralCode('12'));
  // Reckoned anew, with nothing in it that is new.
  store.dispatch(make.updateCartItems({ ...state().cart }));
  // A failure there is none here.
  other({ cart, isLoading: true, appCrashDetect: {} });
  expect(state()).toMatchObject({
    cart,
    referralCode: '12',
    isLoading: false,
    loginData: { success: true },
  });
  expect(state().userLocation).toBe(userLocation);
  vi.advanceTimersByTime(1000);
  expect(stored()).toMatchObject({ cart, referralCode: '12' });

  // Before this tab has heard of it.
  localStorage.setItem('root', JSON.stringify({ ...stored(), cartId: '4-9' }));
  store.dispatch(make.setReferralCode('14'));
  vi.advanceTimersByTime(1000);
  expect(stored()).toMatchObject({ cartId: '4-9', referralCode: '14' });

  write.mockClear();
  store.dispatch({
    type: 'FETCH_WALLET_DETAIL_SUCCESS',
    result: { balance: 9, bonus_balance: 0, sodexo_balance: 0 },
  });
  store.dispatch({ type: 'FETCH_ORDER_DETAILS_SUCCESS', result: { success: true } });
  other({ userTokenResult: null, cart: {}, walletDetail: null });
  vi.advanceTimersByTime(1000);
  expect(state()).toMatchObject({ userTokenResult: null, cart: {}, walletDetail: null });
  expect(stored().userTokenResult).toBeNull();
  expect(store.getState().orderReducer.orderDetails).toBeNull();
});
