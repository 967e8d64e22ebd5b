/*
 * Checks in which order waiting rows get their turn, and that a fast scroll holds them back. The
 * `list` helper registers rows, notes each one drawn, and keeps the function that ends its turn;
 * until a test calls that, no other row is drawn.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { createDrawTurns } from './drawTurns';

beforeEach(() => {
  // Microtasks aren't in this list, because `wait` queues its first look as one and `add` awaits
  // it.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
});
afterEach(() => {
  vi.useRealTimers();
});

function list({ inSight }: { inSight: number }) {
  const turns = createDrawTurns(() => inSight);
  const drawn: number[] = [];
  const leave: Record<number, () => void> = {};
  return {
    drawn,
    leave,
    // All rows are waiting before the microtask runs, so the nearest is chosen among all of them
    // and not just the first.
    async add(...rows: number[]) {
      for (const row of rows) leave[row] = turns.wait(row, () => drawn.push(row));
      await Promise.resolve();
    },
    /** At an even speed, in px per ms, as a slow phone tells it: late, and sometimes twice at once. */
    scroll(speed: number, from = 0) {
      // Steps 120 ms apart are below the sampling time, so every second one is measured, over 240
      // ms.
      for (let step = 1; step <= 8; step++) {
        vi.advanceTimersByTime(120);
        turns.moved(from + speed * step * 120);
        turns.moved(from + speed * step * 120 + 1);
      }
    },
  };
}

test('rows are drawn one at a time, the nearest first, and not once they have gone', async () => {
  const { add, drawn, leave } = list({ inSight: 6 });
  await add(3, 4, 5, 7, 9);
  // Rows 5 and 7 are equally near to 6; the one that came first wins.
  expect(drawn).toEqual([5]);
  // Row 4 goes while still waiting, so it is never drawn, and row 5 keeps its turn.
  leave[4]!();
  leave[5]!();
  expect(drawn).toEqual([5, 7]);
  leave[7]!();
  leave[3]!();
  leave[9]!();
  expect(drawn).toEqual([5, 7, 3, 9]);
});

test('nothing is drawn while the list flies, and something as soon as it slows down or stops', async () => {
  const { add, drawn, leave, scroll } = list({ inSight: 0 });
  scroll(8);
  await add(20);
  scroll(8, 8000);
  expect(drawn).toEqual([]);
  scroll(1, 16000);
  expect(drawn).toEqual([20]);
  leave[20]!();

  scroll(8, 17000);
  await add(40);
  expect(drawn).toEqual([20]);
  // No further step comes, so the timer of the last measured one runs out and lets row 40 in.
  vi.advanceTimersByTime(300);
  expect(drawn).toEqual([20, 40]);
});
