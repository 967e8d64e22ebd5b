import { memo } from 'react';
import { Boundary } from '@/components/pages/Boundary';
import type { ListingRow } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import type { WidgetHost } from '@/features/widgets';
import { useAppStore } from '@/store';
import { ProductRow } from '../shared/ProductRow';
import { addFound, takeOutFound } from './foundTaps';
import { RecentSearchSuggestions } from './RecentSearchSuggestions';
import type { SearchVisit } from './SearchVisit';

interface ResultRowProps {
  row: ListingRow;
  /** From 0, whatever stands in the rows before. */
  index: number;
  search: SearchVisit;
  host: WidgetHost;
  traceablityClick: (traceId: ProductItem['trace_id']) => void;
}

export const ResultRow = memo(function ResultRow(props: ResultRowProps) {
  const { row, index, search, host, traceablityClick } = props;
  const store = useAppStore();
  if (row.item_type === 'widget' && row.data.widget_type === 'recent_search_wd') {
    return (
      <Boundary store={store} of={row}>
        <RecentSearchSuggestions widget={row.data} index={index} host={host} />
      </Boundary>
    );
  }
  const card = {
    isSearch: true,
    traceablityClick,
    itemQtyAdded: (item: ProductItem) => addFound(store, search, item, index),
    itemQtyRemoved: (item: ProductItem) => takeOutFound(store, item, index),
  };
  return <ProductRow row={row} index={index} card={card} host={host} />;
});
