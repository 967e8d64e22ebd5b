/*
 * Follows reports from the call to the request that would carry them. `fetch` is replaced by a
 * recorder and the clock is a fake one, so a test moves time on and then reads what has left, in
 * order, through `sent`. The switches in `mode` play a test build and the remote setting that adds
 * user data. Both they and the module's own lists outlive a test, so each test ends by resetting
 * them.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { UserDataHolder } from '../UserDataHolder';
import { AnalyticsEvent, fireBaseEvent, MOE_EVENT } from './AnalyticsEvent';
import { AFEVENTS, branchEvent, CTEVENTS, clearEvent, FBEVENTS } from './services';
import { fireFirstLoginEvent } from './signInEvents';

const mode = vi.hoisted(() => ({ isTest: false, extraParam: false }));
vi.mock('../config/AppUrls', () => ({
  // A getter, so that a test can flip `mode.isTest` after the modules have loaded; a plain value
  // would be fixed at the first import.
  get IS_TEST_MODE_ON() {
    return mode.isTest;
  },
}));
vi.mock('../config/remoteConfig', () => ({ readRemoteValue: () => ({ extraParam: mode.extraParam }) }));

/**
 * It has to return a promise, because `deliver` calls `catch` on the result.
 */
const network = vi.fn<typeof fetch>(async () => new Response());
const platform = 'android';

beforeEach(() => {
  vi.useFakeTimers();
  vi.stubGlobal('fetch', network);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  // Forgets the recorded calls but keeps the implementation for the next test.
  network.mockClear();
  clearEvent();
  Object.assign(mode, { isTest: false, extraParam: false });
  UserDataHolder.userData = {};
});

/** [service, event, data] of what has left so far. */
const sent = () =>
  network.mock.calls.map(([, options]) => {
    const { service, event, data } = JSON.parse(String(options?.body));
    return [service, event, data];
  });

test('a report leaves 100 ms after the tap, as it was then, unless it must leave at once', () => {
  const data = { eventName: 'category click', screen: 'Home' };
  AnalyticsEvent(MOE_EVENT, 'token', data);
  // Changed after the call but before the timer fires: the report must still say Home, which holds
  // because the record is copied at once.
  data.screen = 'Cart';
  AnalyticsEvent('otp-screen-view', null, null, true);
  vi.advanceTimersByTime(99);
  expect(sent()).toEqual([['CleverTap', 'OTP Screen View', { platform }]]);
  vi.advanceTimersByTime(1);
  expect(sent()[1]).toEqual(['CleverTap', 'category click', { screen: 'Home', platform }]);
});

// An undefined name means that nothing was sent: an empty `eventName` and an unknown type both
// stop before delivery.
test.each([
  ['install', { type: 'App_Install' }, 'App_Install'],
  ['onboarding-partner-info-view', {}, 'Onbaording Partner Info Screen View'],
  [MOE_EVENT, { eventName: '' }, undefined],
  ['no-such-type', { eventName: 'x' }, undefined],
])('%s %j is called %s', (type, data, name) => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  AnalyticsEvent(type, null, data, true);
  expect(sent()[0]?.[1]).toBe(name);
});

test('a first order is told to both services', () => {
  // The value is cut to whole units, 250.75 to 250, and the order id 0 counts as missing, so 981
  // is taken.
  const order = { isFirstOrder: true, netPayable: '250.75', t1OrderId: 0, t2OrderId: '981' };
  AnalyticsEvent('order_successful', null, order, true);
  // Both CleverTap reports have left already; only the Firebase one waits for its timer.
  vi.advanceTimersByTime(100);
  expect(sent()).toEqual([
    ['CleverTap', 'Order Success Screen', { ...order, platform }],
    ['CleverTap', 'First Order', { ...order, platform }],
    ['Firebase', 'first_order', { value: 250, currency: 'INR', transaction_id: '981', platform }],
  ]);
});

test('every report says where it comes from, and who, where the service wants to know', () => {
  UserDataHolder.userData = { uuId: 'u', zone_id: 5 };
  const data = { zone_id: 1, platform: 'tv', access_token: 'secret' };
  fireBaseEvent({ event: 'a', data });
  // From here the user data is mixed in and wins over the caller's fields, so zone 5 replaces zone
  // 1. The platform is overwritten either way.
  mode.extraParam = true;
  branchEvent('Login', data);
  expect(sent()).toEqual([
    ['Firebase', 'a', { zone_id: 1, platform }],
    ['Branch', 'Login', { alias: 'Login', customData: { uuId: 'u', zone_id: 5, platform } }],
  ]);
});

test('somebody who has just signed up is told to all three', () => {
  fireFirstLoginEvent({ phone: ['9000000002'] }, 'Login Screen');
  // Branch and CleverTap leave at 100 ms, Firebase at 200.
  vi.advanceTimersByTime(200);
  const known = { screen: 'Login Screen', mobileNumber: '9000000002' };
  expect(sent()).toMatchObject([
    ['Branch', 'CompleteRegistration', { customData: { ...known, referralCode: '' } }],
    ['CleverTap', 'first_login', { ...known, futureConsumerId: '-1' }],
    ['Firebase', 'first_login', { ...known, futureConsumerId: '-1', referralCode: '' }],
  ]);
});

test('only a test build keeps what has left, until it is cleared', () => {
  fireBaseEvent({ event: 'a' });
  expect(FBEVENTS).toEqual([]);
  mode.isTest = true;
  AnalyticsEvent(MOE_EVENT, null, { eventName: 'b', n: 1 }, true);
  fireBaseEvent({ event: 'c' });
  branchEvent('Login');
  expect([CTEVENTS, FBEVENTS, AFEVENTS]).toEqual([
    [{ n: 1, platform, eventType: 'b' }],
    [{ platform, eventType: 'c' }],
    [{ platform, eventType: 'Login' }],
  ]);
  clearEvent();
  expect([CTEVENTS, FBEVENTS, AFEVENTS]).toEqual([[], [], []]);
});
