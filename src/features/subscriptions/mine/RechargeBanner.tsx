// The wallet won't cover the coming deliveries.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { RechargeStrip } from '@/core/records/subscription';
import { Gradient } from '@/platform/Gradient';
import { topUp } from '../shared/topUp';
import type { MyVisit } from './MyVisit';
import { refreshFromTop } from './refresh';

interface RechargeBannerProps {
  visit: MyVisit;
  info: NonNullable<RechargeStrip['recharge_info']>;
}

export function RechargeBanner({ visit, info }: RechargeBannerProps) {
  return (
    <View style={styles.band}>
      <Gradient colors={ORANGES} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      <NoScaleText value={info.recharge_txt} style={styles.text} />
      <Touchable onPress={() => rechargeClicked(visit, info.to_pay)} style={styles.button}>
        <NoScaleText value={info.recharge_btn_txt} style={styles.buttonText} />
      </Touchable>
    </View>
  );
}

function rechargeClicked(visit: MyVisit, amt?: number): void {
  if (visit.isPaying || refusesOffline(visit.store)) return;
  topUp(visit, amt, () => void refreshFromTop(visit));
}

const ORANGES = [Colors.limitedText, Colors.orange2] as const;
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginTop: 16,
    marginHorizontal: 16,
    padding: 12,
    borderRadius: 10,
    overflow: 'hidden',
  },
  text: { flex: 1, ...text('bold', 'regular', Colors.white), lineHeight: 19 },
  button: {
    minWidth: '34%',
    minHeight: 44,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  buttonText: text('bold', 'regular', Colors.limitedText),
});
