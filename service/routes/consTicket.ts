// The forms for an order's issues: what can be reported, the ticket that comes of it, and what it pays back.
import type {
  IssueData,
  ItemIssueEntry,
  RaisedIssueLine,
  TicketFeedbackResult,
  TicketForm,
  TicketOrderItem,
  TicketRaised,
  TicketRefund,
} from '../../src/core/records/help.ts';
import { type Handlers, Refusal, signedIn } from '../api.ts';
import { orderAsked, ticketAsked } from '../asked.ts';
import { picturesFor } from '../contentAddress.ts';
import { dateText } from '../world/days.ts';
import { itemIssues, orderIssues, packIssues } from '../world/help/issues.ts';
import {
  canReportItems,
  type OrderedPart,
  partsOf,
  raiseTicket,
  refundOf,
  SUPPORT_HOURS,
  SUPPORT_PHONE,
  supportIsOpen,
  type Ticket,
  ticketFor,
  ticketsOf,
} from '../world/help/tickets.ts';
import { summaryOf } from '../world/help/ticketViews.ts';
import { keepPhoto } from '../world/help/uploads.ts';
import { DEAL_SIGN } from '../world/orders/cartsSummary.ts';
import { type Order, orderTotal, stageOf } from '../world/orders/order.ts';

const OPENS = `We are available from ${SUPPORT_HOURS}, and will get back to you in the morning.`;

/** A ticket is rated on two pages: yes or no here, with one of three faces in the help centre. */
const BAD = 1;
const GREAT = 3;

/** What is said to a satisfied customer, and to one who isn't. */
const thanks = {
  1: 'Thank you! Happy cooking.',
  2: 'We are sorry. Please tell our support team how we can help.',
};

export const handlers: Handlers = {
  'GET cons/ticket/raise/v2/:id/': (call) => {
    const order = orderAsked(call, call.params.id);
    return { data: formOf(order, ticketFor(signedIn(call), order, call.query.type ?? '')) };
  },

  'POST cons/ticket/raise/v1/': (call) => {
    const customer = signedIn(call);
    const order = orderAsked(call, call.body.order_id);
    const ticket = raiseTicket(customer, order, call.body as Partial<IssueData>);
    if (!ticket) {
      throw new Refusal({
        heading: 'Already resolved',
        message: 'We have already looked into this. Please see your tickets.',
      });
    }
    return {
      ticket_id: ticket.id,
      title: 'We have received your complaint',
      message: 'We will look into it and update you here.',
      is_eligible: refundOf(ticket) > 0,
      working_hour: { status: supportIsOpen(), msg: OPENS },
      loading_msg: 'Our support team already has your order details',
      ...chatAbout(order),
    } satisfies TicketRaised;
  },

  // The app asks with the id 0 for all of them.
  'GET cons/ticket/raise/v1/:id': (call) => {
    const customer = signedIn(call);
    return { data: ticketsOf(customer).map((ticket) => summaryOf(customer, ticket, picturesFor(call))) };
  },

  'DELETE cons/ticket/raise/v1/': (call) => {
    ticketAsked(call, call.query.ticket_id).withdrawn = true;
    return {};
  },

  'POST cons/ticket/feedback/v1/': (call) => {
    const { order_id, type, value, text } = call.body;
    const ticket = ticketFor(signedIn(call), orderAsked(call, order_id), String(type));
    if (!ticket?.resolved) throw new Refusal({ message: 'This complaint is still open.' });
    const isSatisfied = Boolean(Number(value));
    ticket.feedback = { face: isSatisfied ? GREAT : BAD, text: String(text ?? '') };
    return { data: { value: Number(isSatisfied), feedback_text: thanks } } satisfies TicketFeedbackResult;
  },

  'GET cons/ticket/item/issues/v1/': (call) => {
    const { prod_id, order_id } = call.query;
    const parts = partsOf(orderAsked(call, order_id));
    const isInPack = parts.some(({ productId, packId }) => packId > 0 && productId === Number(prod_id));
    return { data: isInPack ? packIssues : itemIssues };
  },

  'GET cons/ticket/refund/amount/v1/': (call) => {
    const ticket = ticketAsked(call, call.query.ticket_id);
    return {
      data: {
        refund_msg: `<strong>₹${refundOf(ticket)}</strong> refunded to your wallet`,
        issues: ticket.refunds.map(({ part, issue, amount }) => ({
          image: part.picture,
          prod_name: part.name,
          issue_title: issue,
          refund_amount: amount,
        })),
      } satisfies TicketRefund,
    };
  },

  'POST cons/ticket/upload/v2/': (call) => {
    signedIn(call);
    const image_id = keepPhoto(String(call.body.file ?? ''));
    if (!image_id) throw new Refusal({ message: 'We could not read this photo. Please take another one.' });
    return { image_id };
  },

  'GET cons/ticket/raise/update/partner/v1/': (call) => {
    signedIn(call);
    return {
      data: {
        title: 'Why do you want to change your partner?',
        reasons: ['Late deliveries', 'Not polite', 'Something else'],
      },
    };
  },

  'POST cons/ticket/raise/update/partner/v1/': (call) => {
    signedIn(call);
    return { message: 'Thank you. We will look into it.' };
  },
};

const chatAbout = ({ id }: Order) => ({
  cc_phone_no: SUPPORT_PHONE,
  chat_msg: `Hello, I need help with my order ${id}.`,
});

function formOf(order: Order, ticket: Ticket | undefined): TicketForm {
  const parts = partsOf(order);
  return {
    order_details: {
      id: order.id,
      total_amount: orderTotal(order),
      item_count: order.lines.length,
      entry_time: dateText(order.placedAt),
      del_date: dateText(order.arrivesAt),
      status: stageOf(order) === 'delivered' ? 'D' : 'P',
      select_items_text_new: 'Which items have a problem?',
      order_ticket: { issue_type: 'order' },
      can_raise_order_issue: true,
      can_raise_issue: canReportItems(order),
    },
    order_items: itemsOf(order, parts),
    issues: { item: itemIssues, order: orderIssues },
    ...(ticket && raised(ticket, order, parts)),
    feedback_text: thanks,
    ...chatAbout(order),
    working_hour: { status: supportIsOpen(), msg: OPENS },
  };
}

function itemsOf(order: Order, parts: OrderedPart[]): TicketOrderItem[] {
  const itemOf = (part: OrderedPart): TicketOrderItem => ({
    id: part.id,
    prod_id: part.productId,
    prod_name: part.name,
    small_image_id: part.picture,
    quantity: part.packs,
    unit: part.packId > 0 ? `pack, ${part.unit}` : `× ${part.unit}`,
    price: part.paid,
    ...(part.isDeal && { is_flash_deal: true, deal_icon: DEAL_SIGN }),
    ...(part.subscribed && { is_subscribed: true, subscription_text: part.subscribed }),
    ...(part.weightRefund && weightNews(part.weightRefund)),
  });
  return order.lines.flatMap(({ product, packs, total, reward }) => {
    const inside = parts.filter(({ packId }) => packId === product.id);
    if (inside.length === 0) return parts.filter(({ id }) => id === product.id).map(itemOf);
    return {
      id: product.id,
      prod_id: product.prod_id,
      prod_name: product.name,
      small_image_id: product.small_image_id,
      quantity: packs,
      unit: `× ${product.pack_qt}`,
      price: total - reward,
      is_combo: true,
      combo_prods: inside.map(itemOf),
    };
  });
}

const weightNews = (refund: number): Partial<TicketOrderItem> => ({
  refund_weight_amt: refund,
  is_partially_refunded: true,
  weight_msg: 'It weighed less when we packed it',
  weight_msg_key2: 'Refunded already:',
  weight_msg_key3: `₹${refund}`,
  weight_msg_color_code: '#FFF9E3',
  weight_msg_border_color_code: '#8A5A00',
});

function raised(ticket: Ticket, order: Order, parts: OrderedPart[]): Partial<TicketForm> {
  const { kind, issue = 0, items, images, description, resolved, withdrawn, feedback } = ticket;
  const refund = refundOf(ticket);
  return {
    issue_items:
      kind === 'order'
        ? [{ issue_id: issue, image_urls: images }]
        : items.map(({ item_id, issue_id, sub_issue_id, quantity, images: image_urls, issue_per }) => ({
            item_id,
            issue_id: issue_id ?? 0,
            sub_issue_id,
            quantity,
            image_urls,
            refund_quality_per: issue_per,
          })),
    issue_items_2:
      kind === 'order' ? [{ issue_id: issue }] : items.flatMap((entry) => lineOf(entry, order, parts)),
    ticket_details: {
      issue_type: kind,
      description,
      status: withdrawn ? 'Withdrawn' : resolved ? 'Resolved' : 'Pending',
      message:
        ticket.note ?? (resolved ? 'Thank you for telling us.' : 'We will look into it and update you here.'),
      feedback_value: feedback ? Number(feedback.face > BAD) : null,
      feedback_text: feedback?.text ?? '',
    },
    is_eligible: refund > 0,
    refund_msg: refund > 0 ? `₹${refund} refunded to your wallet.` : '',
  };
}

/** A product that came in a pack stands inside that pack. */
function lineOf(entry: ItemIssueEntry, order: Order, parts: OrderedPart[]): RaisedIssueLine[] {
  const part = parts.find(({ id }) => id === entry.item_id);
  if (!part) return [];
  const issue_id = entry.issue_id ?? 0;
  const line: RaisedIssueLine = {
    issue_id,
    combo_id: 0,
    item_name: part.name,
    quantity: entry.quantity,
    ordered_qty: part.packs,
    price: part.paid,
    small_image_id: part.picture,
  };
  const pack = order.lines.find(({ product }) => product.id === part.packId)?.product;
  if (!pack) return [line];
  const { id, name, small_image_id } = pack;
  return [{ issue_id, combo_id: id, name, small_image_id, combo_prods: [line] }];
}
