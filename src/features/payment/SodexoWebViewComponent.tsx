// A partner's payment page over the payment screen: the meal card's, and those that stand for other partners. Money may
// be on its way, so leaving takes a second word.
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Overlay } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { Colors } from '@/core/look/Colors';
import { isIos } from '@/platform/os';
import { WebPage } from '@/platform/WebPage';
import { selectCommonConstant, useAppSelector } from '@/store';
import { CancelConfirmationModal } from './CancelConfirmationModal';
import type { CheckoutPage } from './PaymentVisit';

export function SodexoWebViewComponent({ page }: { page: CheckoutPage }) {
  const navigation = useNavigation();
  const { askForPayCancel } = useAppSelector(selectCommonConstant);
  const [isLoading, setLoading] = useState(true);
  const [showPaymentCancelModal, setShowPaymentCancelModal] = useState(false);

  return (
    <>
      <Overlay label={page.title} placement="full">
        <View style={styles.screen}>
          <CommonHeader
            navigation={navigation}
            screenName={page.title}
            changeStyle
            backToMysub={() => (isIos ? page.onLeave() : setShowPaymentCancelModal(true))}
          />
          <WebPage
            address={page.address}
            label={page.title}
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
      {showPaymentCancelModal && (
        <CancelConfirmationModal
          message={askForPayCancel || 'Do you want to cancel this transaction?'}
          onYes={page.onLeave}
          onNo={() => setShowPaymentCancelModal(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  spinner: { position: 'absolute', inset: 0 },
});
