// What the answer with the saved address means for the delivery location and the partner.
import { locationOf } from '@/core/address';
import { autoPartnerAssign } from '@/core/api/location';
import { type AddressDetail, NO_SAVED_ADDRESS } from '@/core/records/address';
import { ActionCreators, selectAccessToken } from '@/store';
import type { HomeVisit } from '../HomeVisit';

export const AFTER_LOGIN_ACTION_PARTNER_ASSIGN_ACTION = 2;
export const AFTER_LOGIN_ACTION_NO_AGENT_ACTION = 3;

/** Puts the saved address in the place of the delivery location. */
export function setLocationObject({ store }: HomeVisit, answer: AddressDetail): void {
  // A lost or refused answer says nothing about the address.
  if (!answer.address && !answer.success && answer.error?.code !== NO_SAVED_ADDRESS) return;
  store.dispatch(ActionCreators.setUserLocation(locationOf(answer)));
}

export function reloadAddressAndPartner({ store }: HomeVisit): void {
  const accessToken = selectAccessToken(store.getState());
  store.dispatch(ActionCreators.fetchAddressDetailRequest(accessToken));
  store.dispatch(ActionCreators.fetchAgentDetailRequest(accessToken));
}

export async function callAutoPartnerAssignment({ store }: HomeVisit): Promise<void> {
  const accessToken = selectAccessToken(store.getState());
  await autoPartnerAssign(accessToken);
  store.dispatch(ActionCreators.fetchAgentDetailRequest(accessToken));
}
