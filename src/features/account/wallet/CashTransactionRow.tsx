/*
 * Draws one entry of the cash ledger: date, debit, credit and balance in columns, then the time
 * and the remark. An entry added as a weight refund gets its remark as a button instead, which
 * opens the lines of that refund. The ledger that is passed in keeps which entry is open and
 * supplies its lines, so a row has no state of its own. The column styles are exported for the
 * titles above the list, to keep both aligned.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { type CashLedgerEntry, WEIGHT_REFUND, type WeightRefundLine } from '@/core/records/wallet';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import type { Ledger } from '../ledger/createLedger';
import { OpenLines } from '../ledger/OpenLines';

interface CashTransactionRowProps {
  item: CashLedgerEntry;
  /**
   * Shared by the rows of a list; it has to stay the same object between renders, or memo saves
   * nothing.
   */
  ledger: Ledger<CashLedgerEntry, WeightRefundLine>;
}

/**
 * memo compares the props by identity, so an entry that is changed in place would not be drawn
 * again; it has to be replaced by a new object. Opening a refund needs no new props, as
 * WeightRefund watches the ledger itself.
 */
export const CashTransactionRow = memo(function CashTransactionRow({
  item,
  ledger,
}: CashTransactionRowProps) {
  const { date, time, debit, credit, balance, remark, added_by, showIcon } = item;
  // A missing balance reads ₹0, unlike a missing debit or credit, which reads as dashes. showIcon
  // has an effect on plain remarks only; a refund has its arrow in that place.
  return (
    <View style={styles.entry}>
      <View style={columns.row}>
        <NoScaleText value={date} numberOfLines={1} style={[columns.date, styles.text]} />
        <Sum value={debit} color={Colors.limitedText} />
        <Sum value={credit} color={Colors.greenBilling} />
        <NoScaleText value={`₹${balance ?? 0}`} numberOfLines={1} style={[columns.sum, styles.text]} />
      </View>
      <NoScaleText value={time} style={[styles.note, styles.inset]} />
      {added_by === WEIGHT_REFUND ? (
        <WeightRefund item={item} ledger={ledger} />
      ) : (
        <View style={[styles.remark, styles.inset]}>
          {showIcon && <Icon name="wallet" size={14} color={Colors.greyishBrownFive} />}
          <NoScaleText value={remark} style={[styles.note, styles.fill]} />
        </View>
      )}
    </View>
  );
});

/**
 * Only sums above zero are written out: 25 gives "₹25" in the colour passed in, 0 gives "--" in
 * grey. The side of the entry that doesn't apply thus stays quiet.
 */
const Sum = ({ value, color }: { value: number; color: string }) => (
  <NoScaleText
    value={value > 0 ? `₹${value}` : '--'}
    numberOfLines={1}
    style={[columns.sum, styles.text, { color: value > 0 ? color : Colors.warmGrey }]}
  />
);

/** An order weighed less than was paid for: what came back, for which product. */
function WeightRefund({ item: { order_id, remark }, ledger }: CashTransactionRowProps) {
  // The order's id stands for the entry here, so two refunds with the same order_id would open and
  // close together.
  const isOpen = useWatched(ledger.open, ({ id }) => id === order_id);
  // OpenLines is mounted only while the refund is open. It gets the ledger and no id, so it shows
  // whatever entry the ledger holds open; the test of isOpen keeps it under the right one.
  return (
    <View style={styles.refund}>
      <Touchable
        aria-expanded={isOpen}
        testID="weightDiscDropUpDownClicked"
        onPress={() => ledger.toggle(order_id)}
        style={styles.refundTitle}
      >
        <NoScaleText value={remark} style={[styles.note, styles.fill]} />
        <Icon name={isOpen ? 'up' : 'down'} size={16} color={Colors.greyishBrownFive} />
      </Touchable>
      {isOpen && (
        <OpenLines
          ledger={ledger}
          renderLine={({ desc, amount }, index) => (
            <View key={index} style={styles.line}>
              <NoScaleText value="•" style={styles.note} />
              <NoScaleText value={desc} style={[styles.note, styles.fill]} />
              <NoScaleText value={`₹${amount}`} style={styles.note} />
            </View>
          )}
        />
      )}
    </View>
  );
}

/** The ledger's four columns, above the list and in it. Sums stand under each other, digit by digit. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: 16, gap: 4 },
  date: { flex: 1 },
  sum: { flex: 1, textAlign: 'right', fontVariant: ['tabular-nums'] },
});

/**
 * Plain remarks and the time use inset to line up with the 16 that the columns have as padding.
 * The refund box brings the same margin itself.
 */
const styles = StyleSheet.create({
  entry: { paddingVertical: 12, borderBottomWidth: 1, borderColor: Colors.borderGrey },
  inset: { marginHorizontal: 16 },
  fill: { flex: 1 },
  text: { ...text('medium', 'small'), lineHeight: 18 },
  note: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 18 },
  remark: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  refund: {
    marginTop: 6,
    marginHorizontal: 16,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.whiteNine,
  },
  refundTitle: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8 },
  line: { flexDirection: 'row', gap: 8, paddingBottom: 10 },
});
