// A row of cards that tells which of them are wholly in sight, once it has rested for a moment.
import { type ReactElement, useCallback, useState } from 'react';
import { StyleSheet, View, type ViewToken } from 'react-native';
import { List } from '@/components/lists/List';
import type { ProductItem } from '@/core/records/product';

interface StripProps {
  items: readonly ProductItem[];
  cardWidth: number;
  renderItem: (item: ProductItem, position: number) => ReactElement;
  /** Must stay the same function. */
  onRest: (seen: number[]) => void;
  restMs: number;
  /** Ends the row. */
  after?: ReactElement | false;
}

/**
 * Used by the styles and by getItemLayout alike. Were only one of them changed, the list would
 * reckon with places where no card stands.
 */
const GAP = 12;
const EDGE = 16;

export function Strip({ items, cardWidth, renderItem, onRest, restMs, after }: StripProps) {
  // Kept in state to remain one and the same object, since React Native's lists refuse a new
  // viewability config on the fly. A later change of restMs therefore has no effect.
  const [whole] = useState({ itemVisiblePercentThreshold: 99, minimumViewTime: restMs });
  const onViewableItemsChanged = useCallback(
    ({ viewableItems }: { viewableItems: ViewToken[] }) =>
      onRest(viewableItems.map(({ index }) => index ?? 0)),
    [onRest],
  );
  // Offsets are reckoned, not measured: with cards of 120 the third one starts at 16 + 132 * 2 =
  // 280.
  return (
    <List
      horizontal
      data={items}
      keyExtractor={keyOf}
      renderItem={({ item, index }) => renderItem(item, index)}
      getItemLayout={(_, index) => ({ index, length: cardWidth, offset: EDGE + (cardWidth + GAP) * index })}
      ItemSeparatorComponent={Gap}
      ListFooterComponent={after || null}
      ListFooterComponentStyle={after && styles.after}
      onViewableItemsChanged={onViewableItemsChanged}
      viewabilityConfig={whole}
      contentContainerStyle={styles.row}
    />
  );
}

/**
 * By position, so a product listed twice still gets two different keys.
 */
const keyOf = (_: ProductItem, position: number) => String(position);
const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  row: { paddingHorizontal: EDGE },
  gap: { width: GAP },
  after: { marginLeft: GAP },
});
