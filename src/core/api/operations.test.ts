/*
 * Checks what the operations really send, by putting a mock in the place of the global `fetch` and
 * reading back its calls. A large table pairs the expected request, written as one line of text,
 * with the operation that should produce it; `sent` builds the same line from the last call.
 * Separate tests cover ids that would change the path, a change of the API root, the photo form
 * and the identity headers. The API root, the platform and the user's data are state of the
 * modules, so the hooks set them around each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setOs } from '@/platform/os';
import { getBaseURL, setBaseURL } from '../config/AppUrls';
import { UserDataHolder } from '../UserDataHolder';
import * as api from '.';
import {
  getHeaders,
  getMultipartHeader,
  getVersionName,
  setUniqueId,
  setVersionCode,
  setVersionName,
} from './headers';

/**
 * One mock serves the whole file, so its calls would pile up from test to test without the reset
 * in `afterEach`.
 */
const network = vi.fn<typeof fetch>();

beforeEach(() => {
  vi.stubGlobal('fetch', network);
  // Builds a new `Response` for each call, because the body of a response can be read only once.
  // It has to be set before every test, since `mockReset` removes it.
  network.mockImplementation(async () => new Response('{"success":true}'));
  // Also undoes the change of root that one of the tests below makes.
  setBaseURL('https://api.test/');
});

afterEach(() => {
  vi.unstubAllGlobals();
  network.mockReset();
  // The tests count on Android unless they say otherwise: `nobody` is the advertising id used
  // there.
  setOs('android');
  // Replaces the whole object, so ids that a test wrote into it are gone for the next one.
  UserDataHolder.userData = {};
});

/** "METHOD address body" of the last request. */
function sent(): string {
  // `lastCall` is undefined when nothing was sent; the destructuring then throws and the test
  // fails, as it should.
  const [url, options] = network.mock.lastCall!;
  return [options?.method, String(url).replace('https://api.test/', ''), options?.body]
    .filter(Boolean)
    .join(' ');
}

const t = 'token';
const accessToken = t;
/**
 * What `getDefaultAdvId` returns on a platform other than iOS.
 */
const nobody = '22222222-2222-2222-2222-222222222222';

test.each([
  // Ids in the path
  ['GET myorders/consumer/consumer/order/v6/7/', () => api.fetchOrderDetails({ accessToken, orderId: 7 })],
  ['PUT myorders/consumer/cancel/order/v3/7/ {}', () => api.cancelOrder({ accessToken, orderId: 7 })],
  [
    'PUT myorders/consumer/move/order/v1/7 {"from_app":true}',
    () => api.moveOrderApi(t, 7, { from_app: true }),
  ],
  ['GET myorders/consumer/generate/cart/v2/a%2F..%2Fb%3Fc', () => api.generateCartData(t, 'a/../b?c')],
  ['GET cons/ticket/raise/v1/0', () => api.fetchYourTicketDetails({ accessToken })],
  [
    'GET cons/ticket/raise/v2/7/?type=item',
    () => api.fetchOrderTicketDetails({ accessToken, orderId: 7, ticketType: 'item' }),
  ],
  // Queries
  [
    'GET kelvo/slot/info/v5?latitude=28.4595&longitude=77',
    () => api.fetchSlot({ data: { accessToken }, latitude: 28.4595, longitude: 77.0 }),
  ],
  [
    'GET kelvo/slot/info/v2?latitude=1&longitude=2',
    () => api.fetchSlot({ data: {}, latitude: 1, longitude: 2 }),
  ],
  [
    'GET cons/registration/validate/referral/code/v2/?referral_code=A%26B%3DC&name=Ann%20%C3%84%20%EF%BF%BD',
    () => api.applyNewReferral({ accessToken, code: 'A&B=C', name: 'Ann Ä \ud83c' }),
  ],
  ['GET users/picker/city/v1/', () => api.fetchSectors({ accessToken })],
  ['GET users/picker/city/v1/?city_id=3', () => api.fetchSectors({ accessToken, city_id: 3 })],
  ['GET kelvo/products/mini/feed/search/page/v1/', () => api.getSearchFeedId({})],
  [
    `GET cons/consumer/applaunchconfig/kelvoapp/v1/?advId=${nobody}&uuid=not_generated`,
    () => api.fetchAppLaunchConfig(t, {}),
  ],
  [
    'GET cons/registration/probable/agent/info/v2?latitude=1&longitude=2&societyObjId=s1&via_address_correction_popup=0',
    () => api.getAgentForLocation({ latitude: 1, longitude: 2, societyObjId: 's1', locality: 'Hebbal' }),
  ],
  [
    'GET cons/registration/probable/agent/info/v2?latitude=1&longitude=2&via_address_correction_popup=1',
    () => api.getAgentForLocation({ latitude: 1, longitude: 2, via_address_correction_popup: true }),
  ],
  [
    'GET cons/registration/nearby/society/v2/?latitude=1&longitude=2&is_mmi=0',
    () => api.fetchSocietyAndPolygon(null, 1, 2),
  ],
  [
    'GET kelvo/products/v6/?page=2&latitude=0&longitude=0',
    () => api.fetchProducts({ data: { page: 2, sub_cat_id: 0 } }),
  ],
  [
    'GET kelvo/banners/virtual/category/v6?page=1&banner_id=9&latitude=1&longitude=2',
    () => api.fetchBannerClick({ bannerId: 9, latitude: 1, longitude: 2 }),
  ],
  [
    'GET kelvo/mini/feed/v10/?feed_id=4&page=1&latitude=0&longitude=0',
    () => api.miniFeedApi({ miniFeedId: 4 }),
  ],
  [
    'GET kelvo/mini/feed/v10/?feed_id=4&page=1&latitude=0&longitude=0&clear_recent_search_widget=1',
    () => api.searchFeedApi({ searchFeedId: 4, clearRecentSearch: true }),
  ],
  [
    'GET kelvo/products/long/press/v1/?prod_id=5&trace_id=',
    () => api.longPressApiCall({ accessToken, prod_id: 5 }),
  ],
  [
    'GET helpcentre/case/order/detail/v1/?order_id=7',
    () => api.fetchHelpCenterOrderDetails({ accessToken, orderId: 7, case_type: 'order' }),
  ],
  [
    'GET helpcentre/case/order/detail/v1/?order_id=7&case_type=partner',
    () => api.fetchHelpCenterOrderDetails({ accessToken, orderId: 7, case_type: 'partner' }),
  ],
  // Bodies
  [
    'POST cons/registration/geohash/v2/?latitude=1&longitude=2 ' +
      '{"address_info":{"latitude":1,"longitude":2},"latitude":1,"longitude":2,"timestamp":3,"hash_salt":"h"}',
    () => {
      // The same point fills `address_info` and the top level of the body, and the operation
      // copies it into the query as well, so the expected line shows it three times.
      const point = { latitude: 1, longitude: 2 };
      return api.setGeohashLocation({ address_info: point, ...point, timestamp: 3, hash_salt: 'h' });
    },
  ],
  [
    'POST cons/cart/v1/ {"items":[],"slot_id":2,"cart_id":"c"}',
    () => api.fetchCartIdRequest({ accessToken, items: [], slot_id: 2, cart_id: 'c', coupon_code: '' }),
  ],
  [
    'POST spa/consumer/searched/products/v1/ {"message":"Kiwi"}',
    () => api.saveSuggestUs({ accessToken, message: 'Kiwi' }),
  ],
  [
    'POST cons/consumer/partner/update/confirm/v1/ {"agent_id":4}',
    () => api.fetchSubmitFeedback({ accessToken, data: { agent_id: 4 } }),
  ],
  ['POST cons/ticket/raise/update/partner/v1/ {}', () => api.fetchSubmitFeedback({ accessToken, data: {} })],
])('%s', async (request, call) => {
  // Waiting for the answer makes sure that `fetch` has been called before `sent` looks at it.
  await call();
  expect(sent()).toBe(request);
});

// In an address, `..` would climb to the parent path and `.` or nothing would fall back on the
// path without an id. `withId` returns null for all three.
test.each(['..', '.', ''])('an id "%s" never leads to another address', async (orderId) => {
  // The call resolves with a message and doesn't throw, so callers can handle it like any other
  // failed answer.
  expect(await api.cancelOrder({ accessToken, orderId })).toEqual({ message: expect.any(String) });
  expect(network).not.toHaveBeenCalled();
});

// The same operation runs before and after the change, which shows that the root is read at each
// call and not kept from the time of import.
test('another API root holds from the next call on', async () => {
  await api.fetchFaq();
  setBaseURL('https://stage.test/');
  await api.fetchFaq();
  expect(getBaseURL()).toBe('https://stage.test/');
  expect(network.mock.calls.map(([url]) => url)).toEqual([
    'https://api.test/cons/faq/faqs/v1/',
    'https://stage.test/cons/faq/faqs/v1/',
  ]);
});

test('a photo travels as a form whose type the platform writes', async () => {
  // `width` is there on purpose: it isn't part of `UploadFile` and must not turn up in the form.
  const file = { data: 'aGk=', type: 'image/jpeg', fileName: 'a.jpg', width: 3 };
  await api.UploadFileToUrl(file, 'cons/ticket/upload/v2/', t);
  const [url, options = {}] = network.mock.lastCall!;
  expect(url).toBe('https://api.test/cons/ticket/upload/v2/');
  // Compares the full list of entries, so an extra field or another order would fail too.
  expect([...(options.body as FormData).entries()]).toEqual([
    ['file', 'aGk='],
    ['image_type', 'image/jpeg'],
    ['name', 'a.jpg'],
  ]);
  // The platform has to write this header itself, because it names the boundary between the parts
  // of the form, which is only known once the body is built.
  expect(options.headers).not.toHaveProperty('Content-Type');
  expect(options.headers).toHaveProperty('access-token', t);
});

// The setters write to state that no hook resets. The first checks therefore need a state in which
// no earlier test has called a setter.
test('headers tell who is calling, as soon as that is known', () => {
  // An empty token must behave like none: the header is missing, not empty.
  const before = getHeaders('');
  expect(before).toMatchObject({
    'app-client': 'android',
    'app-version': expect.stringMatching(/^\d+$/),
    'unique-id': '',
    uuid: 'not_generated',
    advId: nobody,
  });
  expect(before).not.toHaveProperty('access-token');
  // No version code is set yet, and the form's headers don't fall back on the build number as
  // `getHeaders` does, hence `0`.
  expect(getMultipartHeader()).toMatchObject({ 'app-version': '0' });
  setOs('ios');
  expect(getHeaders()).toMatchObject({ advId: '11111111-1111-1111-1111-111111111111' });

  setVersionCode(42);
  setUniqueId('phone');
  // The empty id comes after a real one and must not replace it; the version name is tried in the
  // same way.
  setUniqueId('');
  setVersionName('1.2');
  setVersionName('');
  UserDataHolder.userData.advId = 'adv';
  UserDataHolder.userData.uuId = 'install';
  expect(getVersionName()).toBe('1.2');
  // The same function now gives the real values, with no step between setting them and building
  // the headers.
  expect(getHeaders(t)).toMatchObject({
    'app-client': 'ios',
    'app-version': '42',
    'unique-id': 'phone',
    uuid: 'install',
    advId: 'adv',
    'access-token': t,
  });
});
