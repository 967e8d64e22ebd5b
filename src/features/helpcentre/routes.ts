/*
 * Ties the names of the help centre's screens to the code that draws them. Each `load` imports its
 * module when called and picks the screen out of its named exports. Two routes also make an id
 * from their params.
 */
import type { Routes } from '@/core/navigation';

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
  HelpCenter: { load: async () => (await import('./centre/HelpCenter')).HelpCenter },
  Faq: { load: async () => (await import('./centre/Faq')).Faq },
  PartnerAndOtherIssue: {
    load: async () => (await import('./centre/PartnerAndOtherIssue')).PartnerAndOtherIssue,
    reloadsToHome: true,
  },
  RaiseIssue: { load: async () => (await import('./centre/RaiseIssue')).RaiseIssue, reloadsToHome: true },
  AllTickets: { load: async () => (await import('./tickets/AllTickets')).AllTickets, next: 'TicketDetails' },
  TicketDetails: {
    load: async () => (await import('./tickets/TicketDetails')).TicketDetails,
    // Type and id together, such as "ticket 9", so tickets of different types with the same number
    // stay apart.
    getId: (params) => `${params.ticketType} ${params.ticketId}`,
    reloadsToHome: true,
  },
  OrderIssueList: { load: async () => (await import('./centre/OrderIssueList')).OrderIssueList },
  OtherIssue: { load: async () => (await import('./centre/OtherIssue')).OtherIssue, reloadsToHome: true },
  Ticket: {
    load: async () => (await import('./complaint/Ticket')).Ticket,
    // Told apart by order here, since this screen is opened with an order and not with a ticket
    // id.
    getId: (params) => `${params.ticketType} ${params.orderId}`,
    reloadsToHome: true,
  },
};
