import { afterEach, expect, test, vi } from 'vitest';
import { UtilityManager } from '@/platform/utilityManager';
import { fetchConfig, getRemoteValue, readRemoteValue, setDefaultFirebseConfig } from './remoteConfig';

const network = vi.fn<typeof fetch>();
vi.stubGlobal('fetch', network);
const serve = (text: string, status = 200) => network.mockResolvedValueOnce(new Response(text, { status }));

afterEach(() => {
  vi.useRealTimers();
});

test('a value is the fetched one, else the default, else the fallback of who reads it', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  expect(getRemoteValue('map_radius').text).toBe('');
  expect(readRemoteValue('map_radius', { distance: 1 })).toEqual({ distance: 1 });

  setDefaultFirebseConfig();
  expect(readRemoteValue('map_radius', { distance: 1 })).toEqual({ distance: 5000 });

  serve(
    '{"map_radius":{"distance":9},"feed_threshold":3,"refresh_time":"{broken","logging_keys":{"tag":"x"}}',
  );
  expect(await fetchConfig()).toBe(true);
  expect(readRemoteValue('map_radius', { distance: 1 })).toEqual({ distance: 9 });
  expect(readRemoteValue('feed_threshold', 5)).toBe(3);
  expect(readRemoteValue('refresh_time', 600000)).toBe(600000);

  const kept = await new Promise<string>((done) => UtilityManager.getConfigValuesFromNative(done));
  expect(JSON.parse(kept)).toEqual({ logging_keys: '{"tag":"x"}' });

  expect(await fetchConfig()).toBe(false);
  vi.setSystemTime(Date.now() + 5000);
  serve('<html>', 200);
  await expect(fetchConfig()).rejects.toThrow();
  serve('{}', 503);
  await expect(fetchConfig()).rejects.toThrow();
  expect(readRemoteValue('feed_threshold', 5)).toBe(3);
});
