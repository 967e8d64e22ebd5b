/*
 * Checks the conversions between the service's six-digit days and ISO text, the steps across month
 * and year ends, and the cells that a month's grid is built from.
 */
import { expect, test } from 'vitest';
import { addDays, addMonths, cellsOf, dayAndMonth, dayOf, daysBetween, slotOf } from './days';

test('a day of the service is the same day in a calendar', () => {
  expect(dayOf(240615)).toBe('2024-06-15');
  expect(slotOf('2024-06-15')).toBe(240615);
  expect(dayAndMonth(dayOf(270305))).toBe('05 March');
});

test.each([
  ['2026-12-28', 6, '2027-01-03'],
  ['2028-02-28', 1, '2028-02-29'],
  ['2027-03-01', -1, '2027-02-28'],
])('%s and %i days are %s', (from, count, to) => {
  // The same row is read both ways, so -1 must come back from daysBetween as well.
  expect(addDays(from, count)).toBe(to);
  expect(daysBetween(from, to)).toBe(count);
});

test('months follow each other across the years', () => {
  expect([addMonths('2026-12', 1), addMonths('2027-01', -1)]).toEqual(['2027-01', '2026-12']);
});

test.each([
  // A Monday, a Sunday, and a February that fills four weeks.
  ['2027-02', 0, 28],
  ['2027-08', 6, 31],
  ['2028-02', 1, 29],
])('%s has %i gaps before its %i days', (month, gaps, days) => {
  // 1 August 2027 is a Sunday: getUTCDay gives 0, and (0 + 6) % 7 makes 6 gaps.
  const cells = cellsOf(month);
  expect(cells.findIndex((cell) => cell !== null)).toBe(gaps);
  expect(cells).toHaveLength(gaps + days);
  expect(cells.at(-1)).toBe(`${month}-${days}`);
});
