// One order of the history: which it is, where it is, and what was in it.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, TouchableCard } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { order_id as ORDER_ID } from '@/core/config/AppTexts';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { ORDER_SUCCESS_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { CommonConstant } from '@/core/records/config';
import type { OrderSummary } from '@/core/records/order';
import { Picture } from '@/platform/Picture';
import { CardLinks } from './CardLinks';
import { DeliveryStrip } from './DeliveryStrip';
import type { OrdersVisit } from './OrdersVisit';

/**
 * CardLinks takes the same props. The type of open is borrowed from the visit, so a part that the
 * visit doesn't know is refused by the type check.
 */
export interface OrderCardProps {
  order: OrderSummary;
  index: number;
  texts: CommonConstant;
  open: OrdersVisit['openOrder'];
}

/** The list draws all its rows again with each page. */
export const OrderCard = memo(function OrderCard(props: OrderCardProps) {
  // The memo compares each prop by identity, so it only saves work while the caller hands in the
  // same order, texts and open. Orders passes the visit's own openOrder for this reason; a new
  // arrow function there would redraw every card. An order that a refresh has replaced is a new
  // object and is drawn again, as it should be.
  const { order, index, open } = props;
  return (
    <TouchableCard onPress={() => open(order, index, 'card')} style={styles.card}>
      <View style={styles.about}>
        <CardButton style={styles.head}>
          <NoScaleText value={`${ORDER_ID} ${order.id}`} style={styles.id} />
          <View style={[styles.chip, { backgroundColor: order.status_text_bg_color }]}>
            <NoScaleText
              value={order.status_text}
              numberOfLines={1}
              style={[styles.status, { color: order.status_text_color }]}
            />
          </View>
          <Drawing source={ORDER_SUCCESS_URL + order.arrow_next_icon} style={styles.arrow} />
        </CardButton>
        <NoScaleText value={`₹${order.total_amount}  |  ${order.order_time}`} style={styles.small} />
        <Thumbnails order={order} />
      </View>
      {order.show_delivery_date ? <DeliveryStrip order={order} /> : <CardLinks {...props} />}
    </TouchableCard>
  );
});

/**
 * How many pictures are shown and how many are said to remain both come with the order; neither is
 * worked out from the list. With two pictures, a show_image_count of 1 and 1 remaining, one
 * picture and "+1" are drawn.
 */
function Thumbnails({ order }: { order: OrderSummary }) {
  // Without show_image_count no picture is drawn, even if the list has some. A missing or zero
  // remainder makes the comparison below false, which draws nothing, whereas a bare 0 would end up
  // outside a text.
  const { item_images = [], show_image_count = 0, remaining_item_images: more } = order;
  return (
    <View style={styles.pictures}>
      {item_images.slice(0, show_image_count).map(({ small_image_id }, index) => (
        <Picture key={index} source={SMALL_IMAGE_URL + small_image_id} fit="contain" style={styles.picture} />
      ))}
      {more > 0 && (
        <View style={styles.more}>
          <NoScaleText value={`+${more}`} style={styles.moreText} />
        </View>
      )}
    </View>
  );
}

/**
 * The id takes the spare width of the head and so pushes the chip and the arrow to the right; the
 * automatic margin does the same for the count beside the pictures. The radius of the chip is half
 * its height, 10 of 20, for round ends.
 */
const styles = StyleSheet.create({
  card: { marginBottom: 8, backgroundColor: Colors.white },
  about: { padding: 16, paddingBottom: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  id: { flex: 1, ...text('bold', 'medium') },
  chip: { height: 20, paddingHorizontal: 8, borderRadius: 10, justifyContent: 'center' },
  status: text('medium', 'small'),
  arrow: { width: 20, height: 20 },
  small: { marginTop: 4, ...text('regular', 'small', Colors.greyishBrownFive) },
  pictures: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 12 },
  picture: { width: 50, height: 50 },
  more: {
    marginLeft: 'auto',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 12,
    backgroundColor: Colors.whiteSeven,
  },
  moreText: text('medium', 'small', Colors.greyishBrownFive),
});
