// Tickets as the help centre shows them. `picture` makes a whole address of a picture's name.
import type {
  CaseAction,
  HelpTicketDetail,
  HelpTicketSummary,
  TicketFeedbackOffer,
  TicketStatus,
} from '../../../src/core/records/help.ts';
import { dateText, dayText, timeText } from '../days.ts';
import { orderOf } from '../orders/orders.ts';
import type { Customer } from '../people/customers.ts';
import { itemIssues, orderIssues, partnerTopic, paymentTopic, topics } from './issues.ts';
import { canReportItems, isOpen, partsOf, refundOf, supportIsOpen, type Ticket } from './tickets.ts';

/**
 * The name may include a folder, as in `prodsmall/` for the products of a ticket.
 */
export type Picture = (name: string) => string;

/** What support can do right away; the ids come back as `action`. */
export const CHAT = 1;
/**
 * Also the place in `actions`, where chat comes before the call.
 */
export const CALL = 2;

/**
 * Chat has to stay first: `summaryOf` cuts the list after one entry to offer chat alone, and would
 * offer the call instead if the two changed places.
 */
export function actions(picture: Picture): CaseAction[] {
  const look = { bg_color: '#F8FFF3', color: '#62bb09' };
  return [
    {
      id: CHAT,
      title: 'Chat with us',
      icon: picture('help_chat.svg'),
      success_icon: picture('help_chat_white.svg'),
      ...look,
    },
    {
      id: CALL,
      title: 'Call me back',
      icon: picture('help_call.svg'),
      success_icon: picture('help_call_white.svg'),
      ...look,
    },
  ];
}

/** Of a call that was asked for. */
export const callText = (): string =>
  `We will call you ${supportIsOpen() ? 'within the hour' : 'in the morning'}`;

/**
 * One list for looking up a question by number without knowing its topic. `faq` is left out, since
 * its ids start at 1 and belong to another series.
 */
const questions = [partnerTopic, paymentTopic, ...Object.values(topics)].flatMap((topic) => topic.questions);

/**
 * Withdrawn is tested first, so a ticket that is both withdrawn and resolved shows as withdrawn.
 */
function statusOf({ resolved, withdrawn }: Ticket): TicketStatus {
  if (withdrawn) return { title: 'Withdrawn', bg_color: '#F2F2F2', color: '#595959' };
  return resolved
    ? { title: 'Resolved', bg_color: '#E5FAE5', color: '#006838' }
    : { title: 'Open', bg_color: '#FFF3DC', color: '#8A5A00' };
}

/**
 * By the ticket's `kind`; a new kind needs an entry here, or its title would read "undefined".
 */
const titles = { item: 'Items', order: 'Delivery', case: 'Request' };

/** "Not fresh", "Came late", or the question that a case is about. */
function aboutOf({ kind, issue, topic, items }: Ticket): string {
  // An id that is no longer in the list gives an empty title, not an error.
  if (kind === 'order') return orderIssues.find(({ id }) => id === issue)?.title ?? '';
  if (kind === 'item') {
    // The set names each issue once, in the order of first appearance: two items that are not
    // fresh and one that is missing give "Not fresh, Missing".
    return [...new Set(items.map((entry) => itemIssues.find(({ id }) => id === entry.issue_id)?.title))].join(
      ', ',
    );
  }
  // Payment issues of an order come with their own number as the topic.
  return questions.find(({ id }) => id === issue || id === topic)?.question ?? 'Something else';
}

/**
 * `detailOf` builds on this result, so the status, icon and issue text of a ticket are the same in
 * the list and on its own page.
 */
export function summaryOf(customer: Customer, ticket: Ticket, picture: Picture): HelpTicketSummary {
  const { id, kind, at, orderId, items, description, callBack } = ticket;
  // Covers the whole ticket. At zero the note below is an empty object, so no "₹0" is ever
  // announced.
  const refund = refundOf(ticket);
  // Tickets about a general topic have no order. The title is then the bare word for the kind,
  // such as "Request", without a day.
  const order = orderOf(customer, orderId);
  // Items store only the id of a part, so their names have to be found through the order. Without
  // it the list is empty, and a row keeps its quantity and issue but has no name.
  const parts = order ? partsOf(order) : [];
  // Chat is offered only while the ticket is open and no call has been asked for; otherwise the
  // list of actions is empty.
  return {
    id,
    ticket_type: 'ticket',
    title: order ? `${titles[kind]} of ${dayText(order.arrivesAt)}` : titles[kind],
    status: statusOf(ticket),
    time: `${dateText(at)}, ${timeText(at)}`,
    icon: picture(kind === 'item' ? 'help_item.svg' : 'help_order.svg'),
    issue_title: aboutOf(ticket),
    issue_sub_title: description,
    is_list: items.length > 0,
    items: items.map((entry) => ({
      key: parts.find((part) => part.id === entry.item_id)?.name,
      value: `${entry.quantity} × ${itemIssues.find((issue) => issue.id === entry.issue_id)?.title ?? ''}`,
    })),
    short_note:
      refund > 0 ? { title: `<strong>₹${refund}</strong> refunded to your wallet`, bg_color: '#E5FAE5' } : {},
    actions: !isOpen(ticket) || callBack ? [] : actions(picture).slice(0, 1),
  };
}

/**
 * `value` is what a ticket keeps as `feedback.face`. `detailOf` depends on 1 being the unhappy
 * one, and also builds the icon names from it, such as `face_1.svg` and `face_1_chosen.svg`. The
 * ids of the choices run on from face to face, so a choice is known without its face.
 */
const faces: NonNullable<TicketFeedbackOffer['feedback_choices']> = [
  {
    value: 1,
    label: 'Bad',
    choices: [
      { id: 1, title: 'Took too long' },
      { id: 2, title: 'Not resolved' },
      { id: 3, title: 'Not polite' },
    ],
  },
  {
    value: 2,
    label: 'Fine',
    choices: [
      { id: 4, title: 'Could be quicker' },
      { id: 5, title: 'Too many questions' },
    ],
  },
  {
    value: 3,
    label: 'Great',
    choices: [
      { id: 6, title: 'Quick' },
      { id: 7, title: 'Polite' },
      { id: 8, title: 'Fair refund' },
    ],
  },
];

/**
 * The parts of the page follow the ticket's state. `callBack` keeps two of them apart: once a call
 * is asked for, the request is confirmed and the offer after a missed call disappears.
 */
export function detailOf(customer: Customer, ticket: Ticket, picture: Picture): HelpTicketDetail {
  const { id, kind, at, orderId, items, refunds, resolved, notReached, callBack, note, feedback } = ticket;
  const summary = summaryOf(customer, ticket, picture);
  const order = orderOf(customer, orderId);
  const parts = order ? partsOf(order) : [];
  // Feedback can be given once: until then the face is 0 and can be tapped, afterwards it is
  // fixed, and a 1 on a resolved ticket opens the way to chat. Editing needs an open ticket whose
  // order is found; for items it also ends when they can no longer be reported. The order is
  // tested before `canReportItems`, which is called with it.
  return {
    id,
    ticket_type: summary.ticket_type,
    order_id: orderId,
    issue_type: kind,
    title: `Ticket ${id}`,
    sub_title: dateText(at),
    status: summary.status,
    non_contactable: {
      is_eligible: Boolean(notReached) && !callBack && isOpen(ticket),
      title: 'We tried to call you but could not reach you.',
      actions: actions(picture),
    },
    req_recv: {
      is_eligible: Boolean(callBack),
      icon: picture('help_call_white.svg'),
      title: callText(),
      bg_color: '#006838',
      color: '#ffffff',
    },
    public_note: note,
    issue_title: orderId ? `Order ${orderId}` : summary.title,
    issue_sub_title: summary.issue_title,
    icon: summary.icon,
    is_list: kind === 'item',
    items: items.map((entry) => {
      // May be undefined; picture and name are then left out, while the rest of the row remains.
      const part = parts.find((one) => one.id === entry.item_id);
      // Hands `refundOf` only the refunds of this item, so each row shows its own share and not
      // the ticket's total. The inner `id` is that of the refunded part and hides the ticket's
      // `id` within the filter.
      const back = refundOf({ refunds: refunds.filter(({ part: { id } }) => id === entry.item_id) });
      return {
        prod_url: part && picture(`prodsmall/${part.picture}`),
        name: part?.name,
        quantity: entry.quantity,
        issue: itemIssues.find((issue) => issue.id === entry.issue_id)?.title,
        refund_amount: back > 0 ? `₹${back}` : undefined,
        refund_text: back > 0 ? 'Refunded to <strong>your wallet</strong>' : 'We are looking into it',
      };
    }),
    feedback: feedback?.face ?? 0,
    feedback_dict: {
      show_popup: resolved,
      feedback_clickable: !feedback,
      title: 'How did we do?',
      thankyou_txt: 'Thank you for telling us',
      feedback_choices: faces.map((face) => ({
        ...face,
        icon: picture(`face_${face.value}.svg`),
        selected_icon: picture(`face_${face.value}_chosen.svg`),
      })),
    },
    not_happy: {
      is_eligible: resolved && feedback?.face === 1,
      text: 'Still not happy?',
      action: { id: CHAT, title: 'Chat with us' },
    },
    button_dict: {
      show_button:
        isOpen(ticket) && Boolean(order) && (kind === 'order' || (kind === 'item' && canReportItems(order!))),
      btn_txt: 'Edit',
    },
  };
}
