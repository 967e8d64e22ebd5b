// Products that come by themselves: on which days, how many packs, and when they don't.
import type { ProductItem } from '../../../src/core/records/product.ts';
import { type SubscriptionDay, Subscription as special } from '../../../src/core/records/subscription.ts';
import { DAY, dayAfter, daysBetween, hourOf, slotOf, timeOfSlot, weekdayOf, weekFrom } from '../days.ts';
import { remembered, rememberedFor } from '../memory.ts';
import { sumOf } from '../money/rupees.ts';
import type { Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { productOf } from '../shop/catalogueOffers.ts';
import { deliveriesAt } from '../shop/slots.ts';

const DAILY = 1;
export const WEEKLY = 4;

export const planTypes = [
  { id: DAILY, name: 'Daily' },
  { id: special.ALTERNATIVEDAYSID, name: 'Alternate days' },
  { id: WEEKLY, name: 'Once a week' },
  { id: special.CUSTOMID, name: 'Custom' },
];

/** As the app sends them: 1 is Monday. */
export const weekDays = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'].map(
  (day_name, index) => ({ id: index + 1, name: day_name.slice(0, 3), day_name }),
);

export interface Plan {
  type: number;
  /** Packs for each delivery; a custom plan has its own for each day of the week. */
  quantity: number;
  days: SubscriptionDay[];
  /** Midnight before the first delivery. */
  from: number;
}

export interface Subscribed extends Plan {
  id: number;
  product: ProductItem;
  holiday?: { from: number; to: number };
  /** Deliveries with another number of packs, by their YYMMDD; 0 when they are skipped. */
  changed: Map<number, number>;
  /** Bought for a month at once: further packs cost what anybody pays. */
  monthly?: boolean;
}

const nextId = remembered(() => ({ id: 3001 }));

const all = rememberedFor(firstOf);

export function subscriptionsOf(customer: Customer): Subscribed[] {
  const own = all(customer);
  for (const one of own) if (one.holiday && one.holiday.to < dayAfter(Date.now())) one.holiday = undefined;
  return own;
}

export const subscriptionTo = (customer: Customer | undefined, productId: unknown): Subscribed | undefined =>
  customer && subscriptionsOf(customer).find(({ product }) => product.id === Number(productId));

type Since = 'onHoliday' | 'skipped' | 'monthly';

/** What some people of people.ts have subscribed to before. */
const earlier: Record<string, [product: number, plan: Omit<Plan, 'from'>, since?: Since][]> = {
  '9000000001': [
    [5010, { type: DAILY, quantity: 2, days: [] }],
    [
      3010,
      {
        type: special.CUSTOMID,
        quantity: 1,
        days: [
          { day: 1, quantity: 1 },
          { day: 4, quantity: 2 },
          { day: 6, quantity: 1 },
        ],
      },
    ],
  ],
  '9000000015': [
    [2010, { type: special.ALTERNATIVEDAYSID, quantity: 1, days: [] }, 'onHoliday'],
    [5110, { type: WEEKLY, quantity: 1, days: [] }],
  ],
  '9000000080': [
    [5010, { type: DAILY, quantity: 2, days: [] }],
    [5120, { type: DAILY, quantity: 1, days: [] }],
  ],
  '9000000081': [[5011, { type: DAILY, quantity: 1, days: [] }, 'monthly']],
  '9000000082': [[5010, { type: DAILY, quantity: 1, days: [] }, 'skipped']],
  '9000000060': [1010, 1020, 2010, 3010].map((product) => [product, { type: DAILY, quantity: 1, days: [] }]),
};

function firstOf(customer: Customer): Subscribed[] {
  const tomorrow = deliveriesAt()[0].day;
  return (earlier[customer.phone] ?? []).map(([product, plan, since]) => ({
    ...newSubscription(productOf(product)!, { ...plan, from: tomorrow - 14 * DAY }),
    ...(since === 'onHoliday' && { holiday: { from: tomorrow, to: tomorrow + 6 * DAY } }),
    ...(since === 'skipped' && { changed: new Map([[slotOf(tomorrow), 0]]) }),
    monthly: since === 'monthly',
  }));
}

function newSubscription(product: ProductItem, plan: Plan): Subscribed {
  return { ...plan, id: nextId.now.id++, product, changed: new Map() };
}

/** Starts a subscription, or gives the one that is there a new plan. */
export function subscribe(customer: Customer, product: ProductItem, plan: Plan): void {
  const there = subscriptionTo(customer, product.id);
  if (there) Object.assign(there, withPlan(there, plan));
  else subscriptionsOf(customer).push(newSubscription(product, plan));
}

/** What a subscription is with another plan. Skipped days and the holiday stay, except where its first day lies. */
export function withPlan(there: Subscribed, plan: Plan): Subscribed {
  const changed = [...there.changed].filter(([slot, packs]) => {
    const day = timeOfSlot(slot);
    return packs === 0 ? day !== plan.from : planned(plan, day) === planned(there, day);
  });
  return {
    ...there,
    ...plan,
    from: countedFrom(there, plan),
    holiday: isAway(there, plan.from) ? undefined : there.holiday,
    changed: new Map(changed),
  };
}

/** Longer than any pause, and no rhythm is changed by it. */
const SIX_WEEKS = 42;

/** Without a first day of the customer's own, deliveries come at once when the holiday ends early. */
function countedFrom(there: Subscribed, plan: Plan): number {
  const { product, type } = there;
  if (plan.from !== usualStart(product, plan, there)) return plan.from;
  const from = plan.type === type ? Math.min(there.from, plan.from) : dayAfter(plan.from, -SIX_WEEKS);
  const tomorrow = deliveriesAt()[0].day;
  const isNew = planned(there, tomorrow) === 0 && planned({ ...plan, from }, tomorrow) > 0;
  // What comes from farther away can't be there so soon.
  return isNew && product.is_t2_eligible ? plan.from : from;
}

export function unsubscribe(customer: Customer, { id }: Subscribed): void {
  const own = subscriptionsOf(customer);
  own.splice(
    own.findIndex((one) => one.id === id),
    1,
  );
}

/** Packs that a plan brings on a day. */
export function planned({ type, quantity, days, from }: Plan, day: number): number {
  const passed = daysBetween(from, day);
  if (passed < 0) return 0;
  if (type === special.ALTERNATIVEDAYSID) return passed % 2 === 0 ? quantity : 0;
  if (type === WEEKLY) return passed % 7 === 0 ? quantity : 0;
  if (type !== special.CUSTOMID) return quantity;
  const weekday = weekdayOf(day) || 7;
  return sumOf(days, (entry) => (entry.day === weekday ? entry.quantity : 0));
}

/** Packs that truly come on a day. */
export function coming(subscription: Subscribed, day: number): number {
  if (isAway(subscription, day)) return 0;
  return subscription.changed.get(slotOf(day)) ?? planned(subscription, day);
}

const isAway = ({ holiday }: Subscribed, day: number): boolean =>
  holiday !== undefined && day >= holiday.from && day <= holiday.to;

const FAR = 400;

/** The next day on which the plan has a delivery, skipped or not; holidays don't count. */
export function nextDelivery(subscription: Subscribed, from = deliveriesAt()[0].day): number | undefined {
  for (let ahead = 0; ahead < FAR; ahead++) {
    const day = dayAfter(from, ahead);
    if (!isAway(subscription, day) && planned(subscription, day) > 0) return day;
  }
  return undefined;
}

/** The first day on which a product can come. From farther away that is a day later, unless it is on its way already. */
export function earliest({ is_t2_eligible }: ProductItem, there?: Subscribed): number {
  const [next, later] = deliveriesAt();
  const isComing = there !== undefined && coming(there, next.day) > 0;
  return (is_t2_eligible && !isComing ? later : next).day;
}

/** The first delivery when no day is chosen for it. What runs keeps its days, and what was skipped stays skipped. */
export function usualStart(product: ProductItem, plan: Omit<Plan, 'from'>, there?: Subscribed): number {
  const first = earliest(product, there);
  const keepsDays = there?.type === plan.type && plan.type !== special.CUSTOMID;
  for (let ahead = 0; ahead < FAR; ahead++) {
    const day = dayAfter(first, ahead);
    const isSkipped = there && (isAway(there, day) || there.changed.get(slotOf(day)) === 0);
    if (!isSkipped && planned({ ...plan, from: keepsDays ? there.from : day }, day) > 0) return day;
  }
  return first;
}

export const packPrice = ({ subscribed_price, price }: ProductItem): number => subscribed_price ?? price;

/** What one pack more costs on a single day. */
export const extraPrice = ({ product, monthly }: Subscribed): number =>
  monthly ? product.price : packPrice(product);

/** What the coming seven days still cost. */
export function weekCost(subscription: Subscribed): number {
  const packs = sumOf(weekFrom(deliveriesAt()[0].day), (day) => {
    const paid = subscription.monthly ? planned(subscription, day) : 0;
    return Math.max(0, coming(subscription, day) - paid);
  });
  return packs * extraPrice(subscription);
}

/** Late in the evening tomorrow's bags are packed: what they hold can't change without the customer's word. */
export const isLate = (): boolean => scenario.now.packed ?? hourOf(Date.now()) >= 22;

export const isPacked = (subscription: Subscribed): boolean =>
  isLate() && coming(subscription, deliveriesAt()[0].day) > 0;

/**
 * Without a new holiday the old one ends. What tomorrow's bags were packed without stays out of them, and what comes from
 * farther away can't be there so soon.
 */
export function changeHoliday(subscription: Subscribed, holiday?: Subscribed['holiday']): void {
  const { product, changed } = subscription;
  const tomorrow = deliveriesAt()[0];
  const wasAway = isAway(subscription, tomorrow.day);
  subscription.holiday = holiday;
  if (!wasAway || coming(subscription, tomorrow.day) === 0) return;
  if (product.is_t2_eligible || isLate()) changed.set(tomorrow.id, 0);
  if (product.is_t2_eligible) {
    subscription.from = usualStart(product, subscription, { ...subscription, holiday: undefined });
  }
}
