// Which rows of a list can be seen. The list tells it here, and only the widgets that play while they are seen are
// drawn again for it:
//   const [visibleRows] = useState(() => createVisibleRows());
//   <List onViewableItemsChanged={visibleRows.onViewableItemsChanged} onScroll={visibleRows.onScroll} …
import { useSyncExternalStore } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ViewToken } from 'react-native';
import { createDrawTurns } from './frame/drawTurns';
import type { WidgetHost } from './host';

export type VisibleRows = ReturnType<typeof createVisibleRows>;

/** `before`: the rows of the list that come before the first widget. */
export function createVisibleRows(before = 0) {
  let rows = new Set<number>();
  const listeners = new Set<() => void>();
  const turns = createDrawTurns(() => [...rows][0] ?? 0);

  function set(indexes: readonly number[]): void {
    rows = new Set(indexes);
    for (const listener of listeners) listener();
  }

  return {
    has: (index: number) => rows.has(index),
    set,
    onViewableItemsChanged({ viewableItems }: { viewableItems: ViewToken[] }) {
      set(viewableItems.map(({ index }) => (index ?? 0) - before));
    },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      turns.moved(nativeEvent.contentOffset.y);
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    turns,
  };
}

export function useIsRowVisible({ visibleRows }: WidgetHost, index: number): boolean {
  return useSyncExternalStore(visibleRows?.subscribe ?? noChanges, () => visibleRows?.has(index) ?? true);
}

const noChanges = () => () => {};
