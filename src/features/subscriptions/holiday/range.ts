// The days of a holiday: first its start, then its end, then it can begin anew.
import type { PauseInfo } from '@/core/records/subscription';
import { addDays, dayOf, daysBetween } from '../calendar/days';
import type { Marks } from '../calendar/MonthGrid';

export interface Range {
  start: string | null;
  end: string | null;
  /** The next day that is tapped is the start. */
  isStart: boolean;
}

export const NO_RANGE: Range = { start: null, end: null, isStart: true };

export function rangeOf({ start_slot, end_slot }: PauseInfo): Range {
  return {
    start: start_slot ? dayOf(start_slot) : null,
    end: end_slot ? dayOf(end_slot) : null,
    isStart: true,
  };
}

/** The range after a tap on a day, or why it can't be. */
export function withDay(range: Range, day: string, longest = 0): Range | 'tooLong' | 'endsEarly' {
  const { start, end, isStart } = range;
  const from = isStart ? day : start;
  const to = isStart ? end : day;
  const length = from && to ? daysBetween(from, to) : 0;
  if (length >= longest) return 'tooLong';
  if (isStart || !start) return { start: day, end: null, isStart: false };
  return day < start ? 'endsEarly' : { start, end: day, isStart: true };
}

export function marksOf({ start, end }: Range): Marks {
  if (!start) return {};
  const length = end ? daysBetween(start, end) : 0;
  return Object.fromEntries(
    Array.from({ length: length + 1 }, (_, index) => [
      addDays(start, index),
      index === 0 || index === length ? 'strong' : 'light',
    ]),
  );
}
