// Explains a price that counts on reward money: what the customer pays, or what is missing for it.
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Touchable } from '@/components/buttons/Touchable';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { FontFamily, paragraph, text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import { useAppSelector, useAppStore } from '@/store';
import { productTexts } from '../productTexts';
import { closeRewardModal, rewardPriceOf, selectRewardLeft, unlockSaving } from './rewardPrice';

export function RewardSheet({ item }: { item: ProductItem }) {
  const store = useAppStore();
  const rewardLeft = useAppSelector(selectRewardLeft);
  const { product, price, netPrice, saving, isCovered } = rewardPriceOf(item, rewardLeft);
  const heading = isCovered ? product.percent_off_text : product.unlock_text;
  const close = () => closeRewardModal(store);
  return (
    <Overlay label={`${product.name} with the reward wallet`} placement="bottom" onClose={close}>
      <View pointerEvents="box-none" style={styles.place}>
        <CloseButton onPress={close} />
        <View style={styles.sheet}>
          {heading ? (
            <View style={styles.header}>
              <NoScaleText value={heading} style={styles.heading} />
              {isCovered && <Icon name="gift" size={20} color={Colors.brownish} />}
            </View>
          ) : null}
          <View style={styles.product}>
            <Picture
              source={SMALL_IMAGE_URL + (product.image_id || product.small_image_id)}
              fit="contain"
              style={styles.picture}
            />
            <View style={styles.about}>
              <NoScaleText value={product.name} numberOfLines={2} style={productTexts.name} />
              <NoScaleText value={product.pack_qt} style={productTexts.small} />
              <NoScaleText value={getPriceTxt(price)} style={styles.price} />
              {isCovered && (
                <View style={styles.chip}>
                  <NoScaleText value={product.pay_text || 'You pay'} style={styles.chipText} />
                  <NoScaleText value={getPriceTxt(netPrice)} style={[styles.chipText, styles.bold]} />
                </View>
              )}
            </View>
          </View>
          {!isCovered && (
            <UnlockButton product={product} netPrice={netPrice} onPress={() => unlockSaving(store, saving)} />
          )}
        </View>
      </View>
    </Overlay>
  );
}

interface UnlockButtonProps {
  product: ProductItem;
  netPrice: number;
  onPress: () => void;
}

function UnlockButton({ product, netPrice, onPress }: UnlockButtonProps) {
  const getIt = (product.earn_bonus_btn_text || 'Get it at ').trim();
  const joining = (product.with_text || ' with ').trim();
  const price = getPriceTxt(netPrice);
  return (
    <Touchable
      onPress={onPress}
      accessibilityLabel={`${getIt} ${price} ${joining} the reward wallet`}
      style={styles.button}
    >
      <View style={styles.buttonTexts}>
        <NoScaleText value={getIt} style={styles.buttonText} />
        <NoScaleText value={price} style={[styles.buttonText, styles.bold]} />
        <NoScaleText value={joining} style={styles.buttonText} />
        <Icon name="gift" size={18} color={Colors.black6} />
      </View>
      <View style={styles.arrow}>
        <Icon name="right" size={20} color={Colors.white} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { paddingHorizontal: 16, paddingBottom: 16 },
  sheet: { gap: 16, padding: 16, borderRadius: 20, backgroundColor: Colors.white },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flexShrink: 1, ...paragraph('bold', 'medium') },
  product: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.borderGrey,
  },
  picture: { width: 80, height: 80, borderRadius: 8 },
  about: { flex: 1, alignItems: 'flex-start', gap: 2 },
  price: text('bold', 'medium'),
  chip: {
    flexDirection: 'row',
    gap: 4,
    marginTop: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: Colors.yellowStrip,
  },
  chipText: text('regular', 'regular'),
  bold: { fontFamily: FontFamily.bold },
  button: {
    height: 42,
    borderRadius: 10,
    overflow: 'hidden',
    flexDirection: 'row',
    backgroundColor: Colors.apple,
  },
  buttonTexts: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 5 },
  buttonText: text('medium', 'regular'),
  arrow: { width: 42, alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.cadmiumGreen },
});
