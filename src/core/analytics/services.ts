// The three services that hear what the customer does: CleverTap, Firebase and Branch. Each has its own operation, and
// all of them pass here, where an event gets what every event carries.
import { os } from '@/platform/os';
import { IS_TEST_MODE_ON } from '../config/AppUrls';
import { readRemoteValue } from '../config/remoteConfig';
import { settings } from '../config/settings';
import { withoutSecrets } from '../logs/withoutSecrets';
import { UserDataHolder } from '../UserDataHolder';

export type EventData = Record<string, unknown>;
export type SentEvent = EventData & { eventType: string };
type Service = 'CleverTap' | 'Firebase' | 'Branch' | 'Bugsnag';

/** What has left in a test build, the oldest first, for the testers' inspector. */
export let CTEVENTS: SentEvent[] = [];
export let FBEVENTS: SentEvent[] = [];
export let AFEVENTS: SentEvent[] = [];

export function clearEvent(): void {
  CTEVENTS = [];
  FBEVENTS = [];
  AFEVENTS = [];
}

export function CleverTapEvent(name: string, _token?: string | null, data: EventData | null = null): void {
  const all = withCommon(data);
  if (IS_TEST_MODE_ON) CTEVENTS.push({ ...all, eventType: name });
  deliver('CleverTap', name, all);
}

export function fireBaseEvent({ event, data }: { event: string; data?: EventData | null }): void {
  const all = withCommon(data);
  if (IS_TEST_MODE_ON) FBEVENTS.push({ ...all, eventType: event });
  deliver('Firebase', event, all);
}

export function branchEvent(name: string, data: EventData | null = null): void {
  const all = withCommon(data);
  if (IS_TEST_MODE_ON) AFEVENTS.push({ ...all, eventType: name });
  deliver('Branch', name, { alias: name, customData: all });
}

/** What comes later wins over a field of the same name. */
function withCommon(data?: EventData | null): EventData {
  const { extraParam } = readRemoteValue<{ extraParam?: boolean }>('event_check', {});
  const all = { ...data, ...(extraParam && UserDataHolder.userData), platform: os };
  return withoutSecrets(all) as EventData;
}

/**
 * Hands a report over. The vendors' accounts, and with them their own packages, aren't part of this build: one address
 * takes the reports for all of them.
 */
export function deliver(service: Service, event: string, data: EventData): void {
  // What happens to a report must never matter to the customer.
  fetch(settings.events, { method: 'POST', body: JSON.stringify({ service, event, data }) }).catch(() => {});
}
