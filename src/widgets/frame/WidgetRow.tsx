// A row of a feed. Most rows come into being while somebody scrolls: they take their place at once, and are drawn in
// small steps, between the frames.
import { type ReactNode, useDeferredValue } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import type { FeedWidget } from '@/core/records/feed';

interface WidgetRowProps {
  widget: FeedWidget;
  index: number;
  children: ReactNode;
}

/** Drawn without delay. */
const ROWS_OF_FIRST_SCREEN = 4;
/** Until a row has been seen, nobody knows how high it is. */
const USUAL_HEIGHT = 300;

/** So that nothing jumps when the list draws a row again that it has dropped meanwhile. */
const heights = new WeakMap<FeedWidget, number>();

export function WidgetRow({ widget, index, children }: WidgetRowProps) {
  const isReady = useDeferredValue(true, index < ROWS_OF_FIRST_SCREEN);
  if (!isReady) {
    return (
      <View style={[styles.place, { height: heights.get(widget) ?? USUAL_HEIGHT }]}>
        <View style={styles.ground} />
      </View>
    );
  }
  return (
    <View onLayout={({ nativeEvent }) => heights.set(widget, nativeEvent.layout.height)}>{children}</View>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16, paddingBottom: 16 },
  ground: { flex: 1, borderRadius: 12, backgroundColor: Colors.whiteSix },
});
