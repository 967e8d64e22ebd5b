/*
 * Draws a ticket's status as a coloured chip, or nothing when there is no title to show.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { TicketStatus } from '@/core/records/help';

export function StatusChip({ status }: { status?: TicketStatus }) {
  // Callers can pass the status of a ticket that hasn't come yet, as the details page does in its
  // header.
  if (!status?.title) return null;
  const { title, bg_color: backgroundColor = Colors.white, color = Colors.black6 } = status;
  return (
    <View style={[styles.chip, { backgroundColor }]}>
      <NoScaleText value={title} style={[styles.text, { color }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  chip: { paddingHorizontal: 10, paddingVertical: 4, borderRadius: 12 },
  text: paragraph('medium', 'small'),
});
