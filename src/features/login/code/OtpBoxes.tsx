// One real field under four drawn boxes, so that pasting and the keyboard's own suggestion fill all of them.
import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, View } from 'react-native';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { OTP_LENGTH, otpAfter } from './otpEntry';

interface OtpBoxesProps {
  ref: Ref<TextInput>;
  otp: string;
  setOtp: (otp: string) => void;
}

export function OtpBoxes({ ref, otp, setOtp }: OtpBoxesProps) {
  const [inputFocus, setInputFocus] = useState(false);

  return (
    <View testID="OTPBoxValue" style={styles.row}>
      {Array.from({ length: OTP_LENGTH }, (_, box) => (
        <View
          key={box}
          aria-hidden
          testID={`OTPBox${box}`}
          style={[styles.box, (otp[box] || (box === 0 && inputFocus)) && styles.active]}
        >
          <NoScaleText value={otp[box]} testID="OTPBoxValueLabel" style={styles.digit} />
        </View>
      ))}
      <TextInput
        ref={ref}
        accessibilityLabel="OTP"
        testID="OTPBoxTextInputValue"
        value={otp}
        onFocus={() => setInputFocus(true)}
        onBlur={() => setInputFocus(false)}
        onChangeText={(text) => setOtp(otpAfter(text, otp))}
        inputMode="numeric"
        autoComplete="one-time-code"
        caretHidden
        allowFontScaling={false}
        style={styles.field}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'center', gap: 14 },
  box: {
    width: 56,
    height: 56,
    borderWidth: 1,
    borderRadius: 12,
    borderColor: Colors.veryLightBlack,
    alignItems: 'center',
    justifyContent: 'center',
  },
  active: { borderColor: Colors.frogGreen },
  digit: text('bold', 'xxLarge'),
  // The browser colours a field that it has filled in by itself.
  field: { position: 'absolute', inset: 0, opacity: 0.02, fontSize: FontSize.medium, color: 'transparent' },
});
