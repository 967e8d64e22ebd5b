import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { exchanges, startNetworkLog } from './networkLog';

const original = globalThis.fetch;
let isTester = true;
const answers = vi.fn<() => Promise<Response>>();
const json = (body: string) => new Response(body, { headers: { 'content-type': 'application/json' } });

beforeEach(() => {
  exchanges.length = 0;
  globalThis.fetch = answers as unknown as typeof fetch;
  startNetworkLog(() => isTester);
});
afterEach(() => {
  globalThis.fetch = original;
});

test('an exchange is kept without what signs a customer in, and the caller still gets it', async () => {
  answers.mockResolvedValue(json('{"user":{"access_token":"t0p","name":"Asha"}}'));
  const answer = await fetch('/sign-in', {
    method: 'POST',
    headers: { 'access-token': 't0p', uuid: '7' },
    body: '{"otp":"1234","phone":"98"}',
  });

  expect((await answer.json()).user.access_token).toBe('t0p');
  await vi.waitFor(() => expect(exchanges[0].answer).toBe('{"user":{"name":"Asha"}}'));
  expect(exchanges[0]).toMatchObject({ status: 200, headers: { uuid: '7' }, body: '{"phone":"98"}' });
});

test('for customers it keeps nothing of what was said', async () => {
  isTester = false;
  answers.mockResolvedValue(json('{"name":"Asha"}'));
  await fetch('/profile', { method: 'POST', body: '{"phone":"98"}' });
  expect(exchanges[0]).toMatchObject({ url: '/profile', status: 200 });
  expect(exchanges[0]).not.toHaveProperty('body');
  expect(exchanges[0]).not.toHaveProperty('answer');
  isTester = true;
});

test('a lost request fails as before, and the log stays short', async () => {
  answers.mockRejectedValue(new Error('offline'));
  for (let i = 0; i < 205; i++) await expect(fetch('/x')).rejects.toThrow('offline');
  expect(exchanges).toHaveLength(200);
  expect(exchanges[0].failure).toContain('offline');
});
