// What is special about getting a product; a later delivery counts most, and explains itself in a bubble.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Bubble } from '@/components/marks/Bubble';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { ActionCreators, selectRemoteConstants, useAppSelector, useAppStore } from '@/store';
import { laterDayOf } from '../laterDay';

interface StockPillProps {
  item: ProductItem;
  /** All cards with this number share one bubble. */
  bubbleId: number;
  /**
   * Worked out by the parent from the same `bubbleId`; the two have to match, or a tap would open
   * one bubble and look at another.
   */
  isOpen: boolean;
}

export function StockPill(props: StockPillProps) {
  const { item } = props;
  // The order is the priority. A product that can come later shows its day even if it is out of
  // stock, and one that is both out of stock and limited shows only the first.
  if (item.is_t2_eligible) return <NextDayPill {...props} />;
  if (item.out_of_stock) {
    // `||` rather than `??`, so that an empty text also falls back to the standard wording; the
    // limited pill below does the same.
    return (
      <View style={[styles.pill, { backgroundColor: Colors.greyishTwo }]}>
        <PillText value={item.out_of_stock_text || 'Out of stock'} color={Colors.white} />
      </View>
    );
  }
  if (!item.is_limited) return null;
  return (
    <View style={[styles.pill, { backgroundColor: Colors.limitedTextBG }]}>
      <PillText value={item.limited_stock_text || 'Limited stock'} color={Colors.limitedText} />
    </View>
  );
}

/**
 * A component of its own, so that the hooks run only for products with a later delivery.
 */
function NextDayPill({ item, bubbleId, isOpen }: StockPillProps) {
  const store = useAppStore();
  // If the remote constants have no `t2_order`, the empty object leaves both colours undefined and
  // the defaults below step in.
  const { t2_background_color, t2_text_color } = useAppSelector(selectRemoteConstants).t2_order ?? {};
  // The store holds a single number, so opening one bubble closes the one that was open before,
  // and null closes them all.
  const toggle = () => store.dispatch(ActionCreators.setSelectedItemDAT(isOpen ? null : bubbleId));
  // The bubble is a sibling of the button, so touching it doesn't toggle it. The touch area grows
  // only downwards: above the pill lies the picture, which may have a tap of its own.
  return (
    <View>
      {isOpen && <Bubble text={item.t2_delivery_text} style={styles.bubble} />}
      <Touchable
        onPress={toggle}
        aria-expanded={isOpen}
        hitSlop={{ top: 0, bottom: 10, left: 0, right: 0 }}
        style={[styles.pill, styles.lifted, { backgroundColor: t2_background_color || Colors.dPlus2BG }]}
      >
        <PillText value={laterDayOf(item)} color={t2_text_color || Colors.dPlus2Text} />
      </Touchable>
    </View>
  );
}

function PillText({ value, color }: { value: string; color: string }) {
  // The colour stands last so that it wins over the one `text()` may bring along.
  return <NoScaleText value={value} numberOfLines={1} style={[styles.text, { color }]} />;
}

const styles = StyleSheet.create({
  pill: { marginTop: 6, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  lifted: { boxShadow: '0 1px 3px rgba(0, 0, 0, 0.15)' },
  text: { textAlign: 'center', ...text('regularItalic', 'xSmall') },
  bubble: { bottom: 30, left: 24, width: 180 },
});
