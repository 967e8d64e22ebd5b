// What the Cart tells the customer, and the locks on its buttons.
import { showError } from '@/components/overlays/showError';
import { ActionCreators, selectCommonConstant } from '@/store';
import type { Visit } from './Visit';

/** In the words of the refusal, if it has any. */
export function tellFailure({ store }: Visit, message?: string): void {
  showError(store, message || selectCommonConstant(store.getState()).oopsErrorText);
}

/** From now on neither quantities nor the order can be tapped. */
export function lock(visit: Visit): void {
  visit.placeOrderDisabled = true;
  lockQuantities(visit);
}

/** The same for as long as the cart is checked. */
export function lockQuantities({ store }: Visit): void {
  store.dispatch(ActionCreators.setDisableClickRecommended(true));
}

export function unlock(visit: Visit): void {
  visit.placeOrderDisabled = false;
  visit.store.dispatch(ActionCreators.setDisableClickRecommended(false));
}
