// Where each rupee of one wallet came from, and where it went.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { getTransactionDetails, getWeightRefundDesc } from '@/core/api/wallet';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { selectAccessToken, useAppStore } from '@/store';
import { createLedger } from '../ledger/createLedger';
import { LedgerList } from '../ledger/LedgerList';
import { TransactionHeader } from '../ledger/TransactionHeader';
import { CashTransactionRow, columns } from './CashTransactionRow';

/**
 * The order must follow that of the cells in CashTransactionRow; the shared column styles align
 * the widths, not the meaning.
 */
const TITLES = [
  ['Date', columns.date],
  ['Debit', columns.sum],
  ['Credit', columns.sum],
  ['Balance', columns.sum],
] as const;

const EMPTY = { title: 'No transactions yet', text: 'What you add and what you spend will be listed here.' };

/**
 * Lists the transactions of one wallet, page by page. The ledger does the loading and keeps what
 * is open; this screen tells it where to ask.
 */
export function CashWalletHistory({ navigation, route }: ScreenProps<'CashWalletHistory'>) {
  const { redirection: type = 'kelvo_wallet', title } = route.params ?? {};
  const store = useAppStore();
  // Created once per mount. The token and the wallet type are captured then, so params that change
  // later don't reach a ledger that exists already.
  const [ledger] = useState(() => {
    const accessToken = selectAccessToken(store.getState());
    // The first function fetches a page of entries, the second the lines of a single refund by its
    // id.
    return createLedger(
      (page) => getTransactionDetails(accessToken, { type, page }),
      (id) => getWeightRefundDesc(accessToken, { id }),
    );
  });
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName={title || 'Wallet Transactions'} />
      <TransactionHeader row={[columns.row, styles.head]} titles={TITLES} />
      <LedgerList ledger={ledger} Row={CashTransactionRow} empty={EMPTY} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  head: { marginTop: 8 },
});
