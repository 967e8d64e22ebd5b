// What matters while an order is on its way: the code for the door, when it comes, and where to.
import { StyleSheet, View } from 'react-native';
import { DottedRule } from '@/components/marks/DottedRule';
import { Drawing } from '@/components/media/Drawing';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { addressLines } from '@/core/address';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import type { OrderConsumerInfo } from '@/core/records/order';
import { selectAddress, useAppSelector } from '@/store';
import { StatusChip } from './StatusChip';

export function OrderAddress({ order }: { order: OrderConsumerInfo }) {
  const present = useAppSelector(selectAddress);
  const flags = useAppSelector(({ appReducer }) => appReducer.appConfig?.address_flags);
  const [home, place] = addressLines(order.consumer_address, flags, present);
  return (
    <View style={styles.section}>
      {order.delivery_code ? (
        <View style={styles.strip}>
          <NoScaleText value={order.delivery_code_text} style={styles.codeText} />
          <NoScaleText value={order.delivery_code} style={styles.code} />
        </View>
      ) : null}
      <View style={[styles.card, order.delivery_code ? styles.below : null]}>
        <View style={styles.row}>
          {order.delivery_partner_image ? (
            <Drawing source={IMG + order.delivery_partner_image} style={styles.partner} />
          ) : null}
          <View style={styles.texts}>
            <View style={styles.head}>
              <NoScaleText value={`Order ID: ${order.order_id ?? ''}`} style={styles.id} />
              {order.status_text ? (
                <StatusChip status={order.status_text} color={order.status_text_clr || Colors.lightBlack} />
              ) : null}
            </View>
            <HtmlComponent data={order.delivery_time_message} fontSize={FontSize.small} />
          </View>
        </View>
        {order.consumer_address && (
          <>
            <DottedRule />
            <View style={styles.lines}>
              <NoScaleText value={order.consumer_name} style={styles.name} />
              {home ? <NoScaleText value={home} style={styles.line} /> : null}
              {place ? <NoScaleText value={place} style={styles.line} /> : null}
            </View>
          </>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginHorizontal: 16 },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: Colors.grey10,
  },
  codeText: { flex: 1, ...text('regular', 'regular'), lineHeight: 18 },
  code: { ...text('bold', 28, Colors.cadmiumGreen), letterSpacing: 4 },
  card: { gap: 12, padding: 16, borderRadius: 14, backgroundColor: Colors.iceBlue4 },
  below: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  row: { flexDirection: 'row', gap: 10 },
  partner: { width: 30, height: 30 },
  texts: { flex: 1, gap: 4 },
  id: { flexShrink: 1, ...text('bold', 'regular') },
  lines: { gap: 2 },
  name: text('bold', 'regular'),
  line: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 18 },
});
