// What the operations are written with: an operation is a row that names its path and what it sends.
import { getBaseURL } from '../config/AppUrls';
import { getHeaders } from './headers';
import { request } from './request';
import type { ApiResponse, Id, Token } from './types';

export type Query = Record<string, string | number | boolean | null | undefined>;

/** A path below the API root; null when its id makes none. */
type Path = string | null;

export function get<T>(path: Path, token: Token, query?: Query): Promise<ApiResponse<T>> {
  return call('GET', path, token, query, null);
}

/** A GET that changes something, and so is never repeated by itself. */
export function getOnce<T>(path: Path, token: Token, query?: Query): Promise<ApiResponse<T>> {
  return call('GET', path, token, query, null, 0);
}

export function post<T>(path: Path, token: Token, body: object, query?: Query): Promise<ApiResponse<T>> {
  return call('POST', path, token, query, body, 0);
}

/** A POST that only asks, and so may be repeated. */
export function ask<T>(path: Path, token: Token, body: object, query?: Query): Promise<ApiResponse<T>> {
  return call('POST', path, token, query, body);
}

export function put<T>(path: Path, token: Token, body: object): Promise<ApiResponse<T>> {
  return call('PUT', path, token, undefined, body, 0);
}

export function remove<T>(path: Path, token: Token, query?: Query): Promise<ApiResponse<T>> {
  return call('DELETE', path, token, query, null, 0);
}

async function call<T>(
  method: string,
  path: Path,
  token: Token,
  query: Query | undefined,
  body: object | null,
  repeats?: number,
): Promise<ApiResponse<T>> {
  const text = body && JSON.stringify(body);
  const answer: ApiResponse =
    path === null
      ? { message: 'There is no such address' }
      : await request(getBaseURL() + path + queryText(query), method, text, getHeaders(token), repeats);
  return answer as ApiResponse<T>;
}

/** The part of a query whose keys are left out when they have no value; all other keys are always sent. */
export function given(query: Query): Query {
  return Object.fromEntries(Object.entries(query).filter(([, value]) => value));
}

/** A path with an id at its end. Ids also come from links, and must not lead to another address. */
export function withId(path: string, id: Id, close: '/' | '' = '/'): Path {
  return ['', '.', '..'].includes(String(id)) ? null : path + encoded(id) + close;
}

export function queryText(query: Query = {}): string {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encoded(value ?? '')}`);
  return pairs.length > 0 ? `?${pairs.join('&')}` : '';
}

function encoded(value: string | number | boolean): string {
  // Half an emoji, as a length limit leaves it, can't be encoded.
  return encodeURIComponent(String(value).replace(/[\ud800-\udfff]/gu, '\ufffd'));
}
