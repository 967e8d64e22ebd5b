/*
 * Checks that a ledger shows only the lines of the entry open now, whatever order the answers come
 * in. The requests are held back and answered by hand, by their index.
 */
import { expect, test } from 'vitest';
import type { ApiResponse } from '@/core/api/types';
import { createLedger } from './createLedger';

type Lines = ApiResponse<{ data: string[] }>;

test('the lines are those of the entry that is open, and can be asked for again', async () => {
  const asked: [id: number, answer: (lines: Lines) => void][] = [];
  const ledger = createLedger(
    async () => ({}),
    (id) => new Promise<Lines>((resolve) => asked.push([id, resolve])),
  );
  // The timeout lets the waiting promise callbacks run before the test goes on.
  const answer = (index: number, lines: Lines) => {
    asked[index][1](lines);
    return new Promise((done) => setTimeout(done));
  };
  ledger.toggle(1);
  ledger.toggle(2);
  await answer(1, { success: true, data: ['second'] });
  await answer(0, { success: true, data: ['first'] });
  expect(ledger.open.now).toEqual({ id: 2, lines: ['second'], hasFailed: false });

  ledger.toggle(3);
  ledger.toggle(3);
  await answer(2, { success: true, data: ['third'] });
  expect(ledger.open.now).toEqual({ id: null, lines: null, hasFailed: false });

  // An answer without success counts as a failure. The entry stays open, so show can ask for it
  // again.
  ledger.toggle(4);
  await answer(3, {});
  expect(ledger.open.now.hasFailed).toBe(true);
  void ledger.show(4);
  expect(asked.map(([id]) => id)).toEqual([1, 2, 3, 4, 4]);
});
