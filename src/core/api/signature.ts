// Some requests are signed with the time and a salt that only the service knows, too.
import { getRemoteValue } from '../config/remoteConfig';

/** The service refuses a time that is too far from its own, and says which time it wants. */
export const STALE_TIME = 5020;

/** Nothing when no salt is known. */
export function readSalt(key: string, fallback: string): string | undefined {
  const { text } = getRemoteValue(key);
  if (!text) return fallback;
  try {
    return (JSON.parse(text) as { key?: string } | null)?.key;
  } catch {
    return undefined;
  }
}
