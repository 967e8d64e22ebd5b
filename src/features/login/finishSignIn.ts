// What follows a sign-in: the customer's own data, the way to Home, and the reports.
import { branchEvent, fireBaseEvent, LATER_MS, reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fireFirstLoginEvent, identifyUser } from '@/core/analytics/signInEvents';
import { saveuserIdCallback } from '@/core/api/headers';
import { openHome } from '@/core/navigation';
import type { UserTokenResult } from '@/core/records/session';
import { session } from '@/core/state/session';
import { UserDataHolder } from '@/core/UserDataHolder';
import { UtilityManager } from '@/platform/utilityManager';
import { ActionCreators, type Store } from '@/store';

const SCREEN = 'Login Screen';
const SUCCESS = 'Login success';

/** `phone`: as it was typed. */
export function finishSignIn({ dispatch }: Store, user: UserTokenResult, phone: string): void {
  if (user.is_new) {
    fireFirstLoginEvent(user, SCREEN);
  } else {
    dispatch(ActionCreators.fetchWalletDetailRequest(user.access_token));
    dispatch(ActionCreators.fetchAddressDetailRequest(user.access_token));
  }
  session.loginToHomeNav.isFromLogin = true;
  openHome();
  saveUserId(user);
  report(user, phone);
}

function saveUserId({ user_id }: UserTokenResult): void {
  const id = String(user_id ?? '');
  if (id && id !== UserDataHolder.savedUserdIdInPrefs) UtilityManager.saveUserID(id, saveuserIdCallback);
}

function report(user: UserTokenResult, typedPhone: string): void {
  const { user_context, is_new, name } = user;
  const userId = String(user.user_id ?? '');
  const phone = String(user.phone?.[0] ?? '');
  const consumerId = user_context?.consumer_id ?? '';
  const newUser = is_new ? '1' : '0';

  reportEvent(SUCCESS, {
    newUser,
    phone,
    consumerId,
    partnerCode: user_context?.agent_id ?? '',
    userId,
    zonePolygonId: user.zone_polygon_id ?? '',
  });
  const data = { screen: SCREEN, mobileNumber: phone, consumerId: String(consumerId || -1) };
  setTimeout(branchEvent, LATER_MS, 'Login', data);
  setTimeout(fireBaseEvent, 200, { event: 'login_done', data });
  identifyUser(userId, typedPhone, {
    loginType: SUCCESS,
    isNewUser: newUser,
    loginFlow: 'new',
    ...(!is_new && { Name: name }),
  });
  reportEvent('New Login Success');
}
