import { afterEach, expect, test, vi } from 'vitest';
import { exchange, TIMED_OUT } from './httpClient';

afterEach(() => {
  vi.unstubAllGlobals();
});

test('half an answer is none, also where the platform hands it over when the time is up', async () => {
  const text = () => new Promise((done) => setTimeout(done, 20, '{"success": tr'));
  vi.stubGlobal('fetch', async () => ({ status: 200, text }));
  await expect(exchange('/cart/', { method: 'GET', headers: {}, body: null }, 5)).rejects.toThrow(TIMED_OUT);
});
