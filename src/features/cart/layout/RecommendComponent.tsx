// What is often forgotten, to be added with one tap.
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { Boundary } from '@/components/pages/Boundary';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { useWatched } from '@/core/state/watched';
import { CategoryItem } from '@/features/widgets';
import { Gradient } from '@/platform/Gradient';
import type { CartVisit } from '../visit/CartVisit';
import { newItemQtyRemoved, recommendAdded } from '../visit/lineChanges';

export function RecommendComponent({ visit }: { visit: CartVisit }) {
  const data = useWatched(visit.state, ({ suggestionData }) => suggestionData);
  const taps = useMemo(
    () => ({
      addProduct: (item: ProductItem) => recommendAdded(visit, item),
      removeProduct: (item: ProductItem) => newItemQtyRemoved(visit, item),
    }),
    [visit],
  );
  if (!data?.items?.length) return null;
  const { offWhiteFive1 } = Colors;
  return (
    <Gradient
      colors={[data.bg_color_1 || offWhiteFive1, data.bg_color_2 || offWhiteFive1]}
      start={{ x: 0, y: 0.25 }}
      end={{ x: 0, y: 1 }}
      style={styles.block}
    >
      <NoScaleText value={data.title || 'Did you forget to buy?'} style={styles.title} />
      <List
        horizontal
        data={data.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <Boundary store={visit.store} of={item}>
            <CategoryItem item={item} {...taps} />
          </Boundary>
        )}
        contentContainerStyle={styles.cards}
      />
    </Gradient>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingVertical: 14, gap: 10 },
  title: { paddingHorizontal: 16, ...text('bold', 'medium') },
  cards: { gap: 12, paddingHorizontal: 12 },
});
