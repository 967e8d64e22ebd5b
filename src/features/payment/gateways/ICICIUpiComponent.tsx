// Covers the payment screen while the customer pays in a UPI app of the phone.
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Dialog, Overlay } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';

export function ICICIUpiComponent({ stopWaiting }: { stopWaiting: () => void }) {
  const navigation = useNavigation();
  // Part of this page: it goes when the payment ends meanwhile.
  const [asksToCancel, setAsksToCancel] = useState(false);
  const ask = () => setAsksToCancel(true);

  return (
    <>
      <Overlay label="Payment" placement="full" onClose={ask} staysOnOutsideTap>
        <View style={styles.screen}>
          <CommonHeader navigation={navigation} screenName="Payment" changeStyle handleBackPress={ask} />
          <View style={styles.body}>
            <ActivityIndicator size="small" color={Colors.frogGreen} />
            <NoScaleText value="verifying order..." style={styles.text} />
          </View>
        </View>
      </Overlay>
      {asksToCancel && (
        <Overlay label="Confirmation">
          <Dialog
            title="Confirmation"
            message="Are you sure you want to cancel the payment?"
            buttons={[{ text: 'YES', onPress: stopWaiting }, { text: 'NO' }]}
            close={() => setAsksToCancel(false)}
          />
        </Overlay>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: text('regular', 'regular', Colors.greyishBrownFive),
});
