// One line of the cart. It shows the store's line, whichever list of the priced cart it stands in.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { lineKey } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { PricedItem } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { selectCartLines, selectRemoteConstants, useAppSelector } from '@/store';
import type { CartVisit } from '../visit/CartVisit';
import { LinePrice } from './LinePrice';
import { QuantityComponent } from './QuantityComponent';
import { ReferralEarningsTag } from './ReferralEarningsTag';

interface CartRowProps {
  visit: CartVisit;
  item: Pick<ProductItem, 'id' | 'prod_id'>;
  isNextDay?: boolean;
}

export const CartRow = memo(function CartRow({ visit, item: { id, prod_id }, isNextDay }: CartRowProps) {
  const line = useAppSelector((state) => selectCartLines(state)[lineKey({ id, prod_id })]);
  const nextDayColor = useAppSelector((state) => selectRemoteConstants(state).t2_order?.t2_background_color);
  if (!line?.item || !line.qty) return null;

  const { item, qty } = line;
  const { name, pack_qt, small_image_id } = item.normal_product ?? item;
  const badge = item.flashIcon ?? item.lumeno_icon;
  const notes = (item as PricedItem).msg ?? [];
  return (
    <View style={[styles.row, isNextDay && { backgroundColor: nextDayColor }]}>
      <Picture
        source={SMALL_IMAGE_URL + small_image_id}
        style={[styles.picture, item.is_referral_item ? styles.earned : null]}
      />
      <View style={styles.about}>
        {name ? <NoScaleText value={name} numberOfLines={2} style={styles.name} /> : null}
        {pack_qt ? <NoScaleText value={pack_qt} numberOfLines={1} style={styles.pack} /> : null}
        <LinePrice item={item} />
        {notes.map(({ text, color }, index) => (
          <NoScaleText key={index} value={text} style={[styles.note, { color }]} />
        ))}
      </View>
      <View style={styles.side}>
        {item.is_referral_item ? (
          <View style={styles.tag}>
            <ReferralEarningsTag />
          </View>
        ) : (
          badge && <Drawing source={REFER_AND_EARN_URL + badge} style={styles.badge} />
        )}
        <QuantityComponent visit={visit} item={item} qty={qty} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    minHeight: 84,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  picture: { width: 60, height: 60, borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey },
  earned: { borderColor: Colors.cadmiumGreen },
  about: { flex: 1, gap: 2 },
  name: { ...text('medium', 'regular'), lineHeight: 18 },
  pack: paragraph('regular', 'small', Colors.warmGrey),
  note: paragraph('regularItalic', 'xSmall'),
  side: { minWidth: 75, alignItems: 'flex-end', justifyContent: 'flex-end', gap: 4 },
  badge: { position: 'absolute', top: -6, right: 0, width: 50, height: 20 },
  tag: { position: 'absolute', top: -6, right: 0 },
});
