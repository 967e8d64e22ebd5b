// All orders, since the trouble may be with an earlier one.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { fetchHelpCenterOrderListing } from '@/core/api/helpCentre';
import type { ScreenProps } from '@/core/navigation';
import type { HelpOrderEntry, HelpOrderList } from '@/core/records/help';
import { createPages } from '@/core/state/pages';
import { type Store, selectAccessToken, useAppStore } from '@/store';
import { CardList } from '../parts/CardList';
import { look } from '../parts/look';
import { createIssueTaps } from './issueTaps';
import { MailPopup } from './MailPopup';
import { OrderIssueCard } from './OrderIssueCard';

export function OrderIssueList({ navigation }: ScreenProps<'OrderIssueList'>) {
  const store = useAppStore();
  // Both are made once for each time the screen is mounted, so the loaded pages and a running
  // check outlast every new drawing.
  const [orders] = useState(() => createOrders(store));
  const [taps] = useState(() => createIssueTaps(store));
  useFocusEffect(
    useCallback(() => {
      // This runs whenever the screen gains focus, and it loads only while there is nothing to
      // show: coming back from a form keeps the orders already there. The returned drop runs when
      // focus goes, so a late answer to a tap can't navigate from behind another screen.
      if (orders.state.now.items.length === 0) void orders.reload();
      return taps.drop;
    }, [orders, taps]),
  );

  const renderItem = useCallback<ListRenderItem<HelpOrderEntry>>(
    ({ item }) => <OrderIssueCard id={item.id} order={item} taps={taps} />,
    [taps],
  );

  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName="All orders" changeStyle />
      <CardList pages={orders} renderItem={renderItem} />
      <MailPopup taps={taps} />
    </View>
  );
}

function createOrders(store: Store) {
  return createPages<HelpOrderList & { items?: HelpOrderEntry[]; hasNext?: boolean }>(
    async (_, last) => {
      // Read anew for each page, so a later page goes out with the token of that moment.
      const accessToken = selectAccessToken(store.getState());
      const answer = await fetchHelpCenterOrderListing({ accessToken, page: last?.page ?? 1 });
      // The paging reads items and hasNext, so the service's data and has_next are given those
      // names as well.
      return { ...answer, items: answer.data, hasNext: answer.has_next };
    },
    ({ id }) => id,
  );
}
