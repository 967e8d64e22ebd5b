// A partner's payment page over the payment screen: the meal card's, and those that stand for other partners. Money may
// be on its way, so leaving takes a second word.
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { Overlay } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { isIos } from '@/platform/os';
import { WebPage } from '@/platform/WebPage';
import { selectCommonConstant, useAppSelector } from '@/store';
import type { CheckoutPage } from '../visit/PaymentVisit';

export function PartnerPage({ page }: { page: CheckoutPage }) {
  const navigation = useNavigation();
  const { askForPayCancel } = useAppSelector(selectCommonConstant);
  const [isLoading, setLoading] = useState(true);
  const [asksToCancel, setAsksToCancel] = useState(false);

  return (
    <>
      <Overlay label={page.title} placement="full">
        <View style={styles.screen}>
          <CommonHeader
            navigation={navigation}
            screenName={page.title}
            changeStyle
            handleBackPress={() => (isIos ? page.onLeave() : setAsksToCancel(true))}
          />
          <WebPage
            address={page.address}
            label={page.title}
            isAnonymous
            onAddress={page.onAddress}
            onLoading={setLoading}
            onError={page.onError}
          />
          {isLoading && (
            <ActivityIndicator
              accessibilityLabel="Loading"
              size="large"
              color={Colors.frogGreen}
              style={styles.spinner}
              pointerEvents="none"
            />
          )}
        </View>
      </Overlay>
      {asksToCancel && (
        <CancelConfirmation
          message={askForPayCancel || 'Do you want to cancel this transaction?'}
          onYes={page.onLeave}
          onNo={() => setAsksToCancel(false)}
        />
      )}
    </>
  );
}

interface CancelConfirmationProps {
  message: string;
  onYes: () => void;
  onNo: () => void;
}

function CancelConfirmation({ message, onYes, onNo }: CancelConfirmationProps) {
  return (
    <Overlay label={message}>
      <View style={styles.box}>
        <NoScaleText value={message} testID="PaymentModalPopupTitleLabel" style={styles.question} />
        <View style={styles.buttons}>
          <Button outlined text="Yes" onPress={onYes} style={styles.button} />
          <Button outlined text="No" onPress={onNo} style={styles.button} />
        </View>
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  spinner: { position: 'absolute', inset: 0 },
  box: { padding: 24, borderRadius: 20, backgroundColor: Colors.white },
  question: { ...paragraph('medium', 'medium'), textAlign: 'center' },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 24 },
  button: { flex: 1 },
});
