// Tiles in rows that wrap.
import { StyleSheet } from 'react-native';
import { text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { ElementWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { Tile } from './Tile';

type TileWidgetProps = WidgetProps<ElementWidget>;

/** Widths of tiles that share a line, 16 from the screen's sides. */
const third = (screenWidth - 60) / 3;
/**
 * 48 is the two sides of 16 and 16 between the tiles: on a screen 360 wide, a half is 156. For
 * thirds, 60 leaves 28 for two gaps of 14, and a tile is 100 wide.
 */
const half = (screenWidth - 48) / 2;

export function SubCategory6(props: TileWidgetProps) {
  return <TileGrid {...props} width={third} height={third / 1.23529} radius={12} hasNames />;
}

export function SubCategory4(props: TileWidgetProps) {
  return <TileGrid {...props} width={half} height={half / 1.464285} radius={10} hasNames />;
}

/**
 * No `hasNames`, so the names are only labels for screen readers. These tiles stand upright: 100
 * wide, they are about 120 high.
 */
export function Dynamic_3_Element_Widget(props: TileWidgetProps) {
  return <TileGrid {...props} width={third} height={third / 0.83334} radius={12} />;
}

interface TileGridProps extends TileWidgetProps {
  width: number;
  height: number;
  radius: number;
  hasNames?: boolean;
}

/**
 * The sizes and `hasNames` are taken out first, so that the panel and `elementClick` get the
 * widget's own props and nothing of the grid. Keys are positions, so an element may appear twice.
 * Without items the panel is drawn empty.
 */
function TileGrid({ hasNames, width, height, radius, ...props }: TileGridProps) {
  const { widget } = props;
  const store = useAppStore();
  return (
    <WidgetPanel {...props} groundStyle={styles.tiles}>
      {widget.data?.items?.map((element, position) => (
        <Tile
          key={position}
          element={element}
          width={width}
          height={height}
          radius={radius}
          nameStyle={hasNames && styles.name}
          textColor={widget.text_color}
          onPress={() => elementClick(store, props, element, { rank: position + 1 })}
        />
      ))}
    </WidgetPanel>
  );
}

/**
 * Only the gap between lines is set here. The one between tiles is what `space-between` has left
 * over, so it follows from the widths above and this padding of 16.
 */
const styles = StyleSheet.create({
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: 16,
    paddingHorizontal: 16,
    paddingBottom: 16,
  },
  name: { marginTop: 8, ...text('bold', 'small'), lineHeight: 14.06 },
});
