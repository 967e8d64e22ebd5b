// What a neighbour brings: money for the first order, and for some days more for a recharge.
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { ReferralScheme } from '@/core/records/referral';

export function DefaultTypeConditions({ scheme }: { scheme: ReferralScheme }) {
  const {
    rupee_symbol = '',
    days_left = 0,
    first_order_reward_amount = '',
    recharge_reward_amount = 0,
  } = scheme;
  const hasTime = days_left > 0;
  return (
    <View style={styles.conditions}>
      <Reward
        sum={`${rupee_symbol}${first_order_reward_amount}`}
        text={scheme.first_order_reward_amount_text}
      />
      {hasTime && (
        <>
          <Drawing source={REFER_AND_EARN_URL + scheme.plus_img} style={styles.plus} />
          <Reward
            sum={`${rupee_symbol}${recharge_reward_amount}`}
            text={scheme.recharge_reward_amount_text}
          />
        </>
      )}
      <View style={styles.limit}>
        <Drawing source={REFER_AND_EARN_URL + scheme.user_img} style={styles.friends} />
        <NoScaleText value={scheme.ref_allowed_text} style={styles.limitText} />
      </View>
      {hasTime && <DaysLeft scheme={scheme} days={days_left} />}
    </View>
  );
}

function Reward({ sum, text }: { sum: string; text?: string }) {
  return (
    <View style={styles.row}>
      <NoScaleText numberOfLines={1} value={sum} style={styles.sum} />
      <NoScaleText value={text} style={styles.text} />
    </View>
  );
}

function DaysLeft({ scheme, days }: { scheme: ReferralScheme; days: number }) {
  return (
    <>
      <DashedRule style={styles.rule} />
      <View style={styles.row}>
        <View style={styles.time}>
          <NoScaleText value={scheme.ref_time_text} style={styles.timeText} />
          <NoScaleText value={scheme.ref_time_text1} style={styles.small} />
        </View>
        <View accessible accessibilityLabel={`${days} ${scheme.days ?? ''}`}>
          <View style={styles.digits}>
            {[Math.floor(days / 10), days % 10].map((digit, index) => (
              <NoScaleText key={index} value={digit} style={styles.digit} />
            ))}
          </View>
          <NoScaleText value={scheme.days} style={[styles.small, styles.centred]} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  conditions: {
    marginTop: 18,
    padding: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  sum: { width: 90, ...text('bold', 32, Colors.cadmiumGreen), lineHeight: 38 },
  text: { flex: 1, ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 17 },
  plus: { width: 24, height: 24, marginVertical: 10, marginLeft: 18 },
  limit: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginTop: 16,
    padding: 10,
    borderRadius: 10,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.apple,
    backgroundColor: Colors.greenBackGround,
  },
  friends: { width: 48, height: 24 },
  limitText: { flex: 1, ...paragraph('medium', 'small') },
  rule: { marginVertical: 16 },
  time: { flex: 1, gap: 2 },
  timeText: { ...text('bold', 'regular'), lineHeight: 18 },
  small: paragraph('regular', 'small', Colors.greyBlack),
  centred: { marginTop: 4, textAlign: 'center' },
  digits: { flexDirection: 'row', gap: 4 },
  digit: {
    minWidth: 34,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 6,
    overflow: 'hidden',
    textAlign: 'center',
    ...text('bold', 'xLarge', Colors.white),
    lineHeight: 24,
    backgroundColor: Colors.cadmiumGreen,
  },
});
