// Everything that the customer has ever reported.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { type ListRenderItem, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { fetchHelpCenterTicketListing } from '@/core/api/helpCentre';
import { navigate, type ScreenProps } from '@/core/navigation';
import type { HelpTicketList, HelpTicketSummary } from '@/core/records/help';
import { createPages } from '@/core/state/pages';
import { type Store, selectAccessToken, useAppStore } from '@/store';
import { createCaseUpdates } from '../caseUpdates';
import { CallbackPopup } from '../parts/CallbackPopup';
import { CardList } from '../parts/CardList';
import { look } from '../parts/look';
import { TicketCard } from '../parts/TicketCard';

/** A card names so many items of its ticket. */
const MOST_ITEMS = 3;

/**
 * The list and the updates each live in an object outside React's state. Focus reloads the list,
 * and the updates are handed the same reload.
 */
export function AllTickets({ navigation }: ScreenProps<'AllTickets'>) {
  const store = useAppStore();
  // The initialiser runs once per mount, so the pages already fetched outlast a new render.
  const [tickets] = useState(() => createTickets(store));
  // Has to follow `tickets`, whose reload it is given.
  const [updates] = useState(() => createCaseUpdates(store, navigation, tickets.reload));
  // Coming back from a ticket reloads the list, as its status may have changed there. The `void`
  // matters: a focus effect may return a cleanup function or nothing, but not a promise.
  useFocusEffect(useCallback(() => void tickets.reload(), [tickets]));
  // `end` is returned as the cleanup, so it is called when the screen unmounts and not when it
  // merely loses focus.
  useEffect(() => updates.end, [updates]);

  // Keeps its identity as long as `updates` does, so a new render of the screen doesn't hand the
  // list a new function.
  const renderItem = useCallback<ListRenderItem<HelpTicketSummary>>(
    ({ item }) => <TicketCard ticket={item} items={item.items} most={MOST_ITEMS} updates={updates} />,
    [updates],
  );

  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName="All Tickets" changeStyle />
      <CardList pages={tickets} renderItem={renderItem} needsAll />
      <CallbackPopup updates={updates} onButton={() => navigate('Home')} />
    </View>
  );
}

function createTickets(store: Store) {
  return createPages<HelpTicketList & { items?: HelpTicketSummary[]; hasNext?: boolean }>(
    async (_, last) => {
      // Read at each fetch, so a later page goes out with the token that holds then.
      const accessToken = selectAccessToken(store.getState());
      // The first page has no answer before it and asks for slot 0; a later one asks for the slot
      // that the last answer named.
      const answer = await fetchHelpCenterTicketListing({ accessToken, nSlotId: last?.next_slot ?? 0 });
      return { ...answer, items: answer.data, hasNext: answer.has_next };
    },
    ({ ticket_type, id }) => `${ticket_type} ${id}`,
  );
}
