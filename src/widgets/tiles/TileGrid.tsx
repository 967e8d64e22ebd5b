// Tiles in rows, each a picture with a name under it, or with the name in the picture.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ElementWidget } from '@/core/records/feed';
import { screenWidth } from '@/core/sizes';
import { Gradient } from '@/platform/Gradient';
import { useAppStore } from '@/store';
import { CategoryWidgetHeader } from '../frame/CategoryWidgetHeader';
import { elementClick } from '../frame/taps';
import type { WidgetProps } from '../host';
import { Tile } from './Tile';

type TileWidgetProps = WidgetProps<ElementWidget>;

interface TileGridProps extends TileWidgetProps {
  tileWidth: number;
  /** Width to height. */
  ratio: number;
  radius: number;
  hasNames: boolean;
}

const third = (screenWidth - 60) / 3;
const half = (screenWidth - 48) / 2;

export const SubCategory6 = memo((props: TileWidgetProps) => (
  <TileGrid {...props} tileWidth={third} ratio={1.23529} radius={12} hasNames />
));

export const SubCategory4 = memo((props: TileWidgetProps) => (
  <TileGrid {...props} tileWidth={half} ratio={1.464285} radius={10} hasNames />
));

export const Dynamic_3_Element_Widget = memo((props: TileWidgetProps) => (
  <TileGrid {...props} tileWidth={third} ratio={0.83334} radius={12} hasNames={false} />
));

function TileGrid(props: TileGridProps) {
  const { widget, tileWidth, ratio, radius, hasNames } = props;
  const store = useAppStore();
  return (
    <View style={styles.widget}>
      <CategoryWidgetHeader {...props} />
      <Gradient
        colors={[widget.bg_color_1 || 'transparent', widget.bg_color_2 || 'transparent']}
        style={styles.tiles}
      >
        {widget.data?.items?.map((element, position) => (
          <Tile
            key={position}
            element={element}
            width={tileWidth}
            height={tileWidth / ratio}
            radius={radius}
            textColor={hasNames ? widget.text_color : null}
            onPress={() => elementClick(store, props, element, { rank: position + 1 })}
            style={styles.tile}
          />
        ))}
      </Gradient>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { marginBottom: 16 },
  tiles: { paddingHorizontal: 16, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  tile: { marginBottom: 16 },
});
