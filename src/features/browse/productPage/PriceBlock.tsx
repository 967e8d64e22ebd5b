// What a pack costs, and the buttons to have it. A deal keeps its own price; how its pack looks, the product behind it
// tells.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Bubble } from '@/components/marks/Bubble';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import type { ProductItem } from '@/core/records/product';
import { useWatched } from '@/core/state/watched';
import { laterDayOf, NewAddBtn, productTexts } from '@/features/product';
import { Icon } from '@/platform/Icon';
import { ActionCreators, selectAccessToken, useAppStore } from '@/store';
import type { ProductVisit } from './ProductVisit';
import { SubscribeButton } from './SubscribeButton';

interface PriceBlockProps {
  item: ProductItem;
  visit: ProductVisit;
  /** Of the card that the block fills. */
  borderRadius?: number;
}

export function PriceBlock({ item, visit, borderRadius = 0 }: PriceBlockProps) {
  const { normal_product: regular = item } = item;
  const { price, striked_price, price_label, is_flash_deal } = item;
  const corner = { borderTopLeftRadius: borderRadius };
  return (
    <View>
      {item.is_t2_eligible ? (
        <DeliveryDay item={item} text={regular.t2_delivery_text} visit={visit} corner={corner} />
      ) : null}
      {item.offer_text ? (
        <View style={[styles.ribbon, !item.is_t2_eligible && corner]}>
          <NoScaleText value={item.offer_text} numberOfLines={1} style={styles.ribbonText} />
        </View>
      ) : null}
      <View style={styles.row}>
        <View style={styles.prices}>
          <View style={styles.line}>
            <NoScaleText
              value={getPriceTxt(price)}
              style={[styles.price, is_flash_deal ? styles.dealPrice : null]}
            />
            {striked_price ? (
              <View style={styles.line}>
                {price_label ? <NoScaleText value={`${price_label}:`} style={productTexts.small} /> : null}
                <NoScaleText value={getPriceTxt(striked_price)} style={productTexts.struck} />
              </View>
            ) : null}
          </View>
          <NoScaleText value={regular.pack_qt} style={productTexts.small} />
        </View>
        {Number(item.reward_price_diff) > 0 && <RewardChip item={item} regular={regular} />}
        <View style={styles.controls}>
          {item.is_subscriptable ? <SubscribeButton item={item} /> : null}
          {regular.show_add_btn ? (
            <View>
              <Refusal item={item} visit={visit} />
              {item.out_of_stock ? (
                <View style={styles.outOfStock}>
                  <NoScaleText
                    value={item.out_of_stock_text}
                    numberOfLines={2}
                    style={styles.outOfStockText}
                  />
                </View>
              ) : (
                <NewAddBtn item={item} addProduct={visit.addProduct} removeProduct={visit.removeProduct} />
              )}
            </View>
          ) : null}
        </View>
      </View>
    </View>
  );
}

interface DeliveryDayProps extends PriceBlockProps {
  text?: string;
  corner: object;
}

function DeliveryDay({ item, text, visit, corner }: DeliveryDayProps) {
  const isOpen = useWatched(visit.state, ({ dayOf }) => dayOf === item.prod_id);
  return (
    <View style={[styles.day, isOpen && styles.above]}>
      {isOpen && <Bubble text={text} style={styles.dayBubble} />}
      <Touchable
        onPress={() => visit.toggleDay(item.prod_id)}
        aria-expanded={isOpen}
        hitSlop={{ top: 12, bottom: 12, left: 0, right: 0 }}
        style={[styles.dayStrip, corner]}
      >
        <Icon name="truck" size={14} color={Colors.violet1} />
        <NoScaleText value={laterDayOf(item)} style={styles.dayText} />
        <Icon name="right" size={12} color={Colors.violet1} />
      </Touchable>
    </View>
  );
}

/** Why the last pack didn't go into the cart. */
function Refusal({ item, visit }: PriceBlockProps) {
  const refusal = useWatched(visit.state, (state) => state.refusal);
  if (refusal?.item.prod_id !== item.prod_id) return null;
  return (
    <Bubble
      text={refusal.msg}
      color={refusal.item.is_flash_deal ? Colors.violet1 : undefined}
      tip="right"
      style={styles.refusal}
    />
  );
}

function RewardChip({ item, regular }: { item: ProductItem; regular: ProductItem }) {
  const store = useAppStore();
  const price = getPriceTxt(item.net_reward_price);
  const explain = () => {
    if (selectAccessToken(store.getState())) store.dispatch(ActionCreators.setRewardItemData(item));
  };
  return (
    <Touchable
      onPress={explain}
      disabled={Boolean(item.out_of_stock)}
      accessibilityLabel={`${price} with the reward wallet`}
      hitSlop={6}
      style={[styles.reward, { backgroundColor: regular.reward_button_bg_color }]}
    >
      <NoScaleText value={price} style={styles.rewardPrice} />
      <View style={styles.with}>
        <NoScaleText value={regular.with_text} style={styles.rewardText} />
        <Icon name="gift" size={12} color={Colors.brownish} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  ribbon: {
    alignSelf: 'flex-start',
    minWidth: 66,
    height: 18,
    marginTop: 6,
    paddingHorizontal: 8,
    borderBottomRightRadius: 10,
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: Colors.darkRed,
  },
  ribbonText: text('medium', 'small', Colors.white),
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingTop: 8, paddingHorizontal: 12 },
  prices: { flexShrink: 1 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 4 },
  price: { ...text('bold', 'xLarge', Colors.black), lineHeight: 24 },
  dealPrice: { color: Colors.violetBlue },
  reward: { alignItems: 'center', paddingHorizontal: 6, paddingVertical: 2, borderRadius: 4 },
  rewardPrice: text('bold', 'regular', Colors.black),
  with: { flexDirection: 'row', alignItems: 'center', gap: 2 },
  rewardText: text('regular', 'xSmall', Colors.brownish),
  controls: {
    flexGrow: 1,
    // Side by side they would cover the price on the smallest phones.
    flexDirection: isNarrow ? 'column' : 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    gap: 8,
  },
  outOfStock: {
    width: 86,
    height: 32,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.greyishTwo,
    alignItems: 'center',
    justifyContent: 'center',
  },
  outOfStockText: { textAlign: 'center', ...text('bold', 'xSmall', Colors.warmGrey) },
  refusal: { right: 0, bottom: 42, width: 180 },
  day: { marginTop: 6 },
  above: { zIndex: 1 },
  dayStrip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 20,
    paddingHorizontal: 12,
    backgroundColor: Colors.lightPurple,
  },
  dayText: text('medium', 'small', Colors.violet1),
  dayBubble: { bottom: 28, left: 12, width: 175 },
});
