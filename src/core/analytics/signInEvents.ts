// What the analytics services hear of a sign-in.
import type { UserTokenResult } from '../records/session';
import { getDateWithHoursAndMin } from '../time';
import { AnalyticsEvent, branchEvent, type EventData, fireBaseEvent, MOE_EVENT, send } from './AnalyticsEvent';

/** For somebody who has just signed up. */
export function fireFirstLoginEvent(user: UserTokenResult, screen: string, referralCode = ''): void {
  const mobileNumber = String(user.phone?.[0] ?? '');
  const futureConsumerId = String(user.future_consumer_id ?? -1);
  setTimeout(branchEvent, 100, 'CompleteRegistration', { screen, mobileNumber, referralCode });
  setTimeout(fireBaseEvent, 200, {
    event: 'first_login',
    data: { screen, mobileNumber, futureConsumerId, referralCode },
  });
  AnalyticsEvent(MOE_EVENT, null, {
    eventName: 'first_login',
    screen,
    mobileNumber,
    futureConsumerId,
    timeStamp: getDateWithHoursAndMin(),
  });
}

/** From now on, events and crashes belong to this user. */
export function identifyUser(userId: string, phone: string, profile: EventData): void {
  send('Firebase', 'setUserId', { userId });
  send('Branch', 'setIdentity', { userId });
  send('CleverTap', 'onUserLogin', { Identity: userId, phone, ...profile });
  send('Bugsnag', 'setUser', { id: userId, name: phone });
}
