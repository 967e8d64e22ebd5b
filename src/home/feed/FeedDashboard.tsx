// The scrolling body of Home.
import { useEffect, useRef, useState } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { List } from '@/components/List';
import { useAppSelector } from '@/store';
import { createVisibleRows, Widget } from '@/widgets';
import type { Home } from '../createHome';
import { useWatched } from '../watched';
import { useWidgetHost } from './useWidgetHost';

export function FeedDashboard({ home }: { home: Home }) {
  const widgets = useAppSelector((state) => state.feedReducer.feedData);
  // Goes up by one when a first page has been taken in, and stays as it is for later pages. So the
  // list jumps to its top for a reload, but not when more widgets are added to its end.
  const edition = useWatched(home.feed.state, (feed) => feed.edition);
  const list = useRef<FlatList>(null);
  // React calls this without arguments, so the first widget counts as row 0. It is made once,
  // because another one would give every row a new host.
  const [visibleRows] = useState(createVisibleRows);
  const host = useWidgetHost(home, visibleRows);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new first page is shown from its top
  useEffect(() => {
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [edition]);

  // `loadMore` decides by itself whether a page is due, so it may be called too often.
  return (
    <List
      ref={list}
      testID="feed"
      data={widgets}
      keyExtractor={(_, index) => String(index)}
      renderItem={({ item, index }) => (
        <View testID="feed-row">
          <Widget widget={item} index={index} host={host} />
        </View>
      )}
      onEndReached={home.feed.loadMore}
      onEndReachedThreshold={5}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
