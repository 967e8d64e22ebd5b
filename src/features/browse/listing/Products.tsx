// The products of a category, or those behind a banner, with all that their cards open.
import { useFocusEffect } from '@react-navigation/native';
import { type ReactElement, type Ref, useCallback, useMemo, useState } from 'react';
import { type FlatList, type FlatListProps, type ListRenderItem, StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { EmptyState } from '@/components/pages/EmptyState';
import { TryAgain } from '@/components/pages/TryAgain';
import { useLater } from '@/components/pages/useLater';
import type { EventData } from '@/core/analytics/AnalyticsEvent';
import type { ListingRow } from '@/core/records/browse';
import type { ProductItem } from '@/core/records/product';
import type { Page, Pages } from '@/core/state/pages';
import { useWatched } from '@/core/state/watched';
import { useCartTaps } from '@/features/product';
import { Popup, useTraceability } from '@/features/product/traceability';
import basket from '@/res/images/basket.webp';
import { ActionCreators, useAppStore } from '@/store';
import { CardPopups } from '../shared/CardPopups';
import { CardsPlaceholder } from '../shared/CardsPlaceholder';
import { ListFoot } from '../shared/ListFoot';
import { ProductRow } from '../shared/ProductRow';
import { useLostPage } from '../shared/useLostPage';

interface ListingPage extends Page {
  items?: ListingRow[];
}

interface ProductsProps extends Pick<FlatListProps<ListingRow>, 'onScroll'> {
  ref?: Ref<FlatList<ListingRow>>;
  pages: Pages<ListingPage>;
  /** Above the first row. */
  header: ReactElement | null;
  bannerType?: string;
  /** The screen's name in analytics, and what is told there of a product that goes into the cart. */
  screen: string;
  attribution: () => EventData;
}

export function Products({ ref, pages, header, bannerType, screen, attribution, onScroll }: ProductsProps) {
  const store = useAppStore();
  const { items, status, message } = useWatched(pages.state, (now) => now);
  const taps = useCartTaps(screen, attribution);
  const { traceablityClick, ...origin } = useTraceability({ opensFilled: true });
  const [looksAt, lookAt] = useState<ProductItem | null>(null);
  const QuickLook = useLater(looksAt !== null, fetchQuickLook);

  useLostPage(pages, pages.reload);

  // What led here counts until the customer goes on.
  useFocusEffect(
    useCallback(
      () => () => {
        store.dispatch(ActionCreators.setAddedFromEvent(null));
      },
      [store],
    ),
  );

  const card = useMemo(
    () => ({ ...taps, bannerType, traceablityClick, onLongPress: lookAt }),
    [taps, bannerType, traceablityClick],
  );
  const renderItem = useCallback<ListRenderItem<ListingRow>>(
    ({ item, index }) => <ProductRow row={item} index={index} card={card} />,
    [card],
  );

  return (
    <>
      <List
        ref={ref}
        testID="products"
        data={items}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={header}
        ListEmptyComponent={
          status === 'loading' ? (
            <CardsPlaceholder />
          ) : status === 'failed' ? (
            <TryAgain message={message} onPress={pages.reload} />
          ) : (
            <EmptyState picture={basket} title="Nothing here today" text="New produce comes every morning." />
          )
        }
        ListFooterComponent={items.length > 0 ? <ListFoot pages={pages} /> : null}
        onEndReached={pages.more}
        onEndReachedThreshold={0.5}
        onScroll={onScroll}
        scrollEventThrottle={16}
        style={styles.list}
        contentContainerStyle={items.length === 0 && styles.empty}
      />
      <CardPopups />
      <Popup {...origin} />
      {looksAt && QuickLook && <QuickLook item={looksAt} close={() => lookAt(null)} />}
    </>
  );
}

const fetchQuickLook = async () => (await import('./QuickLook')).QuickLook;

/** By product and place: a pack that was unfolded isn't taken for the one that comes after it. */
const keyOf = (row: ListingRow, index: number) =>
  row.item_type === 'product' ? `${index} ${row.data.id}` : String(index);

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Rows keep their own height: a list as high as before doesn't tell that its end is in sight.
  empty: { flexGrow: 1 },
});
