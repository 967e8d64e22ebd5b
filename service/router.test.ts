/*
 * Drives the router with a small table of handlers made up here, so neither the route files nor a
 * running server takes part. The helper builds a raw request, passes it to the router and returns
 * the status beside the parsed body. The tables and tests then compare that pair with the
 * envelope: which path wins, how refusals look, and how bodies are read.
 */
import { expect, test, vi } from 'vitest';
import { Refusal } from './api.ts';
import { createRouter } from './router.ts';

/**
 * The path with an id stands before the written-out one, so "orders/last/" finds its own handler
 * only if the router ranks by ids and not by order of entry.
 */
const route = createRouter({
  'GET orders/:id/': ({ params }) => ({ order: params.id }),
  'GET orders/last/': () => ({ order: 'the last' }),
  'GET own/': () => ({ success: false, reason: 'closed' }),
  'GET refused/': () => {
    // Without a status the refusal travels as a 200; the second record lands beside "error", not
    // inside it.
    throw new Refusal({ message: 'Sold out', code: 5015, buttons: [] }, { use_cart_resp: true });
  },
  'GET forbidden/': () => {
    throw new Refusal({ message: 'Not yours', status: 403 });
  },
  'GET broken/': () => JSON.parse('not JSON'),
  'POST echo/': ({ body }) => ({ body }),
});

async function answer(method: string, path: string, body = '', headers = {}) {
  // The prefix is the router's default root. A body left out becomes an empty Buffer, which the
  // router reads as an empty record.
  const reply = await route({ method, path: `/api/${path}`, query: {}, headers, body: Buffer.from(body) });
  return [reply.status, JSON.parse(String(reply.body))];
}

// "a%2Fb" stays one segment because the path is split before it is decoded. "orders//" has the
// right number of segments, but an id may not be empty.
test.each([
  ['orders/a%2Fb/', 200, { success: true, order: 'a/b' }],
  ['orders/last/', 200, { success: true, order: 'the last' }],
  ['orders//', 404, { success: false }],
  ['orders/%zz/', 400, { success: false }],
  ['own/', 200, { success: false, reason: 'closed' }],
  [
    'refused/',
    200,
    { success: false, error: { message: 'Sold out', code: 5015, buttons: [] }, use_cart_resp: true },
  ],
  ['forbidden/', 403, { success: false, error: { message: 'Not yours', status_code: 403 } }],
])('GET %s', async (path, status, expected) => {
  expect(await answer('GET', path)).toEqual([status, expect.objectContaining(expected)]);
});

test('a handler that breaks gives an error, and a line for whoever mends it', async () => {
  // The mock keeps the expected error out of the test output and counts the calls.
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  expect(await answer('GET', 'broken/')).toEqual([500, expect.objectContaining({ success: false })]);
  expect(log).toHaveBeenCalledOnce();
  log.mockRestore();
});

test('bodies are records: JSON, the fields of a form, or nothing', async () => {
  // The part has no filename, so its field comes back as a string and not as a File.
  const form = '--x\r\ncontent-disposition: form-data; name="file"\r\n\r\nabc\r\n--x--\r\n';
  const bodyOf = async (text: string, type = 'application/json') =>
    (await answer('POST', 'echo/', text, { 'content-type': type }))[1].body;
  expect(await bodyOf('{"a":1}')).toEqual({ a: 1 });
  expect(await bodyOf(form, 'multipart/form-data; boundary=x')).toEqual({ file: 'abc' });
  // Valid JSON that is no record counts as an empty one; it is not refused.
  for (const text of ['', '[1]', 'null']) expect(await bodyOf(text)).toEqual({});
});
