// One product of a pack.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ComboPackItem, ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { productTexts } from '../productTexts';
import { RewardPill } from './RewardPill';

export function PackRow({ part }: { part: ComboPackItem }) {
  // Fields that need a fallback are read from `product`, the optional ones straight from `part`.
  // The reward pill needs the whole `product`, since it hands it on when tapped.
  const product = asProduct(part);
  // A part without a price has 0 after the conversion, so both its price and its reward pill are
  // left out. `pack.flex` lets the pack size take the free width, which pushes the prices to the
  // right end of the row.
  return (
    <View style={styles.row}>
      <Picture source={SMALL_IMAGE_URL + part.small_image_id} fit="contain" style={styles.picture} />
      <View style={styles.about}>
        <NoScaleText value={product.name} numberOfLines={1} style={productTexts.name} />
        <NoScaleText value={part.prod_source} numberOfLines={1} style={productTexts.small} />
        {part.combo_qt_str ? <NoScaleText value={part.combo_qt_str} style={productTexts.small} /> : null}
        <View style={styles.foot}>
          <NoScaleText value={part.pack_qt} style={[productTexts.small, styles.pack]} />
          {Number(part.actual_price) > 0 && (
            <NoScaleText value={getPriceTxt(part.actual_price)} style={productTexts.struck} />
          )}
          {product.price > 0 && (
            <>
              <NoScaleText value={getPriceTxt(product.price)} style={styles.price} />
              <RewardPill item={product} type="Category Combo" />
            </>
          )}
        </View>
      </View>
    </View>
  );
}

/** The sheet about its reward price knows only products. */
function asProduct(part: ComboPackItem): ProductItem {
  // `prod_name` has to be taken out before `name`, whose default reads it. The defaults replace
  // only undefined: a part with `prod_id` 7 and `prod_name` "Milk" but no `name` or `price`
  // becomes id 7, name "Milk" and price 0.
  const { prod_id = 0, prod_name, name = prod_name ?? '', price = 0 } = part;
  // The spread comes first, so that the filled-in values win over the gaps in `part`. `id` takes
  // the value of `prod_id`, whatever the part had there.
  return { ...part, id: prod_id, prod_id, name, price };
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderColor: Colors.whiteSeven,
  },
  picture: { width: 70, height: 70, borderRadius: 8 },
  about: { flex: 1, justifyContent: 'center', gap: 2 },
  foot: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  pack: { flex: 1 },
  price: text('bold', 'regular', Colors.black),
});
