// What a pack holds.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ComboPackItem } from '@/core/records/product';
import { productTexts } from '@/features/product';
import { Picture } from '@/platform/Picture';

/**
 * Draws one row per item in the order given, with a rule under all but the last: of three rows, 0
 * and 1 are below 2 and get it, and a single item gets none. `prod_name` steps in only when `name`
 * is null or undefined, so an empty name stays empty. The struck price is left out when
 * `actual_price` is missing or 0.
 */
export function ComboProducts({ items }: { items: ComboPackItem[] }) {
  // Rows are keyed by index, so a pack may hold the same product twice without a clash of keys.
  return (
    <View style={styles.box}>
      <NoScaleText value="Combo" style={styles.tag} />
      {items.map((item, index) => (
        <View key={index} style={[styles.row, index < items.length - 1 && styles.rule]}>
          <Picture source={SMALL_IMAGE_URL + item.small_image_id} fit="contain" style={styles.picture} />
          <View style={styles.about}>
            <NoScaleText
              value={item.name ?? item.prod_name}
              numberOfLines={1}
              style={[productTexts.name, styles.name]}
            />
            <NoScaleText value={item.prod_source} numberOfLines={1} style={productTexts.small} />
            <View style={styles.line}>
              <NoScaleText value={item.pack_qt} style={productTexts.small} />
              {item.actual_price ? (
                <NoScaleText value={getPriceTxt(item.actual_price)} style={productTexts.struck} />
              ) : null}
            </View>
            <View style={styles.line}>
              <NoScaleText value={item.combo_qt_str} style={productTexts.small} />
              <NoScaleText value={getPriceTxt(item.price)} style={styles.price} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The tag lies over the top right corner, where the hidden overflow cuts it to the curve of the
 * box. The right margin of 50 on the name keeps a long one from running under the tag in the first
 * row.
 */
const styles = StyleSheet.create({
  box: {
    marginTop: 12,
    marginHorizontal: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.whiteTen,
    overflow: 'hidden',
  },
  tag: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 10,
    paddingVertical: 3,
    borderBottomLeftRadius: 12,
    ...text('medium', 'xSmall', Colors.cadmiumGreen),
    backgroundColor: Colors.lightgreen5,
  },
  row: { flexDirection: 'row', gap: 12, marginHorizontal: 12, paddingVertical: 12 },
  rule: { borderBottomWidth: 1, borderColor: Colors.whiteSeven },
  picture: { width: 50, height: 50 },
  about: { flex: 1 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  name: { marginRight: 50 },
  price: text('bold', 'regular', Colors.black),
});
