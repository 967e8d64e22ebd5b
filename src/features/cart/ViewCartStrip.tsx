// Keeps the cart in view while the customer shops: what is in it, and the way there.
import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAfterPaint } from '@/components/pages/useAfterPaint';
import { useLater } from '@/components/pages/useLater';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { getPriceTxt } from '@/core/cart';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { currentRouteName, navigate, replaceScreen } from '@/core/navigation';
import * as Animated from '@/platform/animated';
import { Icon } from '@/platform/Icon';
import {
  type RootState,
  selectAccessToken,
  selectCart,
  selectCartLines,
  selectIsServed,
  useAppSelector,
} from '@/store';

/** The room that the last rows of a screen leave for the button. */
export const CART_BTN_H = 72;
const HEIGHT = CART_BTN_H + 30;

const fetchNews = () => import('./coupons/couponNews');

interface ViewCartStripProps {
  /** The cart takes the place of the search, so that the way back skips it. */
  isFromSearch?: boolean;
  /** A category shows coupons only after an order was placed. */
  isFromCategoryDetail?: boolean;
  fromOrderSuccessScr?: boolean;
}

export const ViewCartStrip = memo(function ViewCartStrip(props: ViewCartStripProps) {
  const { isFromSearch, isFromCategoryDetail, fromOrderSuccessScr } = props;
  const isWanted = useAppSelector(canOrder);
  const hasCoupons = useAppSelector(offersCoupons) && (!isFromCategoryDetail || fromOrderSuccessScr);
  // While the strip slides away, it still says what was in the cart.
  const lineCount = useAppSelector((state) => Object.keys(selectCartLines(state)).length);
  const cartValue = useAppSelector((state) => selectCart(state).cartValueWithReward ?? 0);
  const count = useLastWhile(isWanted, lineCount);
  const value = useLastWhile(isWanted, cartValue);
  const { isMounted, shift } = useSlide(useAfterPaint(isWanted));

  const news = useLater(isMounted && hasCoupons === true, fetchNews);
  const [isCelebrating, setCelebrating] = useState(false);

  // A finger opens the cart as it comes down; a keyboard or a screen reader only presses.
  const open = () => {
    if (currentRouteName() === 'Cart') return;
    (isFromSearch ? replaceScreen : navigate)('Cart', { isCheckoutProgress: true });
  };

  return (
    <>
      {isMounted && (
        <Animated.View style={[styles.place, { transform: [{ translateY: shift }] }]}>
          {hasCoupons && news && <news.SuggestedCoupon successAovAnim={() => setCelebrating(true)} />}
          <Touchable onPressIn={open} onPress={open} style={styles.button}>
            <View>
              <NoScaleText
                testID="SearchCartStripItemCountLabel"
                value={`${count} ${count === 1 ? 'item' : 'items'}`}
                style={styles.count}
              />
              <NoScaleText value={getPriceTxt(value.toFixed(1))} style={styles.value} />
            </View>
            <View style={styles.way}>
              <Icon name="cart" size={20} color={Colors.white} />
              <NoScaleText testID="HomeCartStripViewCartLabel" value="View Cart" style={styles.value} />
            </View>
          </Touchable>
        </Animated.View>
      )}
      {isCelebrating && news && <news.Celebration duration={2000} onEnd={() => setCelebrating(false)} />}
    </>
  );
});

/** There is something in the cart, and somebody to deliver it. */
export function canOrder(state: RootState): boolean {
  const { locationResponse } = state.appReducer;
  if (Object.keys(selectCartLines(state)).length === 0) return false;
  if (selectAccessToken(state) && selectIsServed(state)) return true;
  return Boolean(locationResponse) && locationResponse?.agent_id !== 0;
}

function offersCoupons({ appReducer }: RootState): boolean {
  return Boolean(appReducer.appConfig?.show_aov_strip && appReducer.aovCouponData?.aov_coupon_list?.length);
}

function useLastWhile(isWanted: boolean, value: number): number {
  const last = useRef(value);
  if (isWanted) last.current = value;
  return last.current;
}

/** Slides in from below, and out again before it goes. */
function useSlide(isWanted: boolean) {
  const [isMounted, setMounted] = useState(isWanted);
  const [shift] = useState(() => new Animated.Value(HEIGHT));
  useEffect(() => {
    if (isWanted) setMounted(true);
    const slide = Animated.timing(shift, { toValue: isWanted ? 0 : HEIGHT, duration: 500 });
    slide.start(({ finished }) => {
      if (finished && !isWanted) setMounted(false);
    });
    return () => slide.stop();
  }, [isWanted, shift]);
  return { isMounted, shift };
}

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0, left: 0, right: 0, height: HEIGHT, pointerEvents: 'box-none' },
  button: {
    position: 'absolute',
    bottom: 12,
    left: 16,
    right: 16,
    height: CART_BTN_H - 12,
    borderRadius: 14,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: Colors.cadmiumGreen,
  },
  count: text('regular', 'small', Colors.white),
  value: text('bold', 'medium', Colors.white),
  way: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
