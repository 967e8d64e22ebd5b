// The loop that keeps the Cart true: every change goes to the service, and the priced answer replaces the cart.
import { cartValidationApi, fetchCartIdRequest } from '@/core/api/cart';
import type { ApiResponse } from '@/core/api/types';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { type CartSummary, type CartValidationResponse, EXCEPTION, SCREENS } from '@/core/records/cart';
import { createCartId } from '@/features/product';
import { ActionCreators, selectAccessToken, selectCartId, selectCartLines, selectConsumerId } from '@/store';
import type { CartVisit, Wish } from './CartVisit';
import { checksAgain, couponRefused, followCoupon, refusesCoupon } from './coupons';
import { tellFailure } from './feedback';
import { REFERRAL_EARNINGS, reactToValidation } from './refusals';
import { appliedCoupon, snapshot, validationRequest } from './requests';
import { recommendedData } from './suggestions';
import { isPriced, packagingOf, updateCart } from './updateCart';

type Answer = ApiResponse<CartValidationResponse>;

export async function callNewCartValidationApi(
  visit: CartVisit,
  wish: Wish = {},
  screen: number = SCREENS.OnCart,
): Promise<void> {
  const { store, state } = visit;
  // Only the last answer counts, so it has to know what the earlier ones were asked for.
  state.set({ wish: { ...state.now.wish, ...wish }, couponRefusal: null });

  void recommendedData(visit);
  const body = validationRequest(visit, state.now.wish);
  const accessToken = selectAccessToken(store.getState());
  const asked = visit.checks.of(cartValidationApi({ body, accessToken, screen }));
  dumpCartOnServer(visit);
  const answer = await asked;
  if (answer && !visit.isOver) takeAnswer(visit, answer);
}

function takeAnswer(visit: CartVisit, answer: Answer) {
  const { store, state } = visit;
  const { couponCode } = state.now.wish;
  const hasCart = answer.success || answer.use_cart_resp;
  const cart = answer.use_cart_resp ? answer.cart_response : answer.data;
  if (hasCart && !isPriced(cart) && visit.retryValidationOnce) {
    visit.retryValidationOnce = false;
    return void callNewCartValidationApi(visit, {}, SCREENS.HomeToCart);
  }

  if (refusesCoupon(answer)) {
    // The order would follow at a price that the customer hasn't seen.
    visit.checkoutAfterAddressSave = false;
    if (checksAgain(visit, answer)) return;
  }

  state.set({ wish: {}, showPreferenceLoader: false });
  store.dispatch(ActionCreators.hideProgressBar());
  // While an order is on its way, only its own answer may let the next one out.
  if (!visit.isOrdering) {
    visit.placeOrderDisabled = false;
    store.dispatch(ActionCreators.setDisableClickRecommended(false));
  }

  if (hasCart && isPriced(cart)) {
    const before = appliedCoupon(visit);
    takeCart(visit, answer, cart);
    followCoupon(visit, before, couponCode);
  } else {
    // What was ahead of the answer has come to nothing: the order must be the one on the bill.
    const grams = calculateDailyMembershipQtyAvailed(selectCartLines(store.getState()));
    store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
    if (state.now.apiData) takePackaging(visit);
    if (answer.error && !hasCart) reactToValidation(visit, answer);
    else tellFailure(visit);
  }

  if (store.getState().appReducer.isPrefrenceVisible) {
    store.dispatch(ActionCreators.setPrefrenceVisibility(false));
  }
  const isOrderWanted = visit.checkoutAfterAddressSave;
  // Whatever has come of it: a later check mustn't order without a tap.
  visit.checkoutAfterAddressSave = false;
  if (answer.success && isOrderWanted) visit.checkoutHandler();
}

function takeCart(visit: CartVisit, answer: Answer, cart: CartSummary): void {
  const { store, state } = visit;
  const code = answer.error?.code;
  store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(cart.current_membership_quantity ?? 0));
  if (
    code === EXCEPTION.MembershipExpiredException ||
    code === EXCEPTION.MembershipItemLimitExceededException
  ) {
    visit.membershipExceptionOpen = true;
  }
  updateCart(visit, cart);
  if (visit.isOver) return;

  state.set({ apiData: cart, outStockProducts: cart.stock_out_items ?? [] });
  takePackaging(visit);
  // Before the store takes the answer: a refused coupon is cleared first, and then stays to be read.
  if (answer.error) reactToValidation(visit, answer);
  else if (refusesCoupon(answer)) couponRefused(visit, answer);

  store.dispatch(
    answer.use_cart_resp
      ? ActionCreators.setUseCartRespValidation(answer)
      : ActionCreators.setCartValidation(answer),
  );
  store.dispatch(ActionCreators.setSlotWhenChanged(cart.slots));
  if (answer.success || code === REFERRAL_EARNINGS) {
    store.dispatch(ActionCreators.setShowCartReferralPopup(cart.show_referral_earnings_pop_up));
  }
}

function takePackaging({ store, state }: CartVisit): void {
  const packaging = packagingOf(state.now.apiData);
  state.set({ packagingCharge: packaging ?? 0 });
  store.dispatch(ActionCreators.savePackageCharge(packaging));
}

/** Leaves a copy of the cart with the service, to be taken up on another phone. */
export function dumpCartOnServer(visit: CartVisit): void {
  const accessToken = selectAccessToken(visit.store.getState());
  const cart_id = getCartId(visit);
  if (!accessToken || !cart_id) return;
  const body = snapshot(visit, cart_id);
  if (body.items.length > 0) void fetchCartIdRequest({ accessToken, ...body });
}

/** None as long as the customer's own number isn't known: the service wouldn't find the cart by it. */
function getCartId({ store }: CartVisit): string {
  const now = store.getState();
  return selectCartId(now) || selectConsumerId(now) ? createCartId(store) : '';
}
