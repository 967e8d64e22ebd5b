// Offers on a recharge: chosen by their card or typed, and checked by the service before anybody counts on them.

import { COMMON_ERROR } from '@/core/AppTexts';
import { AnalyticsEvent } from '@/core/analytics/AnalyticsEvent';
import type { ApiResponse } from '@/core/api/types';
import { fetchPromoCodeDeals } from '@/core/api/wallet';
import type { WalletCouponAnswer, WalletOffer } from '@/core/records/payment';
import { ActionCreators, answerTo, selectAccessToken } from '@/store';
import { digitsOf, toPayAmt } from './amount';
import { NO_CARD, type PaymentVisit } from './PaymentVisit';

export async function getCouponData(visit: PaymentVisit): Promise<void> {
  const { store, state, params } = visit;
  const { success, data } = await fetchPromoCodeDeals(selectAccessToken(store.getState()));
  const offers = (success && data) || [];
  state.set({ walletRechargeCoupons: offers });
  if (!params.isFromBanner) return;
  const promised = offers.findIndex(({ min_recharge }) => min_recharge === params.couponAmt);
  if (promised >= 0) choose(visit, offers[promised], promised, String(amountFor(visit, offers[promised])));
}

/** A card was tapped. */
export function applyCoupon(visit: PaymentVisit, offer: WalletOffer, index: number): void {
  forgetCode(visit);
  const amount = amountFor(visit, offer);
  visit.store.dispatch(ActionCreators.enterAmount(amount));
  choose(visit, offer, index, amount);
}

function amountFor({ state, params }: PaymentVisit, { min_recharge = 0 }: WalletOffer): number {
  return Math.max(min_recharge, Math.ceil(toPayAmt(params))) || Number(state.now.amount);
}

function choose(
  visit: PaymentVisit,
  { promo_code = '' }: WalletOffer,
  click: number,
  amount: string | number,
) {
  visit.state.set({ click, couponCode: promo_code, amount, msg: '' });
  void confirmClicked(visit);
}

/** Has the code in force checked. */
export async function confirmClicked(visit: PaymentVisit): Promise<void> {
  const { store, state } = visit;
  const { amount, couponCode, isChecking } = state.now;
  if (!amount) return state.set({ msg: 'Please enter amount' });
  if (!couponCode || isChecking) return;

  const accessToken = selectAccessToken(store.getState());
  const request = ActionCreators.fetchCoupon({ accessToken, amount, coupon_code: couponCode });
  state.set({ isChecking: true, msg: '' });
  const answer = await visit.offerChecks.of(answerTo(store, request));
  // Another code is in force by now, or none.
  if (!answer) return;
  state.set({ isChecking: false });
  takeAnswer(visit, answer);
}

function takeAnswer(visit: PaymentVisit, answer: ApiResponse<WalletCouponAnswer>): void {
  const { store, state } = visit;
  const { amount, couponCode, cartBannerClick, toggleModal } = state.now;
  AnalyticsEvent('apply-coupon', selectAccessToken(store.getState()), {
    pageSource: 'Wallet',
    type: 'Order',
    status: answer.success ? 'Success' : 'Failure',
    couponAmount: amount,
    couponCode,
    cartBannerClick,
  });
  state.set({ cartBannerClick: false });

  if (answer.success) {
    state.set({ walletCoupon: answer, toggleModal: false });
    dropBelowLeast(visit);
    if (answer.is_membership) {
      store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: false }));
    }
    return;
  }
  const message = (answer.success === false && (answer.message || answer.error?.message)) || COMMON_ERROR;
  // In the sheet it stands under the code, else under the amount.
  state.set({ click: NO_CARD, ...(toggleModal ? { walletCoupon: { message } } : { msg: message }) });
}

/**
 * The code-entry sheet. It opens empty: what was in force is dropped. An accepted code closes it by itself; what is left
 * in it otherwise is dropped too, since it might start a membership that the screen has never shown.
 */
export function showModal(visit: PaymentVisit, toggleModal: boolean) {
  const { state } = visit;
  if (toggleModal && !state.now.amount) return state.set({ msg: 'Please enter the amount' });
  dropCode(visit);
  state.set({ toggleModal, msg: '' });
}

export function onChangeCouponText(visit: PaymentVisit, couponCode: string): void {
  forgetCode(visit);
  visit.state.set({ couponCode, click: NO_CARD });
}

export function onRemovePress(visit: PaymentVisit): void {
  const { state, params } = visit;
  dropCode(visit);
  state.set({ amount: state.now.walletamount || String(Math.ceil(toPayAmt(params)) || 999) });
}

export function typeAmount(visit: PaymentVisit, typed: string): void {
  const amount = digitsOf(typed);
  visit.state.set({ amount, walletamount: amount, msg: '' });
  dropBelowLeast(visit);
}

/** An offer holds from a certain amount on. */
function dropBelowLeast(visit: PaymentVisit): void {
  const { amount, walletCoupon } = visit.state.now;
  const { isFromReferral, amt } = visit.params;
  const least = walletCoupon?.min_recharge_amount ?? (isFromReferral ? Number(amt) : 0);
  if (least > Number(amount)) dropCode(visit);
}

function dropCode(visit: PaymentVisit): void {
  forgetCode(visit);
  visit.state.set({ couponCode: '', click: NO_CARD });
}

/** What was said of the last code, or is still to be said, means nothing any more. */
function forgetCode({ store, state, offerChecks }: PaymentVisit): void {
  offerChecks.drop();
  store.dispatch(ActionCreators.clearWalletCoupon());
  state.set({ walletCoupon: null, isChecking: false });
}

export function showBenefitModal({ state }: PaymentVisit): void {
  state.set({ toggleModal: false, benefitModalVisible: !state.now.benefitModalVisible });
}
