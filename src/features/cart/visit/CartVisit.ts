// One visit to the Cart: what its steps share. It begins when the screen opens and ends when it closes, or when the
// order is placed.
import type { CartLines } from '@/core/cart';
import type { ScreenProps } from '@/core/navigation';
import type { SuggestionAnswer } from '@/core/records/browse';
import type { CartCouponList, CartSummary, ReferralEarnings } from '@/core/records/cart';
import type { FlashDealInfo, FlashDealWidget } from '@/core/records/feed';
import type { WalletOffer } from '@/core/records/payment';
import type { ProductItem } from '@/core/records/product';
import type { Newest } from '@/core/state/newest';
import type { Watched } from '@/core/state/watched';
import type { Store } from '@/store';

/** The popups that an answer opens. Each waits for its own button. */
export type PopupFlag =
  | 'orderAlreadyPlacedModal'
  | 'minOrderError'
  | 'changeAddressError'
  | 'completeAddressFirst'
  | 'hasSlotChanged'
  | 'maxQuantExceedLimitErr'
  | 'isPriceAndSlotAlertVisible'
  | 'limitedStockErr'
  | 'oosErrInPlaceOrder'
  | 'membershipException'
  | 'showCartCouponErr'
  | 'isPriceAlertVisible';

export interface CartVisit {
  readonly store: Store;
  readonly state: Watched<CartState>;
  readonly navigation: Pick<
    ScreenProps<'Cart'>['navigation'],
    'canGoBack' | 'dispatch' | 'getState' | 'isFocused' | 'navigate' | 'push' | 'replace'
  >;
  readonly isCheckoutProgress: boolean;

  /** Answers change nothing any more, and nobody is led anywhere. */
  isOver: boolean;

  /** Only the last one counts: each asks for all that the customer wants by then. */
  readonly checks: Newest;
  /** The packs that the bill is for. */
  billedPacks: string;
  retryValidationOnce: boolean;

  /** The button does nothing. */
  placeOrderDisabled: boolean;
  /** An order is on its way. */
  isOrdering: boolean;
  deliveryDateSheetShown: boolean;
  /** The order has followed a recharge by itself; it does so once. */
  walletReplayDone: boolean;
  /** If the next check succeeds, the order follows: the customer has just completed the address for it. */
  checkoutAfterAddressSave: boolean;
  partnerAssignDone: boolean;
  /** The Cart stays open for its popup, also when it is empty. */
  membershipExceptionOpen: boolean;

  // Steps that lead to each other
  /** Has the cart priced anew, with what is wished otherwise. */
  callNewCartValidationApi(wish?: Wish): void;
  checkoutHandler(): void;
  confirmCheckoutNew(): void;
  /** Closes the screen, at most once. */
  goBack(): void;
}

/** What the customer wants to have otherwise. */
export interface Wish {
  /** The store's lines with a change that is to be priced. */
  cartItems?: CartLines;
  /** 0 stands for the present choice, `null` for none yet. */
  packagingCharge?: number | null;
  /** A code that the customer chose or typed; empty once the coupon was taken off. */
  couponCode?: string;
  /** Drop what comes the next day. */
  clearT2Cart?: boolean;
  referralRemovedItem?: ProductItem[];
  canClearReferralRemovedItem?: boolean;
}

interface CartState extends Record<PopupFlag, boolean> {
  /** Until then only placeholders are drawn. */
  shouldRenderNow: boolean;
  /** The cart as it was priced last. */
  apiData: CartSummary | null;
  /** Asked for, and not answered yet. */
  wish: Wish;
  outStockProducts: ProductItem[];
  packagingCharge: number | null;
  stockOutReferralItems: number[];

  /** Of the popup that was opened last. */
  errorPopuUpTitle: string;
  errorMsg: string;

  /** The customer is asked to confirm the order. */
  isCheckout: boolean;
  /** The sheet that tells of another delivery date is open. */
  isPartnerHoliday: boolean;

  /** What there is to choose from. */
  cartCouponList: CartCouponList | null;
  /** Why the last code was refused. */
  couponRefusal: { coupon_code?: string; message: string } | null;
  /** The sheet for typing a code is open. */
  showCouponModal: boolean;

  /** A free item that goes if the customer says so. */
  referralRemovedItem: ProductItem | null;
  referralEarningsPopUpData: ReferralEarnings | null;

  /** What is often forgotten; asked for until an answer has come. */
  suggestionData: SuggestionAnswer | null;
  /** What a recharge would bring, once the service has told it. */
  walletRechargeCoupons: readonly WalletOffer[] | null;

  /** The customer chooses how the order is delivered. */
  editSlot: boolean;
  /** An order or a check was refused until that is chosen. */
  isPreferenceModalFromException: boolean;
  /** New preferences were saved, and the cart that has them is on its way. */
  showPreferenceLoader: boolean;

  regularItemData: ProductItem | null;
  showRegularItemModal: boolean;
  flashDlInfo: FlashDealInfo | null;
  /** The Cart's own copy: deals that are sold out leave it. */
  flashDealData: FlashDealWidget | null;
  flashDealIndex: number | null;

  /** The sheet that tells what has moved to the next day while ordering. */
  isModalVisible: boolean;
  showBillDetailInfoContainer: boolean;
  isRemoveModalVisible: boolean;
  showAovSuccess: boolean;
}

export const initialCartState: CartState = {
  shouldRenderNow: false,
  apiData: null,
  wish: {},
  outStockProducts: [],
  packagingCharge: null,
  stockOutReferralItems: [],

  errorPopuUpTitle: '',
  errorMsg: '',
  changeAddressError: false,
  limitedStockErr: false,
  maxQuantExceedLimitErr: false,
  oosErrInPlaceOrder: false,
  isPriceAlertVisible: false,
  isPriceAndSlotAlertVisible: false,
  hasSlotChanged: false,
  minOrderError: false,
  orderAlreadyPlacedModal: false,
  membershipException: false,
  completeAddressFirst: false,
  showCartCouponErr: false,

  isCheckout: false,
  isPartnerHoliday: false,

  cartCouponList: null,
  couponRefusal: null,
  showCouponModal: false,

  referralRemovedItem: null,
  referralEarningsPopUpData: null,

  suggestionData: null,
  walletRechargeCoupons: null,

  editSlot: false,
  isPreferenceModalFromException: false,
  showPreferenceLoader: false,

  regularItemData: null,
  showRegularItemModal: false,
  flashDlInfo: null,
  flashDealData: null,
  flashDealIndex: null,

  isModalVisible: false,
  showBillDetailInfoContainer: false,
  isRemoveModalVisible: false,
  showAovSuccess: false,
};
