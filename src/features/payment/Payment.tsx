// Adds money to the cash wallet, from which everything is paid.
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import type { InstalledUpiApp, PaymentOption, WalletOffer } from '@/core/records/payment';
import { useWatched } from '@/core/state/watched';
import { clearPictures } from '@/platform/pictures';
import { useAppStore } from '@/store';
import { AmountSection } from './AmountSection';
import { ICICIUpiComponent } from './gateways/ICICIUpiComponent';
import { PartnerPage } from './gateways/PartnerPage';
import { CouponComponent, OfferSheets, toggleBenefits } from './offers';
import { OptionsPlaceholder, PaymentOptionsFlatlist } from './options/PaymentOptionsFlatlist';
import { PaymentCallBackModal } from './PaymentCallBackModal';
import { applyCoupon, confirmClicked, getCouponData, onRemovePress, showModal } from './visit/coupons';
import { paymentMethodRanking } from './visit/options';
import { createPaymentVisit, type PaymentVisit } from './visit/PaymentVisit';
import { hasPaidBefore, paymentAction, unlock } from './visit/recharge';

export function Payment({ navigation, route }: ScreenProps<'Payment'>) {
  const store = useAppStore();
  const [visit] = useState(() => createPaymentVisit(store, navigation, route.params));
  useEffect(() => start(visit), [visit]);
  const { params } = visit;
  const now = useWatched(visit.state, (all) => all);
  const page = useRef<ScrollView>(null);
  const action = useCallback(
    (option: PaymentOption, app?: InstalledUpiApp) => void paymentAction(visit, option, app),
    [visit],
  );
  const chooseOffer = useCallback(
    (offer: WalletOffer, index: number) => applyCoupon(visit, offer, index),
    [visit],
  );
  const openCodeSheet = useCallback((isOpen: boolean) => showModal(visit, isOpen), [visit]);
  const scrollToBottom = useCallback(() => page.current?.scrollToEnd({ animated: true }), []);
  const amount = <AmountSection visit={visit} />;

  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Payments" changeStyle />
      {!params.isFromMembership && amount}
      <ScrollView ref={page} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.page}>
        {params.isFromMembership && amount}
        {!params.isOfferApplied && (
          <View style={styles.offers}>
            <CouponComponent
              couponData={now.walletRechargeCoupons}
              click={now.click}
              isChecking={now.isChecking}
              applyCoupon={chooseOffer}
              showModal={openCodeSheet}
            />
          </View>
        )}
        <NoScaleText value="Payment option" style={styles.heading} />
        {now.optionsFailed ? (
          <TryAgain onPress={() => paymentMethodRanking(visit)} />
        ) : now.paymentRanking ? (
          <PaymentOptionsFlatlist
            data={now.paymentRanking}
            upiAppIcon={now.upiAppIcon}
            appsOnPhone={now.appsOnPhone}
            paymentOptionClicked={now.paymentOptionClicked}
            tapped={now.tapped}
            action={action}
            scrollToBottom={scrollToBottom}
          />
        ) : (
          <OptionsPlaceholder />
        )}
      </ScrollView>
      <OfferSheets
        visit={visit}
        onApply={() => void confirmClicked(visit)}
        onRemove={() => onRemovePress(visit)}
        showModal={openCodeSheet}
        onExplain={() => toggleBenefits(visit)}
      />
      {now.stopWaiting && <ICICIUpiComponent stopWaiting={now.stopWaiting} />}
      {now.page && <PartnerPage page={now.page} />}
      {now.result && <PaymentCallBackModal {...now.result} closeModal={() => unlock(visit)} />}
    </View>
  );
}

function start(visit: PaymentVisit): () => void {
  const { isFromMembership, membership_data } = visit.params;
  if (isFromMembership) reportEvent('Payment_Screen_View', { membership_plan: membership_data?.plan_name });
  reportEvent('Payment Screen View');
  paymentMethodRanking(visit);
  void getCouponData(visit);
  // The opener may promise an offer that nobody has asked the service about.
  if (!visit.state.now.walletCoupon) void confirmClicked(visit);
  hasPaidBefore(visit);
  clearPictures();
  return () => {
    visit.isOver = true;
  };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  page: { flexGrow: 1, paddingHorizontal: 16, paddingBottom: 32 },
  // From edge to edge.
  offers: { marginHorizontal: -16 },
  heading: { marginTop: 24, marginBottom: 12, ...text('bold', 'medium') },
});
