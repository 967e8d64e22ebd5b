// One product of a pack that was ordered.
import { StyleSheet, View } from 'react-native';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import type { OrderComboProduct } from '@/core/records/order';
import { quantityOf, totalOf } from './lineTexts';
import { ProductPicture } from './ProductPicture';

export function ComboProduct({ item }: { item: OrderComboProduct }) {
  return (
    <View style={styles.row}>
      <ProductPicture item={item} size={40} signs={[item.fresh_img, item.safe_img]} />
      <View style={styles.about}>
        <NoScaleText value={item.prod_name?.trim()} style={styles.name} />
        {item.tracebility_text ? (
          <NoScaleText value={item.tracebility_text} style={[styles.small, styles.farm]} />
        ) : null}
        {item.price_pack_qt ? (
          <NoScaleText value={item.price_pack_qt} style={[styles.small, styles.pack]} />
        ) : null}
        <View style={styles.foot}>
          <NoScaleText value={quantityOf(item)} style={styles.small} />
          <NoScaleText value={totalOf(item)} style={styles.total} />
        </View>
        {item.final_refund_msg ? (
          <HtmlComponent data={item.final_refund_msg} fontSize={FontSize.small} />
        ) : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, paddingLeft: 20, paddingVertical: 10 },
  about: { flex: 1 },
  name: { maxWidth: '90%', ...text('regular', 'regular'), lineHeight: 18 },
  small: paragraph('regular', 'small', Colors.greyishBrownFive),
  farm: { color: Colors.cadmiumGreen },
  pack: { marginTop: 12 },
  foot: { flexDirection: 'row', justifyContent: 'space-between', gap: 8 },
  total: text('bold', 'regular'),
});
