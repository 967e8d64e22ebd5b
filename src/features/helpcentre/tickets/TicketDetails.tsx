// One ticket, with whatever the customer can still do about it.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { navigate, type ScreenProps } from '@/core/navigation';
import type { HelpTicketDetail } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { createCaseUpdates } from '../caseUpdates';
import { openFreshHelpCentre } from '../openFreshHelpCentre';
import { CallbackPopup } from '../parts/CallbackPopup';
import { look } from '../parts/look';
import { Placeholders } from '../parts/Placeholders';
import { StatusChip } from '../parts/StatusChip';
import { FeedbackPanel } from './FeedbackPanel';
import { FeedbackSheet } from './FeedbackSheet';
import { TicketBlocks } from './TicketBlocks';
import { createTicketDetailsVisit } from './TicketDetailsVisit';

/**
 * The visit holds the ticket and the rating, the updates run the ticket's actions, and the parts
 * below get one or both. All of them read the same ticket, so a load refreshes the whole page.
 */
export function TicketDetails({ navigation, route }: ScreenProps<'TicketDetails'>) {
  const store = useAppStore();
  const [visit] = useState(() => createTicketDetailsVisit(store, route.params));
  // Comes after the visit because it is handed the visit's `load`.
  const [updates] = useState(() => createCaseUpdates(store, navigation, visit.load));
  const ticket = useWatched(visit.state, (now) => now.ticket);

  // Every focus loads the ticket afresh, while the one already held stays on show until the answer
  // comes. `drop` is returned as the cleanup, so losing focus lets go of loads and ratings on
  // their way and clears `isSending`.
  useFocusEffect(
    useCallback(() => {
      void visit.load();
      return visit.drop;
    }, [visit]),
  );
  // Unlike `drop`, this waits for the unmount: losing focus doesn't end the updates.
  useEffect(() => updates.end, [updates]);

  // Null means not loaded yet and shows the placeholders. A successful answer without data becomes
  // `{}`, which counts as a ticket, so the page then shows with hardly anything on it. The sheet
  // and the popup stand outside that choice and decide for themselves whether to show.
  return (
    <View style={look.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={ticket?.title ?? 'Ticket'}
        subTitle={ticket?.sub_title}
        changeStyle
        badge={<StatusChip status={ticket?.status} />}
      />
      {ticket ? (
        <>
          <ScrollView contentContainerStyle={look.page}>
            <TicketBlocks ticket={ticket} updates={updates} />
          </ScrollView>
          <FeedbackPanel ticket={ticket} visit={visit} updates={updates} />
          {ticket.button_dict?.show_button && (
            <View style={look.footer}>
              <Button
                outlined
                text={ticket.button_dict.btn_txt || 'Edit issue'}
                onPress={() => editIssue(ticket)}
              />
            </View>
          )}
        </>
      ) : (
        <Placeholders />
      )}
      <FeedbackSheet visit={visit} />
      <CallbackPopup updates={updates} onButton={openFreshHelpCentre} />
    </View>
  );
}

/**
 * The route's `ticketType` is filled from `issue_type`, not from the ticket's own `ticket_type`.
 * Missing fields go along as 0 and ''.
 */
function editIssue({ order_id: orderId = 0, issue_type: ticketType = '' }: HelpTicketDetail): void {
  navigate('Ticket', { orderId, ticketType, isFromTicketDetails: true });
}
