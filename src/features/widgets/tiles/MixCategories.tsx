// One row of square tiles, to scroll sideways.
import { StyleSheet } from 'react-native';
import { text } from '@/core/look/Fonts';
import type { ElementWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { CardRow } from '../frame/CardRow';
import { elementClick } from '../frame/taps';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { Tile } from './Tile';

/**
 * Shared by the row, as its card width, and by the tile, as width and height, so that the spacing
 * of the row and the size of its tiles change together.
 */
const SIDE = 144;

/**
 * A widget without data gives the row an empty list. Ranks count from 1: a tap on the element at
 * position 0 reports rank 1. The two flags stand after the spread, so they win over props of the
 * same name.
 */
export function MixCategories(props: WidgetProps<ElementWidget>) {
  const { widget } = props;
  const store = useAppStore();
  return (
    <WidgetPanel {...props} hasOwnColors={false} hasSeeMore={false} groundStyle={styles.tiles}>
      <CardRow
        items={widget.data?.items ?? []}
        cardWidth={SIDE}
        renderItem={(element, position) => (
          <Tile
            element={element}
            width={SIDE}
            height={SIDE}
            radius={12}
            nameStyle={styles.name}
            textColor={widget.text_color}
            onPress={() => elementClick(store, props, element, { rank: position + 1 })}
          />
        )}
      />
    </WidgetPanel>
  );
}

const styles = StyleSheet.create({
  tiles: { paddingBottom: 16 },
  name: { marginTop: 10, paddingHorizontal: 12, ...text('medium', 'regular'), lineHeight: 16.41 },
});
