// A record that lives beside React: plain modules change it, and a component follows the part that it draws.
import { useSyncExternalStore } from 'react';

export interface Watched<Fields extends object> {
  readonly now: Fields;
  set(change: Partial<Fields>): void;
  /** Returns the way to stop. */
  subscribe(listener: () => void): () => void;
}

export function watched<Fields extends object>(initial: Fields): Watched<Fields> {
  let now = initial;
  const listeners = new Set<() => void>();
  return {
    get now() {
      return now;
    },
    set(change) {
      if (Object.entries(change).every(([field, value]) => now[field as keyof Fields] === value)) return;
      now = { ...now, ...change };
      for (const listener of [...listeners]) listener();
    },
    subscribe(listener) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}

export function useWatched<Fields extends object, Part>(
  record: Watched<Fields>,
  select: (fields: Fields) => Part,
): Part {
  return useSyncExternalStore(record.subscribe, () => select(record.now));
}
