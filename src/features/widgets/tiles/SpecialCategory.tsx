// Four boxes that fill the width of the screen, some of them joined.
import { StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';
import type { FourBoxCell, FourBoxWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { elementClick } from '../frame/taps';
import { WidgetPanel } from '../frame/WidgetPanel';
import type { WidgetProps } from '../host';
import { fourBoxLayouts } from './fourBox';
import { Tile } from './Tile';

export function SpecialCategory(props: WidgetProps<FourBoxWidget>) {
  const items = props.widget.data?.items;
  const store = useAppStore();
  // A cell's name serves as its rank too, and is not a position: the joined box "12" reports rank
  // 12.
  const cell = (name: FourBoxCell) => {
    // The assertions hold because only names out of `fourBoxLayouts` get here, and it keeps a
    // layout only if the items have an element for every cell of it. Without items it gives no
    // layout.
    const element = items![name]!;
    return (
      <Tile
        key={name}
        element={element}
        {...cellSize(name)}
        onPress={() => elementClick(store, props, element, { rank: Number(name) })}
      />
    );
  };
  return (
    <WidgetPanel {...props} hasOwnColors={false} groundStyle={styles.boxes}>
      {fourBoxLayouts(items).map(({ direction, parts }, layout) => (
        <View key={layout} style={{ flexDirection: direction }}>
          {parts.map((cells) => (
            <View key={cells[0]} style={{ flexDirection: direction === 'row' ? 'column' : 'row' }}>
              {cells.map(cell)}
            </View>
          ))}
        </View>
      ))}
    </WidgetPanel>
  );
}

const SQUARE = screenWidth / 2;

/**
 * Joined boxes have to match the squares beside them. On a screen 360 wide, a square is 180 by
 * about 161.7, "12" is 360 by about 161.3, and "13" is 180 by about 323.4, as high as two squares.
 */
function cellSize(name: FourBoxCell): { width: number; height: number } {
  if (name === '12' || name === '34') return { width: screenWidth, height: screenWidth / 2.23214 };
  return { width: SQUARE, height: SQUARE / (name === '13' || name === '24' ? 0.55654 : 1.11309) };
}

const styles = StyleSheet.create({ boxes: { paddingTop: 0 } });
