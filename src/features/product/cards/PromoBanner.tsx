// A second product, promoted under the card of the first.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { PROMO_PROD_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import type { CartTaps } from '../useCartTaps';
import { CartControl } from './CartControl';

/**
 * Both taps are required here, while they are optional for a card. `ProductItemComponent`
 * therefore draws the banner only when it has the two.
 */
interface PromoBannerProps extends CartTaps {
  item: ProductItem;
}

/**
 * `taps` gathers everything but `item` and is passed on whole, so a property added to the
 * interface also reaches `CartControl` unless it is taken out here.
 */
export function PromoBanner({ item, ...taps }: PromoBannerProps) {
  // `isPromoBanner` goes along with every tap on the control, which lets the handlers tell this
  // product from one added on its own card.
  return (
    <View style={styles.place}>
      <Picture source={PROMO_PROD_URL + item.sub_prod_image_id} label={item.name} style={styles.picture} />
      <View style={styles.prices}>
        <NoScaleText value={getPriceTxt(item.price)} style={styles.price} />
        <NoScaleText value={`/${item.pack_qt ?? ''}`} style={styles.pack} />
      </View>
      <CartControl item={item} isPromoBanner {...taps} style={styles.control} />
    </View>
  );
}

/**
 * The height follows from the width: 339 / 4.2375 = 80. The place clips the picture to its corners
 * of 14, and the control repeats that radius at the bottom right, where it touches the same
 * corner.
 */
const styles = StyleSheet.create({
  place: { marginTop: 16, width: '100%', aspectRatio: 4.2375, borderRadius: 14, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
  prices: { position: 'absolute', top: 8, right: 12, flexDirection: 'row', alignItems: 'baseline' },
  price: text('bold', 'large', Colors.black),
  pack: text('regular', 'small', Colors.black),
  // The picture is its ground.
  control: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: 70,
    borderRadius: 0,
    borderTopLeftRadius: 14,
    borderBottomRightRadius: 14,
    backgroundColor: 'transparent',
  },
});
