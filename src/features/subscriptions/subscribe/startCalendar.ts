// Which days the start-date calendar marks and offers.
import { type SubscriptionTypeInfo, Subscription as special } from '@/core/records/subscription';
import { addDays, dayOf } from '../calendar/days';
import type { Marks } from '../calendar/MonthGrid';

type Preview = Pick<
  SubscriptionTypeInfo,
  | 'subscription_type'
  | 'start_date'
  | 'current_date'
  | 'min_sel_date'
  | 'calender_date'
  | 'selected_days'
  | 'max_start_days'
>;

/** The deliveries that would follow from a first one on this day. */
export function deliveriesFrom(day: string, { subscription_type, selected_days = 0 }: Preview): Marks {
  const step = subscription_type === special.ALTERNATIVEDAYSID ? 2 : 1;
  return Object.fromEntries(
    Array.from({ length: selected_days }, (_, index) => [
      addDays(day, index * step),
      index === 0 ? 'strong' : 'light',
    ]),
  );
}

export function daysOffered(preview: Preview) {
  const { start_date = 0, current_date = 0, min_sel_date = 0, calender_date = 0 } = preview;
  const { max_start_days = 0 } = preview;
  const today = dayOf(current_date);
  return {
    today,
    opensAt: dayOf(min_sel_date),
    earliest: dayOf(calender_date),
    /** Some days that can be tapped lie too far ahead all the same: the service has a message for them. */
    latest: addDays(dayOf(start_date), max_start_days),
    latestAccepted: addDays(today, max_start_days),
  };
}
