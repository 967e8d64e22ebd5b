// One product as a row of a list. Its quantity follows the cart by itself.
import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/NoScaleText';
import { CardButton, Touchable, TouchableCard } from '@/components/Touchable';
import { IMG, NEW_BANNER, SMALL_IMAGE_URL } from '@/core/AppUrls';
import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/Colors';
import { getPriceTxt } from '@/core/cart';
import { FontFamily, FontSize } from '@/core/Fonts';
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import {
  ActionCreators,
  selectAccessToken,
  selectRemoteConstants,
  useAppSelector,
  useAppStore,
} from '@/store';
import { AddBtnWithIconComponent, NewQtyComponent } from './cardButtons';
import { type CartTap, useQuantity } from './useCartTaps';

interface ProductItemComponentProps {
  item: ProductItem;
  itemQtyAdded: CartTap;
  itemQtyRemoved: CartTap;
}

export const ProductItemComponent = memo(function ProductItemComponent(props: ProductItemComponentProps) {
  const { item } = props;
  const isOOS = Boolean(item.out_of_stock);
  const Name = item.is_pdp_enable ? CardButton : Fragment;
  const open = () => {
    if (item.is_pdp_enable) navigate('ProductDetail', { prod_id: item.prod_id });
  };
  return (
    <TouchableCard onPress={open} style={styles.card}>
      <Thumbnail item={item} isOOS={isOOS} />
      <View style={[styles.about, isOOS && !item.is_subscriptable && styles.dimmed]}>
        <View style={styles.lines}>
          <Name>
            <NoScaleText value={item.name.trim()} numberOfLines={2} style={styles.name} />
          </Name>
          {item.prod_source ? (
            <NoScaleText value={item.prod_source} numberOfLines={1} style={styles.small} />
          ) : null}
          {item.hundred_per_txt ? <Claim item={item} /> : null}
          {Number(item.selling_price) > 0 && (
            <NoScaleText
              value={`${getPriceTxt(item.selling_price)}${item.weight_unit ? `/${item.weight_unit}` : ''}`}
              style={styles.small}
            />
          )}
        </View>
        <View style={styles.foot}>
          <Prices item={item} isOOS={isOOS} />
          {!isOOS && <CartControl {...props} />}
        </View>
      </View>
    </TouchableCard>
  );
});

function Thumbnail({ item, isOOS }: { item: ProductItem; isOOS: boolean }) {
  const badges = [item.safe_icon, item.fresh_icon].filter(Boolean);
  return (
    <View>
      <View style={isOOS && styles.dimmed}>
        <Picture source={SMALL_IMAGE_URL + item.small_image_id} fit="contain" style={styles.picture} />
        <View style={styles.badges}>
          {badges.map((badge) => (
            <Picture
              key={badge}
              source={IMG + badge}
              fit="contain"
              placeholder={false}
              style={styles.badge}
            />
          ))}
        </View>
      </View>
      {item.offer_text && !isOOS ? (
        <View style={styles.ribbon}>
          <NoScaleText value={item.offer_text} numberOfLines={1} style={styles.ribbonText} />
        </View>
      ) : null}
      <StockPill item={item} />
    </View>
  );
}

/** What is special about getting it; a later delivery counts most. */
function StockPill({ item }: { item: ProductItem }) {
  const { t2_background_color, t2_text_color } = useAppSelector(selectRemoteConstants).t2_order ?? {};
  const pill = item.is_t2_eligible
    ? {
        text: item.t2_delivery_date || 'Day after tomorrow',
        color: t2_text_color || Colors.dPlus2Text,
        ground: t2_background_color || Colors.dPlus2BG,
      }
    : item.out_of_stock
      ? {
          text: item.out_of_stock_text || 'Out of stock',
          color: Colors.white,
          ground: Colors.greyishTwo,
        }
      : item.is_limited
        ? {
            text: item.limited_stock_text || 'Limited stock',
            color: Colors.limitedText,
            ground: Colors.limitedTextBG,
          }
        : undefined;
  return (
    pill && (
      <View style={[styles.pill, { backgroundColor: pill.ground }]}>
        <NoScaleText value={pill.text} numberOfLines={1} style={[styles.pillText, { color: pill.color }]} />
      </View>
    )
  );
}

function Claim({ item }: { item: ProductItem }) {
  return (
    <View style={styles.claim}>
      {item.hundred_per_icon ? (
        <Picture
          source={NEW_BANNER + item.hundred_per_icon}
          fit="contain"
          placeholder={false}
          style={styles.claimIcon}
        />
      ) : null}
      <NoScaleText value={item.hundred_per_txt} numberOfLines={1} style={styles.claimText} />
    </View>
  );
}

function Prices({ item, isOOS }: { item: ProductItem; isOOS: boolean }) {
  const struck = Number(item.striked_price) > 0;
  return (
    <View style={styles.prices}>
      {struck && <NoScaleText value={item.pack_qt} style={styles.small} />}
      <View style={styles.priceLine}>
        <NoScaleText value={getPriceTxt(item.price)} style={styles.price} />
        {struck ? (
          <NoScaleText value={getPriceTxt(item.striked_price)} style={[styles.small, styles.struck]} />
        ) : (
          <NoScaleText value={item.pack_qt} numberOfLines={1} style={[styles.small, styles.shrinks]} />
        )}
      </View>
      {Number(item.reward_price_diff) > 0 && (
        <RewardPill item={item} disabled={isOOS && !item.is_subscriptable} />
      )}
    </View>
  );
}

function RewardPill({ item, disabled }: { item: ProductItem; disabled: boolean }) {
  const store = useAppStore();
  const explain = () => {
    const accessToken = selectAccessToken(store.getState());
    AnalyticsEvent(MOE_EVENT, accessToken, {
      eventName: 'Reward Wallet Price Click',
      type: 'Category Listing',
    });
    if (accessToken) store.dispatch(ActionCreators.setRewardItemData(item));
  };
  const price = getPriceTxt(item.net_reward_price);
  return (
    <Touchable
      onPress={explain}
      disabled={disabled}
      accessibilityLabel={`${price} with the reward wallet`}
      hitSlop={7}
      style={styles.reward}
    >
      <NoScaleText value={price} style={styles.rewardText} />
      <Icon name="gift" size={14} color={Colors.brownish} />
    </Touchable>
  );
}

function CartControl({ item, itemQtyAdded, itemQtyRemoved }: ProductItemComponentProps) {
  const qty = useQuantity(item);
  const control = { item, isPromoBanner: false, itemQtyAdded };
  return qty > 0 ? (
    <NewQtyComponent {...control} qty={qty} itemQtyRemoved={itemQtyRemoved} />
  ) : (
    <AddBtnWithIconComponent {...control} text="Add" />
  );
}

const PICTURE = 120;

const styles = StyleSheet.create({
  card: { flexDirection: 'row', gap: 12 },
  dimmed: { opacity: 0.3 },
  picture: { width: PICTURE, height: PICTURE, borderRadius: 10 },
  badges: { position: 'absolute', top: 22, left: 4, gap: 2 },
  badge: { width: 24, height: 24 },
  ribbon: {
    position: 'absolute',
    maxWidth: PICTURE,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderTopLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: Colors.darkRed,
  },
  ribbonText: { fontFamily: FontFamily.medium, fontSize: FontSize.small, color: Colors.white },
  pill: { marginTop: 6, width: PICTURE, paddingHorizontal: 8, paddingVertical: 3, borderRadius: 10 },
  pillText: { textAlign: 'center', fontFamily: FontFamily.regularItalic, fontSize: FontSize.xSmall },
  about: { flex: 1, minHeight: 100, justifyContent: 'space-between', gap: 8 },
  lines: { gap: 3 },
  name: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, lineHeight: 18, color: Colors.black6 },
  small: { fontFamily: FontFamily.regular, fontSize: FontSize.small, lineHeight: 16, color: Colors.warmGrey },
  claim: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  claimIcon: { width: 14, height: 14 },
  claimText: {
    flexShrink: 1,
    fontFamily: FontFamily.bold,
    fontSize: FontSize.xSmall,
    color: Colors.cadmiumGreen,
  },
  foot: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between', gap: 8 },
  prices: { flexShrink: 1, alignItems: 'flex-start', gap: 2 },
  priceLine: { flexDirection: 'row', alignItems: 'baseline', gap: 5 },
  price: { fontFamily: FontFamily.bold, fontSize: FontSize.large, color: Colors.black },
  struck: { textDecorationLine: 'line-through' },
  shrinks: { flexShrink: 1 },
  reward: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    backgroundColor: Colors.yellowStrip,
  },
  rewardText: { fontFamily: FontFamily.medium, fontSize: FontSize.small, color: Colors.black },
});
