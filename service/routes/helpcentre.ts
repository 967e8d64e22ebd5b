// The help centre: what can be asked and reported, and what became of it.
import type {
  CaseEligibility,
  CaseHandoff,
  HelpOrderDetail,
  HelpOrderList,
  HelpTicketList,
  IssueFaqPage,
  ItemIssueEntry,
  OrderNotDelivered,
} from '../../src/core/records/help.ts';
import { type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { orderAsked, ticketAsked } from '../asked.ts';
import { picturesFor, wholeAddress } from '../contentAddress.ts';
import { pageOf } from '../paging.ts';
import { DAY, dateText, onDayText } from '../world/days.ts';
import { entryOf, lastPayments, otherHelp, ownHelp, stages } from '../world/help/helpPages.ts';
import {
  NOT_DELIVERED,
  PARTNER,
  partnerTopic,
  paymentTopic,
  type Topic,
  topics,
} from '../world/help/issues.ts';
import {
  canReportItems,
  isNotDelivered,
  isOpen,
  raiseCase,
  SUPPORT_PHONE,
  supportIsOpen,
  type Ticket,
  ticketFor,
  ticketsOf,
} from '../world/help/tickets.ts';
import { actions, CHAT, callText, detailOf, summaryOf } from '../world/help/ticketViews.ts';
import { stageOf } from '../world/orders/order.ts';
import { ordersOf } from '../world/orders/orders.ts';
import { counted } from '../world/texts.ts';

const ORDERS_A_PAGE = 5;
/** Tickets come by their age, so a slot may be empty. */
const TICKET_SLOT_DAYS = 30;

/**
 * Each key is the method and path of a route, and the returned object is the body of the answer.
 * Orders and tickets named by the caller go through `orderAsked` and `ticketAsked`, which refuse
 * those of another customer, so a new route should not look them up by id on its own.
 */
export const handlers: Handlers = {
  // The app asks for the second kind once it has the first.
  'GET helpcentre/case/dashboard/v1/': (call) => {
    const customer = signedIn(call);
    const picture = picturesFor(call);
    const terms = wholeAddress(call, 'pages/terms_condition.html');
    // Only `'2'` asks for the second kind. A missing or different value gets the first.
    const isSecond = call.query.widget_type === '2';
    return { widgets: isSecond ? otherHelp(customer, picture, terms) : ownHelp(customer, picture) };
  },

  'GET helpcentre/case/order/listing/v1/': (call) => {
    const { number, items, more } = pageOf(ordersOf(signedIn(call)), call.query.page, ORDERS_A_PAGE);
    return {
      data: items.map((order) => entryOf(order, picturesFor(call))),
      page: number + 1,
      has_next: more,
    } satisfies HelpOrderList;
  },

  'GET helpcentre/case/order/detail/v1/': (call) => {
    const order = orderAsked(call, call.query.order_id);
    const picture = picturesFor(call);
    // Only id and question of a topic go out here, with the buttons added. The FAQ route below
    // sends the questions with all their fields.
    const choices = (topic: Topic) =>
      topic.questions.map(({ id, question }) => ({ id, question, actions: actions(picture) }));
    // The two kinds of answer differ in shape: PARTNER gets `faqs` with the id of its topic, any
    // other `case_type`, or none, gets `cases`, where the question is called `title`.
    return {
      data: {
        delivery_text: `Delivery ${onDayText(order.arrivesAt)}`,
        item_text: counted(order.lines.length, 'item'),
        date_text: dateText(order.placedAt),
        status_text: stages[stageOf(order)].text,
        color: stages[stageOf(order)].color,
        ...(call.query.case_type === PARTNER
          ? { faqs: choices(partnerTopic), case_details: { id: partnerTopic.id } }
          : {
              cases: choices(paymentTopic).map(({ question, ...choice }) => ({ ...choice, title: question })),
            }),
      } satisfies HelpOrderDetail,
    };
  },

  'GET helpcentre/case/item/eligible/v1/': (call) => {
    const order = orderAsked(call, call.query.order_id);
    const type = call.query.issue_type ?? '';
    const ticket = ticketFor(signedIn(call), order, type);
    // `ticket_found` is true only for an open ticket, but a closed one is still named and still
    // makes the order eligible. An old order with a closed item ticket therefore gives
    // `ticket_found: false`, the ticket's id and `is_eligible: true`. Without a ticket, only items
    // depend on `canReportItems`.
    return {
      data: {
        ticket_found: ticket !== undefined && isOpen(ticket),
        ticket: ticket && { id: ticket.id, ticket_type: 'ticket' },
        is_eligible: Boolean(ticket) || type !== 'item' || canReportItems(order),
        email: {
          icon: picturesFor(call)('help_mail.webp'),
          title: `${stages[stageOf(order)].notice}. Write to us if you need help.`,
          btn_txt: 'Write to us',
          mail_action: `mailto:help@kelvo.example?subject=Order%20${order.id}`,
        },
      } satisfies CaseEligibility,
    };
  },

  'GET helpcentre/case/faqs/v1/': (call) => {
    const type = call.query.case_type ?? '';
    // `hasOwn` matters because the type comes from the query: `constructor`, for example, would
    // otherwise find something every object inherits and pass for a topic.
    const topic = Object.hasOwn(topics, type) && topics[type];
    if (!topic) throw new Refusal({ message: 'We have no answers on this yet.' });
    // This route doesn't call `signedIn`, so it answers without a customer too. The last payments
    // are added for the wallet alone, and only when the customer is known; otherwise the spread
    // adds nothing.
    return {
      data: {
        faqs: topic.questions.map((question) => ({ ...question, actions: actions(picturesFor(call)) })),
        case_details: { id: topic.id },
        ...(topic === topics.wallet && call.customer && lastPayments(call.customer)),
      } satisfies IssueFaqPage,
    };
  },

  'POST helpcentre/case/v1/': (call) => {
    const { order_id, action, description, case_config_id, case_config_item_id } = call.body;
    // An order is optional, but one that is named must pass `orderAsked` before anything is
    // raised. Topic and issue become `undefined` when they are missing, 0 or not a number, so
    // `raiseCase` never gets `NaN`.
    const raised = raiseCase(signedIn(call), {
      orderId: order_id === undefined ? undefined : orderAsked(call, order_id).id,
      topic: Number(case_config_id) || undefined,
      issue: Number(case_config_item_id) || undefined,
      description: String(description ?? ''),
    });
    // Nothing comes back when the customer already has such a case open. The text goes out twice,
    // as the message and as the title of the popup.
    if (!raised) {
      const title = 'We are already working on this. You can see it under All tickets.';
      throw new Refusal({
        message: title,
        code: 7080,
        callback: { icon: picturesFor(call)('help_open.webp'), title },
      });
    }
    return { data: handOff(call, raised, action) };
  },

  'PUT helpcentre/case/v1/': (call) => {
    // Without `data` the action is `undefined`, which `handOff` treats as a wish for a call.
    const { action } = (call.body.data ?? {}) as Record<string, unknown>;
    return { data: handOff(call, ticketAsked(call, call.body.ticket_id), action) };
  },

  'GET helpcentre/case/list/v1/': (call) => {
    const customer = signedIn(call);
    // A missing, unreadable or negative slot counts as 0, the youngest tickets.
    const slot = Math.max(0, Number(call.query.n_slot_id) || 0);
    // The slot is the age in whole spans of 30 days: a ticket of 12 days is in slot 0, one of 45
    // days in slot 1.
    const slotOf = ({ at }: Ticket) => Math.floor((Date.now() - at) / (TICKET_SLOT_DAYS * DAY));
    const tickets = ticketsOf(customer);
    // `has_next` looks at all older slots and not just the next one. With a single ticket of 70
    // days, slots 0 and 1 are empty but say that more follows, and slot 2 has it. A caller must go
    // by `has_next`, not stop at an empty list.
    return {
      data: tickets
        .filter((ticket) => slotOf(ticket) === slot)
        .map((ticket) => summaryOf(customer, ticket, picturesFor(call))),
      next_slot: slot + 1,
      has_next: tickets.some((ticket) => slotOf(ticket) > slot),
    } satisfies HelpTicketList;
  },

  'GET helpcentre/case/ticket/detail/v1/': (call) => ({
    data: detailOf(signedIn(call), ticketAsked(call, call.query.ticket_id), picturesFor(call)),
  }),

  'POST helpcentre/case/feedback/v1/': (call) => {
    const ticket = ticketAsked(call, call.body.ticket_id);
    const { feedback, feedback_text } = (call.body.data ?? {}) as Record<string, unknown>;
    // The new answer replaces the old one whole, so a text that is left out becomes empty. A face
    // of 0 stands for no answer, and what is not a number ends up there too.
    ticket.feedback = { face: Number(feedback) || 0, text: String(feedback_text ?? '') };
    return {};
  },

  'POST helpcentre/case/ond/v1/': (call) => {
    const { order_id, items } = call.body;
    const order = orderAsked(call, order_id);
    // Items that are no list get a plain `false` and not a refusal, and the list check has to come
    // first because `isNotDelivered` expects one.
    if (!Array.isArray(items) || !isNotDelivered(order, items as ItemIssueEntry[])) {
      return { is_ond: false } satisfies OrderNotDelivered;
    }
    // No ticket is raised here. `order_issue_config` only names the order issue that fits, in
    // place of the single items.
    return {
      is_ond: true,
      popup: {
        icon: picturesFor(call)('help_not_delivered.webp'),
        title: 'Sorry, nothing arrived? We are checking with your delivery partner right now.',
        btn_txt: 'Okay',
      },
      order_issue_config: {
        issue_type: 'order',
        issue_id: NOT_DELIVERED,
        description: 'None of the items arrived.',
      },
    } satisfies OrderNotDelivered;
  },
};

/** A chat when somebody is there to answer, a call else. */
function handOff(call: Call, ticket: Ticket, action: unknown): CaseHandoff {
  // The action comes straight from the body, so `Number` lets `'1'` count like 1. A chat that is
  // asked for while nobody is there falls through to the call.
  if (Number(action) === CHAT && supportIsOpen()) {
    // Encoded so that it can be part of a link: `Hello, this` becomes `Hello%2C%20this`.
    const whatsapp_text = encodeURIComponent(`Hello, this is about my ticket ${ticket.id}.`);
    return { chat: { is_eligible: true, whatsapp_number: SUPPORT_PHONE, whatsapp_text } };
  }
  // Set on the ticket itself, so that its page and the dashboard can show the request later. This
  // has to happen before the answer goes out, as nothing else here records the promised call.
  ticket.callBack = true;
  return {
    chat: { is_eligible: false },
    callback: {
      icon: picturesFor(call)('help_callback.webp'),
      title: `${callText()}.`,
      btn_txt: 'Okay',
    },
  };
}
