import { useEffect, useState } from 'react';

const SECOND = 1000;

/** Counted from a point in time, so that a phone that slept in between doesn't matter. */
export function secondsLeft(since: number, wait: number, now: number): number {
  return Math.min(wait, Math.max(0, Math.ceil(wait - (now - since) / SECOND)));
}

/** The rest of `wait` seconds since then, drawn anew each second. */
export function useSecondsLeft(since: number, wait: number): number {
  const [now, setNow] = useState(Date.now);
  const left = secondsLeft(since, wait, now);
  const isOver = left === 0;

  useEffect(() => {
    if (isOver) return;
    const timer = setInterval(() => setNow(Date.now()), SECOND);
    return () => clearInterval(timer);
  }, [isOver]);

  return left;
}
