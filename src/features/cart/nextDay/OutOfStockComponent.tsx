// What was wanted and can't be had. It is no longer part of the cart.
import { StyleSheet, View } from 'react-native';
import { TriangleView } from '@/components/marks/TriangleView';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, FontSize, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { ReferralEarningsTag } from '../layout/ReferralEarningsTag';

interface OutOfStockProps {
  data: readonly ProductItem[];
  /**
   * The two titles are drawn in both layouts: below each other in the sheet, side by side on one
   * wrapping line elsewhere.
   */
  outOfStockTitle?: string;
  outOfStockSubTitle?: string;
  /**
   * Read only outside the sheet. In the sheet the heading is worked out from the length of data
   * instead.
   */
  totalItems?: string;
  /** In the sheet of moved lines, which may have nothing above this block. */
  isFromModal?: boolean;
  /**
   * Counts only together with isFromModal. On its own it leaves the upper triangle in place.
   */
  aboveListIsEmpty?: boolean;
}

/**
 * Draws the block in one of two layouts, chosen by isFromModal, and hands the same flag to the
 * rows as isSmall. In the sheet the heading is "Items" from two products on and "Item" for one or
 * none. An empty list still draws the panel with its titles, so whether the block appears at all
 * is up to the caller. Rows are keyed by their place in the list, so a row that gets state of its
 * own would need a steadier key.
 */
export function OutOfStockComponent(props: OutOfStockProps) {
  const { data, outOfStockTitle, outOfStockSubTitle, isFromModal } = props;
  return (
    <View style={styles.panel}>
      {!(isFromModal && props.aboveListIsEmpty) && <TriangleView edge="intoTop" />}
      {isFromModal ? (
        <>
          <NoScaleText value={outOfStockTitle} style={styles.title} />
          <NoScaleText value={outOfStockSubTitle} style={styles.text} />
          <NoScaleText value={data.length > 1 ? 'Items' : 'Item'} style={styles.heading} />
        </>
      ) : (
        <>
          <View style={styles.line}>
            <NoScaleText value={outOfStockTitle} style={styles.title} />
            <NoScaleText value={outOfStockSubTitle} style={styles.text} />
          </View>
          <NoScaleText value={props.totalItems} style={styles.heading} />
        </>
      )}
      {data.map((item, index) => (
        <OutOfStockItem key={index} item={item} isSmall={isFromModal} />
      ))}
      <TriangleView edge="intoBottom" />
    </View>
  );
}

/**
 * One product that can't be bought, with nothing to tap. The small form drops the prices, the
 * green border and the referral tag, but keeps "FREE" and the badge. An absent isSmall counts as
 * the large form.
 */
function OutOfStockItem({ item, isSmall }: { item: ProductItem; isSmall?: boolean }) {
  // Either flag is enough to show "FREE" in place of the price. A struck price of 0, or none, is
  // left out, so "₹0" never stands beside it.
  const isFree = Boolean(item.is_referral_item || item.is_membership_item);
  // Membership goes first: such an item without a lumeno_icon gets no badge, even if it has a
  // flashIcon.
  const badge = item.is_membership_item ? item.lumeno_icon : item.flashIcon;
  return (
    <View style={styles.row}>
      <Picture
        source={SMALL_IMAGE_URL + item.small_image_id}
        style={[
          isSmall ? styles.smallPicture : styles.picture,
          !isSmall && item.is_referral_item ? styles.earned : null,
        ]}
      />
      <View style={styles.about}>
        <NoScaleText value={item.name} numberOfLines={2} style={styles.name} />
        {item.pack_qt ? <NoScaleText value={item.pack_qt} style={styles.text} /> : null}
        {isFree ? (
          <View style={styles.line}>
            <NoScaleText value="FREE" style={[styles.name, isSmall && styles.largeFree]} />
            {!isSmall && item.strike_through_price ? (
              <NoScaleText value={`₹${item.strike_through_price}`} style={[styles.text, styles.struck]} />
            ) : null}
          </View>
        ) : (
          !isSmall && <NoScaleText value={getPriceTxt(item.price)} style={styles.text} />
        )}
      </View>
      {badge ? <Drawing source={REFER_AND_EARN_URL + badge} style={styles.badge} /> : null}
      {!isSmall && item.is_referral_item ? <ReferralEarningsTag /> : null}
    </View>
  );
}

/**
 * The large picture is faded to 0.6 and has no border until earned adds one, so earned has to
 * follow picture in the style array. The small picture keeps its full strength.
 */
const styles = StyleSheet.create({
  panel: { gap: 8, paddingHorizontal: 16, paddingVertical: 20, backgroundColor: Colors.whiteTen },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6 },
  title: text('bold', 'regular'),
  heading: text('bold', 'small', Colors.warmGreyTwo),
  text: text('regular', 'small', Colors.warmGreyTwo),
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 8, opacity: 0.6 },
  smallPicture: { width: 40, height: 40, borderWidth: 1, borderRadius: 6, borderColor: Colors.bordere3 },
  earned: { borderWidth: 1, borderColor: Colors.cadmiumGreen },
  about: { flex: 1, gap: 2 },
  name: text('medium', 'regular', Colors.warmGreyTwo),
  largeFree: { fontFamily: FontFamily.bold, fontSize: FontSize.medium },
  struck: { textDecorationLine: 'line-through' },
  badge: { width: 50, height: 20 },
});
