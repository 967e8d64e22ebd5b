// From the tap on "Place Order" to the placed order. One order is on its way at a time, and only a tap, or the
// recharge that an order has asked for, sends one.
import { StackActions } from '@react-navigation/native';
import { showError } from '@/components/overlays/showError';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import type { ApiResponse } from '@/core/api/types';
import { type CartSummary, SCREENS } from '@/core/records/cart';
import type { ConfirmCheckout, PlacedOrder } from '@/core/records/order';
import { createCartId } from '@/features/product';
import {
  ActionCreators,
  answerTo,
  selectAccessToken,
  selectCart,
  selectIsCartLocked,
  selectSlot,
} from '@/store';
import type { CartVisit } from './CartVisit';
import { checkoutEvent, firebaseCheckoutEvent } from './events';
import { lock, tellFailure, unlock } from './feedback';
import { reactToOrder } from './refusals';
import { orderRequest } from './requests';
import { isBilled } from './updateCart';
import { callNewCartValidationApi } from './validation';

export function checkoutHandler(visit: CartVisit): void {
  if (visit.placeOrderDisabled || selectIsCartLocked(visit.store.getState())) return;
  lock(visit);
  placeOrder(visit);
}

function placeOrder(visit: CartVisit) {
  const { store, state } = visit;
  const now = store.getState();
  if (!selectAccessToken(now)) {
    store.dispatch(ActionCreators.clearOnBoardInfoResult());
    showError(store, 'Please log in to place your order.');
    return visit.goBack();
  }
  // The service knows an order by this, and so never takes the same one twice.
  createCartId(store);
  firebaseCheckoutEvent(visit, 'place_order_submit');
  if (questionOf(state.now.apiData)) state.set({ isCheckout: true });
  else confirmCheckoutNew(visit);
}

/** What the service wants to have confirmed before it takes the order. */
export function questionOf(cart: CartSummary | null): string | undefined {
  return cart?.show_delivery_date ? undefined : cart?.message || undefined;
}

export function cancelConfirmOrder(visit: CartVisit): void {
  visit.state.set({ isCheckout: false });
  unlock(visit);
  reportEvent('Confirm order no clicked', { screen: 'Cart' });
}

/** Sends the order, unless another delivery date has to be told first. */
export function confirmCheckoutNew(visit: CartVisit) {
  const { state } = visit;
  state.set({ isCheckout: false });
  if (visit.isOrdering) return;
  if (state.now.apiData?.delivery_info?.show_delivery_date && !visit.deliveryDateSheetShown) {
    visit.deliveryDateSheetShown = true;
    return state.set({ isPartnerHoliday: true });
  }
  // A check that came back while the customer was asked has freed the buttons.
  lock(visit);
  if (isBilled(visit)) void sendOrder(visit);
  else visit.callNewCartValidationApi();
}

async function sendOrder(visit: CartVisit): Promise<void> {
  const { store } = visit;
  const accessToken = selectAccessToken(store.getState());
  const order = { accessToken, body: orderRequest(visit), screen: SCREENS.PlaceOrder };
  visit.isOrdering = true;
  const answer = await answerTo(store, ActionCreators.fetchPlaceOrder(order));
  visit.isOrdering = false;
  if (!visit.isOver) takeOrderAnswer(visit, answer);
}

export function proceedToOrder(visit: CartVisit): void {
  visit.state.set({ isPartnerHoliday: false });
  confirmCheckoutNew(visit);
}

export function cancelPartnerLeavePopup(visit: CartVisit): void {
  visit.state.set({ isPartnerHoliday: false });
  unlock(visit);
}

function takeOrderAnswer(visit: CartVisit, answer: ApiResponse<ConfirmCheckout>) {
  if (answer.success && answer.data) return checkoutSuccessfull(visit, answer, answer.data);
  if (!answer.error) return void lookForOrder(visit);
  unlock(visit);
  const { use_cart_resp, cart_response } = answer;
  if (use_cart_resp && cart_response) {
    const grams = cart_response.current_membership_quantity ?? 0;
    visit.store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
  }
  const bill = visit.state.now.apiData;
  reactToOrder(visit, answer);
  // Who has just added money must not read on the button that it is still to be paid.
  if (visit.walletReplayDone && visit.state.now.apiData === bill) {
    visit.callNewCartValidationApi();
  }
}

/** Whether the order has arrived isn't known here. The service knows the cart by its id, and tells what was ordered. */
async function lookForOrder(visit: CartVisit): Promise<void> {
  await callNewCartValidationApi(visit);
  if (!visit.isOver && !visit.state.now.orderAlreadyPlacedModal) tellFailure(visit);
}

function checkoutSuccessfull(visit: CartVisit, answer: ConfirmCheckout, order: PlacedOrder): void {
  const { store, state, navigation } = visit;
  const now = store.getState();
  const accessToken = selectAccessToken(now);
  const prod_ids = state.now.apiData?.active_t1_item_prod_ids ?? [];
  visit.isOver = true;
  // The emptied cart needn't be seen.
  state.set({ shouldRenderNow: false });

  // Those of the order before are still there when its screen was left with Back.
  store.dispatch(ActionCreators.clearHarvestigData());
  if (prod_ids.length > 0) {
    store.dispatch(ActionCreators.fetchHarvestingData({ accessToken, harvestDataIds: { prod_ids } }));
  }
  store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
  store.dispatch(ActionCreators.shouldRefreshFeed());
  checkoutEvent(now, order);

  store.dispatch(ActionCreators.clearCheckoutReducer());
  store.dispatch(ActionCreators.clearCart());
  store.dispatch(ActionCreators.clearCoupon());
  store.dispatch(ActionCreators.savePackageCharge(0));
  if (navigation.isFocused()) navigation.replace('RateUs', { data: answer });
  else {
    // A link has opened a page above the Cart, which stays there; the Cart goes with its order.
    navigation.push('RateUs', { data: answer });
    navigation.dispatch({ ...StackActions.pop(), target: navigation.getState().key });
  }

  const slotId = selectSlot(now)?.id;
  if (accessToken && slotId) {
    const cartValue = selectCart(now).cartValueWithReward ?? 0;
    store.dispatch(ActionCreators.fetchAovCouponData({ accessToken, cartValue, slotId }));
  }
  store.dispatch(ActionCreators.updateRewardBalance(0));
}
