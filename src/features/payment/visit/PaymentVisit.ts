// One visit to the payment screen: what its steps share, and what the screen draws.
import type { PaymentRouteParams, ScreenProps } from '@/core/navigation';
import type { InstalledUpiApp, PaymentOption, UpiAppIcon } from '@/core/records/payment';
import { createNewest } from '@/core/state/newest';
import { type Watched, watched } from '@/core/state/watched';
import { type Asked, requestOf, type Store } from '@/store';
import { noOffers, type OfferState, type OfferVisit } from '../offers/codes';
import { startAmount } from './amount';

export interface PaymentVisit extends OfferVisit {
  readonly params: PaymentRouteParams;
  readonly navigation: Pick<ScreenProps<'Payment'>['navigation'], 'isFocused' | 'popToTop'>;
  readonly state: Watched<PaymentState>;
  /** The screen has closed: no checkout opens any more. */
  isOver: boolean;
  /** The payment that was handed over last in this visit. */
  transactionId?: string;
}

interface PaymentState extends OfferState {
  /** As it was typed last, for when an offer is dropped that has raised it. */
  walletamount: string;
  /** Whether a banner of the Cart has led here, as the first report of a code tells. */
  cartBannerClick: boolean;

  /** Null until the service has told them. */
  paymentRanking: PaymentOption[] | null;
  optionsFailed: boolean;
  upiAppIcon: UpiAppIcon[];
  /** The best first. */
  appsOnPhone: InstalledUpiApp[];

  /** A payment is in progress: no tap starts another one. */
  paymentOptionClicked: boolean;
  /** What was tapped for it. */
  tapped: PaymentOption | InstalledUpiApp | null;

  page: CheckoutPage | null;
  /** A UPI app has the payment; the customer may stop waiting for it. */
  stopWaiting: (() => void) | null;
  /** Why no money was added. */
  result: Result | null;
}

export interface Result {
  title?: string;
  message?: string;
}

/** A partner's page that covers the screen. */
export interface CheckoutPage {
  title: string;
  address: string;
  onAddress: (address: string) => void;
  onError: () => void;
  /** The customer gives up. */
  onLeave: () => void;
}

export function createPaymentVisit(
  store: Store,
  navigation: PaymentVisit['navigation'],
  params: PaymentRouteParams = {},
): PaymentVisit {
  const amount = startAmount(params);
  const state = watched<PaymentState>({
    ...noOffers,
    amount,
    walletamount: amount,
    couponCode: params.coupon ?? '',
    walletCoupon: offerFromWallet(store, params),
    cartBannerClick: params.cartBannerClick ?? false,
    paymentRanking: null,
    optionsFailed: false,
    upiAppIcon: [],
    appsOnPhone: [],
    paymentOptionClicked: false,
    tapped: null,
    page: null,
    stopWaiting: null,
    result: null,
  });
  return {
    store,
    params,
    navigation,
    state,
    isOver: false,
    offerChecks: createNewest(),
    // Whoever was referred pays what they were asked to.
    leastAmount: params.isFromReferral ? Number(params.amt) : 0,
  };
}

/** The wallet's screen has had its code checked. An answer about an earlier one may have come since. */
function offerFromWallet({ getState }: Store, { isFromWallet, coupon }: PaymentRouteParams) {
  const { walletCoupon } = getState().checkoutReducer;
  const asked = requestOf(walletCoupon) as Asked<'FETCH_COUPON_REQUEST'> | undefined;
  return isFromWallet && coupon && asked?.coupon_code === coupon ? walletCoupon : null;
}
