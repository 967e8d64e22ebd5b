// Which order the complaint is about.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { order_id } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import type { TicketForm } from '@/core/records/help';
import { Icon } from '@/platform/Icon';
import { look } from '../parts/look';

const DELIVERED = 'D';

export function DeliveredOrder({ order }: { order: NonNullable<TicketForm['order_details']> }) {
  const { id, total_amount, item_count, entry_time, del_date, status } = order;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <NoScaleText value={order_id} style={look.title} />
        <NoScaleText value={id} style={[look.text, styles.grows]} />
        <NoScaleText value={`₹${total_amount} | ${item_count} SKU`} style={look.text} />
      </View>
      <View style={styles.line}>
        <Icon name="calendar" size={16} color={Colors.warmGrey} />
        <NoScaleText value={`Order Date ${entry_time}`} style={[look.note, styles.grows]} />
        {status === DELIVERED && (
          <>
            <NoScaleText value="Delivered" style={look.note} />
            <Icon name="checkFilled" size={16} color={Colors.frogGreen} />
          </>
        )}
      </View>
      <View style={styles.line}>
        <Icon name="truck" size={16} color={Colors.warmGrey} />
        <NoScaleText value={`Delivery on ${del_date}`} style={look.note} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 12, borderRadius: 12, backgroundColor: Colors.greenBackground },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  grows: { flex: 1 },
});
