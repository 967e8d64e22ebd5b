// A product of the order as the complaint lists it.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL, WIDGET_IMAGES } from '@/core/config/AppUrls';
import type { TicketOrderItem } from '@/core/records/help';
import { Picture } from '@/platform/Picture';
import { look } from '../parts/look';

interface ProductLineProps {
  item: TicketOrderItem;
  /** In place of what was ordered. */
  text?: string;
  /** At the right end. */
  children: ReactNode;
}

export function ProductLine({ item, text, children }: ProductLineProps) {
  const { small_image_id, deal_icon, is_flash_deal, prod_name, quantity, unit, price } = item;
  return (
    <View style={styles.line}>
      <View style={styles.pictures}>
        <Picture source={SMALL_IMAGE_URL + small_image_id} fit="contain" style={styles.picture} />
        {deal_icon && is_flash_deal ? (
          <Drawing source={WIDGET_IMAGES + deal_icon} style={styles.badge} />
        ) : null}
      </View>
      <View style={styles.texts}>
        <NoScaleText value={prod_name} style={look.title} />
        <NoScaleText value={text ?? `${quantity} ${unit ?? ''} |  ₹${price}`} style={look.note} />
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  pictures: { width: 52, alignItems: 'center', gap: 2 },
  picture: { width: 52, height: 52 },
  badge: { width: 52, height: 16 },
  texts: { flex: 1, gap: 2 },
});
