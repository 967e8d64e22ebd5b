// The ways to get another code.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { LOGIN_TEXTS } from '../texts';
import { OtpKind } from './otpRequest';

const WAYS = [
  { kind: OtpKind.SMS, icon: 'message', text: LOGIN_TEXTS.sms_txt, testID: 'GetOTPBySMSClicked' },
  { kind: OtpKind.CALL, icon: 'phone', text: LOGIN_TEXTS.phone_txt, testID: 'GetOTPByCallClicked' },
  {
    kind: OtpKind.WHATSAPP,
    icon: 'whatsapp',
    text: LOGIN_TEXTS.whatsapp_txt,
    testID: 'GetOTPByWhatsappClicked',
  },
] as const;

interface ResendOptionsProps {
  title?: string;
  showWhatsappBtn: boolean;
  getOtp: (kind: OtpKind) => void;
}

export function ResendOptions({ title, showWhatsappBtn, getOtp }: ResendOptionsProps) {
  const ways = WAYS.filter(({ kind }) => kind !== OtpKind.WHATSAPP || showWhatsappBtn);
  return (
    <View>
      <NoScaleText value={title} style={styles.title} />
      <View style={styles.ways}>
        {ways.map(({ kind, icon, text, testID }) => (
          <Touchable
            key={text}
            testID={testID}
            onPress={() => {
              reportEvent('Retry OTP', { type: text });
              getOtp(kind);
            }}
            style={styles.way}
          >
            <Icon name={icon} size={20} color={Colors.frogGreen} />
            <NoScaleText value={text} style={styles.text} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { ...text('regular', 'regular', Colors.greyishBrownFive), textAlign: 'center' },
  ways: { flexDirection: 'row', justifyContent: 'center', gap: 8, marginTop: 4 },
  way: { flexDirection: 'row', alignItems: 'center', gap: 6, height: 48, paddingHorizontal: 12 },
  text: text('bold', 'regular', Colors.frogGreen),
});
