// A few seconds of joy. It goes by itself.
import { StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { useAnimation } from '@/core/look/animations';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Lottie } from '@/platform/Lottie';

const TEXT = 'Membership Activated Successfully !!';

export function MembershipSuccessModal() {
  const tick = useAnimation('lumenoSuccessTickLottie');
  const confetti = useAnimation('lumenoSuccessLottie');
  return (
    <Overlay label={TEXT}>
      <View style={styles.card}>
        {confetti && (
          <View pointerEvents="none" style={styles.confetti}>
            <Lottie source={confetti} style={styles.fill} />
          </View>
        )}
        <View style={styles.tick}>{tick && <Lottie source={tick} style={styles.fill} />}</View>
        <NoScaleText value={TEXT} style={styles.text} />
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  card: {
    height: 220,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  confetti: { position: 'absolute', top: -140, left: -16, right: -16, height: 500 },
  fill: { width: '100%', height: '100%' },
  tick: { width: 100, height: 100 },
  text: { textAlign: 'center', ...text('bold', 'xLarge'), lineHeight: 27 },
});
