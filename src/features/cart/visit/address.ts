// Who delivers, and where to.
import { autoPartnerAssign } from '@/core/api/location';
import type { AnswerError } from '@/core/records/answer';
import { ActionCreators, selectAccessToken } from '@/store';
import type { CartVisit } from './CartVisit';
import { tellFailure } from './feedback';

/** Once in a visit the service is asked to find a partner. When it can't, the Cart is of no use. */
export async function callAutoPartnerAssignment(
  visit: CartVisit,
  { message = '' }: AnswerError,
): Promise<void> {
  const giveUp = () => {
    if (message) tellFailure(visit, message);
    visit.goBack();
  };
  if (visit.partnerAssignDone) return giveUp();
  visit.partnerAssignDone = true;

  const accessToken = selectAccessToken(visit.store.getState());
  const { success, error } = await autoPartnerAssign(accessToken);
  if (visit.isOver) return;
  if (success === undefined && !error) {
    // The answer was lost, which says nothing about partners.
    visit.partnerAssignDone = false;
    return tellFailure(visit);
  }
  if (!success) return giveUp();
  visit.store.dispatch(ActionCreators.fetchAddressDetailRequest(accessToken));
  visit.store.dispatch(ActionCreators.fetchAgentDetailRequest(accessToken));
  visit.callNewCartValidationApi();
}

/** The customer has completed the address to order: the order follows the next check. */
export function addressCompleted(visit: CartVisit): void {
  visit.checkoutAfterAddressSave = true;
  visit.callNewCartValidationApi();
}
