// One line of the cart. It shows the store's line, whichever list of the priced cart it stands in.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/AppUrls';
import { useAnimation } from '@/core/animations';
import { Colors } from '@/core/Colors';
import { getPriceTxt, lineKey } from '@/core/cart';
import { FontFamily, FontSize } from '@/core/Fonts';
import { REFER_AND_EARN_URL } from '@/core/LaterUrls';
import type { PricedItem } from '@/core/records/cart';
import type { ProductItem } from '@/core/records/product';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';
import { QuantityComponent } from '@/product';
import { selectCartLines, selectRemoteConstants, useAppSelector } from '@/store';
import { newItemQtyAdded, newItemQtyRemoved } from '../visit/lineChanges';
import { referralItemRemovedClick } from '../visit/referral';
import type { Visit } from '../visit/Visit';
import { ReferralEarningsTag } from './ReferralEarningsTag';

/** Of a row whose texts fit on one line each. */
export const ROW_HEIGHT = 84;

/**
 * Of `item` just the two ids are asked for, since they serve to find the line in the store.
 */
interface CartRowProps {
  visit: Visit;
  item: Pick<ProductItem, 'id' | 'prod_id'>;
  isNextDay?: boolean;
}

/**
 * With the same `visit`, `item` and `isNextDay` the row isn't drawn again along with its list.
 * Changes to the line itself still arrive, through the selectors, so a caller should pass the same
 * `item` object on while nothing has changed.
 */
export const CartRow = memo(function CartRow({ visit, item: { id, prod_id }, isNextDay }: CartRowProps) {
  const line = useAppSelector((state) => selectCartLines(state)[lineKey({ id, prod_id })]);
  const nextDayColor = useAppSelector((state) => selectRemoteConstants(state).t2_order?.t2_background_color);
  // A line that is gone or has a quantity of 0 takes up no room, even while the list still names
  // it. The hooks have to stay above this return, as their number must not change between renders.
  if (!line?.item || !line.qty) return null;

  // This `item` is the store's; from the prop just the ids were taken.
  const { item, qty } = line;
  // Where there is a `normal_product`, all three values come from it; one that it lacks isn't
  // looked up in `item`.
  const { name, pack_qt, small_image_id } = item.normal_product ?? item;
  const isDeal = Boolean(item.flashIcon);
  // The flash icon goes first. `??` passes over null and undefined but not over an empty string,
  // which then leaves the row without a badge.
  const badge = item.flashIcon ?? item.lumeno_icon;
  // The cast is needed because the notes belong to a priced item; a line without them gets an
  // empty list.
  const notes = (item as PricedItem).msg ?? [];
  // The earnings tag and the badge share one corner, so a referral item shows the tag and its
  // badge is left out. The quantity control is lifted by 12 when `reward_amount` is exactly 0, and
  // by 8 otherwise, also when the amount is missing.
  return (
    <View style={[styles.row, isNextDay && { backgroundColor: nextDayColor }]}>
      <Picture
        source={SMALL_IMAGE_URL + small_image_id}
        style={[styles.picture, item.is_referral_item ? styles.earned : null]}
      />
      <View style={styles.about}>
        {name ? <NoScaleText value={name} numberOfLines={2} style={styles.name} /> : null}
        {pack_qt ? <NoScaleText value={pack_qt} numberOfLines={1} style={styles.pack} /> : null}
        <Price item={item} />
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
          badge && (
            <Picture
              source={REFER_AND_EARN_URL + badge}
              fit="contain"
              placeholder={false}
              style={styles.badge}
            />
          )
        )}
        <QuantityComponent
          item={item}
          qty={qty}
          itemQtyAdded={(product) => newItemQtyAdded(visit, product)}
          itemQtyRemoved={(product) => newItemQtyRemoved(visit, product)}
          isFlashDeal={isDeal}
          isReferralItem={item.is_referral_item}
          referralItemRemovedClick={(product) => referralItemRemovedClick(visit, product)}
          isFromCart
          styleOfContainer={item.reward_amount === 0 ? styles.raisedMore : styles.raised}
        />
      </View>
    </View>
  );
});

/** Of all its packs. */
function Price({ item }: { item: ProductItem }) {
  // Falsy while there is no animation to show; the word FREE stands in until then. Asked for at
  // the top, since a hook can't wait for the branch that uses it.
  const free = useAnimation('orderHistoryFreeLottie');
  const { reward_color, reward_bg_color, strike_through_price } = item;
  // Used by the first and the last branch; the free one shows no price of its own.
  const price = rewardPriceText(item.reward_price);

  // Goes before the test for free items, so a referral item with a positive `reward_amount` shows
  // its reward price beside the struck total and not FREE. A missing amount counts as 0.
  if ((item.reward_amount ?? 0) > 0) {
    // The box needs both colours. If one is missing or empty, this is a falsy value, which a style
    // list skips.
    const box = reward_color &&
      reward_bg_color && { borderWidth: 1, borderColor: reward_color, backgroundColor: reward_bg_color };
    return (
      <View style={styles.price}>
        <View style={[styles.reward, box]}>
          <NoScaleText value={price} style={styles.amount} />
          {/* Known once the cart is priced; its place is there from the start. */}
          <View style={styles.rewardIcon}>
            {item.reward_icon ? (
              <Picture
                source={REFER_AND_EARN_URL + item.reward_icon}
                placeholder={false}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
          </View>
        </View>
        <NoScaleText value={getPriceTxt(item.total_price)} style={styles.struck} />
      </View>
    );
  }
  // Free whatever `reward_price` says. The struck price is left out when it is 0 or missing, so no
  // "₹0" stands beside FREE.
  if (item.is_referral_item || item.is_membership_item) {
    return (
      <View style={styles.price}>
        {free ? (
          <Lottie source={free} style={styles.free} />
        ) : (
          <NoScaleText value="FREE" style={styles.freeText} />
        )}
        {strike_through_price ? (
          <NoScaleText value={`₹${strike_through_price}`} style={styles.struck} />
        ) : null}
      </View>
    );
  }
  // The box is drawn without a price too: its least height of 22 keeps the row from changing size
  // when the price comes.
  return (
    <View style={styles.price}>{price ? <NoScaleText value={price} style={styles.amount} /> : null}</View>
  );
}

/** Whole rupees as they are, others with one decimal; nothing for nothing. */
function rewardPriceText(price: number | undefined): string {
  // Zero and undefined both give an empty string, which the last branch of `Price` takes as
  // nothing to draw.
  if (!price) return '';
  // 45 gives "₹45", 45.5 gives "₹45.5" and 45.26 is rounded to "₹45.3".
  return `₹${Number.isInteger(price) ? price : price.toFixed(1)}`;
}

/**
 * The row's height adds up: the picture's 60 and twice 12 of padding make 84. The texts come to 60
 * as well, 18 for the name, 16 for the pack, 22 for the price and two gaps of 2. A name on two
 * lines makes the row 102, hence a least height and not a fixed one. Whoever changes one of these
 * sizes has to change `ROW_HEIGHT` with it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: ROW_HEIGHT,
    flexDirection: 'row',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 12,
    backgroundColor: Colors.white,
  },
  picture: { width: 60, height: 60, borderWidth: 1, borderRadius: 8, borderColor: Colors.borderGrey },
  earned: { borderColor: Colors.cadmiumGreen },
  about: { flex: 1, gap: 2 },
  name: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, lineHeight: 18, color: Colors.black6 },
  pack: { fontFamily: FontFamily.regular, fontSize: FontSize.small, lineHeight: 16, color: Colors.warmGrey },
  note: { fontFamily: FontFamily.regularItalic, fontSize: FontSize.xSmall, lineHeight: 14 },
  side: { minWidth: 75, alignItems: 'flex-end', justifyContent: 'flex-end', gap: 4 },
  badge: { position: 'absolute', top: -6, right: 0, width: 50, height: 20 },
  tag: { position: 'absolute', top: -6, right: 0 },
  raised: { position: 'relative', bottom: 8 },
  raisedMore: { position: 'relative', bottom: 12 },

  price: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 22 },
  amount: { fontFamily: FontFamily.bold, fontSize: FontSize.regular, color: Colors.black6 },
  struck: {
    fontFamily: FontFamily.regular,
    fontSize: FontSize.small,
    textDecorationLine: 'line-through',
    color: Colors.warmGrey,
  },
  reward: {
    minWidth: 60,
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 3,
  },
  rewardIcon: { width: 14, height: 14 },
  free: { width: 38, height: 19 },
  freeText: { fontFamily: FontFamily.bold, fontSize: FontSize.regular, color: Colors.greenBilling },
});
