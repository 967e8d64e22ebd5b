// A horizontal row of cards, all of one size. A feed holds hundreds of rows, so each draws only the cards that the
// customer has come near; the room of the others is there from the start.
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/Colors';
import { screenWidth } from '@/core/sizes';
import { Later } from './Later';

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
  const { items, cardWidth, cardHeight } = props;
  const place = (
    <View style={[styles.row, styles.places]}>
      {items.slice(0, cardsWithin(screenWidth, cardWidth)).map((_, position) => (
        <View key={position} style={[styles.place, { width: cardWidth, height: cardHeight }]} />
      ))}
    </View>
  );
  return (
    <Later place={place}>
      <Cards {...props} />
    </Later>
  );
}

function Cards<Item>({ items, renderItem, cardWidth, after }: CardRowProps<Item>) {
  // In screens, so that not every pixel draws the row again.
  const [reach, setReach] = useState(1);
  const drawn = items.slice(0, cardsWithin(reach * screenWidth, cardWidth));
  const left = items.length - drawn.length;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        const seen = Math.ceil(nativeEvent.contentOffset.x / screenWidth);
        setReach((before) => Math.max(before, seen + 2));
      }}
      contentContainerStyle={styles.row}
    >
      {drawn.map((item, position) => (
        <View key={position} style={{ width: cardWidth }}>
          {renderItem(item, position)}
        </View>
      ))}
      {left > 0 && <View style={{ width: left * (cardWidth + GAP) - GAP }} />}
      {after}
    </ScrollView>
  );
}

const cardsWithin = (width: number, cardWidth: number) => Math.ceil(width / (cardWidth + GAP));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: GAP, paddingHorizontal: 16 },
  places: { overflow: 'hidden' },
  place: { borderRadius: 10, backgroundColor: Colors.whiteSix },
});
