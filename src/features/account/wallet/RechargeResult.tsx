// Money has been added. Both the wallet and a bought membership lead here, so the result is read from the store, and
// stays there until the customer has seen it.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Touchable } from '@/components/buttons/Touchable';
import { Celebration } from '@/components/media/Celebration';
import { Drawing } from '@/components/media/Drawing';
import { YoutubeModal } from '@/components/media/YoutubeModal';
import { Overlay } from '@/components/overlays';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { REWARD_BALANCE_LOW_ASPECT_RATIO } from '@/core/look/sizes';
import { Gradient } from '@/platform/Gradient';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';
import face from '@/res/images/face_popper.webp';
import { ActionCreators, useAppSelector, useAppStore } from '@/store';

/**
 * Shows nothing until the store holds a successful result, then either the overlay or its film.
 * The hooks stand above the early return because React needs them called in the same order at each
 * render. Only "Continue" calls onContinue; the end of the film just clears the result.
 */
export function RechargeResult({ onContinue }: { onContinue?: () => void }) {
  const store = useAppStore();
  const result = useAppSelector(({ checkoutReducer }) => checkoutReducer.walletRes);
  const [isPlaying, setPlaying] = useState(false);
  if (!result?.success) return null;

  // The film's button depends on the thumbnail alone, so video_link gets an empty default: the
  // player is then handed a string even when the result came without a link.
  const { message, thumbnail, video_link = '' } = result;
  // No copy of the result is kept here, so what is drawn follows walletRes in the store.
  const forget = () => store.dispatch(ActionCreators.clearWalletResponse());
  // The film takes the place of the whole overlay. The result has to stay in the store while it
  // plays: without it the check above would return null and take the film away.
  if (isPlaying) {
    const endFilm = () => {
      // The flag lives in this component, not in the store. Left true, it would make the next
      // successful result open as a film at once, without its message.
      setPlaying(false);
      forget();
    };
    return <YoutubeModal videoId={video_link} playVideo={endFilm} />;
  }
  return (
    <Overlay label="Recharge successful">
      <View style={styles.sign}>
        <Icon name="checkFilled" size={84} color={Colors.frogGreen} />
      </View>
      <View style={styles.card}>
        <Gradient colors={[Colors.lightgreen5, Colors.white]} style={styles.head}>
          <Drawing source={face} style={styles.face} />
          <Celebration duration={1800} height={150} />
        </Gradient>
        <NoScaleText value="Recharge successful" style={styles.title} />
        <NoScaleText value={message} style={[centredTexts.text, styles.message]} />
        {thumbnail ? (
          <Touchable
            accessibilityLabel="Play the film"
            onPress={() => {
              // Reported at the tap, before the player is drawn, so it counts films that were
              // started, not films seen to the end.
              reportEvent('Reward Wallet Video Play', { screen: 'Cash Wallet' });
              setPlaying(true);
            }}
            style={styles.film}
          >
            <Picture source={REFER_AND_EARN_URL + thumbnail} style={StyleSheet.absoluteFill} />
          </Touchable>
        ) : null}
        <Button
          outlined
          text="Continue"
          onPress={() => {
            // The result is cleared before the caller goes on, so what onContinue opens doesn't
            // begin with this one still in the store. Without onContinue, the button does no more
            // than clear it.
            forget();
            onContinue?.();
          }}
          style={styles.button}
        />
      </View>
    </Overlay>
  );
}

/**
 * The sign's radius of 42 is half of the icon's 84, which makes its white ground a circle. The
 * card hides its overflow so that the gradient at its head is cut to the rounded corners.
 */
const styles = StyleSheet.create({
  sign: {
    alignSelf: 'center',
    marginBottom: 16,
    borderRadius: 42,
    backgroundColor: Colors.white,
  },
  card: { borderRadius: 20, backgroundColor: Colors.white, overflow: 'hidden' },
  head: {
    width: '100%',
    aspectRatio: REWARD_BALANCE_LOW_ASPECT_RATIO,
    alignItems: 'center',
    justifyContent: 'center',
  },
  face: { width: 96, height: 96 },
  title: { ...text('bold', 'xLarge'), textAlign: 'center' },
  message: { marginTop: 8, marginHorizontal: 20 },
  film: { height: 165, marginTop: 16, marginHorizontal: 16, borderRadius: 12, overflow: 'hidden' },
  button: { margin: 16 },
});
