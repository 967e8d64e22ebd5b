// A horizontal row of cards, all of one width. A feed holds hundreds of them, so a row draws only the cards that the
// customer has come near; the room of the others is there from the start.
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/sizes';

interface CardRowProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  cardWidth: number;
  cardHeight: number;
  gap?: number;
  /** Ends the row. */
  after?: ReactNode;
}

const MARGIN = 16;

export function CardRow<Item>(props: CardRowProps<Item>) {
  const { items, renderItem, cardWidth, cardHeight, gap = 12, after } = props;
  const step = cardWidth + gap;
  const [reach, setReach] = useState(screenWidth);
  const drawn = items.slice(0, Math.ceil(reach / step));
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={50}
      onScroll={({ nativeEvent: { contentOffset } }) => {
        // A step at a time, or each pixel would draw the row again.
        const near = Math.ceil((contentOffset.x + 2 * screenWidth) / screenWidth) * screenWidth;
        if (near > reach) setReach(near);
      }}
      contentContainerStyle={[styles.row, { gap, minHeight: cardHeight }]}
    >
      {drawn.map((item, position) => (
        <View key={position} style={{ width: cardWidth, height: cardHeight }}>{renderItem(item, position)}</View>
      ))}
      {drawn.length < items.length && (
        <View style={{ width: (items.length - drawn.length) * step - gap }} />
      )}
      {after}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: MARGIN } });
