/*
 * Calls the functions that the app's API module exports and checks that the router knows the
 * method and path of what they send. The HTTP client is replaced by one that notes requests in
 * `sent`, and the handlers by empty ones, so only the routing is tested.
 */
import { expect, test, vi } from 'vitest';
import * as api from '../src/core/api/index.ts';
import { createRouter, loadHandlers } from './router.ts';

/**
 * `vi.mock` is lifted above the imports, so what its factory uses must be lifted too.
 */
const sent = vi.hoisted(() => [] as { method: string; path: string }[]);

vi.mock('../src/platform/localService', () => ({ LOCAL_SERVICE: 'http://service.test' }));
vi.mock('../src/platform/httpClient', async (original) => ({
  ...(await original<object>()),
  exchange: async (url: string, { method }: { method: string }) => {
    sent.push({ method, path: new URL(url).pathname });
    return { status: 200, text: '{}' };
  },
}));

/** Stands for any argument: it has every field, and reads as 7. */
const anything: object = new Proxy(() => {}, {
  // Any other key gives the proxy itself, so reads of any depth work; in a path it becomes "7", in
  // JSON 7.
  get: (_, key) => (key === Symbol.toPrimitive ? () => '7' : key === 'toJSON' ? () => 7 : anything),
});

/** Not calls, or with a path that their caller names. */
const others = /^(get|set|save)(DefaultAdvId|UUID|Version|UniqueId|userId)|^saveuser|^UploadFileToUrl/;

test('the service answers every operation of the app, with its method and path', async () => {
  const names = Object.keys(await loadHandlers());
  const route = createRouter(Object.fromEntries(names.map((name) => [name, () => ({})])));
  const operations = Object.entries(api).filter(
    ([name, it]) => typeof it === 'function' && !others.test(name),
  );
  const unanswered: string[] = [];
  for (const [name, operation] of operations) {
    // Emptied in place, because the mock keeps pushing into this same array.
    sent.length = 0;
    await (operation as (...all: unknown[]) => unknown)(anything, anything, anything, anything);
    for (const { method, path } of sent) {
      const reply = await route({ method, path, query: {}, headers: {}, body: Buffer.from('') });
      if (reply.status !== 200) unanswered.push(`${name}: ${method} ${path}`);
    }
    if (sent.length === 0) unanswered.push(`${name} asks nothing`);
  }
  // Without a lower bound, an empty export list or too wide a filter would pass with nothing
  // checked.
  expect(operations.length).toBeGreaterThan(120);
  expect(unanswered).toEqual([]);
});
