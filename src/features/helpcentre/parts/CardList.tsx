// A long list of cards that comes page by page.
import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { type ListRenderItem, StyleSheet } from 'react-native';
import { List } from '@/components/lists/List';
import { ListEnd } from '@/components/lists/ListEnd';
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { Boundary } from '@/components/pages/Boundary';
import type { Page, Pages } from '@/core/state/pages';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { look } from './look';
import { Placeholders } from './Placeholders';

interface CardListProps<Item> {
  pages: Pages<Page & { items?: Item[] }>;
  renderItem: ListRenderItem<Item>;
  /** Not only without its first page, but without any of them, the list is left. */
  needsAll?: boolean;
}

export function CardList<Item extends { id: number }>({ pages, renderItem, needsAll }: CardListProps<Item>) {
  const store = useAppStore();
  const navigation = useNavigation();
  const { items, status, isPaused, message } = useWatched(pages.state, (now) => now);
  const isEmpty = items.length === 0;

  const leave = useEffectEvent(() => {
    if ((needsAll || isEmpty) && navigation.isFocused()) leaveWithOops(store, { message });
  });
  useEffect(() => {
    if (status === 'failed' && !isPaused) leave();
  }, [status, isPaused]);

  const renderCard = useCallback<ListRenderItem<Item>>(
    (card) => (
      <Boundary store={store} of={card.item}>
        {renderItem(card)}
      </Boundary>
    ),
    [renderItem, store],
  );

  if (isEmpty && status === 'loading') return <Placeholders />;
  if (isEmpty && isPaused) return <ListEnd pages={{ ...pages, more: pages.lookFurther }} />;
  return (
    <List
      data={items}
      keyExtractor={({ id }, index) => `${id} ${index}`}
      renderItem={renderCard}
      onEndReached={pages.more}
      onEndReachedThreshold={0.5}
      ListFooterComponent={<ListEnd pages={pages} />}
      contentContainerStyle={[look.page, styles.rows]}
    />
  );
}

// As high as its rows: one that fills its place doesn't tell that more would fit.
const styles = StyleSheet.create({ rows: { flexGrow: 0 } });
