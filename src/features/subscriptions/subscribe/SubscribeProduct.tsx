// Subscribes to a product, or changes the subscription to it.
import { memo, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { refusesOffline } from '@/components/overlays/refusesOffline';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize } from '@/core/look/Fonts';
import { goBack, type ScreenProps } from '@/core/navigation';
import type { ProductSubscriptionInfo, SubscriptionTypeInfo } from '@/core/records/subscription';
import { whenConnected } from '@/core/state/connection';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { AddressSheet } from '../shared/AddressSheet';
import { CardBody } from '../shared/CardBody';
import { CardHeader } from '../shared/CardHeader';
import { Dots } from '../shared/Dots';
import { look } from '../shared/look';
import { PlanPlaceholder, ProductPlaceholder } from '../shared/Placeholders';
import { QuestionSheet } from '../shared/QuestionSheet';
import { useTexts } from '../shared/texts';
import { walletChanged } from '../shared/topUp';
import { ActivateStrip } from './ActivateStrip';
import { activateClicked, sheetActions } from './activate';
import { Banners, PAGE_GAP } from './Banners';
import { CalendarComponent } from './CalendarComponent';
import { EstimateBox } from './EstimateBox';
import { PlanSection } from './PlanSection';
import { isCustom, shownPlan } from './plan';
import { load, refreshPreview } from './preview';
import { createSubscribeVisit, isModifying, type SubscribeVisit } from './SubscribeVisit';
import { UnservicablePopUp } from './UnservicablePopUp';

/**
 * Loads the product and its priced plan into a visit and draws whatever the visit's state says.
 * The steps in other modules change that state, and this component follows it; its own handlers
 * mostly just close a sheet or the calendar.
 */
export function SubscribeProduct({ navigation, route }: ScreenProps<'Subscription'>) {
  const store = useAppStore();
  const texts = useTexts();
  // The initializer runs once per mount, so all steps share the same visit object. Building it
  // during each render would lose the state and the flags.
  const [visit] = useState(() => createSubscribeVisit(store, navigation, route.params?.prodId));
  // start returns its own cleanup, which React runs when the screen is unmounted.
  useEffect(() => start(visit, navigation), [visit, navigation]);
  const { state } = visit;
  const now = useWatched(state, (all) => all);
  const { info, preview, wish } = now;
  // Until a preview has arrived there is no subs_item_id, and the title is the one for a new
  // subscription. A preview with an id of, say, 12 turns it into the one for changing.
  const title = isModifying(now)
    ? texts.modify_subs_header || 'Modify Subscription'
    : texts.create_subs_header || 'Subscribe';
  // Without this text there is no strip, and so no way to activate from here.
  const button = preview?.estimated_price_info?.activate_button_txt;

  // A failure comes before everything else, even if info and preview are still there. The
  // placeholders stay until both have arrived. The notice that nobody delivers takes the place of
  // the address sheet, so the two cannot be open together.
  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName={title} changeStyle />
      {now.failure ? (
        <TryAgain message={now.failure.message} onPress={() => load(visit)} />
      ) : info && preview ? (
        <>
          <Page visit={visit} info={info} preview={preview} />
          {button ? (
            <ActivateStrip text={button} isPricing={wish !== null} onPress={() => activateClicked(visit)} />
          ) : null}
        </>
      ) : (
        <View style={styles.page}>
          <ProductPlaceholder />
          <PlanPlaceholder />
        </View>
      )}
      {now.isCalendarOpen && preview && (
        <CalendarComponent visit={visit} preview={preview} picked={now.picked} />
      )}
      {now.sheet && (
        <QuestionSheet
          data={now.sheet}
          actions={sheetActions(visit)}
          close={() => state.set({ sheet: null })}
        />
      )}
      {now.unserviceable ? (
        <UnservicablePopUp message={now.unserviceable} goBack={goBack} />
      ) : (
        <AddressSheet
          opener={{ fromSubs: true, prodId: visit.prodId }}
          params={route.params}
          isAsked={now.isAddressAsked}
          close={() => state.set({ isAddressAsked: false })}
          onSaved={() => state.set({ needsAddress: false })}
        />
      )}
    </View>
  );
}

function start(visit: SubscribeVisit, navigation: ScreenProps<'Subscription'>['navigation']): () => void {
  load(visit);
  // Each entry is a function that ends one of the listeners; anything added here is stopped along
  // with the others.
  const stops = [
    whenConnected(() => load(visit), true),
    navigation.addListener('focus', () => {
      // Back from "Payment" without a word: the money may be there all the same.
      if (visit.isPaying) {
        // Not awaited: the screen stays usable while the preview and the wallet are brought up to
        // date.
        void refreshPreview(visit);
        walletChanged(visit.store);
      }
      // Cleared after the check and on every focus, so one trip to "Payment" causes one refresh,
      // and coming back from elsewhere causes none.
      visit.isPaying = false;
    }),
  ];
  return () => {
    // Set before the listeners are stopped, so that steps still waiting for an answer can see that
    // the visit has ended.
    visit.isOver = true;
    for (const stop of stops) stop();
  };
}

interface PageProps {
  visit: SubscribeVisit;
  info: ProductSubscriptionInfo;
  preview: SubscriptionTypeInfo;
}

/**
 * The scrolling part, drawn only once info and preview exist. It watches the whole state itself,
 * so any change there redraws it.
 */
function Page({ visit, info, preview }: PageProps) {
  const texts = useTexts();
  const { wish, dateChosen, isEstimateOpen } = useWatched(visit.state, (all) => all);
  // Takes the wish into account, so the customer's choice can show before its price has arrived.
  const plan = shownPlan(preview, wish?.plan ?? null);
  const isOld = isModifying({ preview });
  // A new subscription shows the banners in any case, an existing one only if the texts allow it.
  // The same condition governs the terms at the bottom.
  const showsBanners = !isOld || texts.show_banner_modify;
  // A to_pay of 0 or a missing one hides the estimate box. The note made of title and body needs
  // both of them, a date the customer chose and a plan without own days.
  const { estimated_price_info: estimate, title, body } = preview;
  // The estimate's toggle asks refusesOffline first; when that returns true, the box stays as it
  // is, whether open or closed.
  return (
    <ScrollView bounces={false} contentContainerStyle={styles.page}>
      {showsBanners && <Banners info={info} />}
      {isOld && texts.product_desc_head_modify ? (
        <NoScaleText value={texts.product_desc_head_modify} style={look.heading} />
      ) : null}
      <View style={look.card}>
        {isOld && (
          <CardHeader
            quantTxt={preview.quantity_text}
            subscriptionTypeStr={preview.subscription_type_text}
            iBtnText={preview.i_btn_text}
          />
        )}
        <CardBody item={info.product_info} isFromProd={!isOld} />
        {isOld && preview.next_order_date_str ? (
          <View style={styles.next}>
            <HtmlComponent
              data={preview.next_order_date_str}
              textColor={Colors.black6}
              fontSize={FontSize.small}
            />
          </View>
        ) : null}
      </View>
      {isOld && texts.update_plan_details ? (
        <NoScaleText value={texts.update_plan_details} style={look.heading} />
      ) : null}
      <PlanSection visit={visit} preview={preview} plan={plan} />
      {dateChosen && !isCustom(plan) && title && body ? (
        <View style={[look.card, styles.alert]}>
          <NoScaleText value={title} style={look.label} />
          <NoScaleText value={body} style={look.small} />
        </View>
      ) : null}
      {estimate?.to_pay ? (
        <EstimateBox
          estimate={estimate}
          isOpen={isEstimateOpen}
          iconClicked={() =>
            !refusesOffline(visit.store) && visit.state.set({ isEstimateOpen: !isEstimateOpen })
          }
        />
      ) : null}
      {showsBanners && <Terms terms={info.tnc_details} />}
    </ScrollView>
  );
}

/**
 * With memo, a change of plan or price does not redraw the list as long as info still holds the
 * same terms object.
 */
const Terms = memo(function Terms({ terms }: { terms: ProductSubscriptionInfo['tnc_details'] }) {
  // An empty list drops the whole card, its heading included.
  if (!terms?.tnc_list?.length) return null;
  return (
    <View style={[look.card, styles.terms]}>
      <NoScaleText value={terms.tnc_text} style={look.label} />
      <Dots />
      {terms.tnc_list.map((text) => (
        <View key={text} style={styles.term}>
          <NoScaleText value="•" style={look.small} />
          <NoScaleText value={text} style={look.small} />
        </View>
      ))}
    </View>
  );
});

/**
 * The top padding must equal the negative margin in Banners: 14 and -14 cancel out, which brings
 * the first banner up to the header. Both therefore use PAGE_GAP.
 */
const styles = StyleSheet.create({
  page: { gap: PAGE_GAP, paddingTop: PAGE_GAP, paddingBottom: 24 },
  next: { paddingHorizontal: 14, paddingBottom: 12 },
  alert: { gap: 2, padding: 14, backgroundColor: Colors.lightGolden },
  terms: { gap: 6, padding: 16 },
  term: { flexDirection: 'row', gap: 6 },
});
