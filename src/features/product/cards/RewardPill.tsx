// What a pack costs when the reward wallet pays a part of it. A tap explains it to whoever has such a wallet.
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { useAppStore } from '@/store';
import { showRewardModal } from '../showRewardModal';

interface RewardPillProps {
  item: ProductItem;
  /** Where the pill stands, for analytics. */
  type?: 'Category Listing' | 'Category Combo';
  /**
   * Turns off the tap only; the price stays in view.
   */
  disabled?: boolean;
}

/**
 * The store is fetched before the early return because hooks have to run in the same order on each
 * render, even if a product gains or loses its reward price.
 */
export function RewardPill({ item, type = 'Category Listing', disabled }: RewardPillProps) {
  const store = useAppStore();
  // Written as "not above 0" on purpose: a missing difference becomes NaN, for which `<= 0` would
  // be false and let the pill through.
  if (!(Number(item.reward_price_diff) > 0)) return null;
  // The difference only decides whether there is a pill; what it shows is the net price, which is
  // also read out in the label.
  const price = getPriceTxt(item.net_reward_price);
  return (
    <Touchable
      onPress={() => showRewardModal(store, item, type)}
      disabled={disabled}
      accessibilityLabel={`${price} with the reward wallet`}
      hitSlop={7}
      style={styles.pill}
    >
      <NoScaleText value={price} style={styles.price} />
      <Icon name="gift" size={14} color={Colors.brownish} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Colors.yellowStrip,
  },
  price: text('medium', 'small', Colors.black),
});
