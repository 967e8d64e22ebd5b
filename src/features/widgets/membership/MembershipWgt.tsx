/*
 * Stacks the three parts of the membership widget: a header or a plain gap, the row of free
 * products, and a message below. What shows depends on the record and on whether the advert is
 * open. The callbacks made here tie a product to its row in the feed before they hand it to the
 * host.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import type { MembershipWidget } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { CardRow } from '../frame/CardRow';
import type { WidgetProps } from '../host';
import { MembershipHeader } from './MembershipHeader';
import { CARD_WIDTH, MembershipItem } from './MembershipItem';
import { FOOTER_HEIGHT, GAP, showsItems } from './states';

/**
 * `isVisible` is the store's flag for the open advert, handed down by `MembershipWidget`.
 */
interface MembershipWgtProps extends WidgetProps<MembershipWidget> {
  isVisible: boolean;
}

export function MembershipWgt({ widget, index, host, isVisible }: MembershipWgtProps) {
  // A record without data leaves just the gap: no info means no header and no message.
  const { info, items = [] } = widget.data ?? {};
  // Kept stable between draws, since a new function each time would defeat the memo of every card.
  const addProduct = useCallback(
    (item: ProductItem) => host.addProduct(item, index, widget),
    [host, index, widget],
  );
  const removeProduct = useCallback((item: ProductItem) => host.removeProduct(item, index), [host, index]);
  // These parts and their conditions mirror `heightOf`, so change both together. An open advert
  // with products takes 92 for the header and 217 + 14 for the cards, 323 in all.
  return (
    <>
      {info?.is_show_header ? (
        <MembershipHeader
          info={info}
          isVisible={isVisible}
          textColor={widget.text_color || Colors.cadmiumGreen}
          cancelDailyMembership={host.cancelDailyMembership}
        />
      ) : (
        <View style={styles.gap} />
      )}
      {showsItems(widget.data ?? {}, isVisible) && (
        <View style={styles.items}>
          <CardRow
            items={items}
            cardWidth={CARD_WIDTH}
            renderItem={(item) => (
              <MembershipItem item={item} info={info} addProduct={addProduct} removeProduct={removeProduct} />
            )}
          />
        </View>
      )}
      {info?.membership_ext_msg ? (
        <View style={styles.footer}>
          <Drawing source={IMG + info.warning_icon} style={styles.icon} />
          <NoScaleText numberOfLines={2} value={info.membership_ext_msg} style={styles.message} />
        </View>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  gap: { height: GAP },
  items: { paddingBottom: GAP },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: FOOTER_HEIGHT,
    paddingHorizontal: 16,
  },
  icon: { width: 24, height: 24 },
  message: { flex: 1, ...paragraph('regular', 'small') },
});
