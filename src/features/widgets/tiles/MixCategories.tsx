// One row of square tiles, to scroll sideways.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FontFamily, FontSize } from '@/core/look/Fonts';
import type { ElementWidget } from '@/core/records/feed';
import { useAppStore } from '@/store';
import { CardRow } from '../frame/CardRow';
import { CategoryWidgetHeader } from '../frame/CategoryWidgetHeader';
import { elementClick } from '../frame/taps';
import { WidgetGround } from '../frame/WidgetGround';
import type { WidgetProps } from '../host';
import { Tile } from './Tile';

const SIDE = 144;

export const MixCategories = memo(function MixCategories(props: WidgetProps<ElementWidget>) {
  const { widget } = props;
  const store = useAppStore();
  return (
    <View style={styles.widget}>
      <CategoryWidgetHeader {...props} hasOwnColors={false} hasSeeMore={false} />
      <WidgetGround widget={widget} style={styles.tiles}>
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
      </WidgetGround>
    </View>
  );
});

const styles = StyleSheet.create({
  widget: { marginBottom: 16 },
  tiles: { paddingBottom: 16 },
  name: {
    marginTop: 10,
    paddingHorizontal: 12,
    fontFamily: FontFamily.medium,
    fontSize: FontSize.regular,
    lineHeight: 16.41,
  },
});
