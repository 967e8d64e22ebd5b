import { os } from '@/platform/os';
import { settings } from '../settings';
import { withoutSecrets } from '../withoutSecrets';

export type EventData = Record<string, unknown>;

/** The event is named by `eventName` of its data. */
export const MOE_EVENT = 'moe-event';

function send(service: string, event: unknown, data: EventData): void {
  const body = JSON.stringify({ service, event, data: withoutSecrets({ ...data, platform: os }) });
  // What happens to a report must never matter to the customer.
  fetch(settings.events, { method: 'POST', body }).catch(() => {});
}

/** Reports what the customer does; leaves a moment later, so that it never holds up the tap that caused it. */
export function AnalyticsEvent(
  type: string,
  _token?: string | null,
  data: EventData | null = null,
  immediate = false,
): void {
  const { eventName, ...rest } = { ...data };
  const event = type === MOE_EVENT ? eventName : type;
  if (!event) return;
  if (immediate) send('CleverTap', event, rest);
  else setTimeout(send, 100, 'CleverTap', event, rest);
}

export function fireBaseEvent({ event, data }: { event: string; data?: EventData }): void {
  send('Firebase', event, { ...data });
}
