import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setOs } from '@/platform/os';
import { readData, writeLogsNew } from '../logs/debugLog';
import { session } from '../state/session';
import { UserDataHolder } from '../UserDataHolder';
import {
  autoPartnerAssign,
  cancelOrder,
  cartValidationApi,
  fetchTower,
  fetchUserToken,
  logoutApiCall,
  UploadFileToUrl,
} from '.';
import { request } from './request';

const network = vi.fn<typeof fetch>();
const URL = 'https://api.test/kelvo/feed/v10/?page=1';
const ask = () => request(URL, 'GET', null, {});

beforeEach(() => {
  vi.stubGlobal('fetch', network);
});

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  network.mockReset();
  setOs('android');
  UserDataHolder.enable_http_client = { android: true, ios: false };
  Object.assign(session, { canWriteLog: false, logData: null });
});

const says =
  (body: string, status = 200) =>
  async () =>
    new Response(body, { status });

/** Never answers; ends when it is given up. */
const hangs: typeof fetch = (_url, options) =>
  new Promise((_, fail) => {
    options?.signal?.addEventListener('abort', () => fail(new Error('aborted')));
  });

const cutOff: typeof fetch = async () =>
  new Response(
    new ReadableStream({
      start(answer) {
        answer.enqueue(new TextEncoder().encode('{"success":true,'));
        answer.error(new Error('connection reset'));
      },
    }),
  );

const noNetwork: typeof fetch = async () => {
  throw new TypeError('Failed to fetch');
};

const ended = '{"success":false,"error":{"status_code":401}}';
const page = '<html><body>Bad gateway</body></html>';
const notJson = { message: expect.stringMatching(/JSON|token/) };

test.each([
  ['an answer', says('{"success":true,"data":[1]}'), { success: true, data: [1] }],
  ['a refusal in the envelope', says(ended, 401), JSON.parse(ended)],
  ['a page in place of an answer', says(page), notJson],
  ['a page that tells of a fault', says(page, 500), page, notJson],
  ['a fault told as bare text', says('"no"', 500), '"no"', 'no'],
  [
    'an answer without what is `null` in it, but for the choice that it tells of',
    says('{"success":true,"orders":[null,{"slot":null,"id":0}],"delivery_preference":null}'),
    { success: true, orders: [{ id: 0 }], delivery_preference: null },
  ],
  [
    'numbers that come as texts, but for what only reads like one',
    says(
      '{"quantity":"7","price":"23.0","balance":"-0.5","items":[{"price":"₹249","quantity":"","name":"7"}]}',
    ),
    { quantity: 7, price: 23, balance: -0.5, items: [{ price: '₹249', quantity: '', name: '7' }] },
  ],
  ['nothing but "null"', says('null'), { message: 'The answer is empty' }],
  ['half an answer', cutOff, {}],
  ['no network', noNetwork, {}],
])('%s reaches the caller as data', async (_, answer, android, ios: unknown = android) => {
  network.mockImplementation(answer);
  expect(await ask()).toEqual(android);
  setOs('ios');
  expect(await ask()).toEqual(ios);
});

test.each([
  ['a read', () => fetchTower(null, 7), 4],
  ['a question that travels as a POST', () => cartValidationApi({ screen: 1, body: {} as never }), 4],
  ['a sign-in', () => fetchUserToken({ phone: '9', otp: '1', referral_code: '' }), 1],
  ['a cancelled order', () => cancelOrder({ accessToken: 't', orderId: 7 }), 1],
  ['a read that changes something', () => autoPartnerAssign('t'), 1],
  ['a sign-out', () => logoutApiCall('t'), 1],
  ['a photo', () => UploadFileToUrl({ data: 'aGk=', type: 'image/jpeg', fileName: 'a.jpg' }, 'x/', 't'), 4],
])('%s that gets no answer is given up in time', async (_, call, attempts) => {
  vi.useFakeTimers();
  network.mockImplementation(hangs);
  const answer = call();
  await vi.advanceTimersByTimeAsync(7000 * attempts);
  expect(await answer).toEqual({ message: 'Request timed out' });
  expect(network).toHaveBeenCalledTimes(attempts);
});

test('the transport is chosen anew for a repeat', async () => {
  vi.useFakeTimers();
  network.mockImplementation(hangs);
  const answer = ask();
  UserDataHolder.enable_http_client = { android: false };
  await vi.advanceTimersByTimeAsync(7000 + 5000);
  expect(await answer).toEqual({ message: 'Request timed out' });
  expect(network).toHaveBeenCalledTimes(2);
});

/** What the debug log holds of a call: before and after its answer was read. */
async function logOf(call: () => Promise<unknown>) {
  const before = (await readData()) ?? '';
  await call();
  return JSON.parse(`[${((await readData()) ?? '').slice(before.length).replace(/^,/, '')}]`);
}

test('the log holds the calls that are asked for', async () => {
  writeLogsNew({ begins: true });
  network.mockImplementation(says('{"success":true}'));
  expect(await logOf(ask)).toHaveLength(0);
  session.canWriteLog = true;
  expect(await logOf(ask)).toHaveLength(2);
  session.logData = { api_set: ['https://api.test/kelvo/feed/v10/'] };
  expect(await logOf(ask)).toHaveLength(0);
  session.logData = { tag: 'T', api_set: [URL] };
  expect(await logOf(ask)).toMatchObject([
    { [URL]: { tag: 'T', method: 'GET', body: null, beforeParse: true, result: '{"success":true}' } },
    { [URL]: { beforeParse: false, result: { success: true } } },
  ]);
});

test('the log never holds what signs a customer in', async () => {
  session.canWriteLog = true;
  network.mockImplementation(says('{"success":true,"user":{"access_token":"secret","name":"Asha"}}'));
  const entries = await logOf(() => fetchUserToken({ phone: '900', otp: '4321', referral_code: '' }));
  expect(entries).toHaveLength(1);
  const [entry] = Object.values(entries[0]) as { body: string; result: unknown }[];
  expect(JSON.parse(entry!.body)).toEqual({ phone: '900', referral_code: '' });
  expect(entry!.result).toEqual({ success: true, user: { name: 'Asha' } });
});
