// What the help centre offers: first what is the customer's own, then everything else.
import {
  type HelpDashboardWidget,
  type HelpIssueOption,
  type HelpLink,
  type HelpOrderEntry,
  type IssueFaqPage,
  WIDGET,
} from '../../../src/core/records/help.ts';
import { dateText, onDayText } from '../days.ts';
import { movements } from '../money/ledger.ts';
import { type Order, type OrderStage, orderTotal, stageOf } from '../orders/order.ts';
import { ordersOf } from '../orders/orders.ts';
import type { Customer } from '../people/customers.ts';
import { OTHER_TOPIC, PARTNER, partnerTopic, paymentTopic, type Topic, topics } from './issues.ts';
import { canReportItems, isOpen, SUPPORT_HOURS, ticketsOf } from './tickets.ts';
import { actions, type Picture, summaryOf } from './ticketViews.ts';

/**
 * Shared by the two stages before delivery, so both give the same reason.
 */
const NOT_YET = 'Items can be reported once they have arrived';

/** `dated`: the same before the day of delivery. `notice`: why no product can be reported. */
export const stages: Record<OrderStage, { text: string; dated: string; color: string; notice: string }> = {
  pending: { text: 'Placed', dated: 'Arrives', color: '#8A5A00', notice: NOT_YET },
  onTheWay: { text: 'On the way', dated: 'On the way, arrives', color: '#2c85eb', notice: NOT_YET },
  delivered: {
    text: 'Delivered',
    dated: 'Delivered',
    color: '#62bb09',
    notice: 'Items can be reported within 2 days of delivery',
  },
  cancelled: {
    text: 'Cancelled',
    dated: 'Cancelled, was due',
    color: '#d9432f',
    notice: 'No items came with this order',
  },
};

/** "Potato, Tomato and 3 more": so an order is remembered. */
function productsText({ lines }: Order): string {
  // The default keeps an order without lines from showing "undefined"; its text is then empty.
  const [first = '', ...others] = lines.map(({ product }) => product.name);
  if (others.length === 0) return first;
  // Two products are both named. From three on, the first two are named and the rest counted: five
  // lines leave four in `others`, one of which is named, so the text ends in "and 3 more".
  return others.length === 1
    ? `${first} and ${others[0]}`
    : `${first}, ${others[0]} and ${others.length - 1} more`;
}

/**
 * Topics hold bare file names, so the icon has to go through `picture` before it is sent.
 */
const linkTo = ({ title, note, icon }: Topic, picture: Picture): HelpLink => ({
  icon: picture(icon),
  title,
  sub_title: note,
});

/** An order with what can be reported on it. */
export function entryOf(order: Order, picture: Picture): HelpOrderEntry {
  // Asked once and used twice, so that the refund strip and the eligibility below cannot
  // contradict each other.
  const eligible = canReportItems(order);
  // The item option stays in the list even when nothing can be reported; it only loses its strip,
  // and the notice below gives the reason. The `type` of each entry tells the choices apart, and
  // `linkTo` does not overwrite it, as it brings only icon, title and subtitle.
  const issues: HelpIssueOption[] = [
    {
      type: 'item',
      icon: picture('help_item.svg'),
      title: 'Items',
      sub_title: 'Not fresh, missing or wrong',
      ...(eligible && { strip_details: { icon: picture('help_fast.svg'), title: 'Instant refund' } }),
      bg_color: '#62bb09',
    },
    { type: 'order', icon: picture('help_order.svg'), title: 'Delivery', sub_title: 'Late or not delivered' },
    { type: PARTNER, ...linkTo(partnerTopic, picture) },
    { type: 'payment', ...linkTo(paymentTopic, picture) },
  ];
  // The stage chooses both the words before the date and the notice. The notice is sent for
  // eligible orders too, so `is_eligible` has to be read along with it.
  return {
    id: order.id,
    title: `${stages[stageOf(order)].dated} ${onDayText(order.arrivesAt)}`,
    sub_title: `${productsText(order)} · ₹${orderTotal(order)}`,
    issue_eligiblity: {
      is_eligible: eligible,
      icon: picture('notice.svg'),
      title: stages[stageOf(order)].notice,
    },
    issues,
  };
}

/**
 * The order widget comes first and is there for every customer; the other two are added only when
 * there is something to show.
 */
export function ownHelp(customer: Customer, picture: Picture): HelpDashboardWidget[] {
  // The first entry is shown as the last order, which holds only while `ordersOf` lists the newest
  // first. The same goes for `ticketsOf` below.
  const [order] = ordersOf(customer);
  const [ticket] = ticketsOf(customer);
  // Without an order the widget carries `is_order_found: false` and no order fields at all, so
  // `id` and `order_details` may be read only after checking that flag.
  const widgets: HelpDashboardWidget[] = [
    {
      type: WIDGET.OrderWidget,
      title: 'Your last order',
      is_order_found: Boolean(order),
      no_order_title: 'No orders yet',
      ...(order && {
        id: order.id,
        order_details: entryOf(order, picture),
        other_orders: {
          icon: picture('help_orders.svg'),
          title: 'Another order',
          sub_title: 'Choose from all your orders',
        },
      }),
    },
  ];
  if (ticket) {
    widgets.push({
      type: WIDGET.RecentTicketWidget,
      title: 'Your last ticket',
      ticket_details: summaryOf(customer, ticket, picture),
    });
  }
  // Looks through all tickets, not just the last one shown above: a call asked for on an older
  // ticket still counts, until that ticket is closed.
  if (ticketsOf(customer).some((one) => one.callBack && isOpen(one))) {
    widgets.push({
      type: WIDGET.CallBackRequestWidget,
      title: 'We have received your request',
      sub_title: {
        description: 'Our support team will call you soon.',
        bg_color: '#E5FAE5',
        color: '#006838',
      },
    });
  }
  return widgets;
}

/** `terms` is the address of their page. */
export function otherHelp(customer: Customer, picture: Picture, terms: string): HelpDashboardWidget[] {
  // The keys of `topics` go out as `issue_type`, and their order in that object is the order of
  // the rows. Renaming a key therefore changes what the app sends back.
  return [
    {
      type: WIDGET.OtherIssueWidget,
      title: 'Something else',
      items: Object.entries(topics).map(([issue_type, topic]) => ({ issue_type, ...linkTo(topic, picture) })),
    },
    {
      type: WIDGET.DidNtFindWidget,
      title: 'Need more help?',
      items: actions(picture),
      case_type_id: OTHER_TOPIC,
      disclaimer: `We are available every day from ${SUPPORT_HOURS}.`,
    },
    // Without a ticket the page behind it is empty.
    ...(ticketsOf(customer).length > 0
      ? [
          {
            type: WIDGET.AllTicketWidget,
            icon: picture('help_tickets.svg'),
            title: 'All tickets',
            sub_title: 'Everything you have reported',
          },
        ]
      : []),
    {
      type: WIDGET.TncWidget,
      icon: picture('help_terms.svg'),
      title: 'Terms and conditions',
      tnc_url: terms,
    },
  ];
}

/** The last payments, so that nobody has to ask whether one came. */
export function lastPayments(customer: Customer): Partial<IssueFaqPage> {
  // Expects the ledger to run from oldest to newest. Of eight movements it takes the fourth to the
  // eighth and puts the eighth on top; with fewer than five it takes them all. `slice` makes a
  // copy, so `reverse` leaves the ledger's own array in order.
  const last = movements(customer, 'cash').slice(-5).reverse();
  // Not even `is_list` is set here, so a page that takes these fields in gets no empty table.
  if (last.length === 0) return {};
  // The sign is told by word and colour instead of a minus: -120 becomes "₹120", "Paid", in grey.
  // Zero counts as "Added".
  return {
    is_list: true,
    list: {
      title: 'Your last payments',
      lhs_title: 'Details',
      rhs_title: 'Amount',
      list: last.map(({ remark, at, amount }) => ({
        lhs: { title: remark, sub_title: dateText(at) },
        rhs: {
          title: `₹${Math.abs(amount)}`,
          sub_title: amount < 0 ? 'Paid' : 'Added',
          color: amount < 0 ? '#808080' : '#62bb09',
        },
      })),
      disclaimer: 'Open Wallet in the menu to see all of them.',
    },
  };
}
