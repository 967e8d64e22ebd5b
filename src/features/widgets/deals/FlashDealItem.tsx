// One deal: its picture, what it costs, and the way into the cart.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { product_enum } from '@/core/config/AppConstants';
import { CATEGORY_IMG_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import { AddButton, Stepper, useQuantity } from '@/features/product';
import { Picture } from '@/platform/Picture';
import type { WidgetHost } from '../host';
import { addDeal, addMoreOfDeal } from './dealTaps';

export const DEAL_WIDTH = 144;

interface FlashDealItemProps {
  deal: ProductItem;
  info?: FlashDealInfo;
  index: number;
  host: WidgetHost;
}

export const FlashDealItem = memo(function FlashDealItem({ deal, ...row }: FlashDealItemProps) {
  const qty = useQuantity(deal);
  const regular = deal.normal_product;
  const open = () => {
    if (!regular?.is_pdp_enable) return;
    navigate('ProductDetail', {
      prod_id: regular.prod_id,
      item: deal,
      itemType: product_enum.flash_deal,
    });
  };
  return (
    <View style={styles.card}>
      <Touchable onPress={open} accessibilityLabel={nameOf(deal)} testID="FlashDealItemImage">
        <Picture source={CATEGORY_IMG_URL + deal.image_id} style={styles.picture} />
        <View style={styles.price}>
          <NoScaleText value="₹" style={styles.rupee} />
          <NoScaleText value={deal.price} style={styles.amount} />
          <NoScaleText value={`/${regular?.pack_qt ?? ''}`} style={styles.pack} />
        </View>
        {Boolean(deal.sold_out) && (
          <View style={styles.veil}>
            <NoScaleText value="Sold out" style={styles.soldOut} />
          </View>
        )}
      </Touchable>
      {qty > 0 ? (
        <Stepper
          qty={qty}
          name={deal.name}
          onPlus={() => addMoreOfDeal(row, deal, qty)}
          onMinus={() => row.host.removeProduct(deal, row.index, true)}
          testIDs={testIDs}
          style={styles.button}
          textStyle={styles.buttonText}
        />
      ) : (
        <AddButton
          name={deal.name}
          onPress={() => addDeal(row, deal)}
          style={styles.button}
          textStyle={styles.buttonText}
          testID="FlashDealItemAddTouchable"
          textTestID={testIDs.plus}
        />
      )}
    </View>
  );
});

/** The picture alone says which product it is. */
function nameOf({ name, price, normal_product, sold_out }: ProductItem): string {
  return `${name}, ${getPriceTxt(price)}/${normal_product?.pack_qt ?? ''}${sold_out ? ', sold out' : ''}`;
}

const testIDs = {
  minus: 'Flash Deal Remove Click',
  quantity: 'Flash Deal Quantity',
  plus: 'Flash Deal Add Click',
};

const styles = StyleSheet.create({
  card: { borderRadius: 15, overflow: 'hidden' },
  picture: { width: DEAL_WIDTH, aspectRatio: 1 / 1.29 },
  // Over the coloured field that the picture keeps for it.
  price: {
    position: 'absolute',
    left: 14,
    width: 116,
    height: 38,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
  },
  rupee: text('bold', 'regular', Colors.white),
  amount: { ...text('bold', 26, Colors.white), lineHeight: 38 },
  pack: text('regular', 'regular', Colors.white),
  veil: {
    ...StyleSheet.absoluteFill,
    top: 38,
    alignItems: 'center',
    paddingTop: 32,
    backgroundColor: 'rgba(255, 255, 255, 0.55)',
  },
  soldOut: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    overflow: 'hidden',
    ...text('bold', 'small', Colors.white),
    backgroundColor: Colors.lightBlack,
  },
  button: { position: 'absolute', right: 6, bottom: 6 },
  buttonText: { fontFamily: FontFamily.bold },
});
