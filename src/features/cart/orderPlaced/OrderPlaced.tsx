// Right after an order: what was ordered and when it comes, and how it will be delivered.
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { useNoHastyTap } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { fetchOrderSuccessPrefData } from '@/core/api/cart';
import { orderSuccessReferPopUpApi } from '@/core/api/referral';
import { Colors } from '@/core/look/Colors';
import { goBack, type ScreenProps } from '@/core/navigation';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import type { OrderSuccessPreferences } from '@/core/records/order';
import type { RewardSchemeEligibility } from '@/core/records/referral';
import { createNewest } from '@/core/state/newest';
import {
  ActionCreators,
  selectAccessToken,
  selectCommonConstant,
  selectSlot,
  useAppSelector,
  useAppStore,
} from '@/store';
import { DeliveryPreferenceUpdateModal } from '../preferences';
import { OrderBanner } from './OrderBanner';
import { OrderConfirmed } from './OrderConfirmed';
import { ReferEarnModal } from './ReferEarnModal';

/**
 * An object rather than undefined, so the parts can read fields from rateData before the answer is
 * there.
 */
const NOTHING_YET: OrderSuccessPreferences = {};

/** The page is drawn in one go, when its details are there. It waits no longer than this for them. */
const PATIENCE = 500;

/**
 * Runs the page after an order. On mount it empties the cart, fetches the details and asks about a
 * reward. The body appears with the first usable answer or after PATIENCE, whichever is sooner: an
 * answer after 200 ms draws it at 200, one after 900 ms finds it drawn since 500 and fills it in.
 * The preferences sheet and the reward lie outside the isReady check, so a quick reward may open
 * above the bare header.
 */
export function OrderPlaced({ navigation, route }: ScreenProps<'RateUs'>) {
  // May be undefined, as each step down is optional. The page then still opens, without the list
  // of orders and without the question about a reward.
  const order = route.params?.data?.data;
  const store = useAppStore();
  const { orderStatusTxt } = useAppSelector(selectCommonConstant);
  const [isReady, setReady] = useState(false);
  const [rateData, setRateData] = useState(NOTHING_YET);
  const [showPrefLoader, setShowPrefLoader] = useState(false);
  const [editsPreferences, setEditsPreferences] = useState(false);
  const [reward, setReward] = useState<RewardSchemeEligibility | null>(null);
  // "Place Order" stood where the button is.
  useNoHastyTap(isReady);

  // Kept in state so that one and the same object sees each fetch of this screen. It also keeps
  // fetchOrderPrefData the same between renders; otherwise the effect that depends on it would run
  // again and clear the cart again.
  const [newest] = useState(createNewest);
  const fetchOrderPrefData = useCallback(async () => {
    const answer = await newest.of(fetchOrderSuccessPrefData(selectAccessToken(store.getState())));
    // Without an answer nothing is touched, not even the loader, which stays on for the fetch that
    // does bring one.
    if (!answer) return;
    // The loader ends on a failed answer too. The preferences shown before then simply stay.
    setShowPrefLoader(false);
    if (answer.success && answer.data) setRateData(answer.data);
    // Also reached when success is false, so a refusal doesn't hold the page back.
    setReady(true);
  }, [store, newest]);

  useEffect(() => {
    // Without an access token no details are fetched, and this timer alone brings the page up. If
    // the answer was faster, setting true again changes nothing.
    const timer = setTimeout(() => setReady(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    const accessToken = selectAccessToken(store.getState());
    // Stands before the check of the token, so the cart is emptied even when nothing can be
    // fetched.
    store.dispatch(ActionCreators.clearCart());
    if (!accessToken) return;
    fetchOrderPrefData();
    // Today's order goes first, and the next day's counts only if today's has no id. With both,
    // the reward is asked for once, for today's.
    const orderId = order?.t1_order?.order_id || order?.t2_order?.order_id;
    if (!orderId) return;
    orderSuccessReferPopUpApi({ accessToken, orderId }).then((answer) => {
      if (answer.success && answer.is_eligible_for_reward_scheme) setReward(answer);
    });
  }, [store, order, fetchOrderPrefData]);

  // Called by the sheet after a change. The loader goes on first and is taken off by the answer.
  function updatePreferenceData() {
    setShowPrefLoader(true);
    fetchOrderPrefData();
  }

  // The way out by the button. The store outlives this screen, so what belongs to the order is
  // dealt with here, before going back.
  function closeClicked() {
    const state = store.getState();
    const slotId = selectSlot(state)?.id;
    const accessToken = selectAccessToken(state);
    // Asks for the coupon data again with a cart value of 0, since the cart was emptied on
    // arrival. Without a slot this is skipped, and leaving works all the same.
    if (slotId) store.dispatch(ActionCreators.fetchAovCouponData({ accessToken, cartValue: 0, slotId }));
    store.dispatch(ActionCreators.clearHarvestigData());
    goBack();
  }

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={orderStatusTxt || 'Order status'}
        changeStyle
        hideBackBtn
      />
      {isReady && (
        <>
          <ScrollView showsVerticalScrollIndicator={false}>
            <OrderConfirmed
              order={order}
              rateData={rateData}
              showPrefLoader={showPrefLoader}
              showPrefClicked={() => setEditsPreferences(true)}
            />
            <OrderBanner rateData={rateData} nav={navigation} />
          </ScrollView>
          <View style={styles.bar}>
            <Button text={rateData.submit_button_text || 'Continue'} onPress={closeClicked} />
          </View>
        </>
      )}
      {editsPreferences && (
        <DeliveryPreferenceUpdateModal
          screenType={PREFERENCE_SCREEN.SuccessScreen}
          hidePreference={() => setEditsPreferences(false)}
          updatePreferenceData={updatePreferenceData}
        />
      )}
      {reward && <ReferEarnModal data={reward} closeClicked={() => setReward(null)} />}
    </View>
  );
}

/**
 * The bar lies over the scrolled page instead of below it. The room for it is the bottom margin of
 * OrderBanner's place, so a higher bar needs a larger margin there.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.backGroundTheme },
  bar: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderTopWidth: 1,
    borderColor: Colors.borderGrey,
    backgroundColor: Colors.white,
  },
});
