// Somebody who has just signed up needs a place to deliver to: the one chosen before, or a new one.
import { inProgress } from '@/components/overlays/inProgress';
import { addressBody } from '@/core/address';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { saveUserLocation } from '@/core/api/location';
import { navigate } from '@/core/navigation';
import type { AddressSaveBody } from '@/core/records/address';
import { session } from '@/core/state/session';
import { getTimeStamp } from '@/core/time';
import { ActionCreators, selectAccessToken, selectCartId, selectUser, selectUserLocation } from '@/store';
import type { HomeVisit } from '../HomeVisit';
import { callClearCartApi } from './cartChecks';
import { reloadAddressAndPartner } from './savedAddress';

/** Whose place was saved in this run. Once is enough: since then the address may have been completed. */
let savedFor: string | undefined;

/**
 * The order of the checks matters: nothing happens without a token, a known customer only loses a
 * kept referral, and a new one without a place is sent to choose it. Only what remains can save a
 * place.
 */
export function checkLocationAndAccessToken(home: HomeVisit): void {
  const { store } = home;
  const user = selectUser(store.getState());
  if (!user?.access_token) return;
  if (!user.is_new) {
    store.dispatch(ActionCreators.setReferralCode(null));
    store.dispatch(ActionCreators.setReferralProductId(0));
    return;
  }

  const location = selectUserLocation(store.getState());
  // Compared with `undefined`, so a latitude of 0 still counts as a place.
  if (location?.latitude === undefined) {
    reportSignUp(home, 'DeliveryLocationOptions');
    navigate('DeliveryLocationOptions', { mapProps: { isFromUpdateProfile: false } });
    return;
  }
  // Not awaited, and ahead of the next check, so the cart is looked at even when the place needs
  // no saving.
  if (selectCartId(store.getState())) callClearCartApi(home);
  if (!session.loginToHomeNav.isFromLogin || savedFor === user.access_token) return;
  // Noted before the request goes out: a second call during the request already stops above.
  savedFor = user.access_token;
  // The save is followed by its own reload of address and partner.
  home.reloadDetailsOnSlots = false;
  callSaveUserLocationApi(home, addressBody(location));
  store.dispatch(ActionCreators.drawerDataRequest(user.access_token));
  reportSignUp(home, 'Home');
}

/**
 * The answer reaches the store first, and the reload follows 50 ms later on a timer of Home. If
 * Home closes within that time, the reload is dropped.
 */
async function callSaveUserLocationApi(home: HomeVisit, body: AddressSaveBody): Promise<void> {
  const { store, later } = home;
  const accessToken = selectAccessToken(store.getState());
  const answer = await inProgress(store, saveUserLocation({ accessToken, body }));
  store.dispatch(ActionCreators.saveUserLocResponse(answer));
  later(50, () => reloadAddressAndPartner(home));
}

/**
 * `screen` tells the two outcomes apart: the choice of a place, or Home with the place chosen
 * before.
 */
function reportSignUp({ store }: HomeVisit, screen: string): void {
  const user = selectUser(store.getState());
  reportEvent('signUp', {
    screen,
    isNew: true,
    existingUser: false,
    consumerId: user?.user_context?.consumer_id,
    partnerCode: user?.user_context?.agent_id,
    timeStamp: getTimeStamp(),
  });
}
