// One block of the help centre; a kind that isn't known draws nothing.
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { DashedRule } from '@/components/marks/DashedRule';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { FontFamily } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import { type HelpDashboardWidget, WIDGET } from '@/core/records/help';
import type { CaseUpdates } from '../caseUpdates';
import { look } from '../parts/look';
import { TicketCard } from '../parts/TicketCard';
import { ActionButton } from './ActionButton';
import type { IssueTaps } from './issueTaps';
import { LinkRow } from './LinkRow';
import { OrderIssueCard } from './OrderIssueCard';

interface HelpWidgetProps {
  widget: HelpDashboardWidget;
  taps: IssueTaps;
  updates: CaseUpdates;
}

/**
 * The switch on the type narrows the widget, so each case reads only the fields that its kind has.
 * Nothing is kept here: taps goes on to the order card and updates to the ticket card. A tap may
 * ask for a popup through taps.state, which this component doesn't draw; OrderIssueList puts a
 * MailPopup beside its cards for that.
 */
export function HelpWidget({ widget, taps, updates }: HelpWidgetProps) {
  switch (widget.type) {
    case WIDGET.OrderWidget: {
      // Without a found order, no_order_title stands in the card's place, and the link to the
      // other orders is left out as well, even when other_orders has come.
      const { id = 0, title, is_order_found, no_order_title, order_details = {}, other_orders } = widget;
      return (
        <>
          <Heading title={title} />
          {is_order_found ? (
            <OrderIssueCard id={id} order={order_details} taps={taps} />
          ) : (
            <View style={look.card}>
              <NoScaleText value={no_order_title} style={look.text} />
            </View>
          )}
          {is_order_found && other_orders ? (
            <LinkRow {...other_orders} onPress={() => navigate('OrderIssueList')} style={look.card} />
          ) : null}
        </>
      );
    }
    case WIDGET.RecentTicketWidget: {
      const { title, ticket_details: ticket } = widget;
      // This has to come before the heading is drawn, or a title would stand above nothing.
      if (!ticket) return null;
      return (
        <>
          <Heading title={title} />
          <TicketCard ticket={ticket} items={ticket.is_list ? ticket.items : []} updates={updates} />
        </>
      );
    }
    case WIDGET.OtherIssueWidget: {
      // The rule is drawn before each row but the first, so three topics get two rules. The whole
      // issue travels as the route parameter, since OtherIssue takes both its header and its
      // question to the service from it.
      const { title, items = [] } = widget;
      return (
        <>
          <Heading title={title} />
          <View style={[look.card, styles.topics]}>
            {items.map((issue, index) => (
              <Fragment key={index}>
                {index > 0 && <DashedRule />}
                <LinkRow {...issue} onPress={() => navigate('OtherIssue', { issue })} />
              </Fragment>
            ))}
          </View>
        </>
      );
    }
    case WIDGET.TncWidget: {
      // The type and the address are taken off, so that what is left can be spread into LinkRow as
      // its icon and texts.
      const { tnc_url: url = '', type: _, ...link } = widget;
      // The flag follows from the address: it is true when the widget brings one and false when
      // tnc_url is missing.
      const open = () => navigate('Tnc', { url, isFromRefer: url !== '' });
      return <LinkRow {...link} onPress={open} style={look.card} />;
    }
    case WIDGET.CallBackRequestWidget: {
      // Here sub_title is an object with a text and colours of its own, not a plain string. A
      // missing or empty colour falls back to the default.
      const { title, sub_title: news } = widget;
      return (
        <View style={[look.card, styles.block]}>
          <NoScaleText value={title} style={look.title} />
          {news ? (
            <View style={[styles.news, { backgroundColor: news.bg_color || Colors.white }]}>
              <NoScaleText
                value={news.description}
                style={[look.note, styles.newsText, { color: news.color || Colors.black6 }]}
              />
            </View>
          ) : null}
        </View>
      );
    }
    case WIDGET.DidNtFindWidget: {
      // At most two actions fit side by side: of three items the last isn't shown. The case type
      // goes along to RaiseIssue, which sends it as case_config_id.
      const { title, items = [], case_type_id: caseTypeId, disclaimer } = widget;
      return (
        <View style={[look.card, styles.block]}>
          <NoScaleText value={title} style={look.title} />
          {items.length > 0 && (
            <View style={styles.actions}>
              {items.slice(0, 2).map((action) => (
                <ActionButton
                  key={action.id}
                  action={action}
                  onPress={() => navigate('RaiseIssue', { selectedissue: action, caseTypeId })}
                />
              ))}
            </View>
          )}
          {disclaimer ? <NoScaleText value={disclaimer} style={look.note} /> : null}
        </View>
      );
    }
    case WIDGET.AllTicketWidget: {
      const { type: _, ...link } = widget;
      return <LinkRow {...link} onPress={() => navigate('AllTickets')} style={look.card} />;
    }
    default:
      return null;
  }
}

/**
 * A missing or empty title gives no element at all, so no empty heading is left for screen
 * readers.
 */
function Heading({ title }: { title?: string }) {
  return title ? <NoScaleText value={title} role="heading" aria-level={2} style={look.heading} /> : null;
}

const styles = StyleSheet.create({
  topics: { gap: 12 },
  block: { gap: 12 },
  news: { paddingHorizontal: 12, paddingVertical: 8, borderRadius: 8 },
  newsText: { fontFamily: FontFamily.boldItalic },
  actions: { flexDirection: 'row', gap: 12 },
});
