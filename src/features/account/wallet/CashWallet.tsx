// What is in the customer's wallets, and the way to add money.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TriangleView } from '@/components/marks/TriangleView';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import type { WalletOffer } from '@/core/records/payment';
import { useWatched } from '@/core/state/watched';
import { CouponComponent, checkCode, dropCode, OfferSheets } from '@/features/payment/offers';
import { useAppStore } from '@/store';
import { AddMoneyComponent } from './AddMoneyComponent';
import { Balances } from './Balances';
import {
  applyCoupon,
  arrive,
  createCashWalletVisit,
  load,
  showBenefitModal,
  showModal,
} from './CashWalletVisit';
import { RechargeResult } from './RechargeResult';

/**
 * Joins the parts of the wallet page around one visit, which holds the balances, the offers and
 * the amount. The two loads fail separately, and the page keeps whatever part did arrive.
 */
export function CashWallet({ navigation, route: { params } }: ScreenProps<'CashWallet'>) {
  const store = useAppStore();
  // The initializer runs once, so the visit lives as long as the screen and survives renders and
  // changes of the params.
  const [visit] = useState(() => createCashWalletVisit(store));
  // Runs on each focus, so also on the way back from another screen. Without useCallback the
  // effect would be new on every render and would run again each time.
  useFocusEffect(useCallback(() => arrive(visit, params), [visit, params]));
  const now = useWatched(visit.state, (all) => all);
  const explain = useCallback(() => showBenefitModal(visit), [visit]);
  const chooseOffer = useCallback(
    (offer: WalletOffer, index: number) => applyCoupon(visit, offer, index),
    [visit],
  );
  const openCodeSheet = useCallback((isOpen: boolean) => showModal(visit, isOpen), [visit]);
  // A failure counts only if there are no coupons to show; those of an earlier load stay in use
  // when a later one fails.
  const hasNoOffers = now.offersFailed && !now.walletRechargeCoupons;
  const again = <TryAgain onPress={() => load(visit, params)} />;

  // If both parts failed, one retry takes the whole page instead of two standing in it; if one
  // did, the retry takes its place and the rest can still be used. The sheets and the recharge
  // result stand outside this choice, so they stay mounted when it changes. Taps are let through
  // while the keyboard is up, so that Add Money answers the first press.
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="My Wallet" changeStyle isShowIcon onClick={explain} />
      {now.infoFailed && hasNoOffers ? (
        again
      ) : (
        <ScrollView keyboardShouldPersistTaps="handled">
          <View style={styles.page}>
            {now.infoFailed ? again : <Balances key={params?.id} info={now.info} walletId={params?.id} />}
            <AddMoneyComponent visit={visit} />
            {hasNoOffers ? (
              again
            ) : (
              <CouponComponent
                couponData={now.walletRechargeCoupons}
                click={now.click}
                isChecking={now.isChecking}
                applyCoupon={chooseOffer}
                showModal={openCodeSheet}
              />
            )}
          </View>
          <View style={styles.edge}>
            <TriangleView edge="intoTop" />
          </View>
        </ScrollView>
      )}
      <OfferSheets
        visit={visit}
        onApply={() => void checkCode(visit)}
        onRemove={() => dropCode(visit)}
        showModal={openCodeSheet}
        onExplain={explain}
      />
      <RechargeResult onContinue={params?.isFromMembership ? () => navigation.popToTop() : undefined} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.paleGrey },
  page: { paddingTop: 16, backgroundColor: Colors.white },
  edge: { height: 32 },
});
