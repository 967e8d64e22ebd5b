import type { Customer } from './world/people/customers.ts';

/** One request to the API, as the handlers see it. */
export interface Call {
  method: string;
  /** Id segments of the path, by their names in the route: `GET myorders/…/v6/:id/`. */
  params: Record<string, string>;
  query: Record<string, string>;
  /** The parsed JSON body; an empty record when there was none or it was no record. */
  body: Record<string, unknown>;
  headers: Record<string, string | undefined>;
  /** Who the access token belongs to. None: a guest. */
  customer?: Customer;
}

/** What a handler answers: `success: true` is added unless it says otherwise. */
export type Answer = Record<string, unknown>;
export type Handler = (call: Call) => Answer | Promise<Answer>;

/** "METHOD path", exactly as the app calls it, closing "/" included. */
export type Handlers = Record<string, Handler>;

export interface RefusalDetails {
  message: string;
  code?: number;
  /** The HTTP status, 200 unless given: most refusals are ordinary answers. */
  status?: number;
  [field: string]: unknown;
}

/** Thrown by a handler to answer `{ success: false, error }`. */
export class Refusal extends Error {
  readonly details: RefusalDetails;
  /** Keys that stand beside `success` and `error` in the answer. */
  readonly beside: Answer;
  constructor(details: RefusalDetails, beside: Answer = {}) {
    super(details.message);
    this.details = details;
    this.beside = beside;
  }
}

/** The customer of a call that needs one. */
export function signedIn(call: Call): Customer {
  if (!call.customer) throw new Refusal({ message: 'Please log in to continue.', code: 4010, status: 403 });
  return call.customer;
}
