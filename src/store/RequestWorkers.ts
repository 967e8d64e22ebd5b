// Requests through the store. A row names the request's action, the operation that is called with its payload, and
// the actions that report the answer, or the failure of the call itself. A refusal is an answer like any other.
import type { Dispatch, Middleware, MiddlewareAPI } from 'redux';
import {
  fetchAddressDetails,
  fetchAgentDetails,
  fetchAppVersionUpdate,
  fetchDrawerData,
  fetchSlot,
  fetchWalletDetails,
  getAovCoupon,
  subscriptionConstantsApi,
} from '@/core/api/home';
import type { ApiResponse } from '@/core/api/types';
import { neededCode } from '@/platform/newBuild';
import type { ActionType } from './ActionTypes';
import type { Store } from './rootReducer';
import { selectAccessToken } from './selectors';
import type { StoreAction } from './slice';

interface Worker {
  call(payload: never): Promise<unknown>;
  success: ActionType;
  error: ActionType;
}

type Api = typeof import('@/core/api');
type Operation = {
  [Name in keyof Api]: Api[Name] extends (payload: never) => Promise<ApiResponse> ? Name : never;
}[keyof Api];
type Payload<Name extends Operation> = Parameters<Api[Name]>[0];
type Result<Name extends Operation> = Awaited<ReturnType<Api[Name]>>;

let api: Api | undefined;

/** The first screen comes without the operations that Home doesn't ask for at each start. */
export async function loadOperations(): Promise<Api> {
  api ??= await neededCode(import('@/core/api'));
  return api;
}

/** While the operations can't be had, each has found no connection. */
function operation<Name extends Operation>(name: Name) {
  const ask = (from: Api, payload: Payload<Name>) =>
    (from[name] as (payload: Payload<Name>) => Promise<Result<Name>>)(payload);
  return async (payload: Payload<Name>): Promise<Result<Name>> =>
    api
      ? ask(api, payload)
      : loadOperations().then(
          (loaded) => ask(loaded, payload),
          () => ({}) as Result<Name>,
        );
}

/** The usual names: `FETCH_SLOT` reports `FETCH_SLOT_SUCCESS` or `FETCH_SLOT_ERROR`. */
const answeredBy = <Call extends Worker['call'], Name extends string>(call: Call, name: Name) => ({
  call,
  success: `${name}_SUCCESS` as const,
  error: `${name}_ERROR` as const,
});

const workers = {
  // Sign-in and configuration
  FETCH_OTP_REQUEST: answeredBy(operation('fetchUserOTP'), 'FETCH_OTP'),
  FETCH_TOKEN_REQUEST: answeredBy(refusalFails(operation('fetchUserToken')), 'FETCH_TOKEN'),
  SET_DRAWER_REQUEST: answeredBy(fetchDrawerData, 'SET_DRAWER'),
  APP_VERSION_REQUEST: answeredBy(fetchAppVersionUpdate, 'APP_VERSION'),

  // Location and partner
  FETCH_AGENT_DETAIL_REQUEST: answeredBy(dataOfSuccess(fetchAgentDetails), 'FETCH_AGENT_DETAIL'),
  FETCH_ADDRESS_DETAIL_REQUEST: answeredBy(fetchAddressDetails, 'FETCH_ADDRESS_DETAIL'),
  FETCH_SLOT_REQUEST: answeredBy(fetchSlot, 'FETCH_SLOT'),
  FETCH_SECTORS_REQUEST: answeredBy(operation('fetchSectors'), 'FETCH_SECTORS'),

  // Catalogue and subscriptions
  FETCH_AUTOSUGGEST_PRODUCTS_REQUEST: answeredBy(
    operation('fetchAutoSuggestProducts'),
    'FETCH_AUTOSUGGEST_PRODUCTS',
  ),
  FETCH_BANNER_CLICK_REQUEST: answeredBy(operation('fetchBannerClick'), 'FETCH_BANNER_CLICK'),
  FETCH_SUBSCRIPTION_REQUEST: answeredBy(subscriptionConstantsApi, 'FETCH_SUBSCRIPTION'),

  // Cart and order
  FETCH_AOV_COUPON_DATA: {
    call: getAovCoupon,
    success: 'SET_AOV_COUPON_DATA',
    error: 'AOV_COUPON_ERROR',
  },
  COUPON_LIST_REQUEST: answeredBy(operation('fetchCouponList'), 'COUPON_LIST'),
  FETCH_PLACE_ORDER_REQUEST: answeredBy(operation('fetchConfirmCheckout'), 'FETCH_PLACE_ORDER'),
  FETCH_HARVESTING_DATA: answeredBy(operation('harvestingApiCall'), 'FETCH_HARVESTING'),

  // Wallet and payment
  FETCH_WALLET_DETAIL_REQUEST: answeredBy(dataOfSuccess(fetchWalletDetails), 'FETCH_WALLET_DETAIL'),
  FETCH_COUPON_REQUEST: answeredBy(operation('fetchWalletCouponV3'), 'FETCH_COUPON'),
  FETCH_PAYMENT_INITIATE_REQUEST: answeredBy(operation('paymentInititateApiCall'), 'FETCH_PAYMENT_INITIATE'),
  FETCH_PAYMENT_STATUS_REQUEST: answeredBy(operation('paymentStatusApiCall'), 'FETCH_PAYMENT_STATUS'),

  // Placed orders and tickets
  FETCH_ORDER_DETAILS_REQUEST: answeredBy(operation('fetchOrderDetails'), 'FETCH_ORDER_DETAILS'),
  CANCEL_ORDER_REQUEST: answeredBy(operation('cancelOrder'), 'CANCEL_ORDER'),
  FETCH_ORDER_TICKET_DETAILS_REQUEST: answeredBy(
    operation('fetchOrderTicketDetails'),
    'FETCH_ORDER_TICKET_DETAILS',
  ),
  CREATE_ORDER_TICKET_REQUEST: answeredBy(operation('createOrderTicketRequest'), 'CREATE_ORDER_TICKET'),
  TICKET_FEEDBACK_REQUEST: answeredBy(operation('submitFeedback'), 'TICKET_FEEDBACK'),
} as const satisfies Partial<Record<ActionType, Worker>>;

type Workers = typeof workers;

export type RequestType = keyof Workers;

/** What a request's action carries. */
export type Asked<Request extends RequestType> = Parameters<Workers[Request]['call']>[0];

interface RequestAction<Type extends RequestType> {
  type: Type;
  payload: Asked<Type>;
}

/** What is reported of its answer. */
export type Answer<Request extends RequestType> = NonNullable<Awaited<ReturnType<Workers[Request]['call']>>>;

/** Every action that reports an answer. `isLate`: somebody else is signed in since the request, or nobody. */
export type WorkerAction = {
  [Request in RequestType]:
    | { type: Workers[Request]['success']; result: Answer<Request>; isLate?: true }
    | { type: Workers[Request]['error']; error?: ApiResponse; isLate?: true };
}[RequestType];

const payloads = new WeakMap<object, unknown>();

/**
 * The payload of the request that brought this answer. Answers arrive in any order and each replaces the last one,
 * so a screen takes the answer whose payload is the very record it asked with last, and keeps it: an older request's
 * answer may still take its place in the store.
 */
export function requestOf(answer: object | null | undefined): unknown {
  return answer ? payloads.get(answer) : undefined;
}

const answers = new WeakMap<object, Promise<unknown>>();

/**
 * Sends a request through the store, and resolves to the answer to this very one, once the store has it. That is never
 * left out: a call that fails gives what operations give then, a record without `success`.
 */
export function answerTo<Type extends RequestType>(
  { dispatch }: Pick<Store, 'dispatch'>,
  request: RequestAction<Type> & StoreAction,
): Promise<Partial<Answer<Type>>> {
  dispatch(request);
  return answers.get(request) as Promise<Partial<Answer<Type>>>;
}

export const watchRequests: Middleware = (store) => (next) => (action) => {
  const reduced = next(action);
  const { type, payload } = action as RequestAction<RequestType>;
  if (type in workers) answers.set(action as object, work(workers[type], payload, dispatchOf(store)));
  return reduced;
};

/** Marks answers that come when the session of their request has ended. */
function dispatchOf({ dispatch, getState }: MiddlewareAPI): Dispatch {
  const token = selectAccessToken(getState());
  return (answer) =>
    dispatch(selectAccessToken(getState()) === token ? answer : Object.assign(answer, { isLate: true }));
}

/** Resolves to what became of the call, in the words of the operations: a failed one has only a message. */
async function work(worker: Worker, payload: unknown, dispatch: Dispatch): Promise<unknown> {
  const report = (action: { type: ActionType; result?: unknown; error?: unknown }) => {
    // One slice keeps the whole action of a failure.
    for (const record of [action, action.result, action.error]) {
      if (typeof record === 'object' && record !== null) payloads.set(record, payload);
    }
    dispatch(action);
  };

  let result: unknown;
  try {
    result = await (worker.call as (payload: unknown) => Promise<unknown>)(payload);
    // A proxy's page in place of an answer. `requestOf` knows only records.
    if (typeof result === 'string') result = {};
  } catch (failure) {
    const error = failure instanceof Error ? { message: failure.message } : failure;
    report({ type: worker.error, error });
    return error;
  }
  if (result === undefined) return {};
  report({ type: worker.success, result });
  return result;
}

/** The login screen shows why the service refused, so the refusal itself is the failure. */
function refusalFails<Payload, Answer extends ApiResponse>(call: (payload: Payload) => Promise<Answer>) {
  return async (payload: Payload): Promise<Answer> => {
    const answer = await call(payload);
    if (answer?.success !== true) throw answer;
    return answer;
  };
}

/** Only the `data` of a success is reported; a refusal leaves what is known. */
function dataOfSuccess<Payload, Data>(call: (payload: Payload) => Promise<ApiResponse<{ data: Data }>>) {
  return async (payload: Payload): Promise<Data | undefined> => {
    const answer = await call(payload);
    return answer.success === true ? answer.data : undefined;
  };
}
