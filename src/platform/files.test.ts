import { expect, test } from 'vitest';
import { files } from './files.web';

test('a long file loses its oldest texts, but neither the first of all nor the newest', async () => {
  const text = (number: number) => `${number};`.padEnd(4000, '.');
  await files.append('log', 'whose;');
  for (let number = 1; number <= 400; number++) await files.append('log', text(number));
  const kept = (await files.read('log')).split(';').map((part) => part.replace(/^\.+/, ''));
  const [whose, oldest, ...rest] = kept;
  expect(whose).toBe('whose');
  expect(Number(oldest)).toBeGreaterThan(100);
  // None is missing in between.
  expect(rest.slice(0, -1).map(Number)).toEqual(rest.slice(0, -1).map((_, i) => Number(oldest) + 1 + i));
  expect(rest.at(-2)).toBe('400');
  await files.remove('log');
  expect(await files.exists('log')).toBe(false);
});
