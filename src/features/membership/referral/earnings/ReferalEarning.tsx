// What the customer's neighbours have brought, and until when it can be used.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { GhostLoader } from '@/components/pages/GhostLoader';
import { asData, useAskedOnce } from '@/components/pages/useAskedOnce';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { activeReferListApi, nextOrderReferListApi } from '@/core/api/referral';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate, type ScreenProps } from '@/core/navigation';
import { type ActiveEarning, type NextOrderEarningsInfo, Scheme_Type } from '@/core/records/referral';
import { createNewest } from '@/core/state/newest';
import { os } from '@/platform/os';
import { selectAccessToken, selectUser, useAppStore } from '@/store';
import { type Invitation, invite } from '../invite';
import { EarningCard } from './EarningCard';
import { EarningsTotal } from './EarningsTotal';
import { NextOrder } from './NextOrder';
import { NoEarning } from './NoEarning';
import { ReferalEarningModal } from './ReferalEarningModal';

/**
 * Two answers feed this page, one after the other: the active earnings first, then, only if there
 * are some, what they bring on the next order. Each part of the page waits for its own answer
 * behind a placeholder.
 */
export function ReferalEarning({ navigation }: ScreenProps<'ReferEarning'>) {
  const store = useAppStore();
  // Undefined means that there is no answer yet; the page draws placeholders for as long as that
  // lasts.
  const active = useAskedOnce(asData(activeReferListApi));
  /** Null: there is nothing to tell about the next order. */
  const [nextOrder, setNextOrder] = useState<NextOrderEarningsInfo | null>();
  // The earning whose expiry is being shown. It is also the switch of the sheet: set, the sheet is
  // open; undefined, it is closed.
  const [expiring, setExpiring] = useState<ActiveEarning>();

  // The list is empty both before the answer and when nothing was earned, so hasEarned alone can't
  // tell the two apart; isEmpty below does.
  const list = active?.active_earning_list ?? [];
  const hasEarned = list.length > 0;

  // It depends on the boolean and not on the list, so a new list that still has entries doesn't
  // ask again. Without earnings nothing is asked and nextOrder stays undefined.
  useEffect(() => {
    if (!hasEarned) return;
    const newest = createNewest();
    // A successful answer is kept, an unsuccessful one becomes null, which takes the placeholder
    // away and draws no box. A falsy answer leaves the state as it was.
    newest.of(nextOrderReferListApi(selectAccessToken(store.getState()))).then((answer) => {
      if (answer) setNextOrder(answer.success ? answer : null);
    });
    // React calls this when the page goes away or before the effect runs again.
    return newest.drop;
  }, [store, hasEarned]);

  // The next order's answer wins once it names a scheme; until then, and on the empty page, the
  // first answer decides.
  const schemeType = nextOrder?.consumer_scheme_type ?? active?.consumer_scheme_type;
  // The user is read from the store at the moment of the tap, not when the page was drawn; without
  // a user, customer_id is undefined.
  const report = (eventName: string) => {
    const customer_id = selectUser(store.getState())?.user_context?.consumer_id;
    reportEvent(eventName, { customer_id, scheme_type: schemeType, platform: os });
  };

  /** Whoever earns products chooses one first. */
  const referAndEarnMoreCLicked = (source: Invitation = {}) => {
    // Reported ahead of the branch, so both ways out of this handler are counted.
    report('Refer_Now_CTA_Earnings_Page');
    // The sharing isn't awaited; void drops its promise so that the handler returns nothing. Taps
    // during a running invitation are ignored by invite itself.
    if (schemeType !== Scheme_Type.PRODUCT_TYPE) return void invite(source);
    // The stack is first cut back to its first page, so that the earnings page isn't left
    // underneath the one opened next.
    navigation.popToTop();
    navigate('Refer Your Neighbor');
  };

  const orderNowClicked = () => {
    report('Order_Now_CTA_Earnings_Page');
    navigate('Home');
  };

  // Keeps the whole earning, since the sheet draws from it and asks for nothing itself.
  const notificationIconClicked = (earning: ActiveEarning) => {
    report('Info_button_referral_expiry');
    setExpiring(earning);
  };

  // True only once the answer is there and holds no earnings: no answer gives false, an empty list
  // true, one earning false. TypeScript carries the check along in this constant, which is why
  // active.no_earning needs no question mark below.
  const isEmpty = active !== undefined && !hasEarned;
  // The keys of the cards join id and position, so two earnings with the id 7 still differ as "7
  // 0" and "7 1". The bar with the button stands after the scrolling part, not in it, and so stays
  // in view.
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Your Referral Earnings" />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {active ? <EarningsTotal info={active} /> : <GhostLoader height={100} />}
        {!active && (
          <>
            <GhostLoader height={137} />
            <GhostLoader height={137} />
          </>
        )}
        {hasEarned && (
          <View style={styles.box}>
            <NoScaleText value={active?.active_earning_text} style={styles.heading} />
            {list.map((earning, index) => (
              <EarningCard
                key={`${earning.id} ${index}`}
                earning={earning}
                notificationIconClicked={() => notificationIconClicked(earning)}
              />
            ))}
          </View>
        )}
        {!isEmpty && nextOrder === undefined && <GhostLoader height={400} />}
        {nextOrder && (
          <View style={styles.box}>
            <NoScaleText value={nextOrder.next_order_text} style={styles.heading} />
            <NextOrder info={nextOrder} orderNow={orderNowClicked} referMore={referAndEarnMoreCLicked} />
          </View>
        )}
        {isEmpty && <NoEarning info={active.no_earning} />}
      </ScrollView>
      {isEmpty && (
        <View style={styles.bar}>
          <Button
            testID="referNowTouchablelabel"
            text="Refer Now"
            onPress={() => referAndEarnMoreCLicked(active.no_earning)}
          />
        </View>
      )}
      {expiring && <ReferalEarningModal data={expiring} crossClick={() => setExpiring(undefined)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { paddingHorizontal: 14, paddingBottom: 70 },
  box: { marginTop: 18, padding: 14, gap: 12, borderRadius: 16, backgroundColor: Colors.greenBackGround },
  heading: { ...text('bold', 'medium'), lineHeight: 20 },
  bar: { padding: 12, borderTopWidth: 1, borderColor: Colors.whiteSeven },
});
