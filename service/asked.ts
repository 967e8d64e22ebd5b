// The order or ticket that a call names. Nobody reaches those of somebody else.
import { type Call, Refusal, signedIn } from './api.ts';
import { type Ticket, ticketOf } from './world/help/tickets.ts';
import type { Order } from './world/orders/order.ts';
import { orderOf } from './world/orders/orders.ts';

export function orderAsked(call: Call, id: unknown): Order {
  const order = orderOf(signedIn(call), id);
  if (!order) throw new Refusal({ message: 'We could not find this order.' });
  return order;
}

export function ticketAsked(call: Call, id: unknown): Ticket {
  const ticket = ticketOf(signedIn(call), id);
  if (!ticket) throw new Refusal({ message: 'We could not find this ticket.' });
  return ticket;
}
