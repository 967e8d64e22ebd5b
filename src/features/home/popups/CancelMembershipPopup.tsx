import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { DashedRule } from '@/components/marks/DashedRule';
import { useNoHastyTap } from '@/components/overlays';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import type { CancelMembershipPreview } from '@/core/records/membership';

interface CancelMembershipProps {
  /** Null while it is being asked for. */
  data: CancelMembershipPreview | null;
  close: () => void;
  cancelMembership: (membership_mapping_id?: number) => void;
}

export function CancelMembershipPopup({ data, close, cancelMembership }: CancelMembershipProps) {
  useNoHastyTap(data !== null);
  return (
    <ClosableSheet label={data?.heading || 'End your membership'} onClose={close}>
      {data ? (
        <>
          <NoScaleText value={data.heading} style={styles.heading} />
          <NoScaleText value={data.sub_heading} style={styles.text} />
          <NoScaleText value={data.refund_text} style={[styles.text, styles.grey]} />
          <View style={styles.box}>
            <Row text={data.amount_paid_text} value={data.amount_paid} />
            <Row text={data.days_remaining_text} value={data.days_remaining} />
            <DashedRule />
            <Row text={data.refund_amount_text} value={data.refund_amount || 0} isBold />
          </View>
          <View style={styles.buttons}>
            <Button outlined text={data.buttons?.[0]?.text} onPress={close} style={styles.button} />
            <Button
              text={data.buttons?.[1]?.text}
              onPress={() => cancelMembership(data.membership_mapping_id)}
              style={styles.button}
            />
          </View>
        </>
      ) : (
        <GhostLoader height={340} />
      )}
    </ClosableSheet>
  );
}

function Row({ text, value, isBold }: { text?: string; value?: string | number; isBold?: boolean }) {
  return (
    <View style={styles.row}>
      <NoScaleText value={text} style={[styles.label, isBold && styles.bold]} />
      <NoScaleText value={value} style={[styles.label, isBold && styles.bold]} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { textAlign: 'center', ...paragraph('bold', 'large') },
  text: { marginTop: 10, textAlign: 'center', ...paragraph('regular', 'regular') },
  grey: { color: Colors.greyBlack },
  box: { gap: 12, marginTop: 16, padding: 16, borderRadius: 12, backgroundColor: Colors.whiteSix },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  label: { ...text('regular', 'regular'), lineHeight: 18 },
  bold: { fontFamily: FontFamily.bold },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
