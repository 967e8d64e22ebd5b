// How long the deals last.
import type { FlashDealWidget } from '@/core/records/feed';
import type { WidgetHost } from '../host';

/** Seconds until the last deal ends, by the service's clock at the time when it built the feed. */
export function getMaxTime({ data }: FlashDealWidget): number {
  const now = data?.info?.current_epoch;
  if (!now) return 0;
  return Math.max(0, ...(data.items ?? []).map(({ end_time = 0 }) => end_time - now));
}

const ends = new WeakMap<WidgetHost, { maxTime: number; at: number }>();

/**
 * When they end by the phone's own clock, in ms, counted from the moment when this list first showed them: who
 * scrolls away and comes back finds less time, not the full time again.
 */
export function dealsEndAt(host: WidgetHost, maxTime: number): number {
  const known = ends.get(host);
  if (known?.maxTime === maxTime) return known.at;
  const at = Date.now() + maxTime * 1000;
  ends.set(host, { maxTime, at });
  return at;
}

/** 100:07:02 */
export function hoursMinutesSeconds(seconds: number): string {
  return [Math.floor(seconds / 3600), Math.floor((seconds % 3600) / 60), seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}
