// What the order costs and the button that places it, always in reach.
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useIsKeyboardUp } from '@/components/fields/useIsKeyboardUp';
import { useNewWords } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { isIos } from '@/platform/os';
import { selectIsCartLocked, useAppSelector } from '@/store';
import { SuggestedCoupon } from '../coupons/SuggestedCoupon';
import { CART_BTN_H } from '../ViewCartStrip';
import type { CartVisit } from '../visit/CartVisit';
import { lockQuantities } from '../visit/feedback';

export function BottomBar({ visit }: { visit: CartVisit }) {
  const isKeyboardUp = useIsKeyboardUp();
  const hasCoupons = useAppSelector(({ appReducer }) => Boolean(appReducer.aovCouponData?.aov_coupon_list));
  if (isKeyboardUp && !isIos) return null;
  return (
    <View style={styles.bar}>
      {hasCoupons && (
        <View style={styles.coupons}>
          <SuggestedCoupon successAovAnim={() => visit.state.set({ showAovSuccess: true })} />
        </View>
      )}
      <PlaceOrderBand visit={visit} />
    </View>
  );
}

function PlaceOrderBand({ visit }: { visit: CartVisit }) {
  const isLocked = useAppSelector(selectIsCartLocked);
  const cart = useWatched(visit.state, ({ apiData }) => apiData);
  const words = cart ? cart.to_pay_text || 'Place Order' : 'Try again';
  // "View Cart" stood in the same place, and later "Try again" or another price.
  const band = useNewWords(isLocked ? undefined : words);

  // Nobody orders a cart whose price they haven't seen.
  const checkAgain = () => {
    lockQuantities(visit);
    visit.callNewCartValidationApi();
  };
  return (
    <View ref={band} style={styles.band}>
      {isLocked ? (
        <View style={styles.button} aria-busy>
          <ActivityIndicator accessibilityLabel="Checking" color={Colors.white} style={styles.spinner} />
        </View>
      ) : (
        <Touchable
          onPress={cart ? visit.checkoutHandler : checkAgain}
          hitSlop={12}
          testID="CartPlaceOrderTouchable"
          style={styles.button}
        >
          <NoScaleText
            value={words}
            numberOfLines={1}
            testID="CartPlaceOrderTitleLabel"
            style={styles.text}
          />
          <Icon name={cart ? 'forward' : 'refresh'} color={Colors.white} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', left: 0, right: 0, bottom: 0, height: CART_BTN_H, pointerEvents: 'box-none' },
  coupons: { position: 'absolute', left: 0, right: 0, bottom: 10, height: 93, pointerEvents: 'none' },
  band: {
    height: CART_BTN_H,
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
    boxShadow: `0 -2px 8px ${Colors.shadowColor}`,
  },
  button: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    paddingHorizontal: 16,
    borderRadius: 10,
    backgroundColor: Colors.cadmiumGreen,
  },
  spinner: { flex: 1 },
  text: { flex: 1, ...text('bold', 'medium', Colors.white) },
});
