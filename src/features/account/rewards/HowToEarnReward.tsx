/*
 * Shows up to two ways of getting reward money, each as a drawing beside a speech bubble that can
 * be pressed. HowToEarnReward picks the entries by their place in the body and leaves out those
 * without a title. Bubble draws either one, and its press reports an event and then opens another
 * screen. While the answer is on its way, a placeholder in the same card style holds the room.
 */
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { centredTexts } from '@/components/texts/centredTexts';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { RewardPageInfo } from '@/core/records/wallet';
import coin from '@/res/images/coin.webp';
import friends from '@/res/images/friends.webp';

interface HowToEarnRewardProps {
  /**
   * May still be undefined when loading is over; the card then has its rule but no rows.
   */
  earning: RewardPageInfo['reward_earning'];
  isLoading: boolean;
}

export function HowToEarnReward({ earning, isLoading }: HowToEarnRewardProps) {
  if (isLoading) return <Placeholder />;
  // The place decides the button and the target: the first entry leads to CashWallet, the second
  // to the referral screen. Entries after the second are ignored. With a single entry, refer is
  // undefined and its row is left out.
  const [recharge, refer] = earning?.body ?? [];
  return (
    <View style={styles.card}>
      <NoScaleText value={earning?.title} style={centredTexts.title} />
      <DashedRule />
      {recharge?.title ? (
        <View style={styles.row}>
          <Drawing source={coin} style={styles.picture} />
          <Bubble
            {...recharge}
            button="RECHARGE NOW"
            isPointingLeft
            onPress={() => {
              reportEvent('Recharge Now Click RW');
              navigate('CashWallet');
            }}
          />
        </View>
      ) : null}
      {refer?.title ? (
        <View style={styles.row}>
          <Bubble
            {...refer}
            button="REFER NOW"
            onPress={() => {
              reportEvent('Refer Now Click RW');
              navigate('Refer Your Neighbor');
            }}
          />
          <Drawing source={friends} style={styles.picture} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * One bone for the title and one for each bubble. With two gaps of 20 and 16 of padding above and
 * below, the card is 30 + 140 + 140 + 40 + 32 = 382 high.
 */
const Placeholder = () => (
  <View style={styles.card}>
    {[30, 140, 140].map((height, index) => (
      <SkeltonComponent key={index} height={height} style={styles.bone} />
    ))}
  </View>
);

interface BubbleProps {
  /**
   * Title and body arrive by spreading an entry. The other props are written after the spread, so
   * a field of the same name in the entry can't replace them.
   */
  title?: string;
  body?: string;
  button: string;
  /** Else to the right. */
  isPointingLeft?: boolean;
  onPress: () => void;
}

/** Says what the picture beside it would say. */
function Bubble({ title, body, button, isPointingLeft, onPress }: BubbleProps) {
  // The whole bubble takes the press; the button in it is a plain View without a handler. The
  // pointer comes first, so that the texts are painted over it.
  return (
    <Touchable onPress={onPress} style={styles.bubble}>
      <View style={[styles.pointer, isPointingLeft ? styles.left : styles.right]} />
      <NoScaleText value={title} style={styles.bubbleTitle} />
      <NoScaleText value={body} style={styles.bubbleText} />
      <View style={styles.button}>
        <NoScaleText value={button} style={styles.buttonText} />
      </View>
    </Touchable>
  );
}

/**
 * The pointer is a 14 square turned by 45 degrees. At -6 its centre lies 1 inside the bubble's
 * edge, and with half a diagonal of about 9.9 the tip sticks out by about 9.
 */
const styles = StyleSheet.create({
  card: { gap: 20, padding: 16, borderRadius: 16, backgroundColor: Colors.lightGolden },
  bone: { borderRadius: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  picture: { flex: 1, height: 96 },
  bubble: {
    width: '57%',
    alignItems: 'center',
    gap: 6,
    paddingVertical: 16,
    paddingHorizontal: 10,
    borderRadius: 20,
    backgroundColor: Colors.white,
  },
  pointer: {
    position: 'absolute',
    top: 60,
    width: 14,
    height: 14,
    transform: [{ rotate: '45deg' }],
    backgroundColor: Colors.white,
  },
  left: { left: -6 },
  right: { right: -6 },
  bubbleTitle: { ...text('bold', 'regular'), lineHeight: 18, textAlign: 'center' },
  bubbleText: { ...paragraph('regular', 'small', Colors.greyishBrownFive), textAlign: 'center' },
  button: {
    marginTop: 4,
    paddingHorizontal: 16,
    paddingVertical: 9,
    borderRadius: 18,
    backgroundColor: Colors.cadmiumGreen,
  },
  buttonText: text('bold', 'small', Colors.white),
});
