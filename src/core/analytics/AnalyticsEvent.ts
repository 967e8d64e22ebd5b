import { eventNames } from './eventNames';
import { CleverTapEvent, type EventData, fireBaseEvent } from './services';

export { branchEvent, type EventData, fireBaseEvent } from './services';

/** The event is named by `eventName` of its data. */
export const MOE_EVENT = 'moe-event';
export const PROFILE_EVENT = 'update-profile';
export const SCREEN_EVENT = 'screen-load';

/** How much later than the tap that caused it a report leaves, so that it never holds the tap up. */
export const LATER_MS = 100;

/** Reports what the customer does. Later changes of the record that was given don't change the report. */
export function AnalyticsEvent(
  type: string,
  _token?: string | null,
  data: EventData | null = null,
  immediate = false,
): void {
  const copy = { ...data };
  if (immediate) send(type, copy);
  else setTimeout(send, LATER_MS, type, copy);
}

/** Reports something by its name, or by its code in `eventNames`. */
export function reportEvent(name: string, data?: EventData): void {
  if (Object.hasOwn(eventNames, name)) AnalyticsEvent(name, null, data);
  else AnalyticsEvent(MOE_EVENT, null, { ...data, eventName: name });
}

/** Tells Firebase, which hears of less and has names of its own. */
export function reportToFirebase(event: string, data?: EventData): void {
  setTimeout(fireBaseEvent, LATER_MS, { event, data });
}

function send(type: string, { eventName, ...data }: EventData): void {
  const name = nameOf(type, eventName, data);
  if (!name) {
    console.info('No event is called', type);
    return;
  }
  CleverTapEvent(name, null, data);
  if (type === 'order_successful' && data.isFirstOrder === true) reportFirstOrder(data);
}

function nameOf(type: string, eventName: unknown, data: EventData): string | undefined {
  if ([MOE_EVENT, PROFILE_EVENT, SCREEN_EVENT].includes(type)) return eventName as string | undefined;
  return type === 'install' ? (data.type as string | undefined) : eventNames[type];
}

function reportFirstOrder(order: EventData): void {
  CleverTapEvent('First Order', null, order);
  const data = {
    value: Number.parseInt(String(order.netPayable), 10),
    currency: 'INR',
    transaction_id: String(order.t1OrderId || order.t2OrderId || ''),
  };
  reportToFirebase('first_order', data);
}
