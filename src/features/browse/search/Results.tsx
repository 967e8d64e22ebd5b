// What a search has found, below what the customer may have meant and the chips that narrow it.
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import {
  type FlatList,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from 'react-native';
import { List } from '@/components/lists/List';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { text } from '@/core/look/Fonts';
import type { FilterChip, ListingRow } from '@/core/records/browse';
import { useWatched, watched } from '@/core/state/watched';
import { Popup, useTraceability } from '@/features/product/traceability';
import { createVisibleRows, type WidgetHost } from '@/features/widgets';
import { hideKeyboard } from '@/platform/keyboard';
import { useAppStore } from '@/store';
import { AutoSuggestTags } from './AutoSuggestTags';
import { FilterChips } from './FilterChips';
import { FilterModal } from './FilterModal';
import { offerTaps } from './foundTaps';
import { ResultRow } from './ResultRow';
import { ResultsEnd } from './ResultsEnd';
import type { SearchVisit } from './SearchVisit';

/** The first row. It stays in sight. */
const CHIPS = { item_type: 'chips' } as const;
type Row = ListingRow | typeof CHIPS;

export function Results({ search }: { search: SearchVisit }) {
  const store = useAppStore();
  const results = useWatched(search.state, (state) => state.results);
  const answered = useWatched(search.state, (state) => state.answered);
  // The rows answer another question than the last one.
  const isOld = useWatched(search.state, (state) => Boolean(answered) && state.asked !== answered);
  const items = useWatched(results.state, (now) => now.items);
  const rows = useMemo<Row[]>(() => [CHIPS, ...items], [items]);

  const list = useRef<FlatList<Row>>(null);
  const [place] = useState(() => watched({ isMoved: false, headerHeight: 0 }));
  const [visibleRows] = useState(() => createVisibleRows(1));
  const [openGroup, setOpenGroup] = useState<FilterChip>();
  const { traceablityClick, ...origin } = useTraceability({ opensFilled: true, isSilent: true });

  const showOrigin = useCallback<typeof traceablityClick>(
    (traceId) => {
      hideKeyboard();
      traceablityClick(traceId);
    },
    [traceablityClick],
  );

  // Other results are read from their top.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each answer
  useEffect(() => {
    const { isMoved, headerHeight } = place.now;
    if (isMoved) list.current?.scrollToOffset({ offset: headerHeight, animated: false });
  }, [answered]);

  const host = useMemo<WidgetHost>(
    () => ({
      ...offerTaps(store),
      homeCarouselSpeed: 5000,
      visibleRows,
      searches: { find: search.find },
    }),
    [store, visibleRows, search],
  );
  const renderItem = useCallback<ListRenderItem<Row>>(
    ({ item, index }) =>
      item.item_type === 'chips' ? (
        <FilterChips search={search} list={place} openFilters={setOpenGroup} />
      ) : (
        <ResultRow row={item} index={index - 1} search={search} host={host} traceablityClick={showOrigin} />
      ),
    [search, place, host, showOrigin],
  );
  const onScroll = useCallback(
    (event: NativeSyntheticEvent<NativeScrollEvent>) => {
      visibleRows.onScroll(event);
      place.set({ isMoved: event.nativeEvent.contentOffset.y > place.now.headerHeight });
    },
    [visibleRows, place],
  );

  return (
    <View style={[styles.place, isOld && styles.old]}>
      <List
        ref={list}
        data={rows}
        keyExtractor={keyOf}
        renderItem={renderItem}
        ListHeaderComponent={
          <View onLayout={({ nativeEvent }) => place.set({ headerHeight: nativeEvent.layout.height })}>
            <Header search={search} />
          </View>
        }
        stickyHeaderIndices={CHIPS_PLACE}
        ListFooterComponent={<ResultsEnd search={search} />}
        onEndReached={results.more}
        onEndReachedThreshold={1}
        onScroll={onScroll}
        onTouchMove={hideKeyboard}
        onViewableItemsChanged={visibleRows.onViewableItemsChanged}
        viewabilityConfig={SEEN}
        style={styles.place}
      />
      {openGroup && <FilterModal search={search} chip={openGroup} onClose={() => setOpenGroup(undefined)} />}
      <Popup {...origin} />
    </View>
  );
}

function Header({ search }: { search: SearchVisit }) {
  const suggestions = useWatched(search.state, (state) => state.suggestions);
  const results = useWatched(search.state, (state) => state.results);
  const title = useWatched(results.state, ({ last }) => last?.data?.chips_header);
  return (
    <>
      <AutoSuggestTags data={suggestions} onPressed={search.takeSuggestion} />
      {title ? <NoScaleText value={title} style={styles.title} /> : null}
    </>
  );
}

/** Below the header. */
const CHIPS_PLACE = [1];
const SEEN = { itemVisiblePercentThreshold: 10, minimumViewTime: 10 };
const keyOf = (row: Row, index: number) =>
  row.item_type === 'product' ? `${index} ${row.data.id}` : `${index}`;

const styles = StyleSheet.create({
  place: { flex: 1 },
  old: { opacity: 0.5 },
  title: { paddingTop: 16, paddingHorizontal: 16, ...text('bold', 'medium') },
});
