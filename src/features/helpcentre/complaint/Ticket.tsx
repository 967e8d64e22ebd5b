// Something was wrong with an order: the form for it, or the ticket that there is already.
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { useNoHastyTap } from '@/components/overlays';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { TryAgain } from '@/components/pages/TryAgain';
import type { ScreenProps } from '@/core/navigation';
import { TICKET_TYPE } from '@/core/records/help';
import { useWatched } from '@/core/state/watched';
import { useAppStore } from '@/store';
import { look } from '../parts/look';
import { Placeholders } from '../parts/Placeholders';
import type { FormProps } from './FormProps';
import { ItemForm } from './ItemForm';
import { OrderForm } from './OrderForm';
import { RaisedTicket } from './RaisedTicket';
import { ResultBox } from './ResultBox';
import { createTicketVisit } from './TicketVisit';

/**
 * Shows one of three things: the raised ticket, the form with the outcome laid over it, or a bare
 * page while nothing can be filled in yet.
 */
export function Ticket({ navigation, route }: ScreenProps<'Ticket'>) {
  const store = useAppStore();
  const { orderId, ticketType } = route.params;
  // The initialiser runs once for each mounted screen, so the visit and its answers outlive
  // renders. Route params that change later don't reach it.
  const [visit] = useState(() => createTicketVisit(store, route.params));
  // The visit stays the same, so this loads once on mounting and ends the visit on closing.
  useEffect(() => {
    void visit.load();
    return visit.end;
  }, [visit]);
  const { form, problem, isChange, isSending, outcome } = useWatched(visit.state, (now) => now);
  const isOrder = ticketType === TICKET_TYPE.ORDER;
  // "UPDATE ISSUE" stood where answers can be changed now.
  useNoHastyTap(isChange);

  // A ticket of the other type doesn't count: a form with a products' ticket, opened for the
  // order, goes on to the form below.
  if (form?.issue_items_2 && form.ticket_details?.issue_type === ticketType && !isChange) {
    return (
      <RaisedTicket navigation={navigation} ticketType={ticketType} form={form} onChange={visit.change} />
    );
  }
  // Each form needs its own data: the order form its issues, the item form the products of the
  // order.
  if (form && (isOrder ? form.issues : form.order_items)) {
    const props: FormProps = { navigation, orderId, form, isChange, isSending, onSubmit: visit.submit };
    return (
      <View style={look.screen}>
        {isOrder ? <OrderForm {...props} /> : <ItemForm {...props} />}
        {outcome && <ResultBox outcome={outcome} onLeave={visit.leave} />}
      </View>
    );
  }
  // load clears the problem first, so a new try shows the placeholders again while it runs.
  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName={`Order Id ${orderId}`} changeStyle />
      {problem ? <TryAgain message={problem.message} onPress={visit.load} /> : !form && <Placeholders />}
    </View>
  );
}
