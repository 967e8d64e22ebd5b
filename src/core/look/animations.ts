// Animations: how one is fetched, and those that are here to play at once, which `fetchAnimations.ts` brings.
import type { Animation } from '../state/session';
import { useWatched, watched } from '../state/watched';
import type { AnimationName } from './fetchAnimations';

/** For those whose files change under the same address. */
export const FRESH = { 'Cache-Control': 'no-cache' };

/** Nothing when it can't be had: what plays it does without. */
export async function fetchAnimation(
  address: string,
  headers?: Record<string, string>,
): Promise<Animation | null> {
  try {
    const answer = await fetch(address, { headers });
    if (answer.ok) return (await answer.json()) as Animation;
    console.warn('No animation:', answer.status, address);
  } catch (error) {
    console.warn('No animation:', error);
  }
  return null;
}

const loaded = watched<Partial<Record<AnimationName, Animation>>>({});

export function keepAnimation(name: AnimationName, animation: Animation): void {
  loaded.set({ [name]: animation });
}

export const wasFetched = (name: AnimationName) => name in loaded.now;

/** Nothing until it has been fetched. */
export function useAnimation(name: AnimationName): Animation | undefined {
  return useWatched(loaded, (all) => all[name]);
}
