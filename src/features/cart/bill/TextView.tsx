// A plain row of the bill: label and amount on one line, a note below.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { BillRow } from '@/core/records/cart';

/** Nothing, unless there is something to say and an amount to it. */
export function TextView({ row }: { row: BillRow }) {
  return row.heading && row.amount ? <BillLine row={row} /> : null;
}

interface BillLineProps {
  row: BillRow;
  /** Of the amount and the note. */
  color?: string;
  /** Stands right after the label. */
  children?: ReactNode;
}

export function BillLine({ row, color, children }: BillLineProps) {
  const { heading, amount, sub_heading, show_free_text: isFree } = row;
  return (
    <View>
      <View style={styles.line}>
        <View style={styles.label}>
          <NoScaleText value={heading} style={styles.text} />
          {children}
        </View>
        <View style={styles.amount}>
          <NoScaleText value={amount} style={[styles.text, color && { color }, isFree && styles.struck]} />
          {isFree && <NoScaleText value="FREE" style={styles.free} />}
        </View>
      </View>
      {sub_heading ? <NoScaleText value={sub_heading} style={[styles.note, color && { color }]} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 6 },
  amount: { flexDirection: 'row', gap: 6 },
  text: paragraph('regular', 'small'),
  struck: { textDecorationLine: 'line-through', color: Colors.warmGrey },
  free: paragraph('bold', 'small', Colors.greenBilling),
  note: { marginTop: 2, ...paragraph('regular', 'xSmall', Colors.warmGrey) },
});
