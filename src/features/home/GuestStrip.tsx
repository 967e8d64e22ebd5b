// Invites a guest to sign in. Once something is in the cart, it makes room for the way there.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useAfterPaint } from '@/components/pages/useAfterPaint';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { CART_BTN_H, canOrder } from '@/features/cart';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';

/**
 * Home draws this only while the store holds no access token, so a successful sign-in takes it
 * away without any work here.
 */
export function GuestStrip({ signIn }: { signIn: () => void }) {
  // This one flag decides both the strip's place and its content: the badge and bubble go in the
  // same render in which the strip becomes smaller.
  const hasCart = useAfterPaint(useAppSelector(canOrder));
  return (
    <View style={[styles.strip, hasCart && styles.aboveCart]}>
      {!hasCart && <ReadyToOrder />}
      <Touchable onPress={signIn} style={styles.button}>
        <NoScaleText value="Sign-in/Sign-up" style={styles.text} />
        <Icon name="right" size={16} color={Colors.cadmiumGreen} />
      </Touchable>
    </View>
  );
}

/**
 * A fragment keeps the badge a direct child of the strip's row, where `space-between` holds it at
 * the left and the button at the right. The bubble is positioned absolutely and takes no part in
 * that row.
 */
function ReadyToOrder() {
  return (
    <>
      <View style={styles.badge}>
        <Icon name="bag" size={22} color={Colors.cadmiumGreen} />
      </View>
      <View style={styles.bubble}>
        <NoScaleText value="Ready to order?" style={styles.question} />
        <View style={styles.pointer} />
      </View>
    </>
  );
}

/**
 * The button is 38 high, so both shapes leave an even rim: (58 - 38) / 2 = 10 and (46 - 38) / 2 =
 * 4, the same as their horizontal paddings. With `left: 'auto'` the small strip is only as wide as
 * its button. The pointer's middle lies at 14 + 12 + 4 = 30, just over the badge's at 10 + 19 =
 * 29.
 */
const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    bottom: 20,
    left: '3%',
    right: '3%',
    height: 58,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 10,
    borderRadius: 29,
    backgroundColor: Colors.cadmiumGreen,
    boxShadow: '0 4px 12px rgba(0, 0, 0, 0.25)',
  },
  aboveCart: { bottom: CART_BTN_H + 8, left: 'auto', right: 16, height: 46, paddingHorizontal: 4 },
  badge: {
    width: 38,
    height: 38,
    borderRadius: 19,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  bubble: {
    position: 'absolute',
    left: 14,
    bottom: 54,
    paddingVertical: 6,
    paddingHorizontal: 10,
    borderRadius: 6,
    backgroundColor: Colors.black,
  },
  question: text('medium', 'small', Colors.white),
  pointer: {
    position: 'absolute',
    left: 12,
    bottom: -3,
    width: 8,
    height: 8,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.black,
  },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 2,
    height: 38,
    paddingLeft: 14,
    paddingRight: 8,
    borderRadius: 19,
    backgroundColor: Colors.white,
  },
  text: text('medium', 'small', Colors.cadmiumGreen),
});
