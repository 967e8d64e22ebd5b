// How the order is delivered, chosen from the Cart.
import type { CartVisit } from './CartVisit';
import { lockQuantities } from './feedback';

/** By the customer's own wish, or since the service takes no order without it. */
export function editPreferenceClicked({ state }: CartVisit, isPreferenceModalFromException = false): void {
  state.set({ editSlot: true, isPreferenceModalFromException });
}

/** New preferences may change what the order costs, and what can be had. */
export function slotUpdatedFunc(visit: CartVisit): void {
  if (visit.isOver) return;
  visit.state.set({ showPreferenceLoader: true });
  lockQuantities(visit);
  visit.callNewCartValidationApi();
}
