// What each customer found by searching and put into the cart, the latest first.
import type { RecentSearch } from '../../../src/core/records/feed.ts';
import { remembered } from '../memory.ts';
import type { Customer } from '../people/customers.ts';

const MOST = 8;

const searches = remembered(() => new Map<number, RecentSearch[]>());

export const recentSearches = (customer: Customer | undefined): RecentSearch[] =>
  (customer && searches.now.get(customer.id)) ?? [];

/**
 * A name that is noted again moves to the front instead of standing twice: b noted on [a, b, c]
 * gives [b, a, c], with the new record in place of the old.
 */
export function noteSearch(customer: Customer, search: RecentSearch): void {
  const earlier = recentSearches(customer).filter(({ name }) => name !== search.name);
  // The cut comes after the new one is put in front, so a ninth name pushes out the oldest.
  searches.now.set(customer.id, [search, ...earlier].slice(0, MOST));
}

export function forgetSearches(customer: Customer | undefined): void {
  if (customer) searches.now.delete(customer.id);
}
