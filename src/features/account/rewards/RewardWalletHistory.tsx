// Each gift of reward money, and what became of it.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { getRewardRefundDesc, getRewardTransaction } from '@/core/api/wallet';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { selectAccessToken, useAppStore } from '@/store';
import { createLedger } from '../ledger/createLedger';
import { LedgerList } from '../ledger/LedgerList';
import { TransactionHeader } from '../ledger/TransactionHeader';
import { columns, RewardTransactionRow } from './RewardTransactionRow';

/**
 * The titles take the rows' own column styles, so each stands over its figures. The arrow's column
 * has no title, and the last one spreads over its room. The as const keeps each pair a tuple of
 * text and style.
 */
const TITLES = [
  ['Reward', columns.reward],
  ['Used', columns.used],
  ['Unused / Expired', columns.left],
] as const;

const EMPTY = {
  title: 'No rewards yet',
  text: 'Your cashbacks will be listed here, with the day until which they last.',
};

export function RewardWalletHistory({ navigation }: ScreenProps<'RewardWalletHistory'>) {
  const store = useAppStore();
  // Made once per mounted screen, since a new ledger on each render would lose what was loaded and
  // opened. The token is read at that moment and serves both requests: the first gets a page of
  // entries, the second the lines of one entry by its id.
  const [ledger] = useState(() => {
    const accessToken = selectAccessToken(store.getState());
    return createLedger(
      (page) => getRewardTransaction(accessToken, { page }),
      (id) => getRewardRefundDesc(accessToken, { id }),
    );
  });
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Reward bonus transactions" changeStyle />
      <TransactionHeader row={columns.row} titles={TITLES} />
      <LedgerList ledger={ledger} Row={RewardTransactionRow} empty={EMPTY} />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
