// A horizontal row of cards, all of one width. A feed holds hundreds of rows, so each draws only the cards that the
// customer has come near; the room of the others is there from the start.
import { Fragment, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';

interface CardRowProps<Item> {
  items: readonly Item[];
  renderItem: (item: Item, position: number) => ReactNode;
  cardWidth: number;
  gap?: number;
  /** Ends the row. */
  after?: ReactNode;
}

export function CardRow<Item>({ items, renderItem, cardWidth, gap = 12, after }: CardRowProps<Item>) {
  const step = cardWidth + gap;
  // In screens, so that not every pixel draws the row again.
  const [reach, setReach] = useState(1);
  const drawn = items.slice(0, Math.ceil((reach * screenWidth) / step));
  const left = items.length - drawn.length;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        const seen = Math.ceil(nativeEvent.contentOffset.x / screenWidth);
        setReach((before) => Math.max(before, seen + 2));
      }}
      contentContainerStyle={[styles.row, { gap }]}
    >
      {drawn.map((item, position) => (
        <Fragment key={position}>{renderItem(item, position)}</Fragment>
      ))}
      {left > 0 && <View style={{ width: left * step - gap }} />}
      {after}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: 16 } });
