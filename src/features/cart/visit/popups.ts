// The popups that answer a refusal: what they look like, and what their one button does.
import { editPersonDetails } from '@/components/shared/editPersonDetails';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { ActionCreators, selectCartLines } from '@/store';
import type { CartVisit, PopupFlag } from './CartVisit';

export interface CartPopup {
  flag: PopupFlag;
  picture: 'bag' | 'alert' | 'info';
  button: string;
  /** What else the button does. */
  after?: (visit: CartVisit) => void;
}

/** A later one lies above an earlier one. */
export const popups: readonly CartPopup[] = [
  { flag: 'orderAlreadyPlacedModal', picture: 'info', button: 'Ok', after: goBackToHomeWithClearCoupon },
  { flag: 'minOrderError', picture: 'bag', button: 'Proceed', after: closeMinOrderModal },
  { flag: 'hasSlotChanged', picture: 'info', button: 'Ok', after: closeSlotChangedModal },
  { flag: 'maxQuantExceedLimitErr', picture: 'info', button: 'Ok' },
  { flag: 'isPriceAndSlotAlertVisible', picture: 'bag', button: 'Ok' },
  { flag: 'limitedStockErr', picture: 'alert', button: 'Ok' },
  { flag: 'oosErrInPlaceOrder', picture: 'bag', button: 'Ok' },
  { flag: 'membershipException', picture: 'bag', button: 'Ok', after: membershipExceptionClicked },
  { flag: 'isPriceAlertVisible', picture: 'alert', button: 'Ok' },
];

export function closePopup(visit: CartVisit, { flag, after }: CartPopup): void {
  visit.state.set({ [flag]: false });
  after?.(visit);
}

function goBackToHomeWithClearCoupon(visit: CartVisit): void {
  visit.goBack();
  visit.store.dispatch(ActionCreators.clearCheckoutReducer());
  visit.store.dispatch(ActionCreators.clearCart());
  visit.store.dispatch(ActionCreators.clearCoupon());
}

function closeMinOrderModal({ state }: CartVisit): void {
  reportEvent('Minimum order pop up view', {
    D2_item: Boolean(state.now.apiData?.t2_cart.active_items.length),
  });
}

function closeSlotChangedModal(visit: CartVisit): void {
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

function membershipExceptionClicked(visit: CartVisit): void {
  visit.membershipExceptionOpen = false;
  const isEmpty = Object.keys(selectCartLines(visit.store.getState())).length === 0;
  if (isEmpty && visit.state.now.outStockProducts.length === 0) visit.goBack();
}

/** "PROCEED" of the popup that tells of a wrong address. */
export function closeChangeAddress(visit: CartVisit): void {
  visit.state.set({ changeAddressError: false });
  editPersonDetails(visit.store);
}
