// The price of a pack, or of a pack in a subscription.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { productTexts } from '../productTexts';

export function Prices({ item, isSubscription }: { item: ProductItem; isSubscription?: boolean }) {
  const { pack_qt, price, subscribed_price, striked_price } = item;
  // In a subscription the normal price is struck out only if it is higher: 50 against 45 gives 50,
  // while 45 against 45 gives false. A missing `subscribed_price` becomes NaN and strikes nothing.
  // Otherwise `striked_price` counts, and 0 or NaN is as good as none.
  const struck = isSubscription ? price > Number(subscribed_price) && price : Number(striked_price);
  // The pack size has one place of two. With a struck price, or in any subscription, it stands
  // above; otherwise it fills the free room beside the price. Both places test this value, so the
  // size is never shown twice.
  const packStandsAbove = isSubscription || Number(striked_price) > 0;
  return (
    <View>
      {packStandsAbove && <NoScaleText value={pack_qt} numberOfLines={1} style={productTexts.small} />}
      <View style={styles.line}>
        <NoScaleText
          value={getPriceTxt(isSubscription ? subscribed_price : price)}
          style={[styles.price, isSubscription && styles.subscription]}
        />
        {struck ? (
          <NoScaleText value={getPriceTxt(struck)} style={productTexts.struck} />
        ) : (
          !packStandsAbove && (
            <NoScaleText value={pack_qt} numberOfLines={1} style={[productTexts.small, styles.shrinks]} />
          )
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  price: text('bold', 'large', Colors.black),
  subscription: { fontSize: FontSize.regular, color: Colors.darkSkyBlueTwo },
  shrinks: { flexShrink: 1 },
});
