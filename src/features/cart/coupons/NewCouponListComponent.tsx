// The coupons for this order, what became of the one that was chosen, and the way to type another.
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DottedUnderline } from '@/components/marks/DottedUnderline';
import { useLater } from '@/components/pages/useLater';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import { type CartCoupon, COUPON_TYPE } from '@/core/records/cart';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import type { CartVisit } from '../visit/CartVisit';
import { couponPressed, removeCoupon, showModal } from '../visit/coupons';
import { appliedCoupon } from '../visit/requests';
import { CouponCard } from './CouponCard';

const fetchNewModal = async () => (await import('./NewModal')).NewModal;

export function NewCouponListComponent({ visit }: { visit: CartVisit }) {
  const list = useWatched(visit.state, ({ cartCouponList }) => cartCouponList);
  const refusal = useWatched(visit.state, ({ couponRefusal }) => couponRefusal);
  const isTyping = useWatched(visit.state, ({ showCouponModal }) => showCouponModal);
  const NewModal = useLater(isTyping, fetchNewModal);
  const hasCards = Boolean(list?.cart_coupon_list?.length);
  // Without cards there may still be a coupon of the last visit that doesn't hold any more.
  if (!hasCards && !refusal) return null;
  return (
    <View style={styles.block}>
      {list && hasCards && (
        <>
          <NoScaleText value={list.coupon_text} style={styles.heading} />
          <Cards visit={visit} coupons={list.cart_coupon_list} />
        </>
      )}
      <View style={styles.line}>
        <Applied visit={visit} />
        {refusal && !isTyping && (
          <View {...saidAtOnce}>
            <NoScaleText value={refusal.message} style={styles.refusal} />
          </View>
        )}
        {list?.use_other_code_text ? (
          <Touchable onPress={() => showModal(visit, true)} hitSlop={12} style={styles.link}>
            <NoScaleText value={list.use_other_code_text} numberOfLines={1} style={styles.linkText} />
            <DottedUnderline />
          </Touchable>
        ) : null}
      </View>
      {isTyping && NewModal && <NewModal visit={visit} />}
    </View>
  );
}

function Cards({ visit, coupons }: { visit: CartVisit; coupons: CartCoupon[] }) {
  const { wish, couponRefusal } = useWatched(visit.state, (all) => all);
  const appliedId = useWatched(visit.state, () => appliedCoupon(visit)?.id);
  const scrolls = coupons.length > 3;
  const width = screenWidth / 3 - (scrolls ? 10.5 : 18);

  function stateOf({ id, coupon_code }: CartCoupon) {
    if (wish.couponCode === coupon_code) return 'checked';
    if (id === appliedId) return 'applied';
    return couponRefusal?.coupon_code === coupon_code ? 'refused' : 'offered';
  }

  return (
    <ScrollView
      horizontal
      scrollEnabled={scrolls}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.cards}
    >
      {coupons.map(
        (coupon) =>
          coupon.coupon_code && (
            <CouponCard
              key={coupon.id}
              coupon={coupon}
              width={width}
              state={stateOf(coupon)}
              showsExpiry={coupons.some(({ referral_coupon_flag }) => referral_coupon_flag)}
              onPress={() => couponPressed(visit, coupon)}
            />
          ),
      )}
    </ScrollView>
  );
}

function Applied({ visit }: { visit: CartVisit }) {
  const coupon = useWatched(visit.state, () => appliedCoupon(visit));
  const isWorth =
    coupon && coupon.discount > 0 && Object.values<number>(COUPON_TYPE).includes(coupon.coupon_type);
  if (!isWorth || !coupon.success_text) return null;
  return (
    <View style={styles.applied}>
      <Icon name="checkFilled" size={16} color={Colors.greenBilling} />
      <NoScaleText value={coupon.success_text} style={styles.appliedText} />
      <Touchable
        accessibilityLabel={`Remove ${coupon.coupon}`}
        hitSlop={14}
        onPress={() => removeCoupon(visit)}
      >
        <Icon name="close" size={16} color={Colors.warmGrey} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 8, paddingVertical: 14, backgroundColor: Colors.white },
  heading: { marginHorizontal: 16, ...text('bold', 'medium') },
  cards: { gap: 10, paddingTop: 6, paddingHorizontal: 16, paddingBottom: 10 },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 16,
    rowGap: 10,
    paddingHorizontal: 16,
  },
  applied: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  appliedText: { flexShrink: 1, ...paragraph('medium', 'small', Colors.greenBilling) },
  refusal: paragraph('medium', 'small', Colors.newRed),
  link: { marginLeft: 'auto' },
  linkText: text('medium', 'small', Colors.greyishBrownFive),
});
