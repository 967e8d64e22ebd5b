// Days as the calendars count them: "2027-01-31", which also sorts as text. The service writes the same day 270131.

const DAY_MS = 86_400_000;

const midnight = (day: string): number => Date.parse(`${day}T00:00:00Z`);
const dayAt = (time: number): string => new Date(time).toISOString().slice(0, 10);

export function dayOf(slot: number): string {
  const digits = String(slot).padStart(6, '0');
  return `20${digits.slice(0, 2)}-${digits.slice(2, 4)}-${digits.slice(4)}`;
}

export const slotOf = (day: string): number => Number(day.slice(2).replaceAll('-', ''));

export const addDays = (day: string, count: number): string => dayAt(midnight(day) + count * DAY_MS);

/** Below 0 when `to` comes first. */
export const daysBetween = (from: string, to: string): number =>
  Math.floor((midnight(to) - midnight(from)) / DAY_MS);

/** "2027-01" */
export const monthOf = (day: string): string => day.slice(0, 7);

export function addMonths(month: string, count: number): string {
  const [year, number] = month.split('-').map(Number);
  return monthOf(dayAt(Date.UTC(year, number - 1 + count)));
}

/** The days of a month, after as many gaps as its first week has before them. Weeks begin on Monday. */
export function cellsOf(month: string): (string | null)[] {
  const first = `${month}-01`;
  const gaps = (new Date(midnight(first)).getUTCDay() + 6) % 7;
  const length = daysBetween(first, `${addMonths(month, 1)}-01`);
  return [
    ...Array.from({ length: gaps }, () => null),
    ...Array.from({ length }, (_, index) => addDays(first, index)),
  ];
}

export const MONTHS = [
  ...['January', 'February', 'March', 'April', 'May', 'June'],
  ...['July', 'August', 'September', 'October', 'November', 'December'],
];
export const WEEK = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];

/** "05 March" */
export const dayAndMonth = (day: string): string => `${day.slice(8)} ${MONTHS[Number(day.slice(5, 7)) - 1]}`;

/** "05/03/2027" */
export const dateText = (day: string): string => day.split('-').reverse().join('/');
