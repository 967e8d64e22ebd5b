// The way to say that something was wrong with an order, and what became of it.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { HtmlComponent } from '@/components/texts/HtmlComponent';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontSize, paragraph, text } from '@/core/look/Fonts';
import { TICKET_TYPE } from '@/core/records/help';
import type { OrderIssues, OrderTicket } from '@/core/records/order';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { StatusChip } from './StatusChip';

interface OrderHelpProps {
  data: OrderIssues;
  onItemIssueClicked: (orderId: number | string, ticketType: string) => void;
}

export function OrderHelp({ data, onItemIssueClicked }: OrderHelpProps) {
  const [showsExistingComplaint, setShowsExistingComplaint] = useState(false);
  const { id = '', item_ticket, order_ticket, ticket_details: ticket } = data;
  const offersItems = data.can_raise_issue || item_ticket;
  const offersOrder = data.can_raise_order_issue || isOrderIssueRaised(data);
  const openOrderIssue = () => {
    const leadsOn = data.can_raise_order_issue ? data.dlvry_deadline : order_ticket;
    if (leadsOn) onItemIssueClicked(id, TICKET_TYPE.ORDER);
    else setShowsExistingComplaint(true);
  };

  return (
    <View style={styles.section}>
      <View style={styles.card}>
        <View style={styles.head}>
          <Heading data={data} />
          {ticket?.ticket_issue_exists && ticket.status_text ? (
            <StatusChip status={ticket.status_text.msg} color={ticket.status_text.txt_color} />
          ) : null}
        </View>
        {offersItems ? (
          <Way text={data.item_ticket_header} onPress={() => onItemIssueClicked(id, TICKET_TYPE.ITEM)} />
        ) : null}
        {offersOrder ? <Way text={data.order_ticket_header} onPress={openOrderIssue} /> : null}
        {showsExistingComplaint && (
          <View {...saidAtOnce} style={styles.existing}>
            <NoScaleText value={data.existing_complaint_text} style={styles.small} />
          </View>
        )}
      </View>
      <TicketNote ticket={item_ticket} />
      <TicketNote ticket={order_ticket} />
    </View>
  );
}

/** The service lists an order's issue first, or second of two. */
function isOrderIssueRaised({ ticket_issue_details: issues = [] }: OrderIssues): boolean {
  const [first, second] = issues;
  return first?.issue_type === 'order' || (issues.length === 2 && second.issue_type === 'order');
}

function Heading({ data }: { data: OrderIssues }) {
  const isOpen =
    data.ticket_details?.ticket_issue_exists || data.can_raise_order_issue || data.can_raise_issue;
  if (!isOpen) {
    return (
      <View style={[styles.texts, styles.over]}>
        <Icon name="info" size={16} color={Colors.warmGreyTwo} />
        <NoScaleText value={data.complaint_text} style={[styles.small, styles.wide]} />
      </View>
    );
  }
  return (
    <View style={styles.texts}>
      <NoScaleText value={data.ticket_header} style={styles.title} />
      <NoScaleText value={data.complaint_text} style={styles.small} />
    </View>
  );
}

const Way = ({ text, onPress }: { text?: string; onPress: () => void }) => (
  <Touchable onPress={onPress} style={styles.way}>
    <NoScaleText value={text} style={styles.wayText} />
    <Icon name="right" size={18} color={Colors.cadmiumGreen} />
  </Touchable>
);

function TicketNote({ ticket }: { ticket?: OrderTicket }) {
  const { issue_exist, msg, bg_color, txt_color } = ticket?.details ?? {};
  if (!issue_exist || !msg) return null;
  return (
    <View style={[styles.note, { backgroundColor: bg_color }]}>
      <HtmlComponent data={msg} textColor={txt_color} fontSize={FontSize.xSmall} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 10, marginHorizontal: 16 },
  card: { gap: 10, padding: 16, borderRadius: 14, backgroundColor: Colors.whiteSeven },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: 8 },
  texts: { flex: 1, gap: 4 },
  over: { flexDirection: 'row', gap: 8 },
  wide: { flex: 1 },
  title: paragraph('bold', 'regular'),
  small: paragraph('regular', 'small', Colors.greyishBrownFive),
  way: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    paddingVertical: 6,
    borderRadius: 10,
    backgroundColor: Colors.white,
  },
  wayText: { flex: 1, ...text('medium', 'regular') },
  existing: { padding: 10, borderRadius: 8, backgroundColor: Colors.limitedTextBG },
  note: { padding: 10, borderRadius: 8 },
});
