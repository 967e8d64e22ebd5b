// Which rows of a list can be seen. The list tells it here, and only the widgets that play while they are seen are
// drawn again for it:
//   const [visibleRows] = useState(createVisibleRows);
//   onViewableItemsChanged={({ viewableItems }) => visibleRows.set(viewableItems.map(({ index }) => index))}
import { useSyncExternalStore } from 'react';
import { createDrawTurns } from './frame/drawTurns';
import type { WidgetHost } from './host';

export type VisibleRows = ReturnType<typeof createVisibleRows>;

export function createVisibleRows() {
  let rows = new Set<number | null>();
  const listeners = new Set<() => void>();
  return {
    has: (index: number) => rows.has(index),
    set(indexes: readonly (number | null)[]) {
      rows = new Set(indexes);
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    /** The list tells these where it is, in `onScroll`. */
    turns: createDrawTurns(() => [...rows][0] ?? 0),
  };
}

export function useIsRowVisible({ visibleRows }: WidgetHost, index: number): boolean {
  return useSyncExternalStore(visibleRows?.subscribe ?? noChanges, () => visibleRows?.has(index) ?? true);
}

const noChanges = () => () => {};
