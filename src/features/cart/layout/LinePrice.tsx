// What all packs of a line cost, and what they would cost without the reward money.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Picture } from '@/platform/Picture';
import { FreePrice } from '../referral/FreePrice';

export function LinePrice({ item }: { item: ProductItem }) {
  const free = useAnimation('orderHistoryFreeLottie');
  const { reward_color, reward_bg_color } = item;
  const price = rewardPriceText(item.reward_price);

  if ((item.reward_amount ?? 0) > 0) {
    const box = reward_color &&
      reward_bg_color && { borderWidth: 1, borderColor: reward_color, backgroundColor: reward_bg_color };
    return (
      <View style={styles.price}>
        <View style={[styles.reward, box]}>
          <NoScaleText value={price} style={styles.amount} />
          {/* Known once the cart is priced; its place is there from the start. */}
          <View style={styles.rewardIcon}>
            {item.reward_icon ? (
              <Picture
                source={REFER_AND_EARN_URL + item.reward_icon}
                placeholder={false}
                style={StyleSheet.absoluteFill}
              />
            ) : null}
          </View>
        </View>
        <NoScaleText value={getPriceTxt(item.total_price)} style={styles.struck} />
      </View>
    );
  }
  if (item.is_referral_item || item.is_membership_item) {
    return (
      <View style={styles.price}>
        <FreePrice usual={item.strike_through_price} animation={free} />
      </View>
    );
  }
  return (
    <View style={styles.price}>{price ? <NoScaleText value={price} style={styles.amount} /> : null}</View>
  );
}

/** Whole rupees as they are, others with one decimal; nothing for nothing. */
function rewardPriceText(price: number | undefined): string {
  if (!price) return '';
  return `₹${Number.isInteger(price) ? price : price.toFixed(1)}`;
}

const styles = StyleSheet.create({
  price: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 22 },
  amount: text('bold', 'regular'),
  struck: { ...text('regular', 'small', Colors.warmGrey), textDecorationLine: 'line-through' },
  reward: {
    minWidth: 60,
    height: 22,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    paddingHorizontal: 6,
    borderRadius: 3,
  },
  rewardIcon: { width: 14, height: 14 },
});
