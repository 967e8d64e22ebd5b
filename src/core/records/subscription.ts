/** Subscriptions of single products. Days are YYMMDD numbers, icons come from `SUBSCRIPTION_IMAGES`. */
import type { Answered } from './answer';
import type { ProductItem } from './product';

/** What a button of a confirmation sheet asks for. */
export const ValidationActionId = {
  MARK_HOLIDAY_SCREEN: 1,
  PARTIAL_CANCELLATION_OR_PAUSE: 2,
  DELETE_SUBSCRIPTION_API: 3,
  HOLIDAY_SUBSCRIPTION_SCREEN: 4,
  QUICK_RESUME_API: 5,
  KEEP_CALENDER_OPEN: 6,
  PARTIAL_CANCELLATION_AND_DELETE: 7,
  NORAML_RESUME_API: 8,
  PARTIAL_CANCELLATION_AND_ACTIVATE: 9,
  PARTIAL_CANCELLATION_AND_PAUSE: 10,
} as const;

/** Which request changes a subscription. 7 and 8 are not defined. */
export const ScreenType = {
  PAUSE_API_LISTING_SCREEN: 1,
  UPDATE_QUANTITY_LISTING: 2,
  QUICK_RESUME: 3,
  PAUSE_SUBSCRIPTION_API: 4,
  ACTIVATE_SUBSCRIPTION: 5,
  DELETE_SUBSCRIPTION: 6,
  NORAML_RESUME: 9,
} as const;

/** The two plans that the app treats in a way of their own. */
export const Subscription = { CUSTOMID: 2, ALTERNATIVEDAYSID: 3 } as const;

/** A confirmation sheet as the service sends it, in place of a bare refusal. */
export interface SubscriptionModalData {
  title?: string;
  /** HTML */
  message?: string;
  buttons?: SubscriptionModalButton[];
  is_cancelable?: boolean;
  preview_data?: CancellationPreview;
  /** The refusal is final: a message, no sheet. */
  status_code?: number;
  show_address_popup?: boolean;
}

export interface SubscriptionModalButton {
  text: string;
  subs_action_id?: number;
  /** Sent back with the repeated request: the customer agreed to what the sheet showed. */
  response_hash_key?: string;
  action_details?: Record<string, unknown>;
}

/** What cancelling an order already placed costs and brings back. Shown as it comes. */
export interface CancellationPreview {
  disclaimer_text?: string;
  amount_paid_text?: string;
  amount_paid?: string;
  order_charges_text?: string;
  order_charges?: string;
  applied_text?: string;
  refund_amount_text?: string;
  refund_amount?: string;
  reward_refund_text?: string;
}

/** An answer of these operations: a refusal brings its own sheet. */
export interface SubscriptionAnswer extends Omit<Answered, 'error'> {
  title?: string;
  /** HTML */
  body?: string;
  error?: SubscriptionModalData;
}

export interface WeekDay {
  id: number;
  name: string;
  day_name: string;
}

/** Texts and icons of the subscription screens. */
export interface SubscriptionConstants extends Answered {
  constant_info?: SubscriptionConstantInfo;
}

export interface SubscriptionConstantInfo {
  // Subscribing
  create_subs_header?: string;
  modify_subs_header?: string;
  show_banner_modify?: boolean;
  product_desc_head_modify?: string;
  update_plan_details?: string;
  modify_plan_type_text?: string;
  modify_quantity_text?: string;
  create_subs_start_date_text?: string;
  modify_start_date_text?: string;
  blue_calender_icon?: string;
  week_days?: WeekDay[];
  zero_quant_txt?: string;
  create_subs_api_constants?: { error?: SubscriptionModalData };
  update_quant_api_constants?: { error?: SubscriptionModalData };
  calender_start_date_text?: string;
  calender_start_date_text_create?: string;
  calender_btn_cancel_text?: string;
  calender_btn_confirm_text?: string;
  // The card
  plan_type_text?: string;
  quantity_text?: string;
  info_icon?: string;
  custom_plan_text?: string;
  listing_header?: string;
  no_subscription_text?: string;
  subscription_head?: string;
  pause_text?: string;
  pause_icon?: string;
  update_quantity_text?: string;
  resume_text?: string;
  resume_icon?: string;
  modify_text?: string;
  modify_icon?: string;
  delete_text?: string;
  delete_icon?: string;
  mark_holiday_text?: string;
  edit_holiday_text?: string;
  mark_holiday_icon?: string;
  update_quant_listing_api_constants?: { error?: SubscriptionModalData };
  delete_api_constants?: { error?: SubscriptionModalData };
  // The holiday
  pause_subc_header?: string;
  start_date_text?: string;
  end_date_text?: string;
  pause_date_text?: string;
  from_date_text?: string;
  to_date_text?: string;
  gray_calender_icon?: string;
  holiday_input_date_text?: string;
  // Once subscribed
  activate_subs_header?: string;
  activate_success_text?: string;
  activate_starting_from_text?: string;
  activate_plan_type_text?: string;
  activate_subsc_address_head?: string;
  activate_btn_text_1?: string;
  activate_btn_text_2?: string;
}

/** The product as the subscription screens show it. */
export interface SubscriptionProduct extends Partial<ProductItem> {
  prod_id: number;
  prod_name?: string;
  /** A pack for a month: extra packs cost `selling_price`, else `subscribed_price`. */
  monthly_pack?: boolean;
}

/** What the subscribe screen shows of a product. */
export interface ProductSubscriptionInfo extends Answered {
  product_info?: SubscriptionProduct;
  tnc_details?: { tnc_text?: string; tnc_list?: string[] };
  show_address_popup?: boolean;
  /** Nobody delivers there; `message` says so. */
  unservicable?: boolean;
  message?: { headerText?: string; text?: string; btnText?: string };
  new_subs_banner_image?: string;
  big_banner_image?: string;
  subs_type_banner_details?: {
    banner_image?: string;
    normal_banner_text?: string;
    bold_banner_text?: string;
  };
}

/** Packs on a day of the week. */
export interface SubscriptionDay {
  day: number;
  quantity: number;
}

export interface SubscriptionTypeRequest {
  subscription_type: number;
  start_date: number;
  prod_id: number;
  quantity: number;
  days: SubscriptionDay[];
}

/** The chosen plan, worked out. */
export interface SubscriptionTypeInfo extends Omit<Answered, 'error'> {
  error?: SubscriptionModalData;
  subscription_types?: { id: number; name: string }[];
  subscription_type?: number;
  quantity?: number;
  days?: SubscriptionDay[];
  /** The day shown, and the one stored. */
  start_date?: number;
  db_date?: number;
  calender_date?: number;
  current_date?: number;
  min_sel_date?: number;
  /** How many deliveries the calendar marks. */
  selected_days?: number;
  max_start_days?: number;
  max_start_error_message?: string;
  /** 0: none yet. */
  subs_item_id?: number;
  estimated_price_info?: EstimatedPriceInfo;
  send_clevertap_event?: boolean;
  reason?: string;
  title?: string;
  body?: string;
  quantity_text?: string;
  subscription_type_text?: string;
  i_btn_text?: DayQuantities;
  /** HTML */
  next_order_date_str?: string;
}

export interface EstimatedPriceInfo {
  /** What the wallet lacks before the subscription can start. */
  to_pay?: number;
  estimated_text?: string;
  estimated_amount?: string;
  weekly_estimation_info?: { text: string; amount: string }[];
  wallet_info?: { text: string; amount: string }[];
  activate_button_txt?: string;
}

/** The packs of each day of a custom plan. */
export interface DayQuantities {
  days_list?: { week_text: string; quantity: string | number }[];
  constant_info?: { delivery_text?: string; quantity_text?: string };
}

export interface ActivateSubscriptionBody {
  subs_item_id: number;
  subscription_type: number;
  next_order_date: number;
  prod_id: number;
  days: SubscriptionDay[];
  quantity: number;
  screen_type: number;
  response_hash_key?: string;
}

/** The answer to a new subscription, shown by the screen that follows. */
export interface ActivatedSubscription extends SubscriptionAnswer {
  product_info?: {
    small_image_id?: string;
    name?: string;
    starting_from?: string;
    quantity_text?: string;
    quantity?: string | number;
    plan_type?: string;
  };
  show_pref?: boolean;
}

export interface SubscriptionList extends Answered {
  wallet_balance?: number;
  card_info?: SubscriptionEntry[];
  top_subs_img?: string;
}

/** One card of the customer's subscriptions. */
export interface SubscriptionEntry {
  id: number;
  subscription_info: SubscriptionInfo;
  product_info: SubscriptionProduct;
}

interface SubscriptionInfo {
  subs_item_id: number;
  subscription_type_data?: { subscription_type_text?: string };
  quantity_text?: string;
  i_btn_text?: DayQuantities;
  /** HTML, as the next three. Empty while there is no next delivery, no holiday, no skipped delivery. */
  next_order_date_str?: string;
  holiday_paused_str?: string;
  quick_paused_str?: string;
  quick_selection_text?: string;
  /** The next delivery can be skipped or changed. */
  show_quick_selection?: boolean;
  next_order_quantity?: number;
  current_order_date?: number;
}

export interface RechargeStrip extends Answered {
  recharge_info?: {
    show_recharge_banner?: boolean;
    recharge_txt?: string;
    recharge_btn_txt?: string;
    to_pay?: number;
  };
}

export interface QuantityUpdateBody {
  quantity: number;
  item_id: number;
  n_slot_id: number;
  screen_type: number;
}

export interface DeleteSubscriptionBody {
  subs_item_id: number;
  screen_type: number;
  action_details: Record<string, unknown>;
  response_hash_key?: string;
}

/** Body of a pause and of a resume. */
export interface PauseSubscriptionBody {
  holiday_start_slot: number;
  holiday_end_slot: number;
  is_quick_selection: boolean;
  screen_type: number;
  status: number;
  subs_item_id: number;
  response_hash_key?: string;
}

/** What the holiday screen may offer. */
export interface PauseInfo extends Answered {
  buttons?: { text: string }[];
  start_slot?: number;
  end_slot?: number;
  holiday_paused_str?: string;
  range_message?: string;
  /** YYYY-MM-DD, where the calendar opens. */
  curr_date?: string;
  min_date?: number;
  max_date?: number;
  /** Days, both ends counted. */
  max_range?: number;
}
