// Offers, as the payment screen takes them: what is to be paid goes before what an offer asks for.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchPromoCodeDeals } from '@/core/api/wallet';
import type { WalletOffer } from '@/core/records/payment';
import { ActionCreators, selectAccessToken } from '@/store';
import { checkCode, choose, dropBelowLeast, dropCode, showCodeSheet } from '../offers/codes';
import { digitsOf, startAmount, toPayAmt } from './amount';
import type { PaymentVisit } from './PaymentVisit';

export async function getCouponData(visit: PaymentVisit): Promise<void> {
  const { store, state, params } = visit;
  const { success, data } = await fetchPromoCodeDeals(selectAccessToken(store.getState()));
  if (visit.isOver) return;
  const offers = (success && data) || [];
  state.set({ walletRechargeCoupons: offers });
  if (!params.isFromBanner || isTouched(visit)) return;
  const promised = offers.findIndex(({ min_recharge }) => min_recharge === params.couponAmt);
  if (promised < 0) return;
  choose(visit, offers[promised], promised);
  state.set({ amount: String(amountFor(visit, offers[promised])) });
  void confirmClicked(visit);
}

/** The customer has gone on without the offers, and isn't overruled by them. */
function isTouched({ state, params }: PaymentVisit): boolean {
  const { amount, toggleModal, paymentOptionClicked } = state.now;
  return amount !== startAmount(params) || toggleModal || paymentOptionClicked;
}

/** A card was tapped. */
export function applyCoupon(visit: PaymentVisit, offer: WalletOffer, index: number): void {
  const amount = amountFor(visit, offer);
  visit.store.dispatch(ActionCreators.enterAmount(amount));
  choose(visit, offer, index);
  visit.state.set({ amount });
  void confirmClicked(visit);
}

function amountFor({ state, params }: PaymentVisit, { min_recharge = 0 }: WalletOffer): number {
  return Math.max(min_recharge, Math.ceil(toPayAmt(params))) || Number(state.now.amount);
}

export async function confirmClicked(visit: PaymentVisit): Promise<void> {
  const { state } = visit;
  const { amount: couponAmount, couponCode } = state.now;
  if (!couponAmount) return state.set({ msg: 'Please enter amount' });
  const answer = await checkCode(visit);
  if (!answer) return;
  reportEvent('apply-coupon', {
    pageSource: 'Wallet',
    type: 'Order',
    status: answer.success ? 'Success' : 'Failure',
    couponAmount,
    couponCode,
    cartBannerClick: state.now.cartBannerClick,
  });
  state.set({ cartBannerClick: false });
}

export function showModal(visit: PaymentVisit, isOpen: boolean): void {
  if (isOpen && !visit.state.now.amount) visit.state.set({ msg: 'Please enter the amount' });
  else showCodeSheet(visit, isOpen);
}

export function onRemovePress(visit: PaymentVisit): void {
  const { state, params } = visit;
  dropCode(visit);
  state.set({ amount: state.now.walletamount || startAmount(params) });
}

export function typeAmount(visit: PaymentVisit, typed: string): void {
  const amount = digitsOf(typed);
  visit.state.set({ amount, walletamount: amount, msg: '' });
  dropBelowLeast(visit);
}
