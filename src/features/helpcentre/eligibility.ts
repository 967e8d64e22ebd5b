import type { RouteParams } from '@/core/navigation';
import type { Answered } from '@/core/records/answer';
import { type CaseEligibility, TICKET_TYPE } from '@/core/records/help';

type Screen = 'Ticket' | 'TicketDetails';

/** What opens: a screen, as `navigate(...next.screen)` takes it, or a popup that says where to write to. */
type HelpStep =
  | { screen: [name: Screen, params: RouteParams[Screen]] }
  | { screen?: undefined; email: CaseEligibility['email'] };

/**
 * What opens once the service has said whether an issue may be raised on an order. A refused check opens nothing. Only
 * issues with products can be turned down: one about the order as a whole always has its form.
 */
export function nextHelpStep(
  answer: Answered & { data?: CaseEligibility },
  orderId: number | string,
  ticketType: string,
): HelpStep | undefined {
  if (answer.success !== true) return;
  const { ticket_found, ticket, is_eligible, email } = answer.data ?? {};
  if (ticketType === TICKET_TYPE.ITEM && !is_eligible) return { email };
  if (ticket_found && ticket?.id) {
    return {
      screen: ['TicketDetails', { ticketType: ticket.ticket_type ?? ticketType, ticketId: ticket.id }],
    };
  }
  return { screen: ['Ticket', { orderId, ticketType }] };
}
