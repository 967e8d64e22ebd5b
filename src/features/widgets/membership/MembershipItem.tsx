/*
 * Draws one free product of the daily membership: its picture, name, pack, price and a foot that
 * depends on stock and membership. Being out of stock goes first, and only then does an active
 * membership bring the add button. The card is memoised, so it is redrawn only when its item, info
 * or callbacks change identity.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { FreeBadge } from '@/components/marks/FreeBadge';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { MEMBERSHIP_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { MembershipWidgetInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { NewAddBtn } from '@/features/product';
import { CARD_HEIGHT } from './states';

/**
 * The row of cards needs this number as well, so the two can't drift apart.
 */
export const CARD_WIDTH = 146;

/**
 * `info` belongs to the whole widget and is the same for each card; the rest is about this one
 * product.
 */
interface MembershipItemProps {
  item: ProductItem;
  info?: MembershipWidgetInfo;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
}

/** Others than members can only look. */
export const MembershipItem = memo(function MembershipItem(props: MembershipItemProps) {
  // Without `info` the card looks as it does for someone who is no member: default border, no
  // watermark, no button.
  const { item, info = {}, addProduct, removeProduct } = props;
  const isOut = Boolean(item.out_of_stock);
  // The conditions end in null or a boolean on purpose. A flag of 0 used directly before `&&`
  // would be drawn as a bare number, which React Native does not allow outside a text. A missing
  // struck price becomes NaN, which is not above 0, so it shows nothing.
  return (
    <View style={[styles.card, { borderColor: info.item_border_color || Colors.lightKhakiTwo }]}>
      <Drawing
        source={SMALL_IMAGE_URL + item.small_image_id}
        style={[styles.picture, isOut && styles.dimmed]}
      />
      <FreeBadge isGrey={isOut} />
      {info.is_show_watermark ? (
        <Drawing source={MEMBERSHIP_URL + info.watermark} style={styles.watermark} />
      ) : null}
      <NoScaleText numberOfLines={1} value={item.name} style={styles.name} />
      <NoScaleText numberOfLines={1} value={item.pack_qt} style={styles.small} />
      <View style={styles.foot}>
        <View>
          <NoScaleText value={getPriceTxt(item.price)} style={styles.name} />
          {Number(item.striked_price) > 0 && (
            <NoScaleText value={`₹${item.striked_price}`} style={[styles.small, styles.struck]} />
          )}
        </View>
        {isOut ? (
          <NoScaleText value="Out of stock" style={styles.pill} />
        ) : (
          Boolean(info.membership_activated) && (
            <NewAddBtn
              item={item}
              addProduct={addProduct}
              removeProduct={removeProduct}
              bgColor={Colors.frogGreen}
              textColor={Colors.white}
              btnView={styles.add}
            />
          )
        )}
      </View>
    </View>
  );
});

/**
 * The height comes from `states`, where it is also counted into the widget's reserved place.
 * `foot` takes what the lines above leave, so a missing struck price doesn't change the card's
 * size.
 */
const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    paddingHorizontal: 8,
    borderRadius: 12,
    borderWidth: 1,
    overflow: 'hidden',
    backgroundColor: Colors.white,
  },
  picture: { alignSelf: 'center', width: 120, height: 120 },
  dimmed: { opacity: 0.6 },
  watermark: { position: 'absolute', top: 4, right: 4, width: 24, height: 24 },
  name: { ...text('bold', 'regular'), lineHeight: 18 },
  small: paragraph('regular', 'small', Colors.greyBlack),
  foot: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  struck: { textDecorationLine: 'line-through' },
  pill: {
    paddingVertical: 5,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    ...text('medium', 'xSmall', Colors.white),
    backgroundColor: Colors.greyBlack,
  },
  add: { width: 75, height: 32 },
});
