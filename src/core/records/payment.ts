/** Recharges of the cash wallet: the ways to pay, the start at a gateway, and how it ended. */
import type { Answered } from './answer';

export const PaymentGatwayId = { PAYTM: 2, RAZORPAY: 3, PAYU: 4, SODEXO: 5, ICICI: 6, GOKWIK: 7 } as const;

/** There are no codes 8 and 9. */
export const PaymentMethodId = {
  OTHER_UPI: 1,
  PAYTM: 2,
  NETBANKING: 3,
  CARD: 4,
  WALLET: 5,
  PAY_LATER: 6,
  SODEXO: 7,
  UPI: 10,
} as const;

/** One way to pay. Pictures: `PAYMENT_ICON`. */
export interface PaymentOption {
  rank?: number;
  payment_method_id?: number;
  payment_method?: string;
  title?: string;
  icon?: string;
  /** A mark on the row; on the UPI option the `title` of the app to put first. */
  prefered?: boolean | string;
  prefered_icon?: string;
  warning?: string;
  offers?: { title: string; description: string }[];
  is_card_saved?: boolean;
  /** Paying by UPI without one of the installed apps. */
  other_upi?: PaymentOption;
  /** Written by the app when the customer chooses between the saved card and a new one. */
  use_saved_card?: boolean;
}

export interface UpiAppIcon {
  packageName: string;
  iconImage: string;
  name: string;
}

export interface PaymentOptionsAnswer extends Answered {
  data?: PaymentOption[];
  /** Package names, best first. */
  upi_app_ranking?: string[];
  upi_app_icons?: UpiAppIcon[];
}

/** An app on the phone that pays by UPI. */
export interface InstalledUpiApp {
  package: string;
  showName: string;
  title: string;
}

export interface RechargeInitRequest {
  /** Digits as typed, a number when an offer set it. */
  amount: string | number;
  upi_intent_method: string;
  payment_method_id?: number;
  coupon_code: string;
  cart_id: string | number;
  slot_id: number;
  use_saved_card: boolean;
  /** -1 without a membership. */
  membership_id: number;
  membership_amount?: number;
  membership_to_pay?: number;
}

export interface PaytmData {
  amount: string;
  orderId: string;
  txnToken: string;
  mid: string;
  callbackUrl: string;
}

export interface RazorpayData {
  currency: string;
  razor_pay_key: string;
  /** In paise. */
  amount: number;
  id: string;
  user_email: string;
  user_phone: string;
  payment_type: string;
}

export interface PayUData {
  key: string;
  trans_id: string;
  amount: number;
  product_info: string;
  firstname: string;
  email: string;
  phone: string;
  surl: string;
  furl: string;
  environment: number;
  trans_hash: string;
  /** With the UPI option. */
  payu_post_url?: string;
  /** With every other option. */
  var1?: string;
  payment_related_details_hash?: string;
  payment_type?: string;
}

export interface IciciData {
  intent_call: string;
  transaction_id: string;
}

export interface GokwikData {
  request_id: string;
  gokwik_oid: string;
  moid: string;
  mid: string;
  phone: string;
  order_type: string;
}

/** The service chooses the gateway for every attempt and says what it needs. */
export type PaymentInit = Answered &
  (
    | { gateway_id: typeof PaymentGatwayId.PAYTM; data: PaytmData }
    | { gateway_id: typeof PaymentGatwayId.RAZORPAY; data: RazorpayData }
    | { gateway_id: typeof PaymentGatwayId.PAYU; data: PayUData }
    /** The address of the meal card's page. */
    | { gateway_id: typeof PaymentGatwayId.SODEXO; data: string }
    | { gateway_id: typeof PaymentGatwayId.ICICI; data: IciciData }
    | { gateway_id: typeof PaymentGatwayId.GOKWIK; data: GokwikData }
  );

/** How a recharge ended: the one answer that counts. */
export interface RechargeStatus extends Answered {
  title?: string;
  message?: string;
  /** `REFER_AND_EARN_URL`; the cash wallet shows it beside the message, and plays `video_link`. */
  thumbnail?: string;
  video_link?: string;
}

/**
 * What a payment page of the service tells the window that opened it, by `postMessage` to the same origin, or in
 * the query of its last address when it stands in a web view. It is no proof: ask the status.
 */
export interface PaymentPageMessage {
  type: 'payment';
  transaction_id: string;
  outcome: PaymentPageOutcome;
}

export type PaymentPageOutcome = 'paid' | 'failed' | 'left' | 'error';

/** An offer on a recharge. */
export interface WalletOffer {
  promo_code?: string;
  min_recharge?: number;
  cashback_amount?: number;
  string1?: string;
  string2?: string;
  is_best_value?: boolean;
  start_color?: string;
  end_color?: string;
}

/** The answer to a recharge code. */
export interface WalletCouponAnswer extends Answered {
  message?: string;
  min_recharge_amount?: number;
  can_show_check_how?: boolean;
  info?: OfferBenefitInfo;
  is_membership?: boolean;
}

export interface OfferBenefitInfo {
  bold_title?: string;
  light_title?: string;
  bullet_points?: { line: string; is_bold: boolean }[];
  /** A whole address. */
  image_link?: string;
}
