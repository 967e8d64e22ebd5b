// Covers the payment screen while the customer pays in a UPI app of the phone.
import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/CommonHeader';
import { NoScaleText } from '@/components/NoScaleText';
import { Overlay, showDialog } from '@/components/overlays';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';

/**
 * Covers the screen for as long as it is mounted. It checks nothing itself and has no timer: the
 * owner takes it away when the payment ends or the wait is given up.
 */
export function ICICIUpiComponent({ stopWaiting }: { stopWaiting: () => void }) {
  const navigation = useNavigation();
  // Both ways out, closing the overlay and the header's back button, lead through this question,
  // so a stray tap doesn't end the wait. YES calls the owner's function; NO has no handler, and
  // the waiting goes on.
  const ask = () =>
    showDialog({
      title: 'Confirmation',
      message: 'Are you sure you want to cancel the payment?',
      buttons: [{ text: 'YES', onPress: stopWaiting }, { text: 'NO' }],
      mustAnswer: true,
    });

  return (
    <Overlay label="Payment" placement="full" onClose={ask} staysOnOutsideTap>
      <View style={styles.screen}>
        <CommonHeader navigation={navigation} screenName="Payment" changeStyle backToMysub={ask} />
        <View style={styles.body}>
          <ActivityIndicator size="small" color={Colors.frogGreen} />
          <NoScaleText value="verifying order..." style={styles.text} />
        </View>
      </View>
    </Overlay>
  );
}

/**
 * The body takes all the height the header leaves, which centres the spinner in the rest.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontFamily: FontFamily.regular, fontSize: FontSize.regular, color: Colors.greyishBrownFive },
});
