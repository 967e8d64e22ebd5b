// Marks what was earned by referring neighbours.
import { StyleSheet, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

export function ReferralEarningsTag() {
  return (
    <View style={styles.tag}>
      <View style={styles.pointer} />
      <NoScaleText value="Referral Earnings" style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  tag: {
    width: 96,
    height: 18,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: 3,
    backgroundColor: Colors.cadmiumGreen,
  },
  pointer: {
    position: 'absolute',
    left: -5,
    width: 9,
    height: 9,
    backgroundColor: Colors.white,
    transform: [{ rotate: '45deg' }],
  },
  text: text('medium', 'xxSmall', Colors.white),
});
