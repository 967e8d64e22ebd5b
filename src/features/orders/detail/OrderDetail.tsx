// One order, in the sections that the service makes of it.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { TryAgain } from '@/components/pages/TryAgain';
import { useComeBack } from '@/components/pages/useComeBack';
import { HelpCenterPopup } from '@/components/shared/HelpCenterPopup';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import type { BillRow } from '@/core/records/cart';
import { type OrderDetailSection, WIDGET_ID } from '@/core/records/order';
import { useWatched } from '@/core/state/watched';
import { BillDetails, RewardComponent } from '@/features/cart/bill';
import { selectAccessToken, selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import { CancelOrderPopup } from './CancelOrderPopup';
import { invoicesOf } from './invoices';
import { OrderAddress } from './OrderAddress';
import { OrderHelp } from './OrderHelp';
import { OrderProducts } from './OrderProducts';
import {
  createOrderVisit,
  hasContent,
  isSubscribed,
  mayCancel,
  type OrderVisit,
  sectionOf,
} from './OrderVisit';
import { TimeLine } from './TimeLine';

export function OrderDetail({ navigation, route }: ScreenProps<'Order Details'>) {
  const { selectedOrderId = '', goTo } = route.params;
  const store = useAppStore();
  const [visit] = useState(() => createOrderVisit(store, navigation, selectedOrderId));
  const [invoices] = useState(() => invoicesOf(store, selectedOrderId));
  const { sections, failed, asksToCancel, help } = useWatched(visit.state, (now) => now);
  const { orderDetailsTxt } = useAppSelector(selectCommonConstant);
  useLeaveWithSession(navigation);
  useFocusEffect(useCallback(() => void visit.load(), [visit]));
  useComeBack(visit.refresh);

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={orderDetailsTxt || 'Order Detail'}
        changeStyle
        isRightView={mayCancel(sections)}
        rightText="Cancel Order"
        rightViewClick={() => visit.state.set({ asksToCancel: true })}
      />
      {sections ? (
        <Sections sections={sections} goTo={goTo} visit={visit} invoices={invoices} />
      ) : failed ? (
        <TryAgain message={failed.message} onPress={visit.load} />
      ) : (
        <Placeholders />
      )}
      {asksToCancel && (
        <CancelOrderPopup
          data={sectionOf(sections, WIDGET_ID.bill_details)}
          confirmClick={visit.cancelOrder}
          cancelClick={() => visit.state.set({ asksToCancel: false })}
        />
      )}
      {help && (
        <HelpCenterPopup
          data={help.email ?? null}
          onBtnClick={visit.writeToHelp}
          crossClick={() => visit.state.set({ help: null })}
        />
      )}
    </View>
  );
}

/** The order belongs to whoever has opened it. */
function useLeaveWithSession(navigation: ScreenProps<'Order Details'>['navigation']): void {
  const token = useAppSelector(selectAccessToken);
  const [tokenAtStart] = useState(token);
  useEffect(() => {
    if (token !== tokenAtStart) navigation.popToTop();
  }, [token, tokenAtStart, navigation]);
}

interface SectionsProps {
  sections: OrderDetailSection[];
  goTo?: number;
  visit: OrderVisit;
  invoices: ReturnType<typeof invoicesOf>;
}

function Sections({ sections, goTo, visit, invoices }: SectionsProps) {
  const store = useAppStore();
  const page = useRef<ScrollView>(null);
  const hasArrived = useRef(false);
  // Once: later the customer reads elsewhere.
  const arriveAt = ({ nativeEvent }: LayoutChangeEvent) => {
    if (hasArrived.current) return;
    hasArrived.current = true;
    const { y } = nativeEvent.layout;
    // The page is as long as its sections only in the next moment.
    setTimeout(() => page.current?.scrollTo({ y, animated: true }), 1);
  };

  return (
    <ScrollView
      ref={page}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      {sections.filter(hasContent).map((section, index) => (
        <View key={index} onLayout={section.section_id === goTo ? arriveAt : undefined}>
          <Boundary store={store} of={section}>
            <Section section={section} visit={visit} invoices={invoices} />
          </Boundary>
        </View>
      ))}
    </ScrollView>
  );
}

function Section({
  section,
  visit,
  invoices,
}: Omit<SectionsProps, 'sections'> & { section: OrderDetailSection }) {
  switch (section.section_id) {
    case WIDGET_ID.consumer_info:
      return <OrderAddress order={section.section_data} />;
    case WIDGET_ID.timeline:
      return <TimeLine data={section.section_data} />;
    case WIDGET_ID.issue_type_section:
      return <OrderHelp data={section.section_data} onItemIssueClicked={visit.checkEligibility} />;
    case WIDGET_ID.shortfall_section:
      return <OrderProducts data={section.section_data} isShortFall visit={visit} />;
    case WIDGET_ID.products_data_section:
      return <OrderProducts data={section.section_data} visit={visit} />;
    case WIDGET_ID.total_savings_section:
      return <RewardComponent data={section.section_data} />;
    case WIDGET_ID.bill_details: {
      const { data = [], ...bill } = section.section_data;
      const rows = data.filter((entry): entry is BillRow => !isSubscribed(entry));
      return <BillDetails isFromOrder data={{ ...bill, data: rows }} {...invoices} />;
    }
    default:
      return null;
  }
}

const Placeholders = () => (
  <View style={styles.content}>
    {HEIGHTS.map((height) => (
      <SkeltonComponent
        key={height}
        height={height}
        speed={1 / 1.5}
        backgroundColor={Colors.whiteSeven}
        style={styles.placeholder}
      />
    ))}
  </View>
);

const HEIGHTS = [155, 180, 220, 130];

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  content: { gap: 16, paddingVertical: 16 },
  placeholder: { width: '92%', alignSelf: 'center', borderRadius: 8 },
});
