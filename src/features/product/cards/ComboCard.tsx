// Several products sold as one: a wide picture with the price on it, and what the pack holds, for whoever asks.
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton, Touchable, TouchableCard } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { packItems } from '@/core/cart/packItems';
import { COMBO_IMAGE_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import { WidgetType } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { useAppStore } from '@/store';
import { CartControl } from './CartControl';
import { PackRow } from './PackRow';
import type { ProductCardProps } from './ProductItemComponent';
import { RewardPill } from './RewardPill';
import { SubscribeChip } from './SubscribeChip';
import { subscribe } from './taps';

/**
 * The pack rows stand outside the touchable card, and the quantity is left to `CartControl`, so
 * this component keeps only whether the rows are open. `memo` compares the props shallowly: a list
 * that passes a new function or a new `item` object on every render makes the card render again.
 */
export const ComboCard = memo(function ComboCard(props: ProductCardProps) {
  const { item, bannerType, itemQtyAdded, itemQtyRemoved } = props;
  const store = useAppStore();
  // Being out of stock hides the rows but doesn't reset this, so a card that stays mounted shows
  // them again once the pack is back.
  const [isShow, setShow] = useState(false);
  const isOOS = Boolean(item.out_of_stock);
  // All three conditions have to hold: with `show_add_btn` set and stock left, a subscription
  // banner still gives false, and only the chip remains. `Boolean` matters too, since a plain 0
  // before `&&` would be rendered as text outside a text element.
  const sells = Boolean(item.show_add_btn) && bannerType !== WidgetType.SUBSCR_BANNER && !isOOS;
  const open = () => {
    // The card gets `open` as its handler in either case, so the check has to be made here:
    // without a detail page a tap does nothing.
    if (item.is_pdp_enable) navigate('ProductDetail', { prod_id: item.prod_id });
  };
  // The name is said once: by the button around the picture if the card opens, otherwise by the
  // picture itself.
  const picture = (
    <Picture
      source={COMBO_IMAGE_URL + item.spec_image_id}
      label={item.is_pdp_enable ? undefined : item.name}
      style={styles.picture}
    />
  );
  // Later siblings are drawn over earlier ones, so the order matters: the veil fades the picture,
  // the prices and the controls, and the stock label after it stays clear. The pack rows come
  // after the touchable card, so a tap on them doesn't open the product.
  return (
    <View style={styles.card}>
      <TouchableCard onPress={open}>
        {item.is_pdp_enable ? <CardButton accessibilityLabel={item.name}>{picture}</CardButton> : picture}
        <View style={styles.column}>
          <View style={styles.prices}>
            {item.show_add_btn ? (
              <Touchable
                onPress={() => setShow(!isShow)}
                disabled={isOOS}
                aria-expanded={isShow}
                hitSlop={8}
                style={styles.link}
              >
                <Icon name="info" size={14} />
                <NoScaleText value="Pack info" style={styles.linkText} />
              </Touchable>
            ) : null}
            <PackPrice item={item} />
            <RewardPill item={item} type="Category Combo" disabled={isOOS} />
          </View>
          <View style={styles.controls}>
            <SubscribeChip
              item={item}
              isShort
              disabled={isOOS}
              onPress={() => subscribe(store, item, props)}
            />
            {sells && <CartControl item={item} itemQtyAdded={itemQtyAdded} itemQtyRemoved={itemQtyRemoved} />}
          </View>
        </View>
        {isOOS && <View style={styles.veil} />}
        <Stock item={item} />
      </TouchableCard>
      {isShow && !isOOS && packItems(item).map((part, index) => <PackRow key={index} part={part} />)}
    </View>
  );
});

/**
 * `show_add_btn` decides which fields are the price. With it, `price` is followed by the unit, as
 * in "/box" for the unit "box". Without it, `selling_price` is shown with the older price struck
 * out and `pc_per_day` below.
 */
function PackPrice({ item }: { item: ProductItem }) {
  // A missing unit becomes an empty string, so that "undefined" is never printed after the slash.
  if (item.show_add_btn) {
    return (
      <View style={styles.priceLine}>
        <NoScaleText value={getPriceTxt(item.price)} style={styles.price} />
        <NoScaleText value={`/${item.unit ?? ''}`} style={styles.small} />
      </View>
    );
  }
  // `Number` handles both texts and gaps: "120" is struck out, while "0" and a missing value (NaN)
  // fail the comparison and draw nothing.
  return (
    <>
      <View style={styles.priceLine}>
        {Number(item.striked_price) > 0 && (
          <NoScaleText value={getPriceTxt(item.striked_price)} style={[styles.small, styles.struck]} />
        )}
        <NoScaleText value={getPriceTxt(item.selling_price)} style={[styles.price, styles.perPiece]} />
      </View>
      <NoScaleText value={item.pc_per_day} style={styles.small} />
    </>
  );
}

/**
 * Being out of stock wins: a product that is also limited reads "Out of stock".
 */
function Stock({ item }: { item: ProductItem }) {
  if (!item.out_of_stock && !item.is_limited) return null;
  // The base styles are the look for out of stock, and the limited colours are laid over them, so
  // they have to come last in both arrays.
  return (
    <View style={[styles.stock, !item.out_of_stock && styles.limited]}>
      <NoScaleText
        value={item.out_of_stock ? 'Out of stock' : 'Limited Stock'}
        style={[styles.stockText, !item.out_of_stock && styles.limitedText]}
      />
    </View>
  );
}

/**
 * The picture's height follows from its width: 339 wide gives 339 / 2.11875 = 160 high, of which
 * the column uses 144 after its insets of 8. With "box-none" the column itself takes no touches,
 * so a tap between its buttons reaches the card. The veil repeats the picture's radius of 14 to
 * cover the same corners.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: 4 },
  picture: { width: '100%', aspectRatio: 2.11875, borderRadius: 14 },
  column: {
    position: 'absolute',
    top: 8,
    right: 10,
    bottom: 8,
    width: 110,
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  prices: { alignItems: 'flex-end', gap: 3 },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  linkText: text('medium', 'small'),
  priceLine: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  price: text('bold', 'large', Colors.black),
  perPiece: { color: Colors.darkSkyBlueTwo },
  small: text('regular', 'small'),
  struck: { textDecorationLine: 'line-through' },
  controls: { gap: 6 },
  // Whatever is touched below it, the card is.
  veil: { ...StyleSheet.absoluteFill, borderRadius: 14, backgroundColor: 'rgba(255, 255, 255, 0.7)' },
  stock: {
    position: 'absolute',
    bottom: 10,
    left: 10,
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 10,
    backgroundColor: Colors.lightGrey3,
  },
  limited: { backgroundColor: Colors.limitedTextBG },
  stockText: text('regularItalic', 'xSmall', Colors.white),
  limitedText: { color: Colors.limitedText },
});
