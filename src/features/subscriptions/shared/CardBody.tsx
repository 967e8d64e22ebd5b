// The product of a subscription: what it is, how much of it, for which price.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { SubscriptionProduct } from '@/core/records/subscription';
import { Picture } from '@/platform/Picture';
import { Dots } from './Dots';

interface CardBodyProps {
  item?: SubscriptionProduct;
  /** While it is being subscribed to or paused: with the price of a unit. */
  isFromProd?: boolean;
  /** A tap opens the product's page, if it has one. */
  opensProduct?: boolean;
}

export const CardBody = memo(function CardBody({ item, isFromProd, opensProduct }: CardBodyProps) {
  const { price = 0, subscribed_price: subscribed, selling_price = 0, weight_unit: unit } = item ?? {};
  const about = (
    <>
      <Picture source={`${SMALL_IMAGE_URL}${item?.small_image_id}`} fit="contain" style={styles.picture} />
      <View style={styles.texts}>
        <NoScaleText value={item?.prod_name} numberOfLines={1} style={styles.name} />
        {item?.prod_source ? (
          <NoScaleText value={item.prod_source} numberOfLines={1} style={styles.source} />
        ) : null}
        {isFromProd && selling_price > 0 ? (
          <NoScaleText value={`MRP: ₹${selling_price}${unit ? `/${unit}` : ''}`} style={styles.small} />
        ) : null}
        {item?.new_pack_qt ? (
          <NoScaleText value={`Pack: ${item.new_pack_qt}`} numberOfLines={1} style={styles.small} />
        ) : null}
        <View style={styles.prices}>
          {price > (subscribed ?? 0) && (
            <NoScaleText value={getPriceTxt(price)} style={[styles.small, styles.struck]} />
          )}
          {subscribed !== undefined && <NoScaleText value={getPriceTxt(subscribed)} style={styles.price} />}
        </View>
      </View>
    </>
  );
  return (
    <>
      {item?.is_pdp_enable && opensProduct ? (
        <Touchable onPress={() => navigate('ProductDetail', { prod_id: item.prod_id })} style={styles.body}>
          {about}
        </Touchable>
      ) : (
        <View style={styles.body}>{about}</View>
      )}
      {!isFromProd && (
        <View style={styles.rule}>
          <Dots />
        </View>
      )}
    </>
  );
});

const styles = StyleSheet.create({
  body: { flexDirection: 'row', gap: 16, paddingTop: 12, paddingBottom: 10, paddingHorizontal: 14 },
  picture: { width: 74, height: 68, borderRadius: 10 },
  texts: { flex: 1, gap: 3 },
  name: { ...text('medium', 'regular'), lineHeight: 18 },
  source: text('regular', 'xSmall', Colors.warmGreyTwo),
  small: text('regular', 'small', Colors.warmGreyTwo),
  prices: { flexDirection: 'row', alignItems: 'baseline', gap: 6, marginTop: 2 },
  struck: { textDecorationLine: 'line-through' },
  price: text('bold', 'medium', Colors.darkSkyBlueTwo),
  rule: { marginHorizontal: 15.5 },
});
