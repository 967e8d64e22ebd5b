// The deliveries that can be ordered now. Whoever orders before midnight has it at the door in the morning.
import type { DeliverySlot } from '../../../src/core/records/cart.ts';
import { dayAfter, dayText, hoursText, slotOf } from '../days.ts';
import { slotTimeOf } from '../orders/preferences.ts';
import type { Customer } from '../people/customers.ts';

/** Deliveries come between these hours. */
export const DELIVERY_HOURS = hoursText(6, 8);

/** The hour that the customer has chosen among them. */
export const hoursFor = (customer?: Customer): string => (customer ? slotTimeOf(customer) : DELIVERY_HOURS);

export interface Delivery {
  /** Its day as YYMMDD: the slot's id in every request. */
  id: number;
  /** Midnight before it. */
  day: number;
  /** "Tomorrow" */
  name: string;
}

/** The next delivery, and the later one of what comes from farther away. */
export function deliveriesAt(now = Date.now()): [next: Delivery, later: Delivery] {
  const delivery = (days: number, name: string): Delivery => {
    const day = dayAfter(now, days);
    return { id: slotOf(day), day, name };
  };
  return [delivery(1, 'Tomorrow'), delivery(2, dayText(dayAfter(now, 2)))];
}

/** As the app keeps them: the first one is the current slot, and carries what Home's header shows. */
export function deliverySlots(customer?: Customer): DeliverySlot[] {
  const { society_name, locality } = customer?.address ?? {};
  const place = society_name || locality;
  return deliveriesAt().map(({ id, name }) => {
    const text = `${name}, ${hoursFor(customer)}`;
    return {
      id,
      text1: text,
      slot_title: place
        ? `To <strong>${place}</strong> · ${text}`
        : `Next delivery: <strong>${text}</strong>`,
      color: '#006838',
      text_color: '#FFFFFF',
      is_different_color: false,
      sticky_key: '',
      new_color: '#006838',
      usp_data: { type: 2, content_data: 'usp.webp' },
    };
  });
}
