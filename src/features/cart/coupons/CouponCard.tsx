import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { CartCoupon } from '@/core/records/cart';
import { Seal } from './Seal';

const referralScheme = { light: Colors.skyBlueLight2, strong: Colors.darkSkyBlueTwo };
const usualScheme = { light: Colors.newLightOrange, strong: Colors.newOrange };

interface CouponCardProps {
  coupon: CartCoupon;
  width: number;
  /** "checked": the service is being asked. */
  state: 'offered' | 'checked' | 'applied' | 'refused';
  showsExpiry: boolean;
  onPress: () => void;
}

export function CouponCard({ coupon, width, state, showsExpiry, onPress }: CouponCardProps) {
  const { title_heading_1, sub_heading, coupon_code, referral_coupon_flag, expiry_text } = coupon;
  const { light, strong } = referral_coupon_flag ? referralScheme : usualScheme;
  const isApplied = state === 'applied';
  const isFlat = isApplied || state === 'refused';
  return (
    <View style={[styles.place, { width }]}>
      <Touchable
        onPress={onPress}
        aria-busy={state === 'checked'}
        style={[
          styles.body,
          { borderColor: light },
          !isFlat && styles.raised,
          isApplied && { backgroundColor: light },
        ]}
      >
        <View style={styles.badge}>
          <Seal text={title_heading_1} color={strong} />
        </View>
        <View style={styles.texts}>
          <NoScaleText value={sub_heading} numberOfLines={3} style={styles.offer} />
          {coupon.use_coupon_code && (
            <NoScaleText value={coupon_code} numberOfLines={1} style={[styles.code, { color: strong }]} />
          )}
        </View>
        <View style={[styles.pill, isApplied && styles.applied]}>
          {state === 'checked' ? (
            <ActivityIndicator accessibilityLabel="Checking" size={14} color={Colors.greenBilling} />
          ) : (
            <NoScaleText
              value={isApplied ? 'APPLIED' : 'APPLY'}
              style={[styles.action, isApplied && styles.actionApplied]}
            />
          )}
        </View>
      </Touchable>
      {showsExpiry && expiry_text ? (
        <View style={styles.expiry}>
          <NoScaleText value={expiry_text} numberOfLines={1} style={styles.expiryText} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { paddingTop: 35 },
  body: {
    height: 124,
    alignItems: 'center',
    paddingTop: 36,
    paddingHorizontal: 4,
    paddingBottom: 8,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  raised: { boxShadow: `0 2px 6px ${Colors.shadowColor}` },
  badge: { position: 'absolute', top: -35 },
  texts: { flex: 1, justifyContent: 'center' },
  offer: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 13, textAlign: 'center' },
  code: { ...text('bold', 'small'), lineHeight: 14, textAlign: 'center' },
  pill: {
    minWidth: 72,
    height: 22,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 11,
    borderColor: Colors.greenBilling,
    backgroundColor: Colors.white,
  },
  applied: { backgroundColor: Colors.greenBilling },
  action: text('bold', 'xSmall', Colors.greenBilling),
  actionApplied: { color: Colors.white },
  expiry: {
    height: 20,
    marginTop: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 6,
    backgroundColor: Colors.skyBlueLight2,
  },
  expiryText: { ...text('medium', 'xSmall', Colors.darkSkyBlueTwo), lineHeight: 12 },
});
