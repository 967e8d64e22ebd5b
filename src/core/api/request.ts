// The one road to the API: whatever happens on it comes back as data, never as an exception.
import { exchange, NETWORK_LOST, TIMED_OUT } from '@/platform/httpClient';
import { isIos } from '@/platform/os';
import { writeLogsNew } from '../logs/debugLog';
import { withoutSecrets } from '../logs/withoutSecrets';
import { session } from '../state/session';
import { getTimeStamp } from '../time';
import { UserDataHolder } from '../UserDataHolder';
import type { ApiResponse } from './types';

type Body = string | FormData | null;
type Headers = Record<string, string>;

/**
 * Sends again what ran out of time, as often as `repeatsLeft` says: 0 for whatever creates or changes something,
 * since the first attempt may have arrived.
 */
export async function request(
  url: string,
  method: string,
  body: Body,
  headers: Headers,
  repeatsLeft = 3,
): Promise<ApiResponse> {
  const answer = await (!isIos && UserDataHolder.enable_http_client?.android
    ? sendWithHttpClient(url, method, body, headers, repeatsLeft)
    : sendWithPlainFetch(url, method, body, headers));
  return cleaned(answer) as ApiResponse;
}

/** Here `null` is an answer of its own: the customer hasn't chosen yet. */
const TOLD_BY_NULL = ['delivery_preference'];

/** What the app reckons with. As a text, "7" and one more would be 71. */
const NUMBERS = new Set([
  'balance',
  'current_membership_quantity',
  'in_gram_value',
  'items_actual_amount',
  'items_total_with_reward',
  'max_avail_quant',
  'max_quant_limit',
  'next_order_quantity',
  'plan_price',
  'price',
  'quantity',
  'reward_amount',
  'reward_price',
  'to_pay',
  'to_pay_amount',
  'total_price',
]);

/**
 * The service may send `null` for whatever it doesn't have: such a field is missing, so that defaults hold. And it may
 * write a number as a text: "23.0".
 */
function cleaned(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(cleaned);
  if (typeof value !== 'object' || value === null) return value;
  const record = value as Record<string, unknown>;
  // In its place, since a feed has thousands of fields.
  for (const [name, field] of Object.entries(record)) {
    if (field === null) {
      if (!TOLD_BY_NULL.includes(name)) delete record[name];
    } else if (typeof field !== 'string') record[name] = cleaned(field);
    else if (NUMBERS.has(name) && /^-?\d+(\.\d+)?$/.test(field)) record[name] = Number(field);
  }
  return record;
}

async function sendWithHttpClient(
  url: string,
  method: string,
  body: Body,
  headers: Headers,
  repeatsLeft: number,
): Promise<ApiResponse> {
  const isFinalAttempt = repeatsLeft === 0;
  try {
    const { status, text } = await exchange(url, { method, headers, body }, 7000);
    if (status >= 400) return parseJsonOrReturnString(text);
    writeApiLogs(url, body, method, true, text);
    const answer = parse(text);
    writeApiLogs(url, body, method, false, answer);
    return answer;
  } catch (failure) {
    const { message } = failure as Error;
    if (message === TIMED_OUT && !isFinalAttempt) return request(url, method, body, headers, repeatsLeft - 1);
    if (message === NETWORK_LOST && !isFinalAttempt) return {};
    return { message };
  }
}

async function sendWithPlainFetch(
  url: string,
  method: string,
  body: Body,
  headers: Headers,
): Promise<ApiResponse> {
  try {
    const { status, text } = await exchange(url, { method, headers, body }, 5000);
    writeApiLogs(url, body, method, true, { status, url });
    const answer = parse(text);
    writeApiLogs(url, body, method, false, answer);
    return answer;
  } catch (failure) {
    const { message } = failure as Error;
    return message === NETWORK_LOST ? {} : { message };
  }
}

/** Callers read fields of every answer, so "null" counts as none. */
function parse(text: string): ApiResponse {
  const answer = JSON.parse(text);
  if (answer === null) throw new Error('The answer is empty');
  return answer;
}

/** A refusal without an envelope, a proxy's page for one, has no field that a caller reads. */
function parseJsonOrReturnString(text: string): ApiResponse {
  try {
    const answer = JSON.parse(text);
    if (typeof answer === 'object' && answer !== null) return answer;
  } catch {}
  return text as ApiResponse;
}

/** Notes a step of a call, where the remote configuration asks for it. */
function writeApiLogs(url: string, body: Body, method: string, beforeParse: boolean, result: unknown): void {
  if (!session.canWriteLog) return;
  // The log leaves secrets out. Of a raw answer nothing remains then; the parsed one follows.
  if (typeof result === 'string' && withoutSecrets(result) === undefined) return;
  const entry = {
    [url]: {
      tag: session.logData?.tag,
      timeStamp: getTimeStamp(),
      url,
      body: typeof body === 'string' ? JSON.stringify(withoutSecrets(JSON.parse(body))) : null,
      method,
      beforeParse,
      result,
    },
  };
  const wanted = session.logData?.api_set ?? [];
  const times = wanted.length === 0 ? 1 : wanted.filter((address) => address === url).length;
  for (let i = 0; i < times; i++) writeLogsNew(entry);
}
