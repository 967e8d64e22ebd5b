import { act, useImperativeHandle } from 'react';
import type { ScrollView } from 'react-native';
import { expect, onTestFinished, test, vi } from 'vitest';
import { draw } from '@/testing/draw';
import { itemAt, originalOf, slidesIn, useLoop } from './loop';

test.each([
  // Fewer clones than items, as many, and more.
  [{ count: 5, clones: 2 }, [3, 4, 0, 1, 2, 3, 4, 0, 1]],
  [{ count: 2, clones: 2 }, [0, 1, 0, 1, 0, 1]],
  [{ count: 3, clones: 5 }, [1, 2, 0, 1, 2, 0, 1, 2, 0, 1, 2, 0, 1]],
])('%o goes round', (loop, items) => {
  const slides = Array.from({ length: slidesIn(loop) }, (_, slide) => slide);
  expect(slides.map((slide) => itemAt(slide, loop))).toEqual(items);
  for (const slide of slides) {
    const original = originalOf(slide, loop);
    expect(itemAt(original, loop)).toBe(itemAt(slide, loop));
    expect(original).toBeGreaterThanOrEqual(loop.clones);
    expect(original).toBeLessThan(loop.clones + loop.count);
  }
});

let loop: ReturnType<typeof useLoop>;
const moves: number[] = [];

function Row() {
  loop = useLoop({ count: 4, clones: 4, slideWidth: 100, interval: 5000, isInSight: true });
  const scrollTo = ({ x }: { x: number }) => {
    moves.push(x);
    loop.follow(x);
  };
  useImperativeHandle(loop.row.ref, () => ({ scrollTo }) as ScrollView);
  return null;
}

test('a clone that a finger has brought stays until it lets go; then the row moves on', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const wait = (ms: number) => act(async () => void vi.advanceTimersByTime(ms));
  await draw(<Row />);
  await act(async () => loop.row.onHold(true));
  await act(async () => loop.follow(300));
  await wait(200);
  await wait(10_000);
  expect(moves).toEqual([]);
  await act(async () => loop.row.onHold(false));
  await wait(200);
  await wait(5000);
  expect(moves).toEqual([700, 800]);
});
