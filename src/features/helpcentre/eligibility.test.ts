/*
 * Checks which step nextHelpStep chooses from the service's answer and the kind of ticket: the
 * form, the details of an existing ticket, an email popup, or nothing.
 */
import { expect, test } from 'vitest';
import type { CaseEligibility } from '@/core/records/help';
import { nextHelpStep } from './eligibility';

const email = { title: 'Write to us', mail_action: 'mailto:care@kelvo.example' };
/**
 * Says nothing of is_eligible, and for a product a missing value counts as a refusal. So the row
 * that adds just the email gets the popup, although a ticket was found: that check comes before
 * the ticket.
 */
const found = { ticket_found: true, ticket: { id: 9, ticket_type: 'item' } };
const form = (ticketType: string) => ({ screen: ['Ticket', { orderId: 5, ticketType }] });
const ticket = { screen: ['TicketDetails', { ticketType: 'item', ticketId: 9 }] };

test.each<[string, string, CaseEligibility, object]>([
  ['a product, in time', 'item', { is_eligible: true }, form('item')],
  ['a product, too late', 'item', { is_eligible: false, email }, { email }],
  ['a product, too late, with a ticket', 'item', { ...found, email }, { email }],
  ['a product with a ticket', 'item', { ...found, is_eligible: true }, ticket],
  ['the order, whatever the time', 'order', { is_eligible: false, email }, form('order')],
  ['the order with a ticket', 'order', { ...found, is_eligible: false }, ticket],
])('%s', (_, type, data, next) => {
  expect(nextHelpStep({ success: true, data }, 5, type)).toEqual(next);
});

// Success has to be exactly true: data that would allow the form is ignored after a refusal, and
// an empty answer counts as one.
test('a refused or lost check opens nothing', () => {
  expect(nextHelpStep({ success: false, data: { is_eligible: true } }, 5, 'item')).toBeUndefined();
  expect(nextHelpStep({}, 5, 'order')).toBeUndefined();
});
