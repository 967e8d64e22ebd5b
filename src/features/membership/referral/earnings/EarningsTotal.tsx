import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ActiveEarningsInfo } from '@/core/records/referral';

/** Everything that neighbours have ever brought. */
export function EarningsTotal({ info }: { info: ActiveEarningsInfo }) {
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <NoScaleText numberOfLines={1} value={info.lifetime_earning} style={styles.total} />
        <DashedRule color={Colors.white} style={styles.rule} />
        <NoScaleText value={info.earning_text} style={styles.text} />
      </View>
      <Drawing source={REFER_AND_EARN + info.earning_image} style={styles.picture} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 18,
    paddingLeft: 18,
    paddingRight: 6,
    borderRadius: 16,
    backgroundColor: Colors.cadmiumGreen,
  },
  words: { flex: 1, paddingVertical: 14 },
  total: { ...text('bold', 34, Colors.white), lineHeight: 42 },
  rule: { width: '60%', marginVertical: 6 },
  text: { ...text('bold', 'regular', Colors.white), lineHeight: 18 },
  picture: { width: 125, height: 120 },
});
