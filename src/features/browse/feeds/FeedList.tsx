// The widgets of a feed that isn't Home's.
import { type ComponentType, type ReactElement, useCallback, useMemo, useState } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { TryAgain } from '@/components/pages/TryAgain';
import { readRemoteValue } from '@/core/config/remoteConfig';
import type { FeedWidget } from '@/core/records/feed';
import { useWatched } from '@/core/state/watched';
import {
  createVisibleRows,
  FeedPlaceholder,
  Widget,
  type WidgetHost,
  type WidgetProps,
} from '@/features/widgets';
import { ListFoot } from '../shared/ListFoot';
import { useLostPage } from '../shared/useLostPage';
import type { FeedPages } from './feedPages';

interface FeedListProps {
  pages: Pick<FeedPages, 'state' | 'more'>;
  /** Stays the same for as long as the list lives. */
  host: WidgetHost;
  tryAgain: () => void;
  /** The remote value that tells how early the next page is asked for, in heights of the list. */
  threshold: 'mini_feed_threshold' | 'search_feed_threshold';
  /** The part of a row that has to be seen before it plays, in percent. */
  seen: number;
  header?: ReactElement | null;
  /** Draws the kinds that other feeds don't have, too. */
  Row?: ComponentType<WidgetProps>;
  onScrolled?: (offset: number) => void;
  onTouchMove?: () => void;
}

export function FeedList(props: FeedListProps) {
  const { pages, host, tryAgain, threshold, seen, header, Row = Widget, onScrolled, onTouchMove } = props;
  const items = useWatched(pages.state, (now) => now.items);
  const status = useWatched(pages.state, (now) => now.status);
  const message = useWatched(pages.state, (now) => now.message);

  useLostPage(pages, tryAgain);
  const [visibleRows] = useState(() => createVisibleRows());
  const [viewability] = useState({ itemVisiblePercentThreshold: seen, minimumViewTime: 10 });
  const rowHost = useMemo(() => ({ ...host, visibleRows }), [host, visibleRows]);
  const renderItem = useCallback<ListRenderItem<FeedWidget>>(
    ({ item, index }) => <Row widget={item} index={index} host={rowHost} />,
    [Row, rowHost],
  );

  return (
    <List
      data={items}
      keyExtractor={keyOf}
      renderItem={renderItem}
      initialNumToRender={3}
      ListHeaderComponent={header}
      ListEmptyComponent={
        status === 'failed' ? (
          <TryAgain message={message} onPress={tryAgain} />
        ) : status === 'loading' ? (
          <FeedPlaceholder />
        ) : null
      }
      ListFooterComponent={<ListFoot pages={pages} />}
      onEndReached={pages.more}
      onEndReachedThreshold={readThreshold(threshold)}
      onScroll={(event) => {
        visibleRows.onScroll(event);
        onScrolled?.(event.nativeEvent.contentOffset.y);
      }}
      onTouchMove={onTouchMove}
      onViewableItemsChanged={visibleRows.onViewableItemsChanged}
      viewabilityConfig={viewability}
      bounces={false}
      style={styles.list}
      contentContainerStyle={items.length === 0 && styles.empty}
    />
  );
}

function readThreshold(key: string): number {
  const value = readRemoteValue<unknown>(key, 1);
  return typeof value === 'number' ? value : 1;
}

const keyOf = (_: FeedWidget, index: number) => String(index);

const styles = StyleSheet.create({
  list: { flex: 1 },
  // Rows keep their own height: a list as high as before doesn't tell that its end is in sight.
  empty: { flexGrow: 1 },
});
