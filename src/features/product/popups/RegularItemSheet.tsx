// A deal, or a member's free product, can't be had. The same product at its usual price can.
import { StyleSheet, View } from 'react-native';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { FlashDealInfo } from '@/core/records/feed';
import { Icon } from '@/platform/Icon';
import { ProductItemComponent } from '../cards/ProductItemComponent';
import type { CartTaps } from '../useCartTaps';
import { type RefusedItem, reasonOf } from './regularItem';

export interface RegularItemSheetProps extends CartTaps {
  item: RefusedItem;
  /** The rules of the deals it belongs to. */
  flashDealInfo?: FlashDealInfo | null;
  hideRegularItemModal: () => void;
}

export function RegularItemSheet(props: RegularItemSheetProps) {
  const { item, flashDealInfo, itemQtyAdded, itemQtyRemoved, hideRegularItemModal } = props;
  const { heading, text } = reasonOf(item, flashDealInfo);
  const regular = item.normal_product;
  return (
    <ClosableSheet
      label={heading || 'At its usual price'}
      onClose={hideRegularItemModal}
      style={styles.sheet}
    >
      <View style={styles.reason}>
        <View style={styles.headingRow}>
          <Icon name="alertFilled" size={24} color={Colors.pumpkin} />
          <NoScaleText value={heading} style={styles.heading} />
        </View>
        <NoScaleText value={text} style={styles.text} />
      </View>
      {regular && (
        <ProductItemComponent item={regular} itemQtyAdded={itemQtyAdded} itemQtyRemoved={itemQtyRemoved} />
      )}
    </ClosableSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { gap: 20, paddingTop: 16 },
  reason: { gap: 6, padding: 14, borderRadius: 12, backgroundColor: Colors.veryLightPink1 },
  headingRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1, ...text('bold', 'medium') },
  text: paragraph('regular', 'regular', Colors.greyishBrownFive),
});
