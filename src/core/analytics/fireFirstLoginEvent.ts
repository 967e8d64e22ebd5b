/*
 * Spreads one sign-up over Branch, CleverTap and Firebase by timers, so the caller goes on before
 * anything leaves. Firebase waits twice as long as the others.
 */
import type { UserTokenResult } from '../records/session';
import { getDateWithHoursAndMin } from '../time';
import { AnalyticsEvent, LATER_MS, MOE_EVENT } from './AnalyticsEvent';
import { BranchEvent, branchEvent, fireBaseEvent } from './services';

/** Tells all three services of somebody who has just signed up. */
export function fireFirstLoginEvent(
  user: UserTokenResult | null | undefined,
  screen: string,
  _cartProductIds?: unknown,
  referralCode = '',
): void {
  if (!user) return;
  // Only a null or missing id becomes "-1"; an id of 0 stays "0". The services get text in both
  // cases.
  const futureConsumerId = String(user.future_consumer_id ?? -1);
  const mobileNumber = String(user.phone?.[0] ?? '');

  setTimeout(branchEvent, LATER_MS, BranchEvent.CompleteRegistration, { screen, mobileNumber, referralCode });
  const data = { screen, mobileNumber, futureConsumerId, referralCode };
  setTimeout(fireBaseEvent, 2 * LATER_MS, { event: 'first_login', data });
  AnalyticsEvent(MOE_EVENT, null, {
    screen,
    eventName: 'first_login',
    mobileNumber,
    futureConsumerId,
    timeStamp: getDateWithHoursAndMin(),
  });
}
