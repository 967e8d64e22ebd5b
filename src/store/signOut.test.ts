import { legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { deleteFile, LOG_FILE, readData, writeLogsNew } from '@/core/debugLog';
import { session } from '@/core/session';
import { ActionCreators as make } from './ActionCreators';
import { followedInBatches } from './batch';
import { rootReducer } from './rootReducer';
import { signOut } from './signOut';

const network = vi.fn<typeof fetch>(async () => new Response('{"success":true}'));
const user = { access_token: 'secret', user_id: 7, name: 'Asha', phone: ['9000000001'] };

beforeEach(() => {
  vi.stubGlobal('fetch', network);
});

afterEach(async () => {
  await deleteFile(LOG_FILE);
  vi.unstubAllGlobals();
  network.mockClear();
});

/** With a customer, a kept video and a debug log. */
async function signedIn() {
  const store = followedInBatches(createStore(rootReducer));
  store.dispatch(make.setUserContext(user));
  store.dispatch(make.setVdoCacheDetails({ data: [{ videoFileName: 'a.mp4' } as never] }));
  session.userTokenData = user;
  writeLogsNew({ opened: 'Home' });
  expect(await readData()).toContain('Asha');
  return store;
}

test('two taps end the session once, and nothing of the customer stays', async () => {
  const store = await signedIn();
  const follower = vi.fn();
  store.subscribe(follower);
  const dispatch = vi.spyOn(store, 'dispatch');
  signOut(store);
  expect(dispatch.mock.calls.slice(0, 9).map(([{ type }]) => type)).toEqual([
    'SET_DRAWER_REQUEST',
    'SHOULD_REFRESH_FEED',
    'FIRST_APP_LAUNCH',
    'LOGOUT_USER',
    'UPDATE_REWARD_BALANCE',
    'CAN_SHOW_INSUFFICIENT_REWARD_MODAL',
    'SET_BASE_URL_DEV',
    'SET_SHOW_CART_REFERRAL_POPUP',
    'CLEAR_FEED_DATA',
  ]);
  expect(follower).toHaveBeenCalledTimes(1);
  signOut(store);

  expect(network.mock.calls).toEqual([
    [
      expect.stringContaining('cons/consumer/tokens/v1/'),
      expect.objectContaining({
        method: 'DELETE',
        headers: expect.objectContaining({ 'access-token': 'secret' }),
      }),
    ],
  ]);
  expect(JSON.stringify(store.getState())).not.toMatch(/Asha|secret|a\.mp4/);
  writeLogsNew({ opened: 'NewLogin' });
  expect(await readData()).not.toContain('Asha');
});

test('the log of a crash waits for the next start, which sends it', async () => {
  const store = await signedIn();
  store.dispatch(make.setAppCrashState({ hasCrash: true, errorStack: '', errorMessage: 'a bad widget' }));
  writeLogsNew({ errorMessage: 'a bad widget' });
  signOut(store);
  expect(await readData()).toContain('a bad widget');
});
