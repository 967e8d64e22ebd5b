// One offer: what comes back, for how much.
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { Celebration } from '@/components/media/Celebration';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { screenWidth } from '@/core/look/sizes';
import type { WalletOffer } from '@/core/records/payment';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';

export const CARD_WIDTH = Math.round(screenWidth * 0.295);
export const CARD_HEIGHT = 185;
const CONFETTI = { width: 120, height: CARD_HEIGHT * 1.5 };

interface CardProps {
  coupon: WalletOffer;
  isApplied: boolean;
  /** Whether it can be applied isn't known yet. */
  isChecking: boolean;
  onPress: () => void;
}

export function Card({ coupon, isApplied, isChecking, onPress }: CardProps) {
  const { cashback_amount, string1, string2, min_recharge } = coupon;
  const { start_color = Colors.grey, end_color = Colors.grey } = coupon;
  const amount = `₹${cashback_amount || ''}`;
  return (
    <Pressable
      role="button"
      onPress={onPress}
      style={[styles.card, isApplied ? styles.applied : styles.raised]}
    >
      {coupon.is_best_value && (
        <View style={styles.best}>
          <Icon name="starFilled" size={13} color={Colors.white} />
        </View>
      )}
      <View style={styles.strip}>
        <Gradient
          colors={[start_color, end_color]}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={styles.cashback}
        >
          <NoScaleText
            value={amount}
            numberOfLines={1}
            style={[styles.amount, amount.length > 4 && styles.long]}
          />
          <NoScaleText value={string1} numberOfLines={1} style={styles.caption} />
        </Gradient>
        <View style={[styles.tip, { borderLeftColor: end_color }]} />
      </View>
      <View style={styles.rule} />
      <NoScaleText value={string2} numberOfLines={2} style={styles.condition} />
      <NoScaleText value={`₹${min_recharge || ''}+`} style={styles.least} />
      {isChecking ? (
        <ActivityIndicator accessibilityLabel="Checking" color={Colors.frogGreen} style={styles.button} />
      ) : (
        <ApplyButton isApplied={isApplied} />
      )}
      {isApplied && (
        <View style={styles.confetti}>
          <Celebration duration={1500} {...CONFETTI} />
        </View>
      )}
    </Pressable>
  );
}

const ApplyButton = ({ isApplied }: { isApplied: boolean }) => (
  <View style={[styles.button, isApplied && styles.buttonApplied]}>
    <NoScaleText
      value={isApplied ? 'APPLIED' : 'APPLY'}
      style={[styles.buttonText, isApplied && styles.textApplied]}
    />
  </View>
);

const styles = StyleSheet.create({
  card: {
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.borderGrey,
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
  raised: { boxShadow: `0 1px 5px ${Colors.shadowColor}` },
  applied: { borderColor: Colors.white, backgroundColor: Colors.lightKhakiTwo },
  best: {
    position: 'absolute',
    top: -11,
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.yellow3,
  },
  strip: { alignSelf: 'flex-start', flexDirection: 'row', marginTop: 16, marginBottom: 12 },
  cashback: { width: CARD_WIDTH * 0.8, height: 52, justifyContent: 'center' },
  amount: { marginLeft: 11, ...text('bold', 28, Colors.white), lineHeight: 32 },
  long: { fontSize: FontSize.xLarge },
  caption: { ...text('regular', 'xSmall', Colors.white), lineHeight: 12, textAlign: 'center' },
  tip: {
    width: 0,
    height: 0,
    borderTopWidth: 26,
    borderBottomWidth: 26,
    borderLeftWidth: 16,
    borderTopColor: 'transparent',
    borderBottomColor: 'transparent',
  },
  rule: { alignSelf: 'stretch', height: 1, marginHorizontal: 10, backgroundColor: Colors.borderGrey },
  condition: {
    marginTop: 8,
    ...text('regular', 'small', Colors.warmGrey),
    lineHeight: 14,
    textAlign: 'center',
  },
  least: text('bold', 'medium'),
  button: {
    position: 'absolute',
    bottom: 10,
    minWidth: 76,
    height: 26,
    borderRadius: 17,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightKhakiTwo,
  },
  buttonApplied: { backgroundColor: Colors.frogGreen },
  buttonText: text('medium', 'small', Colors.frogGreen),
  textApplied: { color: Colors.white },
  confetti: { position: 'absolute', right: -10, bottom: 0, ...CONFETTI, pointerEvents: 'none' },
});
