// Today's order and the next day's. Both together make one card, the next day's in colours of its own.
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { PlacedOrder, PlacedOrderPart } from '@/core/records/order';
import { selectRemoteConstants, useAppSelector } from '@/store';

/**
 * An empty object counts as no order, just like undefined: {} has no keys and gives false, while a
 * part with any one field gives true.
 */
const wasOrdered = (part?: Partial<PlacedOrderPart>) => part !== undefined && Object.keys(part).length > 0;

/**
 * Puts up to two bodies into one card under a shared caption. The next day's colours come from the
 * remote constants, today's are the defaults of OrderBody. The card hides its overflow, so that a
 * coloured ground follows its round corners.
 */
export function OrdersList({ order: { t1_order, t2_order, delivery_header } }: { order: PlacedOrder }) {
  // If the constants have no t2_order, both colours are undefined and OrderBody falls back to its
  // defaults.
  const { t2_background_color, t2_text_color } = useAppSelector(selectRemoteConstants).t2_order ?? {};
  const hasToday = wasOrdered(t1_order);
  const hasNextDay = wasOrdered(t2_order);
  // Stands after the selector because hooks must run on each render. Without it an order with two
  // empty parts would leave a card with only a caption and a rule. Below it at least one part is
  // there, so a rule that isn't today's grey belongs to a card with the next day alone.
  if (!hasToday && !hasNextDay) return null;
  return (
    <View style={styles.card}>
      <NoScaleText value={delivery_header} style={styles.caption} />
      <DashedRule color={hasToday ? Colors.greyborder1 : Colors.dPlus2Text} style={styles.rule} />
      {hasToday && <OrderBody part={t1_order} />}
      {hasNextDay && <OrderBody part={t2_order} ground={t2_background_color} colour={t2_text_color} />}
    </View>
  );
}

interface OrderBodyProps {
  part: Partial<PlacedOrderPart>;
  ground?: string;
  colour?: string;
}

/**
 * The defaults step in for undefined only; an empty string from the constants would be used as it
 * is. The colour goes to the count and the order number, while the day and the slot time keep that
 * of their styles.
 */
function OrderBody({ part, ground = Colors.white, colour = Colors.greyishBrownFive }: OrderBodyProps) {
  // The label and the number are joined as they come, with no space added, and a missing one
  // becomes an empty string rather than the word "undefined". A label "No. " and an id 12 give
  // "No. 12"; without the label it is "12".
  const { delivery_icon, delivery_day_time, sku_count, slot_delivery_time, order_id_text, order_id } = part;
  return (
    <View style={[styles.body, { backgroundColor: ground }]}>
      <Drawing source={REFER_AND_EARN_URL + delivery_icon} style={styles.icon} />
      <View style={styles.rows}>
        <View style={styles.row}>
          <NoScaleText value={delivery_day_time} style={styles.day} />
          <NoScaleText value={sku_count} style={[styles.small, { color: colour }]} />
        </View>
        <View style={styles.row}>
          <NoScaleText value={slot_delivery_time} style={styles.small} />
          <NoScaleText
            value={`${order_id_text ?? ''}${order_id ?? ''}`}
            style={[styles.small, { color: colour }]}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The day may shrink and wrap, so that a long one doesn't push the count out of the row.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 14, backgroundColor: Colors.white, overflow: 'hidden' },
  caption: { paddingHorizontal: 16, paddingVertical: 12, ...text('medium', 'regular') },
  rule: { marginHorizontal: 16 },
  body: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 },
  icon: { width: 24, height: 24 },
  rows: { flex: 1, gap: 6 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 12 },
  day: { flexShrink: 1, ...text('bold', 'regular') },
  small: text('regular', 'small', Colors.greyishBrownFive),
});
