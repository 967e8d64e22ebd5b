// Requests through the store. A row names the request's action, the operation that is called with its payload, and
// the actions that report the answer, or the failure of the call itself. A refusal is an answer like any other.

import type { Dispatch, Middleware, MiddlewareAPI } from 'redux';
import type { ApiResponse } from '@/core/api/types';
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

/** The first screen comes without the operations. */
export async function loadOperations(): Promise<Api> {
  api ??= await import('@/core/api');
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

const workers = {
  // Sign-in and configuration
  FETCH_OTP_REQUEST: {
    call: operation('fetchUserOTP'),
    success: 'FETCH_OTP_SUCCESS',
    error: 'FETCH_OTP_ERROR',
  },
  FETCH_TOKEN_REQUEST: {
    call: refusalFails(operation('fetchUserToken')),
    success: 'FETCH_TOKEN_SUCCESS',
    error: 'FETCH_TOKEN_ERROR',
  },
  SET_DRAWER_REQUEST: {
    call: operation('fetchDrawerData'),
    success: 'SET_DRAWER_SUCCESS',
    error: 'SET_DRAWER_ERROR',
  },
  APP_VERSION_REQUEST: {
    call: operation('fetchAppVersionUpdate'),
    success: 'APP_VERSION_SUCCESS',
    error: 'APP_VERSION_ERROR',
  },

  // Location and partner
  FETCH_AGENT_DETAIL_REQUEST: {
    call: dataOfSuccess(operation('fetchAgentDetails')),
    success: 'FETCH_AGENT_DETAIL_SUCCESS',
    error: 'FETCH_AGENT_DETAIL_ERROR',
  },
  FETCH_ADDRESS_DETAIL_REQUEST: {
    call: operation('fetchAddressDetails'),
    success: 'FETCH_ADDRESS_DETAIL_SUCCESS',
    error: 'FETCH_ADDRESS_DETAIL_ERROR',
  },
  FETCH_SLOT_REQUEST: {
    call: operation('fetchSlot'),
    success: 'FETCH_SLOT_SUCCESS',
    error: 'FETCH_SLOT_ERROR',
  },
  FETCH_SECTORS_REQUEST: {
    call: operation('fetchSectors'),
    success: 'FETCH_SECTORS_SUCCESS',
    error: 'FETCH_SECTORS_ERROR',
  },

  // Catalogue and subscriptions
  FETCH_AUTOSUGGEST_PRODUCTS_REQUEST: {
    call: operation('fetchAutoSuggestProducts'),
    success: 'FETCH_AUTOSUGGEST_PRODUCTS_SUCCESS',
    error: 'FETCH_AUTOSUGGEST_PRODUCTS_ERROR',
  },
  FETCH_BANNER_CLICK_REQUEST: {
    call: operation('fetchBannerClick'),
    success: 'FETCH_BANNER_CLICK_SUCCESS',
    error: 'FETCH_BANNER_CLICK_ERROR',
  },
  FETCH_SUBSCRIPTION_REQUEST: {
    call: operation('subscriptionConstantsApi'),
    success: 'FETCH_SUBSCRIPTION_SUCCESS',
    error: 'FETCH_SUBSCRIPTION_ERROR',
  },

  // Cart and order
  FETCH_AOV_COUPON_DATA: {
    call: operation('getAovCoupon'),
    success: 'SET_AOV_COUPON_DATA',
    error: 'AOV_COUPON_ERROR',
  },
  COUPON_LIST_REQUEST: {
    call: operation('fetchCouponList'),
    success: 'COUPON_LIST_SUCCESS',
    error: 'COUPON_LIST_ERROR',
  },
  FETCH_PLACE_ORDER_REQUEST: {
    call: operation('fetchConfirmCheckout'),
    success: 'FETCH_PLACE_ORDER_SUCCESS',
    error: 'FETCH_PLACE_ORDER_ERROR',
  },
  FETCH_HARVESTING_DATA: {
    call: operation('harvestingApiCall'),
    success: 'FETCH_HARVESTING_SUCCESS',
    error: 'FETCH_HARVESTING_ERROR',
  },

  // Wallet and payment
  FETCH_WALLET_DETAIL_REQUEST: {
    call: dataOfSuccess(operation('fetchWalletDetails')),
    success: 'FETCH_WALLET_DETAIL_SUCCESS',
    error: 'FETCH_WALLET_DETAIL_ERROR',
  },
  FETCH_COUPON_REQUEST: {
    call: operation('fetchWalletCouponV3'),
    success: 'FETCH_COUPON_SUCCESS',
    error: 'FETCH_COUPON_ERROR',
  },
  FETCH_PAYMENT_INITIATE_REQUEST: {
    call: operation('paymentInititateApiCall'),
    success: 'FETCH_PAYMENT_INITIATE_SUCCESS',
    error: 'FETCH_PAYMENT_INITIATE_ERROR',
  },
  FETCH_PAYMENT_STATUS_REQUEST: {
    call: operation('paymentStatusApiCall'),
    success: 'FETCH_PAYMENT_STATUS_SUCCESS',
    error: 'FETCH_PAYMENT_STATUS_ERROR',
  },

  // Placed orders and tickets
  FETCH_ORDER_DETAILS_REQUEST: {
    call: operation('fetchOrderDetails'),
    success: 'FETCH_ORDER_DETAILS_SUCCESS',
    error: 'FETCH_ORDER_DETAILS_ERROR',
  },
  CANCEL_ORDER_REQUEST: {
    call: operation('cancelOrder'),
    success: 'CANCEL_ORDER_SUCCESS',
    error: 'CANCEL_ORDER_ERROR',
  },
  FETCH_ORDER_TICKET_DETAILS_REQUEST: {
    call: operation('fetchOrderTicketDetails'),
    success: 'FETCH_ORDER_TICKET_DETAILS_SUCCESS',
    error: 'FETCH_ORDER_TICKET_DETAILS_ERROR',
  },
  CREATE_ORDER_TICKET_REQUEST: {
    call: operation('createOrderTicketRequest'),
    success: 'CREATE_ORDER_TICKET_SUCCESS',
    error: 'CREATE_ORDER_TICKET_ERROR',
  },
  TICKET_FEEDBACK_REQUEST: {
    call: operation('submitFeedback'),
    success: 'TICKET_FEEDBACK_SUCCESS',
    error: 'TICKET_FEEDBACK_ERROR',
  },
} as const satisfies Partial<Record<ActionType, Worker>>;

type Workers = typeof workers;

export type RequestType = keyof Workers;

/** What a request's action carries. */
export type Asked<Request extends RequestType> = Parameters<Workers[Request]['call']>[0];

export interface RequestAction<Type extends RequestType> {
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
