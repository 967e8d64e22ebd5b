// The reward that the order has earned.
import { StyleSheet, View } from 'react-native';
import { CloseButton } from '@/components/buttons/CloseButton';
import { Drawing } from '@/components/media/Drawing';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { RewardSchemeEligibility } from '@/core/records/referral';
import { Lottie } from '@/platform/Lottie';
import { Picture } from '@/platform/Picture';

/**
 * The modal has no state. It is open as long as OrderPlaced holds a reward, and closeClicked sets
 * that to null, which takes it off the screen.
 */
interface ReferEarnModalProps {
  data: RewardSchemeEligibility;
  closeClicked: () => void;
}

/**
 * Draws the reward over the full screen: the texts on top, then a framed coupon with banner, round
 * thumbnail and a footer for the expiry, and the terms below. The texts and picture names come
 * from data as the answer gave them; nothing is worked out here. Only the overlay's label has a
 * fallback, "Reward", for when congo_text is missing.
 */
export function ReferEarnModal({ data, closeClicked }: ReferEarnModalProps) {
  // Nothing is drawn for it until the animation is there, and the card doesn't wait. The confetti
  // comes before the button and the card, so it falls behind them; it plays once and lets touches
  // through, as it covers the whole overlay.
  const confetti = useAnimation('orderSuccessReferLottieJson');
  return (
    <Overlay label={data.congo_text ?? 'Reward'} placement="full">
      {confetti && (
        <View pointerEvents="none" style={StyleSheet.absoluteFill}>
          <Lottie source={confetti} loop={false} style={styles.confetti} />
        </View>
      )}
      <CloseButton onPress={closeClicked} />
      <View style={styles.card}>
        <NoScaleText value={data.congo_text} style={styles.heading} />
        <NoScaleText value={data.description} style={styles.description} />
        <NoScaleText value={data.saving_text} style={styles.grey} />
        <View style={styles.reward}>
          <Picture source={REFER_AND_EARN + data.banner_image} style={styles.banner} />
          <View style={styles.thumbnail}>
            <Drawing source={REFER_AND_EARN + data.thumbnail_image} style={styles.thumbnailPicture} />
          </View>
          <View style={styles.texts}>
            <NoScaleText value={data.name} style={styles.name} />
            <NoScaleText value={data.using_text} style={styles.small} />
            <NoScaleText value={data.scheme_text} style={styles.small} />
          </View>
          <View style={styles.footer}>
            <Drawing source={REFER_AND_EARN + data.expiry_image} style={styles.footerIcon} />
            <NoScaleText value={data.expiring_text} style={styles.footerText} />
          </View>
        </View>
        <NoScaleText value={data.reward_tnc} style={styles.terms} />
      </View>
    </Overlay>
  );
}

/**
 * The thumbnail's place depends on the banner's height. The banner ends at 75, and the circle runs
 * from 50 to 100, so its middle sits right on that edge. The texts start 33 below the banner, at
 * 108, which leaves 8 under the circle. A banner of another height needs a new top for the
 * thumbnail. The frame hides its overflow to round the banner's corners, and it stretches itself
 * because the card centres what it holds.
 */
const styles = StyleSheet.create({
  confetti: { width: '100%', height: '100%' },
  card: {
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 20,
    alignItems: 'center',
    backgroundColor: Colors.white,
  },
  heading: { ...text('bold', 'xLarge', Colors.cadmiumGreen), textAlign: 'center' },
  description: { marginTop: 8, ...text('bold', 'regular'), textAlign: 'center' },
  grey: { marginTop: 4, ...text('regular', 'regular', Colors.grey) },
  reward: {
    alignSelf: 'stretch',
    marginTop: 20,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: Colors.grey10,
    overflow: 'hidden',
  },
  banner: { width: '100%', height: 75 },
  thumbnail: {
    position: 'absolute',
    top: 50,
    left: 12,
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  thumbnailPicture: { width: 32, height: 32 },
  texts: { gap: 2, marginTop: 33, marginHorizontal: 12, marginBottom: 14 },
  name: text('medium', 'regular'),
  small: text('regular', 'small', Colors.grey),
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 34,
    paddingHorizontal: 12,
    borderTopWidth: 1,
    borderColor: Colors.grey10,
  },
  footerIcon: { width: 12, height: 12 },
  footerText: text('medium', 'xSmall'),
  terms: { marginTop: 16, ...text('regular', 'regular', Colors.greyishBrownFive), textAlign: 'center' },
});
