import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { useNeededAnimation } from '@/core/look/fetchAnimations';
import { goBack, navigate } from '@/core/navigation';
import type { ReferHomeInfo } from '@/core/records/referral';
import { Icon } from '@/platform/Icon';
import { Lottie } from '@/platform/Lottie';
import { os } from '@/platform/os';
import { selectUser, useAppStore } from '@/store';

export function ReferHeader({ data }: { data: ReferHomeInfo | null }) {
  const store = useAppStore();
  // The only way to the earnings.
  const animation = useNeededAnimation('referalEarningLottie');
  const openEarnings = () => {
    reportEvent('Referral_Earnings_Click', {
      customer_id: selectUser(store.getState())?.user_context?.consumer_id,
      scheme_type: data?.scheme_type,
      platform: os,
    });
    navigate('ReferEarning');
  };
  return (
    <View style={styles.bar}>
      <Touchable accessibilityLabel="Back" onPress={goBack} style={styles.back}>
        <Icon name="back" size={24} color={Colors.white} />
      </Touchable>
      <View role="heading" aria-level={1} accessibilityLabel="Refer and earn" style={styles.title} />
      {data?.show_referral_earning && animation && (
        <Touchable accessibilityLabel="Your referral earnings" onPress={openEarnings}>
          <Lottie source={animation} style={styles.animation} />
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 56,
    paddingRight: 12,
    backgroundColor: Colors.cadmiumGreen,
  },
  back: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  // The head below says what the page is about; only a screen reader needs a name for it.
  title: { flex: 1, height: 1 },
  animation: { width: 152, height: 36 },
});
