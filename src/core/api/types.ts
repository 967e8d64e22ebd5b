import type { Degrees } from '../records/address';
import type { Answered } from '../records/answer';

/**
 * What an operation resolves to, whatever happens. Ask for `success` first, and count on no other field: a lost
 * network gives an empty record, any other mishap one with only a `message`.
 */
export type ApiResponse<T = unknown> = Partial<T> & Omit<Answered & { message?: string }, keyof T>;

/** The signed-in user's access token; a guest has none. */
export type Token = string | null | undefined;

export interface Caller {
  accessToken?: Token;
}

export type Id = number | string;

/** Where the customer wants the delivery, as far as that is known. */
export interface Point {
  latitude?: Degrees;
  longitude?: Degrees;
}
