/*
 * Checks how a tap on a day turns one range into the next or into a refusal, and which days of a
 * range are marked.
 */
import { expect, test } from 'vitest';
import { marksOf, NO_RANGE, type Range, rangeOf, withDay } from './range';

/**
 * A start is chosen and the end is awaited.
 */
const from = (start: string): Range => ({ start, end: null, isStart: false });

test.each<[string, Range, string, number | undefined, ReturnType<typeof withDay>]>([
  ['the start', NO_RANGE, '2026-12-28', 30, from('2026-12-28')],
  [
    'an end in the next year',
    from('2026-12-28'),
    '2027-01-03',
    30,
    { start: '2026-12-28', end: '2027-01-03', isStart: true },
  ],
  [
    'one day',
    from('2027-01-05'),
    '2027-01-05',
    30,
    { start: '2027-01-05', end: '2027-01-05', isStart: true },
  ],
  ['an end before the start', from('2027-01-05'), '2027-01-04', 30, 'endsEarly'],
  [
    'the last day allowed',
    from('2027-03-01'),
    '2027-03-30',
    30,
    { start: '2027-03-01', end: '2027-03-30', isStart: true },
  ],
  ['one day too many', from('2027-03-01'), '2027-03-31', 30, 'tooLong'],
  ['no pause at all', NO_RANGE, '2027-03-01', undefined, 'tooLong'],
])('%s', (_, range, day, longest, expected) => {
  // The limit counts both ends: 1 to 30 March is a difference of 29, below 30, while 31 March
  // makes 30 and is refused. An undefined limit counts as 0, which refuses even a first tap.
  expect(withDay(range, day, longest)).toEqual(expected);
});

test('a holiday that is there already is marked from end to end', () => {
  // Two days apart makes three marks, here across the end of a month.
  expect(marksOf(rangeOf({ success: true, start_slot: 270130, end_slot: 270201 }))).toEqual({
    '2027-01-30': 'strong',
    '2027-01-31': 'light',
    '2027-02-01': 'strong',
  });
  expect(marksOf(from('2027-01-30'))).toEqual({ '2027-01-30': 'strong' });
  expect(marksOf(NO_RANGE)).toEqual({});
});
