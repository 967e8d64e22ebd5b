// A row of a feed. Most rows come into being while somebody scrolls: they take their place at once, and are drawn when
// it's their turn.
import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import type { WidgetProps } from '../host';

/** Drawn without delay. */
const ROWS_OF_FIRST_SCREEN = 4;
/** Until a row of its kind has been seen, nobody knows how high it is. */
const USUAL_HEIGHT = 300;
/** Around the place of a row that isn't drawn yet. */
const GAP = 16;

/** So that nothing jumps when a row is drawn, or drawn again after the list has dropped it. */
const heights = new WeakMap<object, number>();
const usualHeights = new Map<string, number>();

export function WidgetRow({ widget, index, host, children }: WidgetProps & { children: ReactNode }) {
  const turns = host.visibleRows?.turns;
  const [isReady, setReady] = useState(index < ROWS_OF_FIRST_SCREEN || !turns);
  useEffect(() => {
    // In small steps, between the frames.
    if (!isReady) return turns?.wait(index, () => startTransition(() => setReady(true)));
  }, [isReady, turns, index]);

  if (!isReady) {
    const height = heights.get(widget) ?? usualHeights.get(widget.widget_type) ?? USUAL_HEIGHT;
    return <View style={[styles.place, { height: height - GAP }]} />;
  }
  return (
    <View
      onLayout={({ nativeEvent }) => {
        heights.set(widget, nativeEvent.layout.height);
        usualHeights.set(widget.widget_type, nativeEvent.layout.height);
      }}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: GAP, marginBottom: GAP, borderRadius: 12, backgroundColor: Colors.whiteSix },
});
