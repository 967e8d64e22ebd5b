// A shaded strip for the sums that count. What was paid opens to show from which wallets.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedRule } from '@/components/marks/DottedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { BillRow } from '@/core/records/cart';
import { Icon } from '@/platform/Icon';
import { TextView } from './TextView';

interface AmountRowProps {
  row: BillRow;
  payments?: BillRow[];
  isOpen?: boolean;
  /** On the amount. */
  onPress?: () => void;
}

export function AmountRow({ row, payments = [], isOpen, onPress }: AmountRowProps) {
  const hasPayments = payments.length > 0;
  return (
    <View style={styles.strip}>
      <View style={styles.line}>
        <NoScaleText value={row.heading} style={styles.text} />
        <Touchable
          disabled={!onPress}
          role={onPress ? 'button' : 'none'}
          aria-expanded={hasPayments ? isOpen : undefined}
          onPress={onPress}
          style={styles.amount}
        >
          <NoScaleText value={row.amount} style={styles.text} />
          {hasPayments && <Icon name={isOpen ? 'up' : 'down'} size={16} />}
        </Touchable>
      </View>
      {hasPayments && isOpen && (
        <>
          <DottedRule />
          {payments.map((payment, index) => (
            <TextView key={index} row={payment} />
          ))}
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { gap: 10, marginHorizontal: -8, padding: 8, borderRadius: 8, backgroundColor: Colors.whiteNine },
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  text: text('bold', 'regular'),
});
