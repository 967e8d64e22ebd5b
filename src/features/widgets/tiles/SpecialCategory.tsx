// Four boxes that fill the width of the screen, some of them joined.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { screenWidth } from '@/core/look/sizes';
import type { FourBoxCell, FourBoxWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { CategoryWidgetHeader } from '../frame/CategoryWidgetHeader';
import { elementClick } from '../frame/taps';
import { WidgetGround } from '../frame/WidgetGround';
import type { WidgetProps } from '../host';
import { fourBoxLayouts } from './fourBox';
import { Tile } from './Tile';

export const SpecialCategory = memo(function SpecialCategory(props: WidgetProps<FourBoxWidget>) {
  const { widget } = props;
  const items = widget.data?.items;
  const store = useAppStore();
  const cell = (name: FourBoxCell) => {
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
    <View style={styles.widget}>
      <CategoryWidgetHeader {...props} hasOwnColors={false} />
      <WidgetGround widget={widget} style={styles.boxes}>
        {fourBoxLayouts(items).map(({ direction, parts }, layout) => (
          <View key={layout} style={{ flexDirection: direction }}>
            {parts.map((cells) => (
              <View key={cells[0]} style={{ flexDirection: direction === 'row' ? 'column' : 'row' }}>
                {cells.map(cell)}
              </View>
            ))}
          </View>
        ))}
      </WidgetGround>
    </View>
  );
});

const SQUARE = screenWidth / 2;

function cellSize(name: FourBoxCell): { width: number; height: number } {
  if (name === '12' || name === '34') return { width: screenWidth, height: screenWidth / 2.23214 };
  return { width: SQUARE, height: SQUARE / (name === '13' || name === '24' ? 0.55654 : 1.11309) };
}

const styles = StyleSheet.create({ widget: { marginBottom: 16 }, boxes: { paddingTop: 0 } });
