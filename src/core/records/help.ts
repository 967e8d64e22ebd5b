/** The help centre, tickets and questions. An `icon` here is a whole address, unless said. */
import type { Answered } from './answer';

export interface FaqList extends Answered {
  faq?: { id: number; question: string; answer: string }[];
}

/** Something that the customer can do about an issue. */
export interface CaseAction {
  id: number | string;
  title?: string;
  icon?: string;
  success_icon?: string;
  bg_color?: string;
  color?: string;
}

export interface HelpPopupData {
  icon?: string;
  title?: string;
  btn_txt?: string;
}

/** What follows on a case that was raised or changed: a chat, or a popup. */
export interface CaseHandoff {
  chat?: {
    is_eligible?: boolean;
    /** Without the country code. */
    whatsapp_number?: string;
    whatsapp_text?: string;
  };
  callback?: HelpPopupData;
}

export interface TicketStatus {
  title?: string;
  bg_color?: string;
  color?: string;
}

// The help centre's first page

export const WIDGET = {
  OrderWidget: 'wgt_order',
  RecentTicketWidget: 'wgt_ticket',
  OtherIssueWidget: 'wgt_other_issue',
  TncWidget: 'wgt_tnc',
  CallBackRequestWidget: 'wgt_req_recv',
  DidNtFindWidget: 'wgt_not_found',
  AllTicketWidget: 'wgt_all_tkts',
} as const;

export interface HelpDashboard extends Answered {
  widgets?: HelpDashboardWidget[];
}

export type HelpDashboardWidget =
  | {
      type: typeof WIDGET.OrderWidget;
      title?: string;
      /** The order on which the issues are raised. */
      id?: number;
      is_order_found?: boolean;
      no_order_title?: string;
      order_details?: Omit<HelpOrderEntry, 'id'>;
      other_orders?: HelpLink;
    }
  | { type: typeof WIDGET.RecentTicketWidget; title?: string; ticket_details?: HelpTicketSummary }
  | {
      type: typeof WIDGET.OtherIssueWidget;
      title?: string;
      items?: (HelpLink & { issue_type?: string })[];
    }
  | (HelpLink & { type: typeof WIDGET.TncWidget; tnc_url?: string })
  | {
      type: typeof WIDGET.CallBackRequestWidget;
      title?: string;
      sub_title?: { description?: string; bg_color?: string; color?: string };
    }
  | {
      type: typeof WIDGET.DidNtFindWidget;
      title?: string;
      items?: CaseAction[];
      case_type_id?: number;
      disclaimer?: string;
    }
  | (HelpLink & { type: typeof WIDGET.AllTicketWidget });

export interface HelpLink {
  icon?: string;
  title?: string;
  sub_title?: string;
}

// Orders and the issues that can be raised on them

export interface HelpOrderEntry {
  id: number;
  title?: string;
  sub_title?: string;
  issue_eligiblity?: { is_eligible?: boolean; icon?: string; title?: string };
  issues?: HelpIssueOption[];
}

export interface HelpIssueOption {
  /** "item", "order", "partner" or another case type. */
  type: string;
  icon?: string;
  title?: string;
  sub_title?: string;
  strip_details?: { icon?: string; title?: string };
  bg_color?: string;
}

export interface HelpOrderList extends Answered {
  data?: HelpOrderEntry[];
  /** What the next request sends. */
  page?: number;
  has_next?: boolean;
}

/** Whether an issue may be raised, or which ticket there is already. */
export interface CaseEligibility {
  ticket_found?: boolean;
  ticket?: { id?: number; ticket_type?: string };
  is_eligible?: boolean;
  email?: HelpPopupData & { mail_action?: string };
}

/** An order's head, and the cases or questions to choose from. */
export interface HelpOrderDetail {
  delivery_text?: string;
  item_text?: string;
  date_text?: string;
  status_text?: string;
  color?: string;
  icon?: string;
  cases?: { id: number; title?: string; actions?: CaseAction[] }[];
  /** For issues about the delivery partner. */
  faqs?: { id: number; question?: string; actions?: CaseAction[] }[];
  case_details?: { id?: number };
}

// Issues without an order

export interface IssueFaqPage {
  faqs?: IssueFaq[];
  case_details?: { id?: number };
  /** The table is drawn. */
  is_list?: boolean;
  list?: {
    title?: string;
    lhs_title?: string;
    rhs_title?: string;
    list?: {
      lhs?: { title?: string; sub_title?: string };
      rhs?: { title?: string; sub_title?: string; color?: string };
    }[];
    disclaimer?: string;
  };
}

interface IssueFaq {
  id: number;
  question?: string;
  answer?: string;
  actions?: CaseAction[];
}

// Tickets

export interface HelpTicketSummary {
  id: number;
  ticket_type: string;
  title?: string;
  status?: TicketStatus;
  time?: string;
  icon?: string;
  issue_title?: string;
  issue_sub_title?: string;
  is_list?: boolean;
  items?: { key?: string; value?: string }[];
  /** HTML */
  short_note?: { title?: string; bg_color?: string };
  actions?: CaseAction[];
}

export interface HelpTicketList extends Answered {
  data?: HelpTicketSummary[];
  /** What the next request sends. */
  next_slot?: number;
  has_next?: boolean;
}

export interface HelpTicketDetail {
  id?: number;
  ticket_type?: string;
  order_id?: number;
  issue_type?: string;
  title?: string;
  sub_title?: string;
  status?: TicketStatus;
  /** Support has tried to reach the customer. */
  non_contactable?: { is_eligible?: boolean; title?: string; actions?: CaseAction[] };
  req_recv?: { is_eligible?: boolean; icon?: string; title?: string; bg_color?: string; color?: string };
  public_note?: string;
  issue_title?: string;
  issue_sub_title?: string;
  icon?: string;
  /** Products instead of one issue. */
  is_list?: boolean;
  items?: {
    prod_url?: string;
    name?: string;
    quantity?: number | string;
    issue?: string;
    refund_amount?: string;
    /** HTML */
    refund_text?: string;
  }[];
  /** 0: none was given yet. */
  feedback?: number;
  feedback_dict?: TicketFeedbackOffer;
  not_happy?: { is_eligible?: boolean; text?: string; action?: { id?: number | string; title?: string } };
  button_dict?: { show_button?: boolean; btn_txt?: string };
}

export interface TicketFeedbackOffer {
  feedback_clickable?: boolean;
  show_popup?: boolean;
  title?: string;
  thankyou_txt?: string;
  feedback_choices?: {
    value: number;
    icon?: string;
    selected_icon?: string;
    label?: string;
    choices?: { id: number; title?: string }[];
  }[];
}

// The forms for an order's issues

export const TICKET_TYPE = { ORDER: 'order', ITEM: 'item' } as const;

/** `data` of the form: the order, what can be wrong with it, and the ticket that there is. */
export interface TicketForm {
  order_details?: {
    id?: number;
    total_amount?: number;
    item_count?: number;
    entry_time?: string;
    del_date?: string;
    /** "D": delivered. */
    status?: string;
    select_items_text_new?: string;
    order_ticket?: { issue_type?: string };
    can_raise_order_issue?: boolean;
    can_raise_issue?: boolean;
  };
  order_items?: TicketOrderItem[];
  issues?: { item?: ItemIssueOption[]; order?: OrderIssueOption[] };
  issue_items?: RaisedIssueItem[];
  issue_items_2?: RaisedIssueLine[];
  ticket_details?: {
    issue_type?: string;
    description?: string;
    /** "Pending", "Resolved", or another one for a deleted ticket. */
    status?: string;
    message?: string;
    /** 1 and true: satisfied. 0 and false: not. None: not asked yet. */
    feedback_value?: number | boolean | null;
    feedback_text?: string;
  };
  is_eligible?: boolean;
  refund_msg?: string;
  /** What is said to a satisfied customer (1), and to one who isn't (2). */
  feedback_text?: Record<number, string>;
  cc_phone_no?: string;
  chat_msg?: string;
  working_hour?: { status?: boolean; msg?: string };
}

export interface TicketOrderItem {
  id: number;
  prod_id?: number;
  prod_name?: string;
  /** `SMALL_IMAGE_URL` */
  small_image_id?: string;
  quantity?: number;
  unit?: string;
  price?: number;
  /** `WIDGET_IMAGES` */
  deal_icon?: string;
  is_flash_deal?: boolean;
  is_subscribed?: boolean;
  subscription_text?: string;
  is_combo?: boolean;
  combo_prods?: TicketOrderItem[];
  refund_weight_amt?: number;
  weight_msg?: string;
  weight_msg_key2?: string;
  weight_msg_key3?: string;
  weight_msg_color_code?: string;
  weight_msg_border_color_code?: string;
  is_partially_refunded?: boolean;
}

export interface ItemIssueOption {
  id: number;
  title: string;
  sub_issues: { id: number; title: string }[];
  ask_percentage_question?: boolean;
  percentage_question?: string;
  percentage_arr?: number[];
  image_required?: boolean;
  /** The most photos. */
  image_ct?: number;
  picture_required?: boolean;
}

export interface OrderIssueOption {
  id: number;
  title: string;
  picture_required?: boolean;
  text_required?: boolean;
}

export interface RaisedIssueItem {
  item_id?: number;
  issue_id: number;
  sub_issue_id?: number;
  quantity?: number;
  image_urls?: string[];
  refund_quality_per?: number;
  is_partially_refunded?: boolean;
  isFlashDeal?: boolean;
}

/** One line of a raised ticket: a product, a combo with those of its products that have an issue, or the order. */
export interface RaisedIssueLine {
  issue_id: number;
  /** 0 for a single product. */
  combo_id?: number;
  item_name?: string;
  name?: string;
  quantity?: number;
  ordered_qty?: number;
  price?: number;
  small_image_id?: string;
  combo_prods?: RaisedIssueLine[];
}

/** The body of a ticket. */
export interface IssueData {
  order_id: number;
  type: string;
  help_centre: number;
  issue_details: ItemIssueEntry[] | { issue_id: number; images: string[] };
  description?: string;
}

export interface ItemIssueEntry {
  item_id: number;
  issue_id: number | null;
  sub_issue_id: number;
  images: string[];
  quantity: number;
  issue_per: number;
}

export interface TicketRaised extends Answered {
  ticket_id?: number;
  title?: string;
  message?: string;
  /** A refund is due. */
  is_eligible?: boolean;
  working_hour?: { status?: boolean; msg?: string };
  loading_msg?: string;
  cc_phone_no?: string;
  chat_msg?: string;
}

/** Whether so much is missing that the order counts as not delivered. */
export interface OrderNotDelivered extends Answered {
  is_ond?: boolean;
  popup?: HelpPopupData;
  order_issue_config?: { issue_type?: string; issue_id?: number; description?: string };
}

export interface TicketRefund {
  /** HTML */
  refund_msg?: string;
  issues?: { image?: string; prod_name?: string; issue_title?: string; refund_amount?: number }[];
}

export interface TicketFeedbackResult extends Answered {
  data?: { value?: number; feedback_text?: Record<number, string> };
}
