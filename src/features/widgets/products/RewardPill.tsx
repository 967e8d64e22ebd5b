// What a pack costs when the reward wallet pays a part of it. A tap explains it to whoever has such a wallet.
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ProductItem } from '@/core/records/product';
import { showRewardModal } from '@/features/product';
import { Icon } from '@/platform/Icon';
import { useAppStore } from '@/store';

interface RewardPillProps {
  item: ProductItem;
  disabled?: boolean;
  /** Also where reward money saves nothing. */
  showsAlways?: boolean;
  priceStyle?: StyleProp<TextStyle>;
}

/**
 * Takes the store itself and not a selection from it, since the state matters only once the pill
 * is tapped.
 */
export function RewardPill({ item, disabled, showsAlways, priceStyle }: RewardPillProps) {
  const store = useAppStore();
  // By default the pill needs a real saving: a difference of 3 shows it, 0 hides it, and a missing
  // one becomes NaN, which is not above 0 either. With `showsAlways` a known price is enough, even
  // a price of 0.
  const hasPrice = showsAlways ? item.net_reward_price !== undefined : Number(item.reward_price_diff) > 0;
  if (!hasPrice) return null;
  // `disabled` stops the tap but doesn't change the look; `ProdInfo` dims the pill together with
  // the rest of an out-of-stock card.
  return (
    <Touchable
      onPress={() => showRewardModal(store, item, 'Feed Category')}
      disabled={disabled}
      accessibilityLabel={`₹${item.net_reward_price} with the reward wallet`}
      style={[styles.pill, { backgroundColor: item.reward_button_bg_color }]}
    >
      <NoScaleText value={`₹${item.net_reward_price ?? ''}`} style={[styles.price, priceStyle]} />
      <View style={styles.with}>
        <NoScaleText value={item.with_text || 'with'} style={styles.withText} />
        <Icon name="gift" size={12} color={Colors.brownish} />
      </View>
    </Touchable>
  );
}

/**
 * No height is set, so the pill grows with its text, also when `priceStyle` enlarges the price.
 */
const styles = StyleSheet.create({
  pill: { borderRadius: 3, paddingHorizontal: 5, paddingVertical: 1, alignItems: 'center' },
  price: text('medium', 'regular', Colors.black),
  with: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  withText: text('regular', 'xSmall', Colors.brownish),
});
