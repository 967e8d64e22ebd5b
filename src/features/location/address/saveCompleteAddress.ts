/*
 * Sends the completed address and, once it is accepted, puts it into the store and asks for the
 * feed, address, agent and drawer data again. A refusal returns before any dispatch, so the store
 * keeps the old address.
 */
import { inProgress } from '@/components/overlays/inProgress';
import { saveCompleteAddress as send } from '@/core/api/location';
import type { AddressSaveBody, CompletedAddress } from '@/core/records/address';
import type { AnswerError } from '@/core/records/answer';
import { ActionCreators, type Store, selectAccessToken } from '@/store';
import { completeBody } from './homes';

/** Saves the address of a point that a map has saved before. Returns why it was refused, if it was. */
export async function saveCompleteAddress(
  store: Store,
  body: AddressSaveBody,
  address: CompletedAddress,
): Promise<AnswerError | undefined> {
  const { dispatch, getState } = store;
  const accessToken = selectAccessToken(getState());
  const asked = send({ accessToken, body: completeBody(body, address) });
  // A refusal without a reason becomes an empty object, so the caller can still tell it from the
  // undefined that a successful save returns.
  const { success, error = {} } = await inProgress(store, asked);
  if (!success) return error;
  dispatch(ActionCreators.setUserLocation(address));
  dispatch(ActionCreators.setClearFeed(true));
  dispatch(ActionCreators.shouldRefreshFeed());
  dispatch(ActionCreators.fetchAddressDetailRequest(accessToken));
  dispatch(ActionCreators.fetchAgentDetailRequest(accessToken));
  dispatch(ActionCreators.drawerDataRequest(accessToken));
}
