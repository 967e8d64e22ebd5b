import { StyleSheet, View } from 'react-native';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import type { DayQuantities } from '@/core/records/subscription';
import { useTexts } from './texts';

interface DaysSheetProps {
  days: NonNullable<DayQuantities['days_list']>;
  heads: DayQuantities['constant_info'];
  close: () => void;
}

/** The packs of each day of a custom plan. */
export function DaysSheet({ days, heads, close }: DaysSheetProps) {
  const { custom_plan_text: title } = useTexts();
  return (
    <ClosableSheet
      label={title || 'Packs for each day'}
      onClose={close}
      closeTestID="crossIconPauseSubsModalLabel"
    >
      <NoScaleText value={title} style={styles.title} />
      <View style={styles.table}>
        <View style={[styles.row, styles.head]}>
          <NoScaleText value={heads?.delivery_text} style={[styles.day, styles.bold]} />
          <NoScaleText value={heads?.quantity_text} style={[styles.quantity, styles.bold]} />
        </View>
        {days.map(({ week_text, quantity }, index) => (
          <View key={week_text} style={[styles.row, index > 0 && styles.rule]}>
            <NoScaleText value={week_text} style={styles.day} />
            <NoScaleText value={quantity} style={styles.quantity} />
          </View>
        ))}
      </View>
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: 16, ...text('bold', 'large'), textAlign: 'center' },
  table: { borderWidth: 1, borderRadius: 10, borderColor: Colors.grey10, overflow: 'hidden' },
  row: { flexDirection: 'row', marginHorizontal: 14, paddingVertical: 12 },
  head: { marginHorizontal: 0, paddingHorizontal: 14, backgroundColor: Colors.whiteNine },
  rule: { borderTopWidth: 1, borderColor: Colors.grey10 },
  day: { flex: 7, ...text('regular', 'regular', Colors.greyishBrownFive) },
  quantity: { flex: 3, ...text('regular', 'regular', Colors.greyishBrownFive) },
  bold: { fontFamily: FontFamily.bold, color: Colors.black6 },
});
