/*
 * Shows a ledger's entries as a list that asks for further pages as it is scrolled. The ledger
 * owns the pages and their state; the component watches that state, starts the first load and
 * hands the ledger to each row, so that rows can open entries.
 */
import { type ComponentType, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { List } from '@/components/lists/List';
import { ListEnd } from '@/components/lists/ListEnd';
import { EmptyState } from '@/components/pages/EmptyState';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { TryAgain } from '@/components/pages/TryAgain';
import { useWatched } from '@/core/state/watched';
import coin from '@/res/images/coin.webp';
import type { Ledger } from './createLedger';

interface LedgerListProps<Entry, Line> {
  ledger: Ledger<Entry, Line>;
  Row: ComponentType<{ item: Entry; ledger: Ledger<Entry, Line> }>;
  /** Said of a ledger without entries. */
  empty: { title: string; text: string };
}

/**
 * The caller must keep one ledger across renders: a new one brings new pages and another reload.
 */
export function LedgerList<Entry, Line>({ ledger, Row, empty }: LedgerListProps<Entry, Line>) {
  const { pages } = ledger;
  // The void drops what reload returns, as an effect may return nothing but a cleanup function.
  useEffect(() => void pages.reload(), [pages]);
  const { items, status, message } = useWatched(pages.state, (now) => now);

  // The status counts here only while there are no entries. Once some are held, loading or a
  // failure leaves them on screen, and the footer gets the pages.
  if (items.length === 0) {
    if (status === 'loading') return <Placeholder />;
    if (status === 'failed') return <TryAgain message={message} onPress={pages.reload} />;
    return <EmptyState picture={coin} {...empty} />;
  }
  return (
    <List
      data={items}
      renderItem={({ item }) => <Row item={item} ledger={ledger} />}
      keyExtractor={(_, index) => String(index)}
      onEndReached={pages.more}
      onEndReachedThreshold={0.6}
      ListFooterComponent={<ListEnd pages={pages} />}
    />
  );
}

const Placeholder = () => (
  <View style={styles.placeholder}>
    {Array.from({ length: 10 }, (_, index) => (
      <SkeltonComponent key={index} height={55} style={styles.row} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  placeholder: { gap: 10, padding: 16 },
  row: { borderRadius: 16 },
});
