/*
 * Draws a card for a subscription that has just been activated: the picture on the left, the name
 * and up to three labelled lines on the right. The labels come partly from the shared texts and
 * partly from the product itself. It holds no state and offers nothing to tap.
 */
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { text } from '@/core/look/Fonts';
import type { ActivatedSubscription } from '@/core/records/subscription';
import { Picture } from '@/platform/Picture';
import { look } from '../shared/look';
import { useTexts } from '../shared/texts';

/** What will come, in three short lines. */
export function SubscribedProduct({
  product,
}: {
  /**
   * The caller has to check that the activation brought a product before drawing this.
   */
  product: NonNullable<ActivatedSubscription['product_info']>;
}) {
  const texts = useTexts();
  // Pairs of label and value, in the order they are drawn. A pair missing either half is skipped,
  // so no label stands alone.
  const rows = [
    [texts.activate_starting_from_text, product.starting_from],
    [product.quantity_text, product.quantity],
    [texts.activate_plan_type_text, product.plan_type],
  ];
  return (
    <View style={[look.card, styles.card]}>
      <Picture source={`${SMALL_IMAGE_URL}${product.small_image_id}`} fit="contain" style={styles.picture} />
      <View style={styles.lines}>
        <NoScaleText value={product.name} numberOfLines={1} style={look.label} />
        {rows.map(([label, value]) =>
          label && value ? (
            <View key={label} style={styles.row}>
              <NoScaleText value={label} style={[look.small, styles.label]} />
              <NoScaleText value={value} numberOfLines={2} style={[look.small, styles.value]} />
            </View>
          ) : null,
        )}
      </View>
    </View>
  );
}

/**
 * The fixed label width makes the values start at the same place in every row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 16, padding: 14 },
  picture: { width: 74, height: 68, borderRadius: 10 },
  lines: { flex: 1, gap: 2 },
  row: { flexDirection: 'row', gap: 8 },
  label: { width: 88 },
  value: { flex: 1, ...text('medium', 'small') },
});
