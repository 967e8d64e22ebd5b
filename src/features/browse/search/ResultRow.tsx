import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import type { ListingRow } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import { ProductCard } from '@/features/product/cards';
import { Widget, type WidgetHost } from '@/features/widgets';
import { useAppStore } from '@/store';
import { RecentSearchSuggestions } from '../feeds/RecentSearchSuggestions';
import { SuggestUsComponent } from '../suggestUs/SuggestUsComponent';
import type { Search } from './createSearch';
import { addFound, takeOutFound } from './foundTaps';

interface ResultRowProps {
  row: ListingRow;
  /** From 0, whatever stands in the rows before. */
  index: number;
  search: Search;
  host: WidgetHost;
  traceablityClick: (traceId: ProductItem['trace_id']) => void;
}

/** The list draws all its rows again with each of its steps. */
export const ResultRow = memo(function ResultRow(props: ResultRowProps) {
  const store = useAppStore();
  return (
    <Boundary store={store} of={props.row}>
      <Content {...props} />
    </Boundary>
  );
});

function Content({ row, index, search, host, traceablityClick }: ResultRowProps) {
  const store = useAppStore();
  switch (row.item_type) {
    case 'product':
      return (
        <View style={styles.card}>
          <ProductCard
            item={row.data}
            isSearch
            hasStory
            hasSeparator
            traceablityClick={traceablityClick}
            itemQtyAdded={(item) => addFound(store, search, item, index)}
            itemQtyRemoved={(item) => takeOutFound(store, item, index)}
          />
        </View>
      );
    case 'suggestion':
      return <SuggestUsComponent headerTxt={row.data.heading} btnTxt={row.data.sub_heading} />;
    case 'widget':
      return row.data.widget_type === 'recent_search_wd' ? (
        <RecentSearchSuggestions widget={row.data} index={index} host={host} />
      ) : (
        <View style={styles.widget}>
          <Widget widget={row.data} index={index} host={host} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  card: { paddingTop: 16, paddingHorizontal: 16 },
  widget: { paddingTop: 16 },
});
