import { afterEach, expect, test, vi } from 'vitest';
import { watchNetwork } from './network';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test('a browser that calls itself offline is believed only while the service does not answer', async () => {
  vi.useFakeTimers();
  const service = { answers: true };
  const ask = vi.fn(async () => {
    if (!service.answers) throw new TypeError('Failed to fetch');
    return new Response(null, { status: 404 });
  });
  vi.stubGlobal('fetch', ask);
  const flag = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);

  const heard: (boolean | null)[] = [];
  const stop = watchNetwork('/api/', ({ isConnected }) => heard.push(isConnected));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(heard).toEqual([true]);

  service.answers = false;
  await vi.advanceTimersByTimeAsync(10_000);
  expect(heard).toEqual([true, false]);

  flag.mockReturnValue(true);
  window.dispatchEvent(new Event('online'));
  expect(heard).toEqual([true, false, true]);

  // A browser that is online is believed without asking.
  ask.mockClear();
  await vi.advanceTimersByTimeAsync(10_000);
  stop();
  flag.mockReturnValue(false);
  window.dispatchEvent(new Event('offline'));
  await vi.advanceTimersByTimeAsync(10_000);
  expect(ask).not.toHaveBeenCalled();
});
