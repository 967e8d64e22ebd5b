// Several actions that are one change: whoever follows the store is told once, at the end, and never sees the steps
// between.
import type { Store } from './rootReducer';

type Listener = () => void;

const waiting = new Set<Listener>();
let isOpen = false;

export function batch<Result>(run: () => Result): Result {
  isOpen = true;
  try {
    return run();
  } finally {
    isOpen = false;
    const listeners = [...waiting];
    waiting.clear();
    for (const listener of listeners) listener();
  }
}

export function followedInBatches(store: Store): Store {
  return {
    ...store,
    subscribe(listener) {
      const stop = store.subscribe(() => {
        if (isOpen) waiting.add(listener);
        else listener();
      });
      return () => {
        waiting.delete(listener);
        stop();
      };
    },
  };
}
