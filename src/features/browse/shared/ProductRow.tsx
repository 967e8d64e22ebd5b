import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import type { ListingRow } from '@/core/records/browse';
import { ProductCard, type ProductCardProps } from '@/features/product/cards';
import { Widget, type WidgetHost } from '@/features/widgets';
import { useAppStore } from '@/store';
import { SuggestUsCard } from '../suggestUs/SuggestUsCard';

interface ProductRowProps {
  row: ListingRow;
  index: number;
  /** What all cards of the list share. */
  card: Omit<ProductCardProps, 'item'>;
  /** Of the widgets among the products. */
  host?: WidgetHost;
}

/** The list draws all its rows again with each of its steps. */
export const ProductRow = memo(function ProductRow(props: ProductRowProps) {
  return (
    <Boundary store={useAppStore()} of={props.row}>
      <Content {...props} />
    </Boundary>
  );
});

function Content({ row, index, card, host = SELLS_NOTHING }: ProductRowProps) {
  switch (row.item_type) {
    case 'product':
      return (
        <View style={styles.card}>
          <ProductCard item={row.data} {...card} hasStory hasSeparator />
        </View>
      );
    case 'suggestion':
      return <SuggestUsCard headerTxt={row.data.heading} btnTxt={row.data.sub_heading} />;
    case 'widget':
      return (
        <View style={styles.widget}>
          <Widget widget={row.data} index={index} host={host} />
        </View>
      );
    default:
      return null;
  }
}

/** In a listing only widgets that sell nothing themselves stand among the products. */
const SELLS_NOTHING: WidgetHost = { addProduct() {}, removeProduct() {}, homeCarouselSpeed: 5000 };

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingHorizontal: 16 },
  widget: { paddingTop: 16 },
});
