/** Placed orders: the answer to an order, the history, the detail, and their ratings. */
import type { ConsumerAddress } from './address';
import type { Answered } from './answer';
import type { BillDetailsData, BillRow, CartSummary, DeliveryPreferenceData, TotalSavingTexts } from './cart';
import type { Flag } from './product';

/** The answer to an order. `data` is there when it was placed. */
export interface ConfirmCheckout extends Answered {
  data?: PlacedOrder;
  use_cart_resp?: boolean;
  cart_response?: CartSummary;
}

/** An order of both days is two orders; the part that ordered nothing is an empty record. */
export interface PlacedOrder {
  t1_order: Partial<PlacedOrderPart>;
  t2_order: Partial<PlacedOrderPart>;
  total_payable_amount: number;
  to_pay_amount: number;
  use_wallet_money: number;
  wallet_balance: number;
  is_first_order: boolean;
  /** Joined to an order that was placed earlier for the same delivery. */
  is_merged_order: boolean;
  agent_id: number;
  zone_polygon_id: number;
  confirmation_header?: string;
  delivery_header?: string;
  total_saving_order_texts?: TotalSavingTexts;
  playstore_redirect?: boolean;
}

export interface PlacedOrderPart {
  order_id: number;
  order_id_text: string;
  items_total_amount: number;
  packaging_charge: number;
  sku_count: string;
  delivery_day_time: string;
  slot_delivery_time: string;
  /** `REFER_AND_EARN_URL` */
  delivery_icon: string;
}

/** What the order-placed screen shows below the order. */
export interface OrderSuccessPreferences extends DeliveryPreferenceData {
  preference_list?: unknown[];
  submit_button_text?: string;
  lottie_link?: string;
  handshake_delivery_msg?: string;
  hanshake_delivery_icon?: string;
  address_flag?: Flag;
  is_pref_show?: Flag;
  delivery_preference?: unknown;
  banner_details?: {
    /** `ORDER_SUCCESS_URL` */
    banner?: string;
    small_banner?: string;
    video_show?: Flag;
    /** `REFER_AND_EARN_URL` */
    thumbnail?: string;
    you_tube_link?: string;
    action_details?: { action_id?: number; additional_action_data?: unknown };
  };
  banner_id?: number;
  url?: string;
}

/** One card of the order history. SVG icons: `ORDER_SUCCESS_URL`. */
export interface OrderSummary {
  id: number;
  status_text: string;
  status_text_bg_color: string;
  status_text_color: string;
  arrow_next_icon: string;
  total_amount: number;
  order_time: string;
  /** `SMALL_IMAGE_URL` */
  item_images: { small_image_id: string }[];
  show_image_count: number;
  remaining_item_images: number;
  /** The strip with date and code stands in place of the links. */
  show_delivery_date: boolean;
  /** `IMG` */
  delivery_icon?: string;
  delivery_date?: string;
  delivery_code_text?: string;
  delivery_code?: string;
  is_t2_order?: boolean;
  /** 1 shows the rating link; 0 in `items_rated` makes it active. */
  show_items_rated: number;
  items_rated: number;
  rate_item_icon?: string;
  is_issue_visible: boolean;
  can_raise_issue: boolean;
  can_raise_order_issue: boolean;
  raise_issue_icon?: string;
  complaint_icon?: string;
  complaint_text?: string;
}

export interface OrderHistoryPage extends Answered {
  orders?: OrderSummary[];
  has_next?: boolean;
  page?: number;
  preference_data?: PreferenceSummary;
  slot_preference_data?: { text: string; description: string; icon: string };
  bag_preference_data?: PreferenceSummary;
  delivery_preference_header?: string;
  /** `IMG` */
  new_pref_image?: string;
}

interface PreferenceSummary {
  heading: string;
  description: string;
  /** `ORDER_SUCCESS_URL` */
  icon: string;
}

/** Sections of an order's detail. */
export const WIDGET_ID = {
  consumer_info: 1,
  timeline: 2,
  issue_type_section: 3,
  shortfall_section: 4,
  products_data_section: 5,
  total_savings_section: 6,
  bill_details: 7,
} as const;

export type OrderDetailSection =
  | { section_id: typeof WIDGET_ID.consumer_info; section_data: OrderConsumerInfo }
  | { section_id: typeof WIDGET_ID.timeline; section_data: OrderTimeline }
  | { section_id: typeof WIDGET_ID.issue_type_section; section_data: OrderIssues }
  | { section_id: typeof WIDGET_ID.shortfall_section; section_data: OrderProducts }
  | { section_id: typeof WIDGET_ID.products_data_section; section_data: OrderProducts }
  | { section_id: typeof WIDGET_ID.total_savings_section; section_data: TotalSavingTexts }
  | { section_id: typeof WIDGET_ID.bill_details; section_data: OrderBill };

export interface OrderDetails extends Answered {
  data?: OrderDetailSection[];
}

export interface OrderConsumerInfo {
  /** "P": pending, the order may still be cancelled unless it is `in_transit`. */
  status?: string;
  in_transit?: Flag;
  status_text?: string;
  status_text_clr?: string;
  delivery_code?: string;
  delivery_code_text?: string;
  /** `IMG` */
  delivery_partner_image?: string;
  order_id?: number | string;
  /** HTML */
  delivery_time_message?: string;
  consumer_name?: string;
  consumer_address?: ConsumerAddress;
}

export interface OrderTimeline {
  time_line?: {
    text?: string;
    is_marked?: Flag;
    show_lottie?: Flag;
    type?: unknown;
    details?: { text?: string; items?: { image?: string }[] }[];
  }[];
}

export interface OrderIssues {
  id?: number;
  ticket_header?: string;
  complaint_text?: string;
  can_raise_issue?: Flag;
  can_raise_order_issue?: Flag;
  dlvry_deadline?: Flag;
  item_ticket?: OrderTicket;
  order_ticket?: OrderTicket;
  item_ticket_header?: string;
  order_ticket_header?: string;
  existing_complaint_text?: string;
  ticket_details?: { ticket_issue_exists?: Flag; status_text?: { msg?: string; txt_color?: string } };
  ticket_issue_details?: { issue_type: 'order' | 'item' }[];
}

export interface OrderTicket {
  details?: { issue_exist?: Flag; msg?: string; bg_color?: string; txt_color?: string };
}

export interface OrderProducts {
  item_details_header?: string;
  prod_data?: OrderLine[];
  coupon_code?: string;
}

/** One product of an order. */
export interface OrderLine {
  prod_id?: number;
  prod_name: string;
  /** `SMALL_IMAGE_URL` */
  small_image_id?: string;
  /** `IMG`, as every picture without a note. */
  fresh_img?: string;
  safe_img?: string;
  referral_free_item?: Flag;
  referral_img?: string;
  membership_product?: Flag;
  /** `MEMBERSHIP_URL` */
  membership_renewal_image?: string;
  /** `WIDGET_IMAGES` */
  deal_icon?: string;
  is_subscribed?: Flag;
  subscription_img?: string;
  is_combo?: Flag;
  combo_prods?: OrderComboProduct[];
  tracebility_text?: string;
  source?: string;
  price_pack_qt?: string;
  unit?: string;
  pack_qt?: string;
  total?: number | string;
  striked_price?: number | string;
  net_reward_price?: number | string;
  reward_wallet_bg_colour?: string;
  reward_wallet_icon?: string;
  /** HTML, as the next one. */
  shortfall_text?: string;
  final_refund_msg?: string;
  is_rating_visible?: Flag;
  is_shortfall?: Flag;
  /** One entry alone is the rating given earlier. */
  rating_text?: RatingChoice[];
}

export interface RatingChoice {
  /** 1, 2 or 3: the face. */
  id: number;
  value: string;
  bg_color: string;
  txt_color: string;
}

export interface OrderComboProduct {
  small_image_id?: string;
  fresh_img?: string;
  safe_img?: string;
  prod_name: string;
  tracebility_text?: string;
  price_pack_qt?: string;
  unit?: string;
  pack_qt?: string;
  total?: number | string;
  final_refund_msg?: string;
}

/** The bill of an order, with what a cancellation brings back. */
export interface OrderBill extends Omit<BillDetailsData, 'data'> {
  data?: BillEntry[];
  cancellation_info?: {
    title?: string;
    subtitle?: string;
    refund_text?: string;
    bill_details?: { id: number; heading: string; sub_heading?: string; amount: string }[];
    reward_text?: string;
  };
}

export type BillEntry = (BillRow & { is_subscribed?: false }) | SubscribedBillEntry;

/** A subscribed product that a cancellation touches. */
export interface SubscribedBillEntry {
  id: number;
  is_subscribed: true;
  prod_name?: string;
  /** `SMALL_IMAGE_URL` */
  small_image_id?: string;
  new_subscription_text?: string;
}

export interface InvoiceAnswer extends Answered {
  /** The file below `INVOICE_DOWNLOAD_URL`. */
  data?: string;
  message?: string;
}

/** The question how the last order was. */
export interface RatingData {
  Rating_list?: RatingCard[];
  can_show?: boolean;
  order_id?: number;
  playstore_redirection?: boolean;
  order_details?: string;
  delivery_details?: string;
  weight_refund_show?: boolean;
  weight_refund_text?: string;
  weight_refund_amout?: string;
}

interface RatingCardBase {
  can_show?: boolean;
  cancel_button?: boolean;
  /** `RATING_HEADER_IMAGE_URL` */
  image?: string;
  heading?: string;
}

export interface ProductRatingCard extends RatingCardBase {
  popup_name: 'product';
  questions: { id: number; name: string; small_image_id?: string }[];
  rating: { id: number; value: string }[];
}

export interface PartnerRatingCard extends RatingCardBase {
  popup_name: 'partner';
  /** The texts "1" to "5". */
  rating: string[];
  one_card_view?: boolean;
  questions?: { id: number; text: string; options: string[] }[];
  redirect_issues_rating?: number;
  header_text?: string;
  issues?: { id: number | string; text: string }[];
  textbox_limit?: number;
  issue_selection_error?: string;
  comment_error?: string;
}

export interface OverallRatingCard extends RatingCardBase {
  popup_name: 'overall';
  rating: (number | string)[];
}

export type RatingCard = ProductRatingCard | PartnerRatingCard | OverallRatingCard;

export interface OrderRatingBody {
  order_id: number | string;
  product: { id: number; rating: number }[] | null;
  partner: {
    rating: string | null;
    on_time_delivery: 0 | 1;
    doorstep_delivery: 0 | 1;
    issues: { id: number | string; value: string | 1 }[] | null;
  } | null;
  overall: { rating: number | string } | null;
  product_skipped?: boolean;
}
