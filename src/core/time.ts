// How long ago something was; and local time as the analytics events and the log lines carry it.

/** In ms. When the clock was set back meanwhile, the moment lies ahead: nothing may wait until it has come again. */
export const timeSince = (moment: number): number => Math.abs(Date.now() - moment);

/** 5-3-2026,9:7:2 */
export function getDateWithHoursAndMin(): string {
  const now = new Date();
  const date = [now.getDate(), now.getMonth() + 1, now.getFullYear()].join('-');
  return `${date},${[now.getHours(), now.getMinutes(), now.getSeconds()].join(':')}`;
}

/** 9:07:02, 05-03-2026 */
export function getTimeStamp(): string {
  const now = new Date();
  const time = [now.getHours(), twoDigits(now.getMinutes()), twoDigits(now.getSeconds())].join(':');
  return `${time}, ${[twoDigits(now.getDate()), twoDigits(now.getMonth() + 1), now.getFullYear()].join('-')}`;
}

function twoDigits(value: number): string {
  return String(value).padStart(2, '0');
}
