// The scrolling body of Home.
import { memo, useCallback, useEffect, useRef, useState } from 'react';
import { type FlatList, type ListRenderItem, StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { TryAgain } from '@/components/pages/TryAgain';
import { readRemoteValue } from '@/core/config/remoteConfig';
import { Colors } from '@/core/look/Colors';
import type { FeedWidget } from '@/core/records/feed';
import { useWatched } from '@/core/state/watched';
import { createVisibleRows, FeedPlaceholder, Widget, type WidgetProps } from '@/features/widgets';
import { selectSlot, useAppSelector } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { FeedHeader, hasUsp } from '../header/FeedHeader';
import { FeedFooter } from './FeedFooter';
import { useWidgetHost } from './useWidgetHost';

/**
 * The widgets come from the store, while paging, refreshing and the gap come from the visit's
 * feed. The list only reports back to that feed, through `reload`, `pull` and `loadMore`, and
 * changes no widgets itself.
 */
export function FeedDashboard({ home }: { home: HomeVisit }) {
  const { feed } = home;
  const widgets = useAppSelector((state) => state.feedReducer.feedData);
  // The brand's promise scrolls away with the widgets; the line about the next delivery alone stays.
  const headerScrolls = useAppSelector(hasUsp);
  const isSticky = useAppSelector((state) => Boolean(selectSlot(state)?.sticky_key));
  // `topGap` is applied in one of two places: below the header when that scrolls along, otherwise
  // as padding above the first row. A gap of 12 is thus never drawn as 24.
  const { edition, isRefreshing, topGap } = useWatched(feed.state, (now) => now);
  // Matters only while there are no widgets: a failure then offers another try, loading shows the
  // placeholder, and any other status leaves the space empty.
  const status = useWatched(feed.pages.state, (now) => now.status);

  const list = useRef<FlatList>(null);
  // At its first page it stands there already.
  useEffect(() => {
    // The effect depends on the number alone, so a raised edition scrolls to the top even if the
    // widgets are the same.
    if (edition > 1) list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [edition]);

  // Made once for each mounted list. Its handlers have to stay the same, as `FlatList` doesn't
  // accept another `onViewableItemsChanged` while it is mounted.
  const [visibleRows] = useState(() => createVisibleRows());
  const host = useWidgetHost(home, visibleRows);
  // Changes only with `host`. Together with the memo of `Row`, a widget is drawn again only when
  // it, its index or the host is another one.
  const renderItem = useCallback<ListRenderItem<FeedWidget>>(
    ({ item, index }) => <Row widget={item} index={index} host={host} />,
    [host],
  );

  return (
    <View style={styles.page}>
      {!headerScrolls && <FeedHeader />}
      <List
        ref={list}
        testID="feed"
        data={widgets}
        keyExtractor={keyOf}
        renderItem={renderItem}
        initialNumToRender={2}
        ListHeaderComponent={headerScrolls ? <FeedHeader /> : null}
        ListHeaderComponentStyle={{ marginBottom: topGap }}
        stickyHeaderIndices={isSticky ? FIRST : undefined}
        ListEmptyComponent={
          status === 'failed' ? (
            <TryAgain onPress={feed.reload} />
          ) : status === 'loading' ? (
            <FeedPlaceholder />
          ) : null
        }
        ListFooterComponent={widgets.length > 0 ? <FeedFooter home={home} /> : null}
        ListFooterComponentStyle={styles.footer}
        refreshing={isRefreshing}
        onRefresh={feed.pull}
        // Told once the last row is drawn: with a `windowSize` below 7 that would be too late.
        onEndReached={feed.loadMore}
        onEndReachedThreshold={readRemoteValue('feed_threshold', 5)}
        onScroll={visibleRows.onScroll}
        onViewableItemsChanged={visibleRows.onViewableItemsChanged}
        viewabilityConfig={SEEN}
        style={styles.page}
        contentContainerStyle={[styles.content, !headerScrolls && { paddingTop: topGap }]}
      />
    </View>
  );
}

/** The list draws all its rows again with each of its steps. */
const Row = memo((props: WidgetProps) => (
  <View testID="feed-row" style={styles.row}>
    <Widget {...props} />
  </View>
));

/**
 * Kept outside the component, so each render hands over the same array.
 */
const FIRST = [0];
/**
 * A row counts as seen once a tenth of it has been visible for 10 ms. `FlatList` doesn't accept a
 * changed config either, hence a constant.
 */
const SEEN = { itemVisiblePercentThreshold: 10, minimumViewTime: 10 };
/**
 * The key is the position: pages added at the end leave the earlier keys alone, and after a reload
 * row 0 stays mounted and gets the new widget as a prop.
 */
const keyOf = (_: FeedWidget, index: number) => String(index);

/**
 * In a short feed the content still fills the page; the footer takes the rest of the height and
 * puts its own content at the bottom.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { flexGrow: 1 },
  // The first one may stay while the others pass below it.
  row: { backgroundColor: Colors.white },
  footer: { flexGrow: 1, justifyContent: 'flex-end' },
});
