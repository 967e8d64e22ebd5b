// The plans of the daily membership, and what some people of people.ts have bought before.
import { dayAfter } from '../days.ts';
import type { Customer } from '../people/customers.ts';

export interface Plan {
  id: number;
  name: string;
  price: number;
  cutPrice: number;
  days: number;
}

export const plans: readonly Plan[] = [
  { id: 1, name: '1 month', price: 249, cutPrice: 399, days: 30 },
  { id: 2, name: '3 months', price: 599, cutPrice: 1197, days: 90 },
  { id: 3, name: '6 months', price: 999, cutPrice: 2394, days: 180 },
];

/**
 * The id may come as text: '2' finds the plan of 3 months, and an id that no plan has gives
 * undefined.
 */
export const planOf = (id: unknown): Plan | undefined => plans.find((plan) => plan.id === Number(id));

export const purchaseText = ({ name }: Plan): string => `Daily membership, ${name}`;

export function firstPlan({ membership }: Customer): { plan: Plan; from: number } | undefined {
  if (!membership) return undefined;
  const plan = plans[0]!;
  // Days from today to the start. With 30 days, 'ending' gives -27, so the plan runs out in three
  // days; 'expired' gives -33, so it ended three days ago.
  const begun = { active: -10, usedUp: -10, ending: 3 - plan.days, expired: -plan.days - 3 };
  return { plan, from: dayAfter(Date.now(), begun[membership]) };
}
