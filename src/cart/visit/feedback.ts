// What the Cart tells the customer, and the locks on its buttons.
import { COMMON_ERROR } from '@/core/AppTexts';
import { ActionCreators, type Store, selectCommonConstant } from '@/store';
import type { Visit } from './Visit';

export function showError({ store }: { store: Store }, message: string): void {
  store.dispatch(ActionCreators.showSnackBar({ message, error: true }));
}

export function showOops(visit: Visit): void {
  showError(visit, selectCommonConstant(visit.store.getState()).oopsErrorText || COMMON_ERROR);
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
