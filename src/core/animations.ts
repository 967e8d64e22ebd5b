// The animations that are here, to play at once; `fetchAnimations.ts` brings them.
import { useSyncExternalStore } from 'react';
import type { AnimationName } from './fetchAnimations';
import type { Animation } from './session';

const loaded = new Map<AnimationName, Animation>();
const watchers = new Set<() => void>();

export function keepAnimation(name: AnimationName, animation: Animation): void {
  loaded.set(name, animation);
  for (const watcher of watchers) watcher();
}

export const wasFetched = (name: AnimationName) => loaded.has(name);

/** Nothing until it has been fetched. */
export function useAnimation(name: AnimationName): Animation | undefined {
  return useSyncExternalStore(subscribe, () => loaded.get(name));
}

function subscribe(watcher: () => void): () => void {
  watchers.add(watcher);
  return () => watchers.delete(watcher);
}
