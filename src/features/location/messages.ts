// What a change of the address tells the customer, and the reports.
import { showError } from '@/components/overlays/showError';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { readRemoteValue } from '@/core/config/remoteConfig';
import { Colors } from '@/core/look/Colors';
import type { MapProps } from '@/core/navigation';
import type { LocationResponse } from '@/core/records/address';
import type { AnswerError } from '@/core/records/answer';
import { isIos } from '@/platform/os';
import { ActionCreators, type Store, selectCommonConstant, selectRemoteConstants } from '@/store';

const SNACK_BAR_TIME = 2000;

/** Says that the address is saved, unless a popup tells of the new partner in its place. */
export function tellSaved(store: Store, answer?: LocationResponse): void {
  const state = store.getState();
  const hasPopup = readRemoteValue('partner_change_popup', { android: false, ios: false });
  if (answer && state.appReducer.isPartnerChanged && hasPopup[isIos ? 'ios' : 'android']) return;
  // Where nobody delivers, Home tells the rest.
  const message =
    answer?.agent_id === 0
      ? 'Address updated successfully'
      : selectCommonConstant(state).address_updated_successfully ||
        'Address updated successfully. Your order will be delivered at your new address.';
  showSaved(store, message, Colors.frogGreen);
}

export function tellNotSaved(store: Store): void {
  showSaved(store, 'Address update stuck in traffic. Retry, please!', Colors.errorRed);
}

function showSaved({ dispatch, getState }: Store, message: string, bgcolor: string): void {
  const duration = selectRemoteConstants(getState()).snackbar_duration?.value ?? SNACK_BAR_TIME;
  dispatch(ActionCreators.showSnackBarWithIcon({ message, bgcolor, txtcolor: Colors.white, duration }));
}

/** The service's own words, if it has any. */
export function tellFailure(store: Store, error?: AnswerError): void {
  showError(store, error?.message || selectCommonConstant(store.getState()).oopsErrorText);
}

/** The last ones tell which question about a wrong address has led to it. */
export function reportChange(
  source: string,
  isSociety: boolean,
  { addressMissedMatch, apartmentFlow }: Pick<MapProps, 'addressMissedMatch' | 'apartmentFlow'> = {},
): void {
  reportEvent('Location change successful', {
    source,
    type: isSociety ? 'society' : 'non_society',
    ...(addressMissedMatch ? { address_mismatch: true } : apartmentFlow && { apartment_flow: true }),
  });
}
