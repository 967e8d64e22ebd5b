// What the services hear of a sign-in.
import { setCrashUser } from '../logs/crashReporter';
import type { UserTokenResult } from '../records/session';
import { getDateWithHoursAndMin } from '../time';
import { LATER_MS, reportEvent } from './AnalyticsEvent';
import { branchEvent, deliver, type EventData, fireBaseEvent } from './services';

/** For somebody who has just signed up. */
export function fireFirstLoginEvent(
  user: UserTokenResult | null | undefined,
  screen: string,
  referralCode = '',
): void {
  if (!user) return;
  // The first number of the list, or an empty text when there is none.
  const mobileNumber = String(user.phone?.[0] ?? '');
  const futureConsumerId = String(user.future_consumer_id ?? -1);

  setTimeout(branchEvent, LATER_MS, 'CompleteRegistration', { screen, mobileNumber, referralCode });
  const data = { screen, mobileNumber, futureConsumerId, referralCode };
  // Leaves at 200 ms, after the Branch and CleverTap reports, which both wait 100.
  setTimeout(fireBaseEvent, 2 * LATER_MS, { event: 'first_login', data });
  reportEvent('first_login', { screen, mobileNumber, futureConsumerId, timeStamp: getDateWithHoursAndMin() });
}

/** From now on, events and crashes belong to this user. */
export function identifyUser(userId: string, phone: string, profile: EventData): void {
  // These three go straight to `deliver`, without a delay, so they get no `platform` field and
  // don't show up in the lists that a test build keeps.
  deliver('Firebase', 'setUserId', { userId });
  deliver('Branch', 'setIdentity', { userId });
  // The profile is spread last, so a `phone` or `Identity` in it would replace the one given here.
  deliver('CleverTap', 'onUserLogin', { Identity: userId, phone, ...profile });
  setCrashUser(userId, phone);
}
