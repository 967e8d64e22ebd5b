import { createHash } from 'node:crypto';
import { afterEach, expect, test, vi } from 'vitest';
import { sha256 } from './digest.web';

afterEach(() => void vi.unstubAllGlobals());

test.each([
  ['over https', crypto],
  ['over plain http from another machine', {}],
])('a request is signed %s', async (_, offered) => {
  vi.stubGlobal('crypto', offered);
  expect(await sha256('₹')).toBe(createHash('sha256').update('₹').digest('hex'));
});
