/*
 * Ties the routes of the help centre to the page that they load, which is the same one for all of
 * them, and to their options.
 */
import type { Routes } from '@/core/navigation';

const onItsWay = async () => (await import('@/components/OnItsWay')).OnItsWay;

export const helpcentreRoutes: Routes<
  | 'HelpCenter'
  | 'Faq'
  | 'PartnerAndOtherIssue'
  | 'RaiseIssue'
  | 'AllTickets'
  | 'TicketDetails'
  | 'OrderIssueList'
  | 'OtherIssue'
  | 'Ticket'
> = {
  HelpCenter: { load: onItsWay },
  Faq: { load: onItsWay },
  PartnerAndOtherIssue: { load: onItsWay, reloadsToHome: true },
  RaiseIssue: { load: onItsWay, reloadsToHome: true },
  AllTickets: { load: onItsWay },
  TicketDetails: { load: onItsWay, getId: (params) => params.ticketId, reloadsToHome: true },
  OrderIssueList: { load: onItsWay },
  OtherIssue: { load: onItsWay, reloadsToHome: true },
  Ticket: {
    load: onItsWay,
    // Made of both params, so that two types of ticket for one order get different ids.
    getId: (params) => `${params.ticketType} ${params.orderId}`,
    reloadsToHome: true,
  },
};
