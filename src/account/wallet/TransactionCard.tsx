// One wallet: what is in it, and the way to its ledger.
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import { navigate } from '@/core/navigation';
import type { WalletBalanceEntry } from '@/core/records/wallet';
import { Gradient } from '@/platform/Gradient';
import { useReport } from '../useReport';

/**
 * Keyed by ledger_param. The undefined in the type makes the caller check the lookup, as a wallet
 * may have no event.
 */
const EVENTS: Record<string, string | undefined> = {
  kelvo_wallet: 'Cash Wallet Transaction Screen',
  sodexo_wallet: 'Sodexo Wallet Transaction Screen',
};

interface TransactionCardProps {
  wallet: WalletBalanceEntry;
  style?: StyleProp<ViewStyle>;
}

export function TransactionCard({ wallet, style }: TransactionCardProps) {
  const report = useReport();
  // A wallet that comes without a value shows ₹0.
  const { name, value = 0, start_color, end_color, ledger_param, ledger_title } = wallet;
  // The report goes out before the screen changes. A wallet that isn't listed in EVENTS is not
  // reported, but its ledger opens all the same.
  const openLedger = () => {
    const eventName = EVENTS[ledger_param];
    if (eventName) report({ eventName });
    navigate('CashWalletHistory', { redirection: ledger_param, title: ledger_title });
  };
  // The colours run from left to right at half height. Each falls back to grey by itself, for an
  // empty string too, so a wallet with neither gets a plain grey card. The amount turns to the
  // long style above four characters, and a decimal point counts as one: 1250 keeps the large
  // size, 12500 and 99.25 don't.
  return (
    <Gradient
      colors={[start_color || Colors.grey, end_color || Colors.grey]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={[styles.card, style]}
    >
      <NoScaleText value={name} numberOfLines={1} style={styles.name} />
      <View style={styles.row}>
        <View>
          <NoScaleText value="Balance" style={styles.caption} />
          <NoScaleText value={`₹${value}`} style={[styles.amount, String(value).length > 4 && styles.long]} />
        </View>
        <Touchable
          accessibilityLabel={`Transaction history: ${name}`}
          onPress={openLedger}
          style={styles.button}
        >
          <NoScaleText value="Transaction history" style={styles.buttonText} />
        </Touchable>
      </View>
    </Gradient>
  );
}

/**
 * The long style follows amount in the list and replaces only its font size. The line height stays
 * at 42, so the row is equally high for short and long sums.
 */
const styles = StyleSheet.create({
  card: { minHeight: 160, justifyContent: 'space-between', padding: 20, borderRadius: 20 },
  name: { fontFamily: FontFamily.bold, fontSize: FontSize.xLarge, lineHeight: 26, color: Colors.white },
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 12 },
  caption: { fontFamily: FontFamily.regular, fontSize: FontSize.small, color: Colors.white, opacity: 0.8 },
  amount: { fontFamily: FontFamily.bold, fontSize: 32, lineHeight: 42, color: Colors.white },
  long: { fontSize: FontSize.xxxLarge },
  button: {
    flexShrink: 1,
    minHeight: 42,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 21,
    backgroundColor: Colors.white,
  },
  buttonText: {
    fontFamily: FontFamily.medium,
    fontSize: FontSize.small,
    lineHeight: 16,
    textAlign: 'center',
    color: Colors.black6,
  },
});
