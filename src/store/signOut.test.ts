/*
 * Runs sign-out against the real root reducer, with only fetch replaced, and checks what is left
 * in the store, the log and the network calls. A shared helper fills the store, the session record
 * and the log with one customer's traces, which the tests then look for. Session and log live
 * outside the store, so a new store alone doesn't reset them.
 */
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { deleteFile, LOG_FILE, readData, writeLogsNew } from '@/core/logs/debugLog';
import { session } from '@/core/state/session';
import { ActionCreators as make } from './ActionCreators';
import { followedInBatches } from './batch';
import { watchRequests } from './RequestWorkers';
import { rootReducer } from './rootReducer';
import { signOut } from './signOut';

/**
 * Builds a new Response for each call, because a body can be read only once.
 */
const network = vi.fn<typeof fetch>(async () => new Response('{"success":true}'));
const user = { access_token: 'secret', user_id: 7, name: 'Asha', phone: ['9000000001'] };

beforeEach(() => {
  vi.stubGlobal('fetch', network);
});

afterEach(async () => {
  // The crash test leaves its log behind on purpose, so it has to go before another test reads
  // one.
  await deleteFile(LOG_FILE);
  vi.unstubAllGlobals();
  network.mockClear();
});

/** With a customer, a kept video and a debug log. */
async function signedIn() {
  const store = followedInBatches(createStore(rootReducer));
  store.dispatch(make.setUserContext(user));
  store.dispatch(make.setVdoCacheDetails({ data: [{ videoFileName: 'a.mp4' } as never] }));
  store.dispatch(make.setFeedData({ feedData: [{ title: 'For Asha' } as never], page: 1 }));
  store.dispatch(make.updateRewardBalance(15));
  session.userTokenData = user;
  writeLogsNew({ opened: 'Home' });
  // Without this check, the later search for the name could pass just because it never reached the
  // log.
  expect(await readData()).toContain('Asha');
  return store;
}

test('two taps end the session once, and nothing of the customer stays', async () => {
  const store = await signedIn();
  const follower = vi.fn();
  store.subscribe(follower);
  // Has to come before the call: signOut takes dispatch off the store when it starts.
  const dispatch = vi.spyOn(store, 'dispatch');
  signOut(store);
  // What a guest sees is asked for.
  expect(dispatch).toHaveBeenCalledWith(make.drawerDataRequest(null));
  expect(store.getState()).toMatchObject({
    appReducer: { firstAppLaunch: true, rewardBalanceUsed: 0 },
    localReducer: { shouldRefreshFeed: true },
  });
  // The many dispatches of one sign-out reach a subscriber as a single change.
  expect(follower).toHaveBeenCalledTimes(1);
  signOut(store);

  // One call from two taps: the second finds no token. The drawer request sends nothing here, as
  // this store runs without the watchRequests middleware.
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

test('the menu that a guest sees is there afterwards', async () => {
  const store = createStore(rootReducer, applyMiddleware(watchRequests));
  store.dispatch(make.setUserContext(user));
  signOut(store);
  // The answer arrives after signOut has returned, and is the body that the fake network gives.
  await vi.waitFor(() => expect(store.getState().appReducer.drawerData).toEqual({ success: true }));
});

test('the log of a crash waits for the next start, which sends it', async () => {
  const store = await signedIn();
  // This makes appCrashDetect truthy, and signOut then skips deleting the log.
  store.dispatch(make.setAppCrashState({ hasCrash: true, errorStack: '', errorMessage: 'a bad widget' }));
  writeLogsNew({ errorMessage: 'a bad widget' });
  signOut(store);
  expect(await readData()).toContain('a bad widget');
});
