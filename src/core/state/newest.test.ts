import { expect, test } from 'vitest';
import { createNewest } from './newest';

const after = (ms: number, answer: string) => new Promise<string>((done) => setTimeout(done, ms, answer));

test('only what was asked last is answered, in whatever order the answers come', async () => {
  const newest = createNewest();
  const heard = [newest.of(after(10, 'tom')), newest.of(after(1, 'tomato'))];
  expect(await Promise.all(heard)).toEqual([undefined, 'tomato']);

  const dropped = newest.of(after(1, 'late'));
  newest.drop();
  expect(await dropped).toBeUndefined();
});
