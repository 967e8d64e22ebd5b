// The popups that answer a refusal: what they look like, and what their one button does.

import { editPersonDetails } from '@/components/shared/editPersonDetails';
import { AnalyticsEvent, MOE_EVENT } from '@/core/analytics/AnalyticsEvent';
import { ActionCreators, selectAccessToken, selectCartLines } from '@/store';
import type { PopupFlag, Visit } from './Visit';

export interface CartPopup {
  flag: PopupFlag;
  /** 1 a bag, 3 a warning, 4 a note. */
  picture: 1 | 3 | 4;
  button: string;
  /** What else the button does. */
  after?: (visit: Visit) => void;
}

/** A later one lies above an earlier one. */
export const popups: readonly CartPopup[] = [
  { flag: 'orderAlreadyPlacedModal', picture: 4, button: 'Ok', after: goBackToHomeWithClearCoupon },
  { flag: 'minOrderError', picture: 1, button: 'Proceed', after: closeMinOrderModal },
  { flag: 'hasSlotChanged', picture: 4, button: 'Ok', after: closeSlotChangedModal },
  { flag: 'maxQuantExceedLimitErr', picture: 4, button: 'Ok' },
  { flag: 'isPriceAndSlotAlertVisible', picture: 1, button: 'Ok' },
  { flag: 'limitedStockErr', picture: 3, button: 'Ok' },
  { flag: 'oosErrInPlaceOrder', picture: 1, button: 'Ok' },
  { flag: 'membershipException', picture: 1, button: 'Ok', after: membershipExceptionClicked },
  { flag: 'isPriceAlertVisible', picture: 3, button: 'Ok' },
];

export function closePopup(visit: Visit, { flag, after }: CartPopup): void {
  visit.state.set({ [flag]: false });
  after?.(visit);
}

function goBackToHomeWithClearCoupon(visit: Visit): void {
  visit.goBack();
  visit.store.dispatch(ActionCreators.clearCheckoutReducer());
  visit.store.dispatch(ActionCreators.clearCart());
  visit.store.dispatch(ActionCreators.clearCoupon());
}

function closeMinOrderModal({ store, state }: Visit): void {
  AnalyticsEvent(MOE_EVENT, selectAccessToken(store.getState()), {
    eventName: 'Minimum order pop up view',
    D2_item: Boolean(state.now.apiData?.t2_cart.active_items.length),
  });
}

function closeSlotChangedModal(visit: Visit): void {
  const cart = visit.state.now.apiData;
  visit.placeOrderDisabled = false;
  const lists = [
    cart?.t1_cart.active_items,
    cart?.t2_cart.active_items,
    cart?.t2_moved_items,
    cart?.stock_out_items,
  ];
  if (lists.every((list) => list?.length === 0)) visit.goBack();
}

function membershipExceptionClicked(visit: Visit): void {
  visit.membershipExceptionOpen = false;
  const isEmpty = Object.keys(selectCartLines(visit.store.getState())).length === 0;
  if (isEmpty && visit.state.now.outStockProducts.length === 0) visit.goBack();
}

/** "PROCEED" of the popup that tells of a wrong address. */
export function closeChangeAddress(visit: Visit): void {
  visit.state.set({ changeAddressError: false });
  editPersonDetails(visit.store);
}
