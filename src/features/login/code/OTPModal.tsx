// The page for the code that was sent: typed, pasted, or taken from the message.
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, type TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NetWorkLoggerModal } from '@/components/testers/NetWorkLoggerModal';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { NO_INTERNET } from '@/core/config/AppTexts';
import { IS_TEST_MODE_ON } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import type { LoginData } from '@/core/records/session';
import { useIsOffline } from '@/core/state/connection';
import { Icon } from '@/platform/Icon';
import { hideKeyboard } from '@/platform/keyboard';
import { isIos } from '@/platform/os';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { UtilityManager } from '@/platform/utilityManager';
import { stepStyles } from '../stepStyles';
import { LOGIN_TEXTS } from '../texts';
import { LimitNotice } from './LimitNotice';
import { OtpBoxes } from './OtpBoxes';
import { OTP_LENGTH } from './otpEntry';
import type { OtpKind } from './otpRequest';
import { belowButton, type Problem } from './problem';
import { ResendOptions } from './ResendOptions';

const MAX_SIGNUP_LIMIT_ERR = 5015;

interface OTPModalProps {
  data: NonNullable<LoginData['otp_text']>;
  devicePhnNo: string;
  /** Seconds until another code may be asked for. */
  timer: number;
  problem: Problem;
  /** False while a code is being checked. */
  canClickVerifyBtn: boolean;
  showWhatsappBtn: boolean;
  verifyOtp: (otp: string) => void;
  getOtp: (kind: OtpKind) => void;
  closeOTPModal: () => void;
}

export function OTPModal(props: OTPModalProps) {
  const { data, devicePhnNo, timer, problem, canClickVerifyBtn, verifyOtp, closeOTPModal } = props;
  const [otp, setOtp] = useState('');
  const [showLogs, setShowLogs] = useState(false);
  const field = useRef<TextInput>(null);
  const page = useRef<ScrollView>(null);
  const isComplete = otp.length === OTP_LENGTH;
  const isLimit = problem.code === MAX_SIGNUP_LIMIT_ERR;
  const below = belowButton(timer, problem);

  const submit = (code: string, type: 'Auto' | 'Manual') => {
    reportEvent('OTP Submit', { type });
    verifyOtp(code);
  };

  // The message is read while the first wait lasts. Each drawing asks anew, so that the last one gets the code.
  const isReading = useRef(!isIos);
  useEffect(() => {
    if (timer === 0) isReading.current = false;
    if (!isReading.current || isComplete) return;
    UtilityManager.getOTP((code) => {
      if (code.length !== OTP_LENGTH) return;
      isReading.current = false;
      setOtp(code);
      submit(code, 'Auto');
    });
  });

  // At the start, except on iOS, and when there is something to correct.
  const wantsKeyboard = canClickVerifyBtn && (!isIos || problem.text !== '');
  useEffect(() => {
    if (!wantsKeyboard) return;
    // The sheet for the number is only just letting go of it.
    const start = setTimeout(() => field.current?.focus(), 50);
    return () => clearTimeout(start);
  }, [wantsKeyboard]);

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Touchable
          accessibilityLabel="Close"
          testID="OTPModalCloseClicked"
          onPress={closeOTPModal}
          style={styles.side}
        >
          <Icon name="close" />
        </Touchable>
        <Touchable
          role="heading"
          disabled={!IS_TEST_MODE_ON}
          onPress={() => setShowLogs(true)}
          style={styles.heading}
        >
          <NoScaleText value={data.otp_header} numberOfLines={1} style={styles.title} />
        </Touchable>
        <View style={styles.side} />
      </View>

      <ScrollView
        ref={page}
        // On a low phone the ways to another code come below the edge of the keyboard.
        onContentSizeChange={() => page.current?.scrollToEnd()}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.body}
      >
        <NoScaleText value={`${data.otp_sent_msg ?? ''} “${devicePhnNo}”. `} style={styles.text} />
        <Touchable
          testID="NumberChangeClicked"
          onPress={() => {
            reportEvent('Choose Other Mobile');
            closeOTPModal();
          }}
          style={styles.change}
        >
          <NoScaleText value={LOGIN_TEXTS.change_txt} style={styles.link} />
        </Touchable>

        <OtpBoxes ref={field} otp={otp} setOtp={setOtp} />
        <NoScaleText {...saidAtOnce} value={isLimit ? '' : problem.text} style={styles.error} />

        <Touchable
          testID="VerifyOTPClicked"
          disabled={!isComplete}
          onPress={() => {
            hideKeyboard();
            submit(otp, 'Manual');
          }}
          style={[stepStyles.button, styles.verify, isComplete && canClickVerifyBtn && styles.ready]}
        >
          <NoScaleText
            value={LOGIN_TEXTS.verify_btntxt}
            testID="VerifyOtpText"
            style={stepStyles.buttonText}
          />
        </Touchable>
        {isIos && !problem.text && <OfflineLine />}

        {below === 'wait' && (
          <Text allowFontScaling={false} style={styles.text}>
            {data.otp_resend_msg} <Text style={styles.seconds}>{timer}</Text> {LOGIN_TEXTS.sec_txt}
          </Text>
        )}
        {below === 'resend' && <ResendOptions {...props} title={data.resend_txt} />}
        {isLimit && problem.text && <LimitNotice text={problem.text} />}
      </ScrollView>
      <NetWorkLoggerModal visible={showLogs} onClose={() => setShowLogs(false)} />
    </View>
  );
}

function OfflineLine() {
  return useIsOffline() ? <NoScaleText value={NO_INTERNET} style={styles.error} /> : null;
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', height: COMMON_HEADER_HEIGHT },
  side: { width: 56, height: 48, alignItems: 'center', justifyContent: 'center' },
  heading: { flex: 1, justifyContent: 'center' },
  title: { ...text('bold', 'large'), textAlign: 'center' },
  body: { paddingHorizontal: 24, paddingTop: 16, paddingBottom: 24 },
  text: { ...paragraph('regular', 'regular', Colors.greyishBrownFive), textAlign: 'center' },
  change: { alignSelf: 'center', height: 40, paddingHorizontal: 16, justifyContent: 'center' },
  link: text('bold', 'regular', Colors.frogGreen),
  error: {
    minHeight: 20,
    marginVertical: 8,
    ...paragraph('regular', 'regular', Colors.newRed),
    textAlign: 'center',
  },
  verify: { marginTop: 0, marginBottom: 20 },
  ready: { backgroundColor: Colors.frogGreen },
  seconds: { ...text('bold', 'regular'), textDecorationLine: 'underline' },
});
