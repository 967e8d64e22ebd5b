// Under a product's video or picture: what a pack costs, and the way into the cart.
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { BtnComponent } from '../products/BtnComponent';

interface FootProps {
  item: ProductItem;
  addProduct: (item: ProductItem) => void;
  removeProduct: (item: ProductItem) => void;
  /** The reward price. */
  children: ReactNode;
}

/**
 * Takes whatever height the card leaves below its media: 84 in a tile, 282 - 189 = 93 in a narrow
 * card. The prices stay at the top and the cart button is pushed to the bottom.
 */
export function Foot({ item, addProduct, removeProduct, children }: FootProps) {
  return (
    <View style={styles.foot}>
      <View style={styles.prices}>
        <View style={styles.pack}>
          <NoScaleText value={getPriceTxt(item.price)} numberOfLines={1} style={styles.price} />
          <NoScaleText value={item.pack_qt} numberOfLines={1} style={styles.packText} />
        </View>
        {children}
      </View>
      <BtnComponent item={item} addProduct={addProduct} removeProduct={removeProduct} />
    </View>
  );
}

/**
 * The row of prices is fixed at 33 because its two lines need 18.75 + 14 = 32.75. The pack's
 * column may shrink, so a long price is cut to its one line before it crowds out the reward price
 * beside it.
 */
const styles = StyleSheet.create({
  foot: { flex: 1, paddingTop: 8, justifyContent: 'space-between', alignItems: 'flex-start' },
  prices: { alignSelf: 'stretch', height: 33, flexDirection: 'row', gap: 8 },
  pack: { flexShrink: 1 },
  price: { ...text('bold', 'medium', Colors.black), lineHeight: 18.75 },
  packText: { ...text('regular', 'small', Colors.grey), lineHeight: 14 },
});
