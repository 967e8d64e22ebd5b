// Offers on recharges: chosen by their card or typed, and checked by the service before anybody counts on them.
import type { ApiResponse } from '@/core/api/types';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import type { WalletCouponAnswer, WalletOffer } from '@/core/records/payment';
import type { Newest } from '@/core/state/newest';
import type { Watched } from '@/core/state/watched';
import { ActionCreators, answerTo, type Store, selectAccessToken } from '@/store';

const NO_CARD = -1;

/** A visit to a screen that adds money, as far as its offers go. */
export interface OfferVisit {
  readonly store: Store;
  readonly state: Watched<OfferState>;
  /** What the service is asked about them. */
  readonly offerChecks: Newest;
  /** Of an offer that names no least amount. */
  readonly leastAmount?: number;
}

export interface OfferState {
  /** Rupees, as shown and as sent: digits as typed, a number once a card was tapped. */
  amount: string | number;
  /** What is wrong with the amount or its offer. */
  msg: string;
  /** Null until the service has told them. */
  walletRechargeCoupons: WalletOffer[] | null;
  /** The offer whose card was tapped, by its place in the list; -1 for none. */
  click: number;
  /** It goes with the recharge. */
  couponCode: string;
  /** What the service says of this very code, once it has. */
  walletCoupon: WalletCouponAnswer | null;
  /** The service is being asked about it. */
  isChecking: boolean;
  /** The sheet for typing a code is open. */
  toggleModal: boolean;
  /** The sheet that explains the offer is open. */
  benefitModalVisible: boolean;
}

export const noOffers: OfferState = {
  amount: '',
  msg: '',
  walletRechargeCoupons: null,
  click: NO_CARD,
  couponCode: '',
  walletCoupon: null,
  isChecking: false,
  toggleModal: false,
  benefitModalVisible: false,
};

/** Puts an offer in force, to be checked next. */
export function choose(visit: OfferVisit, { promo_code = '' }: WalletOffer, click: number): void {
  forgetCode(visit);
  visit.state.set({ click, couponCode: promo_code, msg: '' });
}

/** Has the code in force checked. Resolves to nothing when it needn't be, or when another one is in force by then. */
export async function checkCode(visit: OfferVisit): Promise<ApiResponse<WalletCouponAnswer> | undefined> {
  const { store, state } = visit;
  const { amount, couponCode, isChecking } = state.now;
  if (!couponCode || isChecking) return undefined;

  const accessToken = selectAccessToken(store.getState());
  const request = ActionCreators.fetchCoupon({ accessToken, amount, coupon_code: couponCode });
  state.set({ isChecking: true, msg: '' });
  const answer = await visit.offerChecks.of(answerTo(store, request));
  if (!answer) return undefined;
  state.set({ isChecking: false });
  takeAnswer(visit, answer);
  return answer;
}

function takeAnswer(visit: OfferVisit, answer: ApiResponse<WalletCouponAnswer>): void {
  const { store, state } = visit;
  if (answer.success) {
    state.set({ walletCoupon: answer, toggleModal: false });
    dropBelowLeast(visit);
    if (answer.is_membership) {
      store.dispatch(ActionCreators.shouldRefreshFeed());
    }
    return;
  }

  const message = (answer.success === false && (answer.message || answer.error?.message)) || COMMON_ERROR;
  // In the sheet it stands under the code, which can be mended there; else under the amount.
  if (state.now.toggleModal) {
    state.set({ walletCoupon: { message } });
  } else {
    // What the opener has promised, and no card shows, holds until the service says no.
    const isRefused = answer.success === false || Boolean(answer.error);
    if (!isRefused && state.now.click === NO_CARD) return;
    dropCode(visit);
    state.set({ msg: message });
  }
}

/**
 * The code-entry sheet. It opens empty: what was in force is dropped. An accepted code closes it by itself; what is left
 * in it otherwise is dropped too, since it might start a membership that the screen has never shown.
 */
export function showCodeSheet(visit: OfferVisit, toggleModal: boolean): void {
  dropCode(visit);
  visit.state.set({ toggleModal, msg: '' });
}

export function typeCode(visit: OfferVisit, couponCode: string): void {
  forgetCode(visit);
  visit.state.set({ couponCode, click: NO_CARD });
}

/** An offer holds from a certain amount on. */
export function dropBelowLeast(visit: OfferVisit): void {
  const { amount, walletCoupon } = visit.state.now;
  const least = walletCoupon?.min_recharge_amount ?? visit.leastAmount ?? 0;
  if (least > Number(amount)) dropCode(visit);
}

export function dropCode(visit: OfferVisit): void {
  forgetCode(visit);
  visit.state.set({ couponCode: '', click: NO_CARD });
}

/** What was said of the last code, or is still to be said, means nothing any more. */
function forgetCode({ store, state, offerChecks }: OfferVisit): void {
  offerChecks.drop();
  store.dispatch(ActionCreators.clearWalletCoupon());
  state.set({ walletCoupon: null, isChecking: false });
}

export function toggleBenefits({ state }: OfferVisit): void {
  state.set({ toggleModal: false, benefitModalVisible: !state.now.benefitModalVisible });
}
