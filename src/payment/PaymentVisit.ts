// One visit to the payment screen: what its steps share, and what the screen draws.
import type { PaymentRouteParams, ScreenProps } from '@/core/navigation';
import { createNewest, type Newest } from '@/core/newest';
import type {
  InstalledUpiApp,
  PaymentOption,
  UpiAppIcon,
  WalletCouponAnswer,
  WalletOffer,
} from '@/core/records/payment';
import { type Watched, watched } from '@/core/watched';
import type { Store } from '@/store';
import { startAmount } from './amount';

export const NO_CARD = -1;

export interface PaymentVisit {
  readonly store: Store;
  readonly params: PaymentRouteParams;
  readonly navigation: Pick<ScreenProps<'Payment'>['navigation'], 'isFocused' | 'popToTop'>;
  readonly state: Watched<PaymentState>;
  /** The screen has closed: no checkout opens any more. */
  isOver: boolean;
  /** What the service is asked about offers. */
  readonly offerChecks: Newest;
  /** The payment that was handed over last in this visit. */
  transactionId?: string;
}

export interface PaymentState {
  /** Rupees, as shown and as sent: digits as typed, a number once a card was tapped. */
  amount: string | number;
  /** As it was typed last, for when an offer is dropped that has raised it. */
  walletamount: string;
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
  /** Whether a banner of the Cart has led here, as the first report of a code tells. */
  cartBannerClick: boolean;
  /** The sheet for typing a code is open. */
  toggleModal: boolean;
  /** The sheet that explains the offer is open. */
  benefitModalVisible: boolean;

  /** Null until the service has told them. */
  paymentRanking: PaymentOption[] | null;
  optionsFailed: boolean;
  upiAppIcon: UpiAppIcon[];
  /** The best first. */
  appsOnPhone: InstalledUpiApp[];

  /** A payment is in progress: no tap starts another one. */
  paymentOptionClicked: boolean;
  /** What was tapped for it, until a checkout opens. */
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
    amount,
    walletamount: amount,
    msg: '',
    walletRechargeCoupons: null,
    click: NO_CARD,
    couponCode: params.coupon ?? '',
    // The wallet's screen has had its code checked.
    walletCoupon: params.isFromWallet && params.coupon ? store.getState().checkoutReducer.walletCoupon : null,
    isChecking: false,
    cartBannerClick: params.cartBannerClick ?? false,
    toggleModal: false,
    benefitModalVisible: false,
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
  return { store, params, navigation, state, isOver: false, offerChecks: createNewest() };
}

interface PageToOpen<End> {
  title: string;
  address: string;
  /** What an address tells of the end, if anything. */
  endAt: (address: string) => End | undefined;
  left: End;
  broken: End;
}

/** Resolves once, when the page has come to an end or the customer gives up; the page is gone by then. */
export function openPage<End>({ state }: PaymentVisit, wanted: PageToOpen<End>): Promise<End> {
  return new Promise((resolve) => {
    const end = (how: End) => {
      if (state.now.page !== page) return;
      state.set({ page: null });
      resolve(how);
    };
    const page: CheckoutPage = {
      title: wanted.title,
      address: wanted.address,
      onAddress(address) {
        const how = wanted.endAt(address);
        if (how !== undefined) end(how);
      },
      onError: () => end(wanted.broken),
      onLeave: () => end(wanted.left),
    };
    state.set({ page });
  });
}
