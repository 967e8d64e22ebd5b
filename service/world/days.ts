// Days and hours as they are in India, wherever the service runs.

export const HOUR = 3_600_000;
export const DAY = 24 * HOUR;
const INDIA = 5.5 * HOUR;

/** A time whose UTC fields read as the clock in India does. */
const indian = (time: number) => new Date(time + INDIA);

/** Midnight in India, so many days after the day of `time`. */
export function dayAfter(time: number, days = 0): number {
  return Math.floor((time + INDIA) / DAY) * DAY + days * DAY - INDIA;
}

/** Seven midnights, the first that of `day`. */
export const weekFrom = (day: number): number[] =>
  Array.from({ length: 7 }, (_, ahead) => dayAfter(day, ahead));

export const daysBetween = (from: number, to: number): number =>
  Math.round((dayAfter(to) - dayAfter(from)) / DAY);

/** The day as the number YYMMDD. */
export function slotOf(time: number): number {
  const date = indian(time);
  return (date.getUTCFullYear() % 100) * 10_000 + (date.getUTCMonth() + 1) * 100 + date.getUTCDate();
}

/** Midnight of a day given as YYMMDD; not a number when there is no such day. */
export function timeOfSlot(slot: unknown): number {
  const text = String(slot).padStart(6, '0');
  const time = Date.parse(`20${text.slice(0, 2)}-${text.slice(2, 4)}-${text.slice(4)}T00:00:00+05:30`);
  return slotOf(time) === Number(slot) ? time : Number.NaN;
}

/** 0 is Sunday. */
export const weekdayOf = (time: number): number => indian(time).getUTCDay();
export const hourOf = (time: number): number => indian(time).getUTCHours();

/** YYYY-MM-DD */
export const isoDay = (time: number): string => indian(time).toISOString().slice(0, 10);

/** Days and hours stay on one line. After a dash it takes a joiner too: an unbreakable blank alone would let it break. */
const unbroken = (text: string): string => text.replace(/\s/g, '\u00a0').replace('–', '–\u2060');

function written(parts: Intl.DateTimeFormatOptions): (time: number) => string {
  const format = new Intl.DateTimeFormat('en-IN', { timeZone: 'Asia/Kolkata', ...parts });
  return (time) => unbroken(format.format(time));
}

/** "5 Mar 2027" */
export const dateText = written({ day: 'numeric', month: 'short', year: 'numeric' });
/** "Fri, 5 Mar" */
export const dayText = written({ weekday: 'short', day: 'numeric', month: 'short' });
/** "March 2027" */
export const monthText = written({ month: 'long', year: 'numeric' });
const clock = written({ hour: 'numeric', minute: '2-digit', hour12: true });
/** "6:05 PM" */
export const timeText = (time: number): string => clock(time).toUpperCase();

/** "6 PM" */
export const hourText = (hour: number): string => unbroken(`${hour % 12 || 12} ${hour < 12 ? 'AM' : 'PM'}`);
/** "6 AM – 8 AM" */
export const hoursText = (from: number, to: number): string =>
  unbroken(`${hourText(from)} – ${hourText(to)}`);

const nearDays = ['Today', 'Tomorrow', 'Day after tomorrow'];

/** "Today", "Tomorrow", "Day after tomorrow", else the day itself. */
export function nearDayText(time: number, now = Date.now()): string {
  return nearDays[daysBetween(now, time)] ?? dayText(time);
}

const nearDaysInSentence = ['today', 'tomorrow', 'the day after tomorrow'];

/** The same within a sentence: "tomorrow", "on Fri, 5 Mar". */
export function onDayText(time: number, now = Date.now()): string {
  return nearDaysInSentence[daysBetween(now, time)] ?? `on ${dayText(time)}`;
}
