// Plays the push vendor, which would bring messages to the phone by itself: here the app has to ask.
import { type Incoming, json, notFound, type Reply } from '../server.ts';
import { allCustomers } from '../world/people/customers.ts';
import { messagesSince } from '../world/people/messages.ts';

export function pushPlace({ query }: Incoming): Reply {
  const isKnown = allCustomers().some(({ userId }) => userId === Number(query.user_id));
  return isKnown ? json(messagesSince(Number(query.after) || 0)) : notFound;
}
