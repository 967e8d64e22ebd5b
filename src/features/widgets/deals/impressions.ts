import { SESSION_TIME } from '@/core/config/AppConstants';
import { readRemoteValue } from '@/core/config/remoteConfig';
import { session } from '@/core/state/session';
import { timeSince } from '@/core/time';

/**
 * Takes the positions of the deals that can be seen, and reports each of them, by its rank, once in a period. All
 * deal widgets share the period, but each counts what it has shown itself.
 */
export function createImpressions(report: (rank: number) => void) {
  const seen = new Set<number>();
  return (positions: readonly number[]): void => {
    const { flashdealscroll, sessiontime } = readRemoteValue<{
      flashdealscroll?: boolean;
      sessiontime?: number;
    }>('analytics_v1', {});
    if (timeSince(session.time ?? 0) > (sessiontime || SESSION_TIME)) {
      seen.clear();
      session.time = Date.now();
    }
    if (!flashdealscroll) return;
    for (const position of positions) {
      if (seen.has(position)) continue;
      seen.add(position);
      report(position + 1);
    }
  };
}
