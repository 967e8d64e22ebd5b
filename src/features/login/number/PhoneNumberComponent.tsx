// The way in: looks like the field for the number, and opens it.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { LoginData } from '@/core/records/session';
import { isIos } from '@/platform/os';
import { stepStyles } from '../stepStyles';
import { LOGIN_TEXTS } from '../texts';

interface PhoneNumberComponentProps {
  data: LoginData | null;
  /** Asks the phone first. */
  getMobileNumber: () => void;
  enterNumber: () => void;
  noLoginDataMSg: () => void;
}

export function PhoneNumberComponent(props: PhoneNumberComponentProps) {
  const { data, getMobileNumber, enterNumber, noLoginDataMSg } = props;
  const open = isIos ? enterNumber : getMobileNumber;
  return (
    <View>
      <NoScaleText role="heading" value={data?.login_txt || LOGIN_TEXTS.login_txt} style={stepStyles.title} />
      <Touchable
        testID="PhoneNumberComponentClicked"
        onPress={data ? open : noLoginDataMSg}
        style={stepStyles.row}
      >
        <NoScaleText value={LOGIN_TEXTS.prefix_code} style={stepStyles.prefix} />
        <View style={stepStyles.separator} />
        <NoScaleText value={LOGIN_TEXTS.phone_no_text} style={styles.hint} />
      </Touchable>
      <View style={stepStyles.button}>
        <NoScaleText value={LOGIN_TEXTS.get_otp_btn} style={stepStyles.buttonText} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  hint: text('regular', 'medium', Colors.grey),
});
