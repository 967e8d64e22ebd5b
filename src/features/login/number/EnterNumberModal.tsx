// The sheet to type the number in.
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { useIsKeyboardUp } from '@/components/fields/useIsKeyboardUp';
import { Sheet } from '@/components/overlays';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { LoginData } from '@/core/records/session';
import { isIos } from '@/platform/os';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { OtpKind } from '../code/otpRequest';
import { stepStyles } from '../stepStyles';
import { LOGIN_TEXTS } from '../texts';
import { isWholeNumber } from './phoneNumber';

interface EnterNumberModalProps {
  data: LoginData | null;
  phoneNum: string;
  mobilevalidate: (text: string) => void;
  getOtp: (kind: OtpKind) => void;
  hideEnterNumberVisible: () => void;
  errMsg: string;
}

export function EnterNumberModal(props: EnterNumberModalProps) {
  const { data, phoneNum, mobilevalidate, getOtp, hideEnterNumberVisible, errMsg } = props;
  const [showConfigError, setShowConfigError] = useState(false);
  const keyboardShown = useIsKeyboardUp();
  const field = useRef<TextInput>(null);
  const isReady = isWholeNumber(phoneNum);

  // Once the sheet is at rest; whatever is tapped in it, the keyboard comes back.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), 500);
    return () => clearTimeout(timer);
  });

  const submit = () => {
    setShowConfigError(!data);
    if (!data) return;
    reportEvent('Mobile Number Submit', { autoFilled: 0 });
    if (isReady) getOtp(OtpKind.SMS);
  };

  return (
    <Sheet
      label={LOGIN_TEXTS.login_txt}
      onClose={hideEnterNumberVisible}
      outsideTestID="HideNumberInputClicked"
      style={styles.sheet}
    >
      <NoScaleText role="heading" value={LOGIN_TEXTS.login_txt} style={stepStyles.title} />
      <View style={[stepStyles.row, isReady && styles.readyRow]}>
        <NoScaleText value={LOGIN_TEXTS.prefix_code} style={stepStyles.prefix} />
        <View style={stepStyles.separator} />
        <PlainField
          ref={field}
          value={phoneNum}
          onChangeText={mobilevalidate}
          onSubmitEditing={submit}
          submitBehavior="submit"
          label={LOGIN_TEXTS.phone_no_text}
          placeholder={LOGIN_TEXTS.phone_no_text}
          inputMode="numeric"
          autoComplete="tel-national"
          style={[styles.field, phoneNum !== '' && styles.digits]}
        />
      </View>
      {showConfigError && <NoScaleText {...saidAtOnce} value={errMsg} style={styles.error} />}
      <Touchable
        testID="GetOTPBySMSClicked"
        onPress={submit}
        style={[
          stepStyles.button,
          styles.button,
          isReady && stepStyles.ready,
          !keyboardShown && !isIos && styles.raised,
        ]}
      >
        <NoScaleText value={LOGIN_TEXTS.get_otp_btn} style={stepStyles.buttonText} />
      </Touchable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: 20, paddingTop: 24 },
  readyRow: { borderColor: Colors.midgreen },
  field: text('medium', 'medium'),
  digits: { letterSpacing: 1 },
  error: { marginTop: 6, ...text('regular', 'small', Colors.newRed) },
  button: { marginBottom: 16 },
  raised: { marginBottom: 80 },
});
