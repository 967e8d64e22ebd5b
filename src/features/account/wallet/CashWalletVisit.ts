// One visit to the cash wallet: what is in it, and how more gets there.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { fetchPromoCodeDeals, getCashWalletInfo } from '@/core/api/wallet';
import type { RouteParams } from '@/core/navigation';
import type { WalletOffer } from '@/core/records/payment';
import type { CashWalletInfo } from '@/core/records/wallet';
import { createNewest, type Newest } from '@/core/state/newest';
import { type Watched, watched } from '@/core/state/watched';
import { openPayment } from '@/features/payment';
import {
  checkCode,
  choose,
  dropBelowLeast,
  dropCode,
  noOffers,
  type OfferState,
  type OfferVisit,
  showCodeSheet,
  toggleBenefits,
} from '@/features/payment/offers';
import { hideKeyboard } from '@/platform/keyboard';
import { type Store, selectAccessToken } from '@/store';

const USUAL_AMOUNT = '999';

interface WalletState extends OfferState {
  /** Null until the service has told it. */
  info: CashWalletInfo | null;
  /** Also when there is an older one, which a recharge may have changed since. */
  infoFailed: boolean;
  offersFailed: boolean;
}

export interface CashWalletVisit extends OfferVisit {
  readonly state: Watched<WalletState>;
  readonly infos: Newest;
  readonly offers: Newest;
  /** Since the screen came to the front the customer has chosen an amount: it isn't changed any more. */
  isTouched: boolean;
}

export function createCashWalletVisit(store: Store): CashWalletVisit {
  return {
    store,
    state: watched<WalletState>({ ...noOffers, info: null, infoFailed: false, offersFailed: false }),
    offerChecks: createNewest(),
    infos: createNewest(),
    offers: createNewest(),
    isTouched: false,
  };
}

type Params = NonNullable<RouteParams['CashWallet']>;

/** The screen has come to the front. What was agreed on before is over: the next screen has used it, or nobody will. */
export function arrive(visit: CashWalletVisit, params: Params = {}): void {
  const { state } = visit;
  dropCode(visit);
  visit.isTouched = false;
  state.set({ amount: firstAmount(params, state.now.walletRechargeCoupons), msg: '', toggleModal: false });
  load(visit, params);
}

/** Empty until the offers are known. A link may bring anything. */
function firstAmount({ amount = '' }: Params, offers: WalletOffer[] | null): string {
  if (/^\d{1,7}$/.test(String(amount))) return String(amount);
  return offers ? String(offers[0]?.min_recharge || USUAL_AMOUNT) : '';
}

export function load(visit: CashWalletVisit, params: Params = {}): void {
  void loadInfo(visit);
  void loadOffers(visit, params);
}

async function loadInfo({ store, state, infos }: CashWalletVisit): Promise<void> {
  state.set({ infoFailed: false });
  const answer = await infos.of(getCashWalletInfo(selectAccessToken(store.getState())));
  if (!answer) return;
  if (answer.success && answer.data?.balance_info?.length) state.set({ info: answer.data });
  else state.set({ infoFailed: true });
}

async function loadOffers(visit: CashWalletVisit, params: Params): Promise<void> {
  const { savingAmount = 0 } = params;
  const { store, state } = visit;
  state.set({ offersFailed: false });
  const answer = await visit.offers.of(fetchPromoCodeDeals(selectAccessToken(store.getState())));
  if (!answer) return;
  if (!answer.success) return state.set({ offersFailed: true });
  const offers = answer.data ?? [];
  state.set({ walletRechargeCoupons: offers });
  if (visit.isTouched) return;
  const promised = offers.findIndex(({ cashback_amount = 0 }) => cashback_amount >= savingAmount);
  if (savingAmount > 0 && promised >= 0) applyCoupon(visit, offers[promised], promised);
  else state.set({ amount: firstAmount(params, offers), msg: '' });
}

/** A card was tapped. */
export function applyCoupon(visit: CashWalletVisit, offer: WalletOffer, index: number): void {
  hideKeyboard();
  visit.isTouched = true;
  choose(visit, offer, index);
  visit.state.set({ amount: offer.min_recharge || visit.state.now.amount });
  void checkCode(visit);
}

export function typeAmount(visit: CashWalletVisit, amount: string): void {
  if (/\D/.test(amount)) return;
  visit.isTouched = true;
  visit.state.set({ amount, msg: '' });
  dropBelowLeast(visit);
}

export function showModal(visit: CashWalletVisit, isOpen: boolean): void {
  if (isOpen && !visit.state.now.amount) {
    dropCode(visit);
    visit.state.set({ msg: ' Please add money first above field before applying other offer code.' });
  } else showCodeSheet(visit, isOpen);
}

export function goToPayment({ store, state }: CashWalletVisit): void {
  const { amount, couponCode, walletCoupon } = state.now;
  if (!(Number(amount) > 0)) {
    state.set({ msg: '  Amount should be greater then 0.' });
    return;
  }
  openPayment(store, {
    amt: amount,
    isFromWallet: true,
    isOfferApplied: Boolean(walletCoupon?.success),
    coupon: couponCode,
    isFromCart: false,
  });
}

export function showBenefitModal(visit: CashWalletVisit): void {
  if (!visit.state.now.benefitModalVisible) reportEvent('RW T&C View Wallet Screen');
  toggleBenefits(visit);
}
