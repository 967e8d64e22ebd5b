/*
 * Starts the service once on a loopback port and checks over HTTP what comes back: the web build's
 * files, the content host, the API's envelope for errors, and the hooks that alter coming calls.
 * The web build is a temporary folder holding three small files. The service remembers requests
 * and plans between calls, so it is reset before each test and nothing planned in one reaches the
 * next. Requests go through `fetch`, except where a path has to arrive exactly as written.
 */
import { mkdtempSync, writeFileSync } from 'node:fs';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { type Service, startService } from './main.ts';

let service: Service;
const script = 'let a = 1;\n'.repeat(500);

beforeAll(async () => {
  const app = mkdtempSync(join(tmpdir(), 'app-'));
  writeFileSync(join(app, 'index.html'), '<title>The app</title>');
  // The 32 hex digits between "-" and "." are what `appPlace` takes for a digest, so this file
  // gets the immutable cache header.
  writeFileSync(join(app, 'entry-0123456789abcdef0123456789abcdef.js'), script);
  // Ten bytes, each equal to its own offset, so a range can be read off the text. Videos are not
  // packed, which sends them through `part`.
  writeFileSync(join(app, 'film.mp4'), '0123456789');
  service = await startService({ port: 0, app, control: true });
});
beforeEach(() => service.reset());
afterAll(() => service.close());

const ask = (path: string, options?: RequestInit) => fetch(service.address + path, options);

/** As it stands: `fetch` would tidy the address first. */
function raw(path: string): Promise<string> {
  return new Promise((done) => {
    let answer = '';
    const socket = connect(Number(new URL(service.address).port), '127.0.0.1');
    socket.on('data', (piece) => {
      answer += piece;
    });
    socket.on('close', () => done(answer));
    // `connection: close` makes the server end the socket after its answer; without it the `close`
    // event, and so the promise, would wait for the keep-alive time.
    socket.write(`GET ${path} HTTP/1.1\r\nhost: x\r\nconnection: close\r\n\r\n`);
  });
}

test('screens of the app get its page, missing files an error', async () => {
  for (const path of ['/', '/ProductDetail', '/a/b'])
    expect(await (await ask(path)).text()).toContain('The app');
  expect((await ask('/gone.js')).status).toBe(404);
});

test.each([
  '/../package.json',
  '/%2e%2e/%2e%2e/etc/passwd',
  '/..%2f..%2fetc%2fpasswd',
  '/content/../../package.json',
  '/content/images/..%2f..%2f..%2fpackage.json',
  '/content/%00',
  '/content/%zz',
])('%s leads to no file outside', async (path) => {
  const answer = await raw(path);
  // 200 is no leak in itself: a path without a file ending falls back to index.html. The next
  // check looks at the text instead.
  expect(answer).toMatch(/^HTTP\/1.1 (200|400|404)/);
  expect(answer).not.toMatch(/"private"|root:/);
  // A malformed path must not have brought the service down for the calls after it.
  expect((await ask('/')).status).toBe(200);
});

test('what the bundler made is sent packed, and kept by the browser for ever', async () => {
  const answer = await ask('/entry-0123456789abcdef0123456789abcdef.js', {
    headers: { 'accept-encoding': 'gzip, br' },
  });
  // Brotli wins although gzip is named first. `fetch` unpacks the body, so the text can be
  // compared directly.
  expect(answer.headers.get('content-encoding')).toBe('br');
  expect(answer.headers.get('cache-control')).toContain('immutable');
  expect(await answer.text()).toBe(script);
  // The inner call fetches the current mark, made of the file's size and time of change; sending
  // it back must save the body.
  const again = await ask('/', { headers: { 'if-none-match': (await ask('/')).headers.get('etag') ?? '' } });
  expect(again.status).toBe(304);
});

// The file has 10 bytes. "-2" counts from the end: start 10 - 2 = 8, end 9. "4-99" is cut to end
// 9. "10-" starts after end 9, hence 416. A list does not match the pattern and gets the whole
// file.
test.each([
  ['bytes=2-4', 206, '234', 'bytes 2-4/10'],
  ['bytes=7-', 206, '789', 'bytes 7-9/10'],
  ['bytes=-2', 206, '89', 'bytes 8-9/10'],
  ['bytes=4-99', 206, '456789', 'bytes 4-9/10'],
  ['bytes=10-', 416, '', 'bytes */10'],
  ['bytes=0-1,4-5', 200, '0123456789', null],
])('a player that asks for %s gets that part', async (range, status, text, where) => {
  const answer = await ask('/film.mp4', { headers: { range } });
  expect([answer.status, await answer.text(), answer.headers.get('content-range')]).toEqual([
    status,
    text,
    where,
  ]);
});

test('a picture is in the one folder where the app asks for it', async () => {
  const status = async (path: string) => (await ask(`/content/${path}`)).status;
  expect(await status('images/prodsmall/tomato.webp')).toBe(200);
  // This asks for `/content//images/…`: the doubled "/" is folded before the file is looked up.
  expect(await status('/images/rne/clock.svg')).toBe(200);
  expect(await status('images/clock.svg')).toBe(404);
  // The header is added after the lookup, so a reply for a missing picture carries it too.
  expect((await ask('/content/images/x.png')).headers.get('access-control-allow-origin')).toBe('*');
});

test('the API answers everything in its own envelope', async () => {
  const refusal = async (path: string, options?: RequestInit) => {
    const answer = await ask(`/api/${path}`, options);
    return [answer.status, ((await answer.json()) as { error: unknown }).error];
  };
  // The status stands twice, in the HTTP line and in the error's `status_code`, and both must
  // agree; other fields of the error are left open.
  const error = (status_code: number) => [status_code, expect.objectContaining({ status_code })];
  expect(await refusal('kelvo/slot/info/v9')).toEqual(error(404));
  // The closing "/" is part of a path, and so is the method.
  expect(await refusal('kelvo/slot/info/v5/')).toEqual(error(404));
  expect(await refusal('kelvo/slot/info/v5', { method: 'POST' })).toEqual(error(404));
  // The body is JSON cut off in the middle.
  expect(await refusal('kelvo/products/search/v6/', { method: 'POST', body: '{"search' })).toEqual(
    error(400),
  );
  expect(await refusal('kelvo/slot/info/v5', { headers: { 'access-token': 'ended' } })).toEqual(error(401));
  // An empty token counts as no token: the caller is a guest, not refused like the ended one
  // above.
  const guest = await ask('/api/kelvo/slot/info/v5', { headers: { 'access-token': '' } });
  expect(await guest.json()).toMatchObject({ success: true });
});

test('a test decides about calls that are yet to come', async () => {
  const slots = () => ask('/api/kelvo/slot/info/v5');
  const order: string[] = [];

  const held = service.next('slot/info').hold();
  const first = slots().then(() => order.push('first'));
  // Waiting for the arrival makes sure that the first call has used up the plan; otherwise the
  // second might be the one held.
  expect((await held.arrived).path).toBe('/api/kelvo/slot/info/v5');
  await slots().then(() => order.push('second'));
  held.release();
  await first;
  expect(order).toEqual(['second', 'first']);

  // `status` becomes the HTTP status and the rest the error. The plan covers two calls, so the
  // third reaches the real handler.
  service.next('slot/info', 2).refuse({ code: 5020, message: 'Later', status: 503 });
  for (const status of [503, 503, 200]) expect((await slots()).status).toBe(status);
  service.next('slot/info').answer('<html>');
  expect(await (await slots()).text()).toBe('<html>');
  service.next('slot/info').drop();
  await expect(slots()).rejects.toThrow();
  // Two calls around the hold, three in the loop, the text and the dropped one: 7. Even a dropped
  // call is remembered, since `take` runs before the connection is broken.
  expect(service.received('slot/info')).toHaveLength(7);

  // Never used before the reset, so the next call would fail if plans outlived it.
  service.next('slot/info').drop();
  service.reset();
  expect((await slots()).status).toBe(200);
});

test('a lost answer was carried out all the same', async () => {
  const body = (service: string) => ({
    method: 'POST',
    body: JSON.stringify({ service, event: 'Add', data: {} }),
  });
  await ask('/events', body('Firebase'));
  service.next('/events').loseAnswer();
  await expect(ask('/events', body('CleverTap'))).rejects.toThrow();
  // `take` records the event before the connection breaks, so the sender sees a failure while the
  // event is there, in its place.
  expect(service.events('Add').map((event) => event.service)).toEqual(['Firebase', 'CleverTap']);
});
