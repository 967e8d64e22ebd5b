import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { IMG, SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import type { OrderComboProduct, OrderLine } from '@/core/records/order';
import { Picture } from '@/platform/Picture';

interface ProductPictureProps {
  item: OrderLine | OrderComboProduct;
  size: number;
  /** Around a product that a referral has earned. */
  isFramed?: boolean;
  /** The signs below the picture. */
  signs: (string | undefined)[];
}

export function ProductPicture({ item, size, isFramed, signs }: ProductPictureProps) {
  const place = { width: size, height: size };
  return (
    <View style={styles.column}>
      <View style={isFramed && styles.frame}>
        {item.small_image_id ? (
          <Picture source={SMALL_IMAGE_URL + item.small_image_id} fit="contain" style={place} />
        ) : (
          <View style={place} />
        )}
      </View>
      <View style={styles.signs}>
        {signs.map((sign) => (sign ? <Drawing key={sign} source={IMG + sign} style={styles.sign} /> : null))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  frame: { borderWidth: 1, borderRadius: 6, borderColor: Colors.frogGreen, overflow: 'hidden' },
  signs: { flexDirection: 'row' },
  sign: { width: 20, height: 20 },
});
