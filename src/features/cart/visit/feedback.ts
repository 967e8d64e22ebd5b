// What the Cart tells the customer, and the locks on its buttons.
import { showError } from '@/components/overlays/showError';
import { ActionCreators, selectCommonConstant } from '@/store';
import type { CartVisit } from './CartVisit';

/** In the words of the refusal, if it has any. */
export function tellFailure({ store }: CartVisit, message?: string): void {
  showError(store, message || selectCommonConstant(store.getState()).oopsErrorText);
}

/** From now on neither quantities nor the order can be tapped. */
export function lock(visit: CartVisit): void {
  visit.placeOrderDisabled = true;
  lockQuantities(visit);
}

/** The same for as long as the cart is checked. */
export function lockQuantities({ store }: CartVisit): void {
  store.dispatch(ActionCreators.setDisableClickRecommended(true));
}

export function unlock(visit: CartVisit): void {
  visit.placeOrderDisabled = false;
  visit.store.dispatch(ActionCreators.setDisableClickRecommended(false));
}
