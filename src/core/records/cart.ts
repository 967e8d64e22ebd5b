/** The cart as it goes to the service and as it comes back priced, with its coupons and preferences. */
import type { Answered } from './answer';
import type { UspData } from './feed';
import type { Flag, ProductItem } from './product';

// `pref_type` of a delivery preference.
export const PREFERENCE_TYPE = { Slot: 1, Delivery_Instruction: 2, Bag: 3 } as const;

// What the multiple-slot popup lets the customer choose.
export const POPUP_TYPE = { Slot: 1, Bag: 2 } as const;

// `screenType` of the delivery-preference requests: where the customer is.
export const PREFERENCE_SCREEN = {
  HomeScreen: 10,
  AddressScreen: 11,
  CartScreen: 12,
  OrderHistory: 13,
  ProfileScreenEdit: 14,
  SuccessScreen: 15,
  ProfileScreen: 16,
  CartException: 17,
} as const;

/** Where the customer is while the cart is checked. */
export const SCREENS = { HomeToCart: 1, OnCart: 2, PlaceOrder: 3 } as const;

/** Why a cart or an order is refused. 5018 has no name: it brings the popup of referral earnings. */
export const EXCEPTION = {
  AddressExp: 5001,
  MaxQuantExeededExp: 5002,
  LimitedStockExp: 5003,
  OutOfStockExp: 5004,
  CouponExp: 5005,
  SlotPriceChangeExp: 5006,
  PriceChangeExp: 5007,
  SlotChangeExp: 5008,
  MinOrderValueExp: 5009,
  InsufficientBalanceExp: 5010,
  OrderAlreadyPlacedExp: 5011,
  IncompleteAddressExp: 5012,
  AgentUnavailableExp: 5013,
  CouponNotAvailableException: 5014,
  EmptyCartException: 5015,
  DefaultException: 5016,
  MultipleSlotException: 5017,
  MembershipExpiredException: 5019,
  MembershipItemLimitExceededException: 5020,
  DeliveryPreference: 5021,
} as const;

/** Rows of a bill. There is no 8. */
export const BILL_DETAILS_ID = {
  item_total: 1,
  packaging: 2,
  delivery: 3,
  coupon: 4,
  total_amt: 5,
  sodexo: 6,
  cash_wallet: 7,
  to_pay: 9,
  paid: 10,
  final_bill: 11,
  weight_refund: 12,
  not_delivered: 13,
} as const;

/** One line of the cart as the service receives it. */
export interface CheckoutItem {
  pack_qt?: string;
  subcat?: string;
  name: string;
  /** Of one pack, of the deal itself for a deal. */
  price: number;
  prod_id: number;
  max_price: number;
  quantity: number;
  moq: number;
  have_deal: boolean;
  is_referral_item?: Flag;
  is_membership_item: boolean;
  in_gram_value?: number;
  max_avail_quant?: number;
}

/** Body of the cart check and of the order. */
export interface CartValidationRequest {
  items: CheckoutItem[];
  t2_items: CheckoutItem[];
  accessToken: string | null;
  slot_id?: number | null;
  coupon_code?: string;
  cart_id: string | null;
  packaging_charge: number | null;
  show_referral_earnings_pop_up?: boolean;
  referral_removed_items: ProductItem[];
  referral_coupon_removed: boolean;
  referral_items_stock_out_prod_ids: number[];
  /** Drop the next-day part. Never in an order. */
  remove_all?: true;
}

/** Body of the copy of the cart that the service keeps. */
export interface CartSnapshot {
  items: CheckoutItem[];
  slot_id?: number | null;
  cart_id: string;
  coupon_code?: string;
}

/** Body of the save of coupon and packaging. */
export interface CouponAndPackagingBody {
  frontend_cart_id: string | null;
  slot_id?: number | null;
  coupon_code: string;
  discount: number;
  packaging: number;
}

/** The answer to a cart check; `error.code` is an `EXCEPTION` or 5018. */
export interface CartValidationResponse extends Answered {
  data?: CartSummary;
  /** The answer carries a recomputed cart; the two always come together. */
  use_cart_resp?: boolean;
  cart_response?: CartSummary;
}

/** The priced cart. */
export interface CartSummary {
  t1_cart: CartPart;
  t2_cart: CartPart;
  stock_out_items: ProductItem[];
  slots: DeliverySlot[];
  coupon_response: CouponResponse | null;
  packaging_handling: PackagingHandling;
  billing_details: BillDetailsData;
  /** What the wallet still has to cover. */
  to_pay_amount: number;
  to_pay_text: string;
  active_t1_item_prod_ids: number[];
  /** Grams of the daily membership that are counted already. */
  current_membership_quantity: number;
  show_referral_earnings_pop_up: boolean;

  is_invoice_visible?: boolean;
  show_reward_popup?: boolean;
  stock_out_items_count_text?: string;
  out_of_stock_header?: string;
  out_of_stock_text?: string;
  out_of_stock_popup_header?: string;
  out_of_stock_popup_text?: string;

  t2_moved_items?: ProductItem[];
  t2_moved_popup_delivery_text?: string;
  t2_moved_popup_delivery_sub_text?: string;
  /** `REFER_AND_EARN_URL` */
  t2_moved_delivery_icon?: string;
  remove_all_popup_header_text?: string;
  remove_all_popup_details_text?: string;

  recharge_order_info?: RechargeOrderInfo;
  total_saving_order_texts?: TotalSavingTexts;
  delivery_info?: DeliveryInfo;
  delivery_prerefence_data?: DeliveryPreferenceData;

  referred_items?: ReferredItem[];
  referral_items_unlocked?: boolean;
  referral_gift_header?: string;
  referral_gift_unlock_text?: string;
  /** `REFER_AND_EARN` */
  clock_icon?: string;
  referral_earnings_pop_up_data?: ReferralEarnings;

  show_flash_widget?: boolean;
  weight_refund_text?: string;
  /** A question before the order is placed, unless `show_delivery_date` stands beside it. */
  message?: string;
  show_delivery_date?: boolean;
}

/** What one of the two deliveries brings: today's or the next day's. */
export interface CartPart {
  active_items: PricedItem[];
  items_total_with_reward: number;
  items_actual_amount: number;
  active_items_count_text: string;
  delivery_timing?: DeliveryTiming;
  /** The next two only of the next-day part. */
  active_items_delivery_text?: string;
  t2_cart_clear_icon?: string;
}

export interface PricedItem extends ProductItem {
  quantity: number;
  /** Small notes under the row. */
  msg?: { text: string; color: string }[];
}

/** Earned by referring neighbours, and not in the cart. */
export interface ReferredItem extends ProductItem {
  referral_expiry_date?: string;
}

interface DeliveryTiming {
  /** `REFER_AND_EARN_URL` */
  icon_rider?: string;
  delivery_text?: string;
  delivery_slot_preference_time?: string;
}

export interface DeliverySlot {
  id: number;
  text1?: string;
  slot_title?: string;
  color?: string;
  text_color?: string;
  is_different_color?: Flag;
  sticky_key?: string;
  new_color?: string;
  usp_data?: UspData;
}

export interface PackagingHandling {
  text?: string;
  data: { value: number; selected: boolean }[];
}

export interface RechargeOrderInfo {
  save_text?: string;
  /** With or without "₹". */
  save_amount?: string | number;
  reward_text?: string;
  recharge_text?: string;
}

export interface TotalSavingTexts {
  total_save_text?: string;
  new_total_save_amount?: string;
  total_save_amount?: string;
  /** `REFER_AND_EARN_URL`, as the icons of the list. */
  new_total_saving_icon?: string;
  dropdown?: { text: string; amount: string; icon?: string }[];
}

/** The partner is away on the usual day: the customer agrees to another date before ordering. */
interface DeliveryInfo {
  show_delivery_date?: boolean;
  delivery_date_title?: string;
  delivery_date_msg?: string;
  date?: string;
  day?: string;
}

/** The bill of a cart, and of an order, which adds the invoice and the partner. */
export interface BillDetailsData {
  text: string;
  data: BillRow[];
  is_invoice_visible?: boolean;
  invoice?: { invoice_text?: string; invoice_detail?: { type: string; name: string }[] };
  partner_details?: { heading?: string; sub_heading?: string; contact?: string };
}

export interface BillRow {
  id: number;
  heading: string;
  /** Shown as it comes, currency sign included. */
  amount: string;
  sub_heading?: string;
  show_free_text?: boolean;
  wallet_payments?: BillRow[];
  info_text_color?: string;
  show_info_button?: boolean;
  /** `IMG` */
  info_button_icon?: string;
  info_button_list?: { order_range: string; delivery_charge: string; free_text_eligible?: boolean }[];
}

/** 0: taken off at once, 1: paid back after the delivery. */
export const COUPON_TYPE = { discount: 0, cashback: 1 } as const;

/** What became of the coupon. */
export interface CouponResponse {
  success: boolean;
  data?: AppliedCoupon;
  error?: { title?: string; message?: string; coupon_code?: string };
}

export interface AppliedCoupon {
  id: number;
  coupon: string;
  /** A `COUPON_TYPE` */
  coupon_type: number;
  /** Rupees */
  discount: number;
  success_text?: string;
  saving_text?: string;
  description?: string;
  /** Earned by referring neighbours. */
  referral_coupon_flag?: boolean;
  /** The service has put it in without being asked. */
  referral_coupon_auto_applied?: boolean;
}

/** One card of the coupons offered on the Cart. */
export interface CartCoupon {
  id: number;
  coupon_code?: string;
  title_heading_1?: string;
  sub_heading?: string;
  /** The card prints its code. */
  use_coupon_code?: boolean;
  referral_coupon_flag?: boolean;
  expiry_text?: string;
}

export interface CartCouponList {
  cart_coupon_list: CartCoupon[];
  coupon_text?: string;
  title_text?: string;
  use_other_code_text?: string;
}

/** The coupons that a larger order would bring. */
export interface AovCouponData {
  aov_coupon_list: { min_order_value: number; discount_amount: number; coupon_code: string }[];
  minimum_order_value?: number;
  /** Of an order already placed that this cart will join. */
  existing_order_value?: number;
  is_membership?: Flag;
  is_subscription?: Flag;
  packaging_charge?: number;
  min_order_strip_msg_4?: string;
  min_order_strip_msg_5?: string;
  min_order_strip_msg_6?: string;
  aov_suffix_2?: string;
  delivery_charge_list?: { max_cart_value: number; delivery_charge: number }[];
}

export interface ReferralEarnings {
  heading?: string;
  sub_heading?: string;
  savings_text?: string;
  clock_icon?: string;
  savings_list?: SavingsEntry[];
}

/** One product or coupon that was earned. */
export interface SavingsEntry {
  is_item: boolean;
  name?: string;
  heading?: string;
  pack_qt?: string;
  /** `SMALL_IMAGE_URL` */
  small_image_id?: string;
  /** `REFER_AND_EARN`, as the next one. */
  icon?: string;
  banner_image?: string;
  strike_through_price?: number;
  sub_heading?: string;
  referral_expiry_date?: string;
  coupon_expiry_slot_msg?: string;
}

/** The customer's delivery preferences as the Cart and the order-placed screen show them. Pictures: `IMG`. */
export interface DeliveryPreferenceData {
  consumer_preferences_heading?: string;
  consumer_preferences_data?: { icon: string; text: string }[];
  preference_edit_show?: boolean;
  preference_edit_icon?: string;
  /** HTML */
  preference_updated_text?: string;
  preference_updated_color?: string;
  preference_updated_icon?: string;
  new_preference_flag?: boolean;
  new_preference_image?: string;
}

/** What the editor of delivery preferences shows, and the profile. */
export interface DeliveryPreferences {
  page_header?: string;
  /** The next two only on the profile. */
  heading?: string;
  new_pref_image?: string;
  is_cancellable?: boolean;
  /** Action 1 saves, any other closes. */
  buttons?: { text: string; action: number }[];
  pref_data?: PreferenceGroup[];
}

export interface PreferenceGroup {
  /** A `PREFERENCE_TYPE` */
  pref_type: number;
  pref_heading?: string;
  pref_list?: PreferenceOption[];
  exception_dict?: { text?: string; icon?: string; bg_color?: string; color?: string };
}

export interface PreferenceOption {
  id: number;
  clickable?: boolean;
  /** Of a slot; the others have `heading` and `desc`. */
  text?: string;
  heading?: string;
  desc?: string;
  /** On the profile: `ORDER_SUCCESS_URL` */
  icon?: string;
  /** The present choice of slot or bag; 1 in `default` marks that of the instructions. */
  checked?: boolean;
  default?: number;
  is_visible?: boolean;
  disable_bag_pref?: boolean;
  new_pref_flag?: boolean;
  new_pref_image?: string;
}

/** Home's question for a slot or a bag. */
export interface PreferencePopup {
  popup_show: boolean;
  /** A `POPUP_TYPE` */
  popup_type?: number;
  slots?: { id: number; text: string; checked?: boolean }[];
  preferences?: { id: number; heading: string; desc?: string; checked?: boolean }[];
  buttons?: { text: string }[];
  title?: string;
  description?: string;
  info_text?: string;
  background_img?: string;
  aspect_ratio?: number;
  validation_data?: {
    validation_prompt_show?: boolean;
    validation_prompt?: string;
    validation_prompt_color?: string;
    validation_bg_color?: string;
    vaidation_icon?: string;
  };
}

export interface PreferenceUpdateBody {
  is_delivery_preference_modified: boolean;
  delivery_preference: number | null;
  is_slot_modified: boolean;
  slot_selection: number | null;
  is_bag_modified: boolean;
  bag_selection: number | null;
}
