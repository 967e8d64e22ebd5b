import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import type { CancellationPreview } from '@/core/records/subscription';
import { Dots } from './Dots';

/** What taking back a delivery costs, and what comes back. */
export function CancellationAmounts(preview: CancellationPreview) {
  const { order_charges_text: charges, refund_amount_text: refund } = preview;
  return (
    <View style={styles.preview}>
      {preview.disclaimer_text ? <NoScaleText value={preview.disclaimer_text} style={styles.text} /> : null}
      {preview.amount_paid ? (
        <View style={styles.box}>
          <Row text={preview.amount_paid_text} amount={preview.amount_paid} />
          {charges || refund ? <Dots /> : null}
          {charges ? <Row text={charges} amount={preview.order_charges} /> : null}
          {preview.applied_text ? <NoScaleText value={preview.applied_text} style={styles.applied} /> : null}
          {refund ? <Row text={refund} amount={preview.refund_amount} isBold /> : null}
        </View>
      ) : null}
      {preview.reward_refund_text ? (
        <NoScaleText value={preview.reward_refund_text} style={styles.text} />
      ) : null}
    </View>
  );
}

function Row({ text, amount, isBold }: { text?: string; amount?: string; isBold?: boolean }) {
  return (
    <View style={styles.row}>
      <NoScaleText value={text} style={[styles.text, styles.label, isBold && styles.bold]} />
      <NoScaleText value={amount} style={[styles.text, isBold && styles.bold]} />
    </View>
  );
}

const styles = StyleSheet.create({
  preview: { gap: 8, marginTop: 4 },
  box: { gap: 8, padding: 12, borderRadius: 10, backgroundColor: Colors.lightskyblue1 },
  row: { flexDirection: 'row', gap: 12 },
  label: { flex: 1 },
  text: paragraph('regular', 'regular'),
  bold: { fontFamily: FontFamily.bold },
  applied: text('regularItalic', 'small', Colors.warmGreyTwo),
});
