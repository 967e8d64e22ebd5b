// The strip that looks out from behind the cart's button: what to add for the next coupon, or that one was reached.
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { isNarrow } from '@/core/look/sizes';
import type { AovCouponData } from '@/core/records/cart';
import * as Animated from '@/platform/animated';
import { selectCart, useAppSelector } from '@/store';
import { nothingSaid, type SuggestionListeners, suggest } from './couponSuggestion';

const PACKAGING = 6;
const GREEN_MS = 2000;
const LONGEST_REGULAR_TEXT = isNarrow ? 38 : 65;

export function SuggestedCoupon(listeners: SuggestionListeners) {
  const offers = useAppSelector(({ appReducer }) => appReducer.aovCouponData);
  const packageCharge = useAppSelector(({ localReducer }) => localReducer.packageCharge);
  const aovItemsValue = useAppSelector((state) => Math.round(selectCart(state).cartValueWithReward ?? 0));
  const aovCartTotal = aovItemsValue + (packageCharge ?? offers?.packaging_charge ?? PACKAGING);

  const [said, say] = useState(nothingSaid);
  const evaluate = useEffectEvent((total: number, known: AovCouponData | null) => {
    if (known) say(suggest(said, { aovItemsValue, aovCartTotal: total }, known, listeners));
  });
  useEffect(() => evaluate(aovCartTotal, offers), [aovCartTotal, offers]);

  const isGreen = said.stripColour === 'green';
  useEffect(() => {
    if (!isGreen || !said.needTimeOut) return;
    const timer = setTimeout(() => say({ ...said, stripColour: 'blue' }), GREEN_MS);
    // What is said next ends it, or it would cut short the news of a better coupon.
    return () => clearTimeout(timer);
  }, [said, isGreen]);

  const isShown = said.stripColour !== 'default';
  const [offset] = useState(() => new Animated.Value(8));
  useEffect(() => {
    if (!isShown) return;
    const slide = Animated.timing(offset, { toValue: 0, duration: 1000 });
    slide.start();
    return () => slide.stop();
  }, [isShown, offset]);

  if (!isShown) return null;
  const news = isGreen ? said.unlockText : said.suggestText;
  return (
    <Animated.View
      aria-live="polite"
      style={[styles.strip, isGreen && styles.green, { transform: [{ translateY: offset }] }]}
    >
      <NoScaleText
        value={news}
        numberOfLines={1}
        style={[styles.text, news.length > LONGEST_REGULAR_TEXT && styles.longText]}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 56,
    marginHorizontal: 16,
    paddingHorizontal: 8,
    borderTopLeftRadius: 14,
    borderTopRightRadius: 14,
    backgroundColor: Colors.bluemine,
  },
  green: { backgroundColor: Colors.greenBilling },
  text: { height: 30, lineHeight: 30, textAlign: 'center', ...text('medium', 'regular', Colors.white) },
  longText: { fontSize: FontSize.small },
});
