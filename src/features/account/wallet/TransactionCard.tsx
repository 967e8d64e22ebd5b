/*
 * Draws one wallet's balance as a coloured card and opens that wallet's ledger when asked. The
 * wallet's ledger_param does two jobs: it picks the event to report and tells the history screen
 * which ledger to show.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { navigate } from '@/core/navigation';
import type { WalletBalanceEntry } from '@/core/records/wallet';
import { BalanceCard } from '../ledger/BalanceCard';

/**
 * Keyed by ledger_param. A wallet that isn't listed still opens its ledger, but nothing is
 * reported for it.
 */
const EVENTS = new Map([
  ['kelvo_wallet', 'Cash Wallet Transaction Screen'],
  ['sodexo_wallet', 'Sodexo Wallet Transaction Screen'],
]);

interface TransactionCardProps {
  wallet: WalletBalanceEntry;
  style?: StyleProp<ViewStyle>;
}

/** One of the wallets that pay orders. */
export function TransactionCard({ wallet, style }: TransactionCardProps) {
  // Each colour falls back to grey on its own, for an empty text as well as a missing one.
  const { name, value, start_color, end_color, ledger_param, ledger_title } = wallet;
  const openLedger = () => {
    const event = EVENTS.get(ledger_param);
    if (event) reportEvent(event);
    navigate('CashWalletHistory', { redirection: ledger_param, title: ledger_title });
  };
  return (
    <BalanceCard
      name={name}
      value={value}
      ground={[start_color || Colors.grey, end_color || Colors.grey]}
      color={Colors.white}
      openLedger={openLedger}
      style={[styles.card, style]}
    />
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 20 } });
