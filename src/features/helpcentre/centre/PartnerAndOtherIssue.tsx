// What was wrong with the partner or the payment of an order: one choice, then a few words to support.
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { useAskedOnce } from '@/components/pages/useAskedOnce';
import { fetchHelpCenterOrderDetails } from '@/core/api/helpCentre';
import { navigate, type ScreenProps } from '@/core/navigation';
import type { CaseAction, HelpOrderDetail } from '@/core/records/help';
import { Chips } from '../parts/Chips';
import { look } from '../parts/look';
import { OrderHead } from '../parts/OrderHead';
import { ProceedBar } from '../parts/ProceedBar';

export function PartnerAndOtherIssue({ navigation, route }: ScreenProps<'PartnerAndOtherIssue'>) {
  // The ticket type is used twice: the service is asked with it, and it picks the list of choices.
  // For 'partner' these come from the order's faqs, for anything else from its cases.
  const { orderId, ticketType } = route.params;
  const order = useAskedOnce((accessToken) =>
    fetchHelpCenterOrderDetails({ accessToken, orderId, case_type: ticketType }),
  );
  const [chosen, setChosen] = useState<Issue>();
  // Only the first action of the choice counts. A choice without actions leaves this undefined,
  // and the bar then still reports the issue as missing.
  const [action] = chosen?.actions ?? [];

  // The choices are built anew at each drawing, so the chosen one is found by its id; comparing
  // the objects would lose the mark.
  return (
    <View style={look.screen}>
      <CommonHeader navigation={navigation} screenName={`Order ID ${orderId}`} changeStyle />
      <ScrollView contentContainerStyle={look.page}>
        <OrderHead order={order} />
        {order && (
          <View style={look.card}>
            <Chips
              label="Select issue"
              choices={ticketType === 'partner' ? partnerIssues(order) : otherIssues(order)}
              titleOf={({ title }) => title}
              isChosen={({ id }) => id === chosen?.id}
              onChoose={setChosen}
            />
          </View>
        )}
      </ScrollView>
      <ProceedBar
        missing={action ? undefined : 'issue'}
        onPress={() => navigate('RaiseIssue', { selectedissue: action, orderId, ...chosen?.about })}
      />
    </View>
  );
}

interface Issue {
  id: number;
  title?: string;
  /**
   * Spread into the parameters of RaiseIssue, so its keys must keep the names used there.
   */
  actions?: CaseAction[];
  /** What support files it under. */
  about: { caseTypeId?: number; caseConfigItemId?: number };
}

/**
 * The case type is the one case of the order, and the question chosen is the item within it.
 */
const partnerIssues = ({ faqs = [], case_details }: HelpOrderDetail): Issue[] =>
  faqs.map(({ id, question: title, actions }) => ({
    id,
    title,
    actions,
    about: { caseTypeId: case_details?.id, caseConfigItemId: id },
  }));

/**
 * Here the chosen case is itself the type, and there is no item: case 7 gives { caseTypeId: 7 }.
 */
const otherIssues = ({ cases = [] }: HelpOrderDetail): Issue[] =>
  cases.map(({ id, title, actions }) => ({ id, title, actions, about: { caseTypeId: id } }));
