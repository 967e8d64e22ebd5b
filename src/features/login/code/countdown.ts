import { useSyncExternalStore } from 'react';
import { everySecond } from '@/core/clock';
import { timeSince } from '@/core/time';

/** Counted from a point in time, so that a phone that slept in between doesn't matter. */
export function secondsLeft(since: number, wait: number): number {
  return Math.max(0, Math.ceil(wait - timeSince(since) / 1000));
}

/** The rest of `wait` seconds since then, drawn anew each second. */
export function useSecondsLeft(since: number, wait: number): number {
  return useSyncExternalStore(everySecond, () => secondsLeft(since, wait));
}
