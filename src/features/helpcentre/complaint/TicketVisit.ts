// One visit to the complaint of an order: its form is fetched, sent once, and ends in an outcome that leads on.
import { leaveWithOops } from '@/components/overlays/leaveWithOops';
import { showOops } from '@/components/overlays/showOops';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchOrderNotDeliveredEligibility, fetchRefundItemInfo } from '@/core/api/helpCentre';
import { openWhatsappByNo } from '@/core/handOffs';
import { goBack, navigate, type RouteParams, replaceScreen, type ScreenProps } from '@/core/navigation';
import type { AnswerError } from '@/core/records/answer';
import {
  type HelpPopupData,
  type IssueData,
  type OrderNotDelivered,
  TICKET_TYPE,
  type TicketForm,
  type TicketRaised,
  type TicketRefund,
} from '@/core/records/help';
import { watched } from '@/core/state/watched';
import { getDateWithHoursAndMin } from '@/core/time';
import { ActionCreators, answerTo, type Store, selectAccessToken, selectAgentId, selectUser } from '@/store';

export type TicketScreen = Pick<ScreenProps<'Ticket'>['navigation'], 'canGoBack' | 'goBack'>;

/** How a complaint ended. */
export type Outcome =
  | { kind: 'refund'; refund: TicketRefund }
  | { kind: 'chat'; text?: string }
  | { kind: 'plain'; title?: string; text?: string; button: string }
  /** So much was missing that it became a complaint about the whole order. */
  | { kind: 'notDelivered'; popup: HelpPopupData };

interface TicketState {
  /** Null while it is on its way, and when it couldn't be had. */
  form: TicketForm | null;
  /**
   * Being there at all marks the failure. The message may be undefined, and the screen still
   * offers another try.
   */
  problem: { message?: string } | null;
  /** The ticket that there is already is being changed. */
  isChange: boolean;
  /** From the tap until the outcome shows. */
  isSending: boolean;
  /**
   * Set once a ticket has been made; Ticket then lays ResultBox over the form.
   */
  outcome: Outcome | null;
}

export type TicketVisit = ReturnType<typeof createTicketVisit>;

/** So long "Redirecting to WhatsApp" can be read. */
const REDIRECT_MS = 2000;

/**
 * The screen draws from `state`; ticket, redirect and isOver are kept in the closure, since
 * nothing shows them. The order is load, change if a ticket is there already, submit, leave, and
 * end when the screen closes. leave relies on submit having stored the ticket.
 */
export function createTicketVisit(store: Store, params: RouteParams['Ticket']) {
  const { orderId, ticketType, isFromTicketDetails } = params;
  const state = watched<TicketState>({
    form: null,
    problem: null,
    isChange: false,
    isSending: false,
    outcome: null,
  });
  // Read anew for each request, so a token that was renewed during the visit is used.
  const token = () => selectAccessToken(store.getState());
  // The whole answer, because leave needs fields that an outcome doesn't carry: ticket_id,
  // is_eligible, cc_phone_no and chat_msg.
  let ticket: Partial<TicketRaised> = {};
  let redirect: ReturnType<typeof setTimeout> | undefined;
  // submit looks at this after each wait. Otherwise a late answer could still set the chat timer
  // after the screen has closed.
  let isOver = false;

  async function load(): Promise<void> {
    state.set({ problem: null });
    const request = ActionCreators.fetchOrderTicketDetailsRequest({
      orderId,
      accessToken: token(),
      ticketType,
    });
    const { success, data, error } = await answerTo(store, request);
    // A success without data becomes an empty form, since null means that there is none yet.
    state.set(success ? { form: data ?? {} } : { problem: { message: error?.message } });
  }

  /** The form stays as it is, and can be sent again. */
  function refuse(error?: AnswerError): void {
    showOops(store, error, undefined, error?.heading);
    state.set({ isSending: false });
  }

  async function submit(complaint: IssueData): Promise<void> {
    // Check and flag come before the first await, so a second tap in the same moment is stopped.
    // The flag stays set after an outcome, which keeps one visit to one ticket.
    if (state.now.isSending) return;
    state.set({ isSending: true });
    let check: OrderNotDelivered = {};
    // A complaint about the whole order needs no such check; `check` stays empty and is_ond is
    // then unset.
    if (complaint.type !== TICKET_TYPE.ORDER) {
      const { type: issue_type, issue_details, order_id } = complaint;
      const body = { issue_type, items: issue_details as unknown[], order_id };
      check = await fetchOrderNotDeliveredEligibility({ accessToken: token(), body });
      if (isOver) return;
      // An error given by the service turns the complaint down and leads away. Without one the
      // answer was merely lost, and refuse keeps the form.
      if (check.error) {
        state.set({ isSending: false });
        return leaveWithOops(store, check.error, check.error.heading);
      }
      if (!check.success) return refuse();
    }
    const issueData = check.is_ond ? aboutWholeOrder(complaint, check) : complaint;
    const request = ActionCreators.createOrderTicketRequest({ issueData, accessToken: token() });
    const answer = await answerTo(store, request);
    if (isOver) return;
    if (!answer.success) return refuse(answer.error);

    // Has to be stored before the outcome shows, because leave reads it as soon as the box can be
    // answered.
    ticket = answer;
    // An order that never came skips outcomeOf, and with it the report and the refund request.
    const outcome: Outcome = check.is_ond
      ? { kind: 'notDelivered', popup: check.popup ?? {} }
      : await outcomeOf(answer);
    // outcomeOf may have waited for the refund, so the screen can have closed once more.
    if (isOver) return;
    state.set({ outcome });
    if (outcome.kind === 'chat') redirect = setTimeout(leave, REDIRECT_MS);
  }

  // The first match wins: whole order, refund, chat, then plain. Someone eligible for a refund
  // gets no chat, even during working hours.
  async function outcomeOf(raised: Partial<TicketRaised>): Promise<Outcome> {
    reportTicket(store, params, state.now.form);
    const { ticket_id = 0, title, message, is_eligible, working_hour, loading_msg } = raised;
    if (ticketType === TICKET_TYPE.ORDER) {
      return { kind: 'plain', title, text: message, button: 'Go to Tickets' };
    }
    if (is_eligible) {
      const refund = await fetchRefundItemInfo(token(), ticket_id);
      if (refund.success && refund.data) return { kind: 'refund', refund: refund.data };
      return { kind: 'plain', title, button: 'Close' };
    }
    if (working_hour?.status) return { kind: 'chat', text: loading_msg };
    return { kind: 'plain', title, text: working_hour?.msg, button: 'Go to Tickets' };
  }

  /** The form is gone by then: no way back leads to it. */
  function leave(): void {
    const { ticket_id: ticketId = 0, is_eligible, cc_phone_no, chat_msg = '' } = ticket;
    const details = { ticketType: 'ticket', ticketId };
    const { outcome } = state.now;
    // Comes before is_eligible, which the same ticket may have as well.
    if (outcome?.kind === 'notDelivered') {
      goBack();
      // The products' ticket, from which the customer came, has made room for this one.
      if (isFromTicketDetails) replaceScreen('TicketDetails', details);
    } else if (is_eligible) {
      // Takes the form away first, so that going back from the ticket doesn't end on it.
      goBack();
      navigate('TicketDetails', details);
    } else if (outcome?.kind === 'chat') {
      // Home first: whoever returns from WhatsApp finds that instead of the form.
      navigate('Home');
      void openWhatsappByNo(cc_phone_no, chat_msg);
    } else {
      navigate('Home');
      navigate('AllTickets');
    }
  }

  return {
    state,
    load,
    submit,
    leave,
    change: () => state.set({ isChange: true }),
    /** The screen has closed: no chat opens over the next one. */
    end(): void {
      isOver = true;
      // Does nothing if no timer was set or it has fired already.
      clearTimeout(redirect);
      store.dispatch(ActionCreators.resetTicketSuccessInfo());
      store.dispatch(ActionCreators.resetTicketFeedbackInfo());
    },
  };
}

function aboutWholeOrder(
  { help_centre, order_id }: IssueData,
  { order_issue_config: { issue_type = '', issue_id = 0, description = '' } = {} }: OrderNotDelivered,
): IssueData {
  // The list of products gives way to a single issue without photos. With issue_id 2 in the
  // config, issue_details is { issue_id: 2, images: [] }.
  return { type: issue_type, issue_details: { issue_id, images: [] }, help_centre, description, order_id };
}

function reportTicket({ getState }: Store, { ticketType }: RouteParams['Ticket'], form: TicketForm | null) {
  const consumer = selectUser(getState())?.user_context?.consumer_id;
  // What isn't known is sent as null, so the report goes out even when no form was loaded.
  reportEvent('Support_Order', {
    consumerId: consumer && String(consumer),
    ticketType,
    timeStamp: getDateWithHoursAndMin(),
    orderId: form?.order_details?.id ?? null,
    netPayableAmount: form?.order_details?.total_amount ?? null,
    ItemsTotal: null,
    partnerCode: selectAgentId(getState()) || null,
    pkgPrice: null,
    screen: 'Ticket',
  });
}
