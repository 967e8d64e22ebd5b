/*
 * Runs the delivery operations of Home against a new store for each test and looks at what they
 * leave there or send. The API and navigation modules are spied on, so calls are recorded while
 * the real code still runs, and whatever reaches `fetch` gets an empty JSON object. The session
 * and the memory of whose place was saved belong to modules, not to the store, and so outlive a
 * single test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { clearCartApi, saveUserLocation } from '@/core/api';
import { navigate } from '@/core/navigation';
import { session } from '@/core/state/session';
import { ActionCreators as make, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { createHomeVisit } from '../HomeVisit';
import { callClearCartApi } from './cartChecks';
import { checkLocationAndAccessToken } from './newCustomer';
import { setLocationObject } from './savedAddress';

vi.mock('@/core/api/cart', { spy: true });
vi.mock('@/core/api/location', { spy: true });
vi.mock('@/core/navigation', { spy: true });
vi.stubGlobal('fetch', async () => new Response('{}'));

let store: Store;
// A new store doesn't reset the session. Without `isFromLogin` the check of a new customer would
// return before it saves the place.
beforeEach(async () => {
  vi.clearAllMocks();
  store = await newStore();
  session.loginToHomeNav.isFromLogin = true;
});

// Both rows ask about cart 41. The id in the row is the one the store holds when the answer comes:
// 41 still matches and is emptied, 42 doesn't and keeps its line.
test.each([
  ['is emptied', '41', {}],
  [
    'stays when another one was begun meanwhile',
    '42',
    { 1: { item: { id: 1, prod_id: 1, name: 'Okra', price: 9 }, qty: 1 } },
  ],
])('a cart that was ordered on another phone %s', async (_, cartId, lines) => {
  // Without a token the check would return before it asks anything.
  store.dispatch(make.setUserContext({ access_token: 't' }));
  store.dispatch(make.updateCartId('41'));
  store.dispatch(
    make.updateCartItems({
      cartItems: { 1: { item: { id: 1, prod_id: 1, name: 'Okra', price: 9 }, qty: 1 } },
    }),
  );
  vi.mocked(clearCartApi).mockResolvedValueOnce({ success: true, is_cart_order_placed: true });
  // Not awaited yet: the call has already read id 41 when the next line changes it, and compares
  // the two only after its answer.
  const checked = callClearCartApi(createHomeVisit(store));
  store.dispatch(make.updateCartId(cartId));
  await checked;
  expect(store.getState().appReducer.cart.cartItems ?? {}).toEqual(lines);
});

test('a new customer is asked for a place, or the one that was chosen before is saved, once for each sign-in', () => {
  const open = (access_token: string) => {
    store.dispatch(make.setUserContext({ access_token, is_new: true }));
    checkLocationAndAccessToken(createHomeVisit(store));
  };
  // The new store has no location, so this call only navigates. It saves nothing, and the same
  // token can still save below.
  open('first');
  expect(navigate).toHaveBeenCalledWith('DeliveryLocationOptions', {
    mapProps: { isFromUpdateProfile: false },
  });

  store.dispatch(
    make.setUserLocation({ latitude: 12.9, longitude: 77.6, area: 'Indiranagar', placeId: 'p' }),
  );
  // Of these three calls the second is stopped, as its token was the last one saved for. That
  // leaves two requests.
  open('first');
  open('first');
  open('second');
  const body = { latitude: 12.9, longitude: 77.6, locality: 'Indiranagar', google_place_id: 'p' };
  expect(vi.mocked(saveUserLocation).mock.calls).toMatchObject([
    [{ accessToken: 'first', body }],
    [{ accessToken: 'second', body }],
  ]);
});

const saved = { latitude: 1, longitude: 2, flat_no: '4', block: 'B' };
const before = { latitude: 8, longitude: 9 };
// The last column is the location expected afterwards: `null` means that it was emptied, `before`
// that the answer left it alone. Of the two refusals, only the one with code 4090 empties it.
test.each([
  [
    'a society',
    {
      success: true,
      name: 'Asha',
      address: { ...saved, description: 'Whitefield', society_name: 'Neem Grove' },
    },
    { ...saved, name: 'Asha', description: 'Whitefield', societyName: 'Neem Grove' },
  ],
  [
    'a place',
    {
      success: true,
      address: { ...saved, locality: 'Indiranagar', google_place_id: 'p', google_address: 'All of it' },
    },
    { area: 'Indiranagar', google_locality: 'Indiranagar', placeId: 'p', googleAddress: 'All of it' },
  ],
  ['no address', { success: true }, null],
  ['none saved yet', { success: false, error: { code: 4090 } }, null],
  ['a lost answer', {}, before],
  ['a refusal', { success: false, error: { code: 500 } }, before],
])('the delivery location after %s', (_, answer, location) => {
  // Starting from a known place tells a location that was left alone from one that was emptied.
  store.dispatch(make.setUserLocation(before));
  setLocationObject(createHomeVisit(store), answer);
  const now = store.getState().appReducer.userLocation;
  if (location) expect(now).toMatchObject(location);
  else expect(now).toBe(null);
});
