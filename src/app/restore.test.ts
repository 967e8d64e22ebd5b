import { afterEach, beforeEach, expect, test, vi } from 'vitest';

vi.mock('@expo/metro-runtime', () => ({}));

const sent: string[] = [];

beforeEach(() => {
  vi.resetModules();
  sent.length = 0;
  vi.stubEnv('EXPO_PUBLIC_API_ROOT', 'https://usual.test/');
  vi.stubGlobal('fetch', async (url: string) => {
    sent.push(new URL(url).host);
    return new Response('{}');
  });
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
  localStorage.clear();
});

test.each([
  ['the usual service in a release', '', 'https://chosen.test/', ['usual.test']],
  ["a tester's own choice", '1', 'https://chosen.test/', ['chosen.test']],
  ['nobody before a tester has chosen', '1', null, []],
])('the first request, with the token in it, goes to %s', async (_, testMode, baseUrlDev, hosts) => {
  vi.stubEnv('EXPO_PUBLIC_TEST_MODE', testMode);
  const userTokenResult = { access_token: 't', user_id: 7, is_new: false };
  localStorage.setItem('root', JSON.stringify({ userTokenResult, baseUrlDev }));
  const { persistor } = await import('./restore');
  await new Promise<void>((done) => persistor.subscribe(done));
  await new Promise((done) => setTimeout(done));
  expect([...new Set(sent)]).toEqual(hosts);
});
