/*
 * Sends requests through a real Redux store with the request middleware and scripted operations.
 * The tests check which actions reach the reducer, what a caller of `answerTo` gets, and which
 * request an answer is traced back to. Each test scripts its operation before it dispatches,
 * because the middleware makes the call during the dispatch. Answers arrive later, so a test
 * awaits `allAnswers` or the promise of `answerTo` before it looks.
 */
import '@/testing/api';
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { beforeEach, expect, test, vi } from 'vitest';
import * as api from '@/core/api';
import { ActionCreators as make } from './ActionCreators';
import { answerTo, requestOf, watchRequests } from './RequestWorkers';
import { rootReducer } from './rootReducer';
import type { StoreAction } from './slice';

let seen: StoreAction[] = [];

function newStore() {
  // Wrapping the reducer, not `dispatch`, also records the reports that the middleware itself
  // dispatches.
  const record: typeof rootReducer = (state, action) => {
    seen.push(action as StoreAction);
    return rootReducer(state, action);
  };
  const store = createStore(record, applyMiddleware(watchRequests));
  // Creating a store sends Redux's own initial action through the reducer. Emptied afterwards, the
  // list starts with the test's first action.
  seen = [];
  return store;
}

/**
 * A timer runs only after the pending promise callbacks, so the chain from a mocked answer to its
 * report is finished by then.
 */
const allAnswers = () => new Promise((done) => setTimeout(done));

beforeEach(() => {
  // Drops recorded calls and scripted answers, so that each row counts only its own call.
  vi.resetAllMocks();
});

const refused = { success: false, error: { message: 'Wrong code' } };
const broken = new Error('Broken');
const signIn = make.fetchUserTokenRequest({ phone: '9', otp: '1', referral_code: '' });
const sectors = make.fetchSectors({ accessToken: 't' });
const wallet = make.fetchWalletDetailRequest('t');
const agent = make.fetchAgentDetailRequest('t');

// What each kind of worker reports of an answer. An Error stands for a call that fails.
test.each<[StoreAction, unknown, unknown, object[]]>([
  [
    sectors,
    api.fetchSectors,
    { success: true },
    [{ type: 'FETCH_SECTORS_SUCCESS', result: { success: true } }],
  ],
  [sectors, api.fetchSectors, refused, [{ type: 'FETCH_SECTORS_SUCCESS', result: refused }]],
  [sectors, api.fetchSectors, {}, [{ type: 'FETCH_SECTORS_SUCCESS', result: {} }]],
  [sectors, api.fetchSectors, '<html>', [{ type: 'FETCH_SECTORS_SUCCESS', result: {} }]],
  [sectors, api.fetchSectors, broken, [{ type: 'FETCH_SECTORS_ERROR', error: { message: 'Broken' } }]],

  [
    signIn,
    api.fetchUserToken,
    { success: true },
    [{ type: 'FETCH_TOKEN_SUCCESS', result: { success: true } }],
  ],
  [signIn, api.fetchUserToken, refused, [{ type: 'FETCH_TOKEN_ERROR', error: refused }]],
  [signIn, api.fetchUserToken, {}, [{ type: 'FETCH_TOKEN_ERROR', error: {} }]],
  [signIn, api.fetchUserToken, broken, [{ type: 'FETCH_TOKEN_ERROR', error: { message: 'Broken' } }]],

  [
    wallet,
    api.fetchWalletDetails,
    { success: true, data: { balance: 5 } },
    [{ type: 'FETCH_WALLET_DETAIL_SUCCESS', result: { balance: 5 } }],
  ],
  [wallet, api.fetchWalletDetails, refused, []],
  [wallet, api.fetchWalletDetails, {}, []],
  [agent, api.fetchAgentDetails, null, [{ type: 'FETCH_AGENT_DETAIL_ERROR', error: expect.anything() }]],
])('%o answered with $2', async (request, operation, answer, reports) => {
  const call = vi.mocked(operation as () => Promise<unknown>);
  if (answer instanceof Error) call.mockRejectedValue(answer);
  else call.mockResolvedValue(answer);

  newStore().dispatch(request);
  // Checked before any `await`: the call has to happen within the dispatch, which `operation`
  // manages only once the operations are loaded.
  expect(call).toHaveBeenCalledExactlyOnceWith('payload' in request ? request.payload : undefined);
  await allAnswers();
  // The whole list is compared, so a row without reports proves that nothing followed the request.
  // The agent's `null` makes `dataOfSuccess` throw on reading `success`; the wording of that error
  // is the engine's, hence `expect.anything()`.
  expect(seen).toEqual([request, ...reports]);
});

test.each<[string, Parameters<typeof answerTo>[1], unknown, unknown, object]>([
  ['an answer', sectors, api.fetchSectors, refused, refused],
  ['a failed call', sectors, api.fetchSectors, broken, { message: 'Broken' }],
  ['a refusal that the store takes for a failure', signIn, api.fetchUserToken, refused, refused],
  ['a refusal that the store never hears of', wallet, api.fetchWalletDetails, refused, {}],
])('who waits for the answer to a request gets %s', async (_, request, operation, answer, told) => {
  const call = vi.mocked(operation as () => Promise<unknown>);
  if (answer instanceof Error) call.mockRejectedValue(answer);
  else call.mockResolvedValue(answer);
  // The promise resolves even when the call fails. For the refused wallet `dataOfSuccess` gives
  // `undefined`, which `work` turns into `{}` without a report.
  expect(await answerTo(newStore(), request)).toEqual(told);
});

test('an operation that fails before it asks is a failure like any other', async () => {
  vi.mocked(api.fetchCouponList).mockImplementation(() => {
    // Thrown at once, not as a rejected promise. The async function around the operation makes a
    // rejection of it, which `work` catches.
    throw new TypeError('No data');
  });
  const store = newStore();
  store.dispatch(make.getCouponList({ accessToken: 't' } as never));
  await allAnswers();
  expect(seen.at(-1)).toEqual({ type: 'COUPON_LIST_ERROR', error: { message: 'No data' } });
  expect(store.getState().checkoutReducer).toMatchObject({ isLoading: false, snackBar: null });
});

test('a late answer is known by what was asked', async () => {
  // Holds the resolvers in the order of the calls, so the test decides which request is answered
  // first.
  const answers: ((answer: object) => void)[] = [];
  vi.mocked(api.fetchOrderDetails).mockImplementation(() => new Promise((done) => answers.push(done)));
  const store = newStore();
  const [older, newer] = [1, 2].map((orderId) => ({ accessToken: 't', orderId }));
  const shown = () => store.getState().orderReducer.orderDetails;

  const told = [older, newer].map((asked) => answerTo(store, make.fetchOrderDetailsRequest(asked!)));
  // Each answer is a new object, since `requestOf` finds the payload by the answer's identity.
  answers[1]!({ success: true });
  // The store has it by then.
  expect(await told[1]).toBe(shown());
  expect(requestOf(shown())).toBe(newer);
  // The older answer comes last and replaces the newer one in the store; only `requestOf` tells
  // them apart.
  answers[0]!({ success: true });
  expect(await told[0]).toBe(shown());
  expect(requestOf(shown())).toBe(older);
});

test('also a failed recharge code tells which one it was', async () => {
  vi.mocked(api.fetchWalletCouponV3).mockRejectedValue(broken);
  const store = newStore();
  const asked = { accessToken: 't', amount: 500, coupon_code: 'MANGO' };
  store.dispatch(make.fetchCoupon(asked));
  await allAnswers();
  // `work` ties the payload to the action and to its error record, so it is found whichever of
  // them the slice keeps.
  expect(requestOf(store.getState().checkoutReducer.walletCoupon)).toBe(asked);
});

test('a session outlives the 401 that was meant for the one before', async () => {
  const store = newStore();
  const isSignedInAfter = async (next: StoreAction) => {
    // Signs in anew on each run, as both runs share one store.
    store.dispatch(make.setUserContext({ access_token: 'old', user_id: 1 }));
    vi.mocked(api.fetchSectors).mockResolvedValue({ success: false, error: { status_code: 401 } });
    store.dispatch(sectors);
    // Sent while the request is still under way. The middleware noted the token `old` at the
    // request and compares it when the answer comes.
    store.dispatch(next);
    await allAnswers();
    return store.getState().appReducer.userTokenResult !== null;
  };
  expect(await isSignedInAfter(make.setUserContext({ access_token: 'new', user_id: 2 }))).toBe(true);
  // The counterpart: the token is still `old`, so the 401 counts and ends the session.
  expect(await isSignedInAfter(make.hideSnackBar())).toBe(false);
});
