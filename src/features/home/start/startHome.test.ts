import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { getHeaders, setVersionCode, setVersionName } from '@/core/api/headers';
import { replaceScreen } from '@/core/navigation';
import { session } from '@/core/state/session';
import { UserDataHolder } from '@/core/UserDataHolder';
import { ActionCreators as make, type Store } from '@/store';
import { loadOperations } from '@/store/RequestWorkers';
import { newStore } from '@/testing/app';
import { createHomeVisit } from '../HomeVisit';
import { appInstallEvent } from './configuration';
import { splashFor } from './splashChoice';
import { startHome } from './startHome';

vi.mock('@/core/navigation', async (original) => ({
  ...(await original<typeof import('@/core/navigation')>()),
  replaceScreen: vi.fn(),
}));

/** Paths of API requests and names of analytics events, in order. */
let sent: string[];
let store: Store;
let stop = () => {};

beforeAll(loadOperations);
beforeEach(async () => {
  vi.useFakeTimers({ now: new Date('2027-01-02T09:00:00') });
  vi.clearAllMocks();
  sent = [];
  vi.stubGlobal('fetch', async (url: string, { body }: RequestInit = {}) => {
    if (url.includes('/api/')) sent.push(url.split('/api/')[1]?.split('?')[0] ?? '');
    if (url.endsWith('/events')) sent.push(JSON.parse(String(body)).event);
    return new Response('{}');
  });
  UserDataHolder.userData = {};
  session.loginToHomeNav = { isGuest: false, isFromLogin: false };
  store = await newStore();
});
afterEach(() => stop());

const open = () => {
  stop = startHome(createHomeVisit(store));
};

test('a customer: first what the screen shows, then the rest, and nothing after Home has closed', async () => {
  store.dispatch(make.setUserContext({ access_token: 't', user_id: 7, is_new: false }));
  const sentBy = async (time: number) => {
    await vi.advanceTimersByTimeAsync(time);
    return sent.splice(0);
  };
  open();
  expect(await sentBy(0)).toEqual([
    'kelvo/feed/v10/',
    'cons/consumer/hamburger/menu/v3/',
    'cons/consumer/applaunchconfig/kelvoapp/v1/',
  ]);
  expect(await sentBy(500)).toEqual(
    expect.arrayContaining(['appconfig/kelvoapp/', 'Home Screen View', 'setUserId', 'setUserProperty']),
  );
  expect(store.getState().localReducer.showLoader).toBe(false);
  expect(await sentBy(500)).toEqual(['cons/registration/address/correction/v1/']);
  await sentBy(1500);
  expect(store.getState().localReducer.showLoader).toBe(true);

  stop();
  open();
  await sentBy(0);
  stop();
  expect(await sentBy(20_000)).toEqual([]);
});

test('a guest is sent to the login screen once, which asks for the rest', async () => {
  open();
  await vi.advanceTimersByTimeAsync(4000);
  expect(replaceScreen).toHaveBeenCalledExactlyOnceWith('NewLogin');
  expect(sent).not.toContain('kelvo/feed/v10/');
});

test('a guest who comes no further than the login screen hears of an update, and the last crash is told', async () => {
  store.dispatch(make.setAppCrashState({ hasCrash: true, errorStack: '', errorMessage: '' }));
  open();
  stop();
  await vi.advanceTimersByTimeAsync(4000);
  expect(sent).toContain('appconfig/kelvoapp/');
  expect(store.getState().appReducer.appCrashDetect).toBe(false);
});

test('what the service switches holds, however late it comes', async () => {
  // The other tests have just asked.
  vi.setSystemTime('2027-01-02T10:00:00');
  const answer = fetch;
  vi.stubGlobal('fetch', async (url: string, request: RequestInit) => {
    if (!url.endsWith('remote-config.json')) return answer(url, request);
    await new Promise((done) => setTimeout(done, 5000));
    return new Response('{"enable_http_client":{"android":false,"ios":false}}');
  });
  store.dispatch(make.setUserContext({ access_token: 't', user_id: 7, is_new: false }));
  open();
  await vi.advanceTimersByTimeAsync(6000);
  expect(store.getState().appReducer.enable_http_client.android).toBe(false);
});

test('ids are made once, and every later start uses them', async () => {
  const ids = () => [UserDataHolder.userData.advId, UserDataHolder.userData.uuId, getHeaders()['unique-id']];
  open();
  await vi.advanceTimersByTimeAsync(0);
  const first = ids();
  expect(first).toEqual([
    '22222222-2222-2222-2222-222222222222',
    expect.stringMatching(/^[\da-f]{64}$/),
    expect.any(String),
  ]);
  UserDataHolder.userData = {};
  stop();
  open();
  await vi.advanceTimersByTimeAsync(0);
  expect(ids()).toEqual(first);
});

test.each([
  ['no version before', null, ['App_Install'], '1.2'],
  ['an older one', { vn: '1.1', vc: 1, time: '' }, [], '1.2'],
  ['the same', { vn: '1.2', vc: 2, time: 'then' }, [], '1.2'],
])('the install is remembered, and reported when there was %s', async (_, before, events, vn) => {
  setVersionCode(2);
  setVersionName('1.2');
  if (before) store.dispatch(make.updateInstallInfo(before));
  appInstallEvent(createHomeVisit(store));
  await vi.advanceTimersByTimeAsync(100);
  expect(sent).toEqual(events);
  expect(store.getState().appReducer.installInfo).toMatchObject({ vn });
});

test.each([
  [null, 0, 9, { splashType: 1, resource_name: 'splash_video_3', default_type: 1 }],
  [null, 0, 10, { splashType: 1, resource_name: '', default_type: 1 }],
  [
    { splash_type: null, default_splash_type: null },
    0,
    0,
    { splashType: 1, resource_name: 'splash_video_3', default_type: 1 },
  ],
  [
    { splash_type: 0, default_splash_type: 0, splash_image_count: 3 },
    2,
    0,
    { splashType: 0, resource_name: 'splash_bg_bright', default_type: 0 },
  ],
  [
    { splash_type: 0, default_splash_type: 0, splash_image_count: 3 },
    3,
    0,
    { splashType: 0, resource_name: '', default_type: 0 },
  ],
  [{ splash_type: 2, default_splash_type: 2 }, 0, 0, { splashType: 0, resource_name: '', default_type: 2 }],
])(
  'the splash of the next start: %o after %i pictures and %i videos',
  (config, imageCount, videoCount, splash) => {
    expect(splashFor(config, { imageCount, videoCount })).toEqual(splash);
  },
);
