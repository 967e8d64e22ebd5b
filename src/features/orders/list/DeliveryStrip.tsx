// Below an order that is yet to come: when it does, and the code for the door.
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { OrderSummary } from '@/core/records/order';
import { selectRemoteConstants, useAppSelector } from '@/store';

/**
 * Takes the place of CardLinks at the foot of a card when show_delivery_date is set. The icon and
 * the box with the code are left out if their value is missing or empty; the caption goes with the
 * code and never stands alone.
 */
export function DeliveryStrip({ order }: { order: OrderSummary }) {
  // Read for every order, since a hook may not depend on a condition, but used only if is_t2_order
  // is set. A missing or empty remote colour falls back to the built-in one.
  const nextDay = useAppSelector(selectRemoteConstants).t2_order?.t2_background_color || Colors.dPlus2BG;
  return (
    <View style={[styles.strip, { backgroundColor: order.is_t2_order ? nextDay : Colors.grey10 }]}>
      {order.delivery_icon ? <Drawing source={IMG + order.delivery_icon} style={styles.icon} /> : null}
      <NoScaleText value={order.delivery_date} style={styles.date} />
      {order.delivery_code ? (
        <View style={styles.box}>
          <NoScaleText value={order.delivery_code_text} style={styles.caption} />
          <NoScaleText value={order.delivery_code} style={styles.code} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * The strip has a least height, so it can grow with its content. The date takes the spare width
 * and thereby keeps the box at the right edge.
 */
const styles = StyleSheet.create({
  strip: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 16,
    paddingVertical: 6,
  },
  icon: { width: 20, height: 20 },
  date: { flex: 1, ...paragraph('bold', 'small') },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 5,
    borderRadius: 6,
    backgroundColor: Colors.white,
  },
  caption: text('regular', 'small', Colors.greyishBrownFive),
  code: text('bold', 'medium', Colors.cadmiumGreen),
});
