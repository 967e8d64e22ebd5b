import { afterEach, expect, test, vi } from 'vitest';
import { settings } from '../config/settings';
import { startCrashReporter } from './crashReporter';

afterEach(() => {
  vi.unstubAllGlobals();
});

test.each(['', 'key'])('with the key "%s" a failure that nobody caught is reported, or not', (key) => {
  const network = vi.fn<typeof fetch>(async () => new Response());
  vi.stubGlobal('fetch', network);
  settings.bugsnagKey = key;
  startCrashReporter();
  window.dispatchEvent(new ErrorEvent('error', { error: new TypeError('a bad widget') }));
  const reports = network.mock.calls.map(([, options]) => JSON.parse(String(options?.body)));
  expect(reports).toMatchObject(
    key
      ? [{ service: 'Bugsnag', event: 'notify', data: { name: 'TypeError', message: 'a bad widget' } }]
      : [],
  );
});
