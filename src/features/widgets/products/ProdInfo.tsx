// Name and prices on a product card. Every line keeps its height, also when it is empty, so that prices and buttons
// stand in one line all along the row.
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { CardButton } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { RewardPill } from './RewardPill';

interface ProdInfoProps {
  item: ProductItem;
  isOOS: boolean;
  isSubscriptionWd: boolean;
  /** Lines that names take in this row, 1 or 2. */
  maxLine: number;
  /** What is good about it, where the row has room for that. */
  itemDesc?: string;
  descTextColor?: string;
  /** A tap on the card leads to the product's page. */
  opens: boolean;
}

/**
 * Draws the name, the description if there is one, the line of unit prices, then the price beside
 * the reward pill. The unit line stays in place even when both of its prices are left out.
 */
export const ProdInfo = memo(function ProdInfo(props: ProdInfoProps) {
  const { item, isOOS, isSubscriptionWd, maxLine, itemDesc, descTextColor } = props;
  const { striked_price = 0, selling_price = 0, weight_unit } = item;
  // An empty string counts as a description and keeps its room; only undefined leaves the line
  // out.
  const isDescribed = itemDesc !== undefined;
  // The name becomes a button only where the card opens a page. Otherwise a Fragment stands in,
  // which adds no view and leaves the layout as it is.
  const Name = props.opens ? CardButton : Fragment;
  // Prices are compared with 0 and not tested bare, because `&&` would pass a 0 on to be drawn. A
  // struck price must also beat the current one: 28 over 22 shows, 22 over 22 doesn't. A selling
  // price of 44 reads "₹44/kg", or "₹44" without a unit. Subscription rows show `subscribed_price`
  // in place of `price`.
  return (
    <View style={isOOS && styles.dimmed}>
      <Name>
        <NoScaleText
          value={item.name}
          numberOfLines={maxLine}
          testID="CategoryProductWidgetSKULabel"
          style={[styles.name, maxLine === 2 && styles.twoLines, isDescribed && { marginTop: 14 }]}
        />
      </Name>
      {isDescribed && (
        <NoScaleText
          value={itemDesc}
          numberOfLines={2}
          style={[styles.description, { color: descTextColor }]}
        />
      )}
      <View style={styles.unitLine}>
        {striked_price > 0 && striked_price > item.price && (
          <NoScaleText
            value={`₹${striked_price}`}
            testID="CategoryProductWidgetSKUStrikedPriceLabel"
            style={styles.struck}
          />
        )}
        {selling_price > 0 && (
          <NoScaleText
            value={`₹${selling_price}${weight_unit ? `/${weight_unit}` : ''}`}
            numberOfLines={1}
            testID="CategoryProductWidgetSKUSellingPriceLabel"
            style={styles.perUnit}
          />
        )}
      </View>
      <View style={[styles.priceLine, isDescribed && { marginTop: 8 }]}>
        <View style={styles.pack}>
          <NoScaleText
            value={`₹${(isSubscriptionWd ? item.subscribed_price : item.price) ?? ''}`}
            numberOfLines={1}
            style={[styles.price, isSubscriptionWd && { color: Colors.skyBlueDark }]}
          />
          <NoScaleText value={item.pack_qt} numberOfLines={1} style={styles.packText} />
        </View>
        <RewardPill item={item} disabled={isOOS} />
      </View>
    </View>
  );
});

/**
 * `cardSize` relies on these heights. A plain card takes 5 + 17 + 14 + 14 + 33 = 83, a described
 * one 14 + 17 + 5 + 24 + 10 + 14 + 8 + 33 = 125. The description's 24 is two lines of 12, and the
 * price line's 33 holds 18.75 + 14. Each `lineHeight` beside a `text` spread comes after it, so
 * that it wins.
 */
const styles = StyleSheet.create({
  dimmed: { opacity: 0.5 },
  name: { marginTop: 5, height: 17, ...text('regular', 'small', Colors.black), lineHeight: 17 },
  twoLines: { height: 34 },
  description: {
    marginTop: 5,
    marginBottom: 10,
    height: 24,
    ...text('boldItalic', 'xSmall'),
    lineHeight: 12,
  },
  unitLine: { height: 14, flexDirection: 'row', alignItems: 'center', gap: 2 },
  struck: {
    ...paragraph('regular', 'xSmall', Colors.black),
    opacity: 0.5,
    textDecorationLine: 'line-through',
  },
  perUnit: { flexShrink: 1, ...paragraph('regular', 'xSmall', Colors.grey) },
  priceLine: { marginTop: 14, height: 33, flexDirection: 'row', gap: 12 },
  pack: { flexShrink: 1 },
  price: { ...text('bold', 'medium', Colors.black), lineHeight: 18.75 },
  packText: { ...text('regular', 'small', Colors.grey), lineHeight: 14 },
});
