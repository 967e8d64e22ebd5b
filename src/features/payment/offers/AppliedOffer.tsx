// The offer in force, under the amount.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { replaceScreen } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import type { OfferVisit } from './codes';

/**
 * With isFixed the Remove button isn't drawn, so onRemove is then never called.
 */
interface AppliedOfferProps {
  visit: OfferVisit;
  /** It was agreed on the screen before, and only tells. */
  isFixed?: boolean;
  /** Shows what it is good for. */
  onExplain: () => void;
  onRemove: () => void;
}

/**
 * Follows the visit's state by itself, so the box comes and goes with the coupon and the parent
 * needn't tell it. It draws nothing until there is both a successful offer and a coupon code.
 */
export function AppliedOffer({ visit, isFixed, onExplain, onRemove }: AppliedOfferProps) {
  const offer = useWatched(visit.state, ({ walletCoupon }) => walletCoupon);
  // Both values are watched before the early return below, because React needs the same hooks in
  // the same order on each render.
  const couponCode = useWatched(visit.state, (now) => now.couponCode);
  if (!offer?.success || !couponCode) return null;

  // Decides whether the link under the message is drawn, and whether a press explains an offer
  // that is no membership.
  const explains = !isFixed && offer.can_show_check_how;
  const onPress = () => {
    // Membership is tested first: such an offer leads to its own screen and never calls onExplain,
    // whatever `explains` says. replaceScreen is called there, so the payment screen isn't simply
    // covered.
    if (offer.is_membership) replaceScreen('Lumenova');
    else if (explains) onExplain();
  };
  return (
    <View style={styles.box}>
      <Touchable onPress={onPress} hitSlop={8} style={styles.texts}>
        <NoScaleText value={`🎉 ${offer.message ?? ''}`} style={styles.message} />
        {explains && (
          <NoScaleText value={offer.is_membership ? 'Activate Now?' : 'Check how?'} style={styles.link} />
        )}
      </Touchable>
      {!isFixed && (
        <Touchable onPress={onRemove} hitSlop={12} style={styles.remove}>
          <Icon name="close" size={12} color={Colors.warmGrey} />
          <NoScaleText value="Remove" style={styles.removeText} />
        </Touchable>
      )}
    </View>
  );
}

/**
 * In `texts`, flex: 1 takes the width that the Remove button leaves.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: Colors.lightKhakiTwo,
  },
  texts: { flex: 1, gap: 2 },
  message: paragraph('medium', 'small', Colors.greyishBrownFour),
  link: { ...text('bold', 'small', Colors.greenBilling), textDecorationLine: 'underline' },
  remove: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  removeText: text('medium', 'small', Colors.warmGrey),
});
