// Several actions that are one change: whoever follows the store is told once, at the end, and never sees the steps
// between.
import type { Store } from './rootReducer';

type Listener = () => void;

const waiting = new Set<Listener>();
/** Batches may lie in each other; the outermost one tells. */
let depth = 0;

export function batch<Result>(run: () => Result): Result {
  depth += 1;
  try {
    return run();
  } finally {
    depth -= 1;
    if (depth === 0) tell();
  }
}

function tell(): void {
  const listeners = [...waiting];
  waiting.clear();
  for (const listener of listeners) listener();
}

export function followedInBatches(store: Store): Store {
  return {
    ...store,
    subscribe(listener) {
      const stop = store.subscribe(() => {
        if (depth > 0) waiting.add(listener);
        else listener();
      });
      return () => {
        waiting.delete(listener);
        stop();
      };
    },
  };
}
