// A horizontal row of cards, all of one size. A feed holds hundreds of rows, so each draws only the cards that the
// customer has come near; the room of the others is there from the start.
import { type ReactNode, useDeferredValue, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { screenWidth } from '@/core/sizes';

interface CardRowProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  cardWidth: number;
  cardHeight: number;
  /** Ends the row. */
  after?: ReactNode;
}

const GAP = 12;

export function CardRow<Item>(props: CardRowProps<Item>) {
  const { items, renderItem, cardWidth, cardHeight, after } = props;
  const step = cardWidth + GAP;
  // In screens, so that not every pixel draws the row again.
  const [near, setNear] = useState(1);
  const drawn = items.slice(0, Math.ceil((near * screenWidth) / step));
  const left = items.length - drawn.length;

  // A new row is drawn in small steps, between the frames of whoever is scrolling past it.
  const isReady = useDeferredValue(true, false);
  if (!isReady) {
    return (
      <View style={[styles.row, styles.clipped]}>
        {drawn.map((_, position) => (
          <View key={position} style={[styles.place, { width: cardWidth, height: cardHeight }]} />
        ))}
      </View>
    );
  }

  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        const seen = Math.ceil(nativeEvent.contentOffset.x / screenWidth);
        setNear((before) => Math.max(before, seen + 2));
      }}
      contentContainerStyle={styles.row}
    >
      {drawn.map((item, position) => (
        <View key={position} style={{ width: cardWidth }}>
          {renderItem(item, position)}
        </View>
      ))}
      {left > 0 && <View style={{ width: left * step - GAP }} />}
      {after}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: 16 },
  clipped: { overflow: 'hidden' },
  place: { borderRadius: 10, backgroundColor: Colors.whiteSix },
});
