import { expect, test, vi } from 'vitest';
import { neededCode } from './newBuild';

const page = (script: string) => async () => new Response(`<script src="/${script}"></script>`);

test.each([
  ['a new build', page('new.js'), 1],
  ['the same build', page('own.js'), 0],
  ['nothing yet', async () => new Response('', { status: 404 }), 0],
  ['no connection', () => Promise.reject(new TypeError()), 0],
])('where later code is missing, and the host has %s', async (_, answer, times) => {
  sessionStorage.clear();
  document.body.innerHTML = '<script type="text/plain" src="/own.js"></script>';
  const reload = vi.spyOn(window.location, 'reload').mockReturnValue();
  const fetch = vi.fn(answer);
  vi.stubGlobal('fetch', fetch);
  await expect(neededCode(Promise.reject(new Error('Gone')))).rejects.toThrow('Gone');
  await vi.waitFor(() => expect(fetch).toHaveBeenCalled());
  await new Promise((done) => setTimeout(done));
  // A cache may go on handing out the old page.
  await expect(neededCode(Promise.reject(new Error('Gone')))).rejects.toThrow('Gone');
  await new Promise((done) => setTimeout(done));
  expect(reload).toHaveBeenCalledTimes(times);
  reload.mockRestore();
});
