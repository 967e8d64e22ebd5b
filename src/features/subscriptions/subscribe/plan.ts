// What is subscribed to: how often, how many packs, from which day. The service works out every plan; here is only what
// it is asked, and what of its answer goes back to it.
import {
  type ActivateSubscriptionBody,
  ScreenType,
  type SubscriptionDay,
  type SubscriptionTypeInfo,
  type SubscriptionTypeRequest,
  Subscription as special,
} from '@/core/records/subscription';

/** 0 leaves a field to the service. */
export type Plan = Omit<SubscriptionTypeRequest, 'prod_id'>;

const NO_PLAN: Plan = { subscription_type: 0, start_date: 0, quantity: 0, days: [] };

export const isCustom = ({ subscription_type }: Pick<Plan, 'subscription_type'>): boolean =>
  subscription_type === special.CUSTOMID;

/** The priced plan, as it is asked for again. The day that is stored anyway isn't asked for. */
export function planOf(preview: SubscriptionTypeInfo | null): Plan {
  if (!preview) return NO_PLAN;
  const { subscription_type = 0, start_date = 0, db_date, quantity = 0, days = [] } = preview;
  return { subscription_type, start_date: start_date === db_date ? 0 : start_date, quantity, days };
}

/** What the screen shows: the customer's choice, completed with what was priced last. */
export function shownPlan(preview: SubscriptionTypeInfo | null, wish: Plan | null): Plan {
  const plan = wish ?? planOf(preview);
  return {
    ...plan,
    start_date: plan.start_date || preview?.start_date || 0,
    quantity: plan.quantity || preview?.quantity || 1,
  };
}

/** The service may name a day twice, or write its number as text. */
export function daysIn({ days: answered = [] }: SubscriptionTypeInfo): SubscriptionDay[] {
  const days = answered.map((entry) => ({ ...entry, day: Number(entry.day) }));
  return days.filter(
    ({ day, quantity }, index) =>
      days.findIndex((other) => other.day === day && other.quantity === quantity) === index,
  );
}

export function withPlan(plan: Plan, subscription_type: number): Plan {
  const changesKind = isCustom(plan) || isCustom({ subscription_type });
  return { subscription_type, start_date: changesKind ? 0 : plan.start_date, quantity: 0, days: [] };
}

export function withDayToggled(plan: Plan, day: number): Plan {
  const others = plan.days.filter((entry) => entry.day !== day);
  const days = others.length < plan.days.length ? others : [...plan.days, { day, quantity: 1 }];
  return { ...plan, start_date: 0, days };
}

export function withDayPacks(plan: Plan, entry: SubscriptionDay, by: 1 | -1): Plan {
  const days = plan.days.map((one) =>
    one.day === entry.day ? { ...one, quantity: one.quantity + by } : one,
  );
  return { ...plan, days };
}

/** Only what has a price. */
export function activationOf(preview: SubscriptionTypeInfo, prod_id: number): ActivateSubscriptionBody {
  const { subs_item_id = 0, subscription_type = 0, start_date = 0, quantity = 1, days = [] } = preview;
  return {
    subs_item_id,
    subscription_type,
    next_order_date: start_date,
    prod_id,
    days,
    quantity,
    screen_type: ScreenType.ACTIVATE_SUBSCRIPTION,
  };
}
