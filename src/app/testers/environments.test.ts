/*
 * Holds `rootOf` to trimming a name and to giving null where a character could end or change the
 * host.
 */
import { expect, test } from 'vitest';
import { rootOf } from './environments';

test.each([
  [' stage9 ', 'https://stage9.kelvo.test/'],
  ['a-1.b', 'https://a-1.b.kelvo.test/'],
  ['  ', null],
  ['evil.org/', null],
  ['evil.org#', null],
  ['me@evil', null],
  ['evil.org:80', null],
  ['evil\\', null],
])('a tester who types "%s" gets %s', (name, root) => {
  expect(rootOf(name)).toBe(root);
});
