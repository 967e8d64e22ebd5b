/** The paid daily membership. Pictures come from `MEMBERSHIP_URL`. */

/** What a section of the membership page is drawn as. */
export const componentIDs = {
  HEADER_COMPONENT: 1,
  HOWITWORK_COMPONENT: 2,
  BANNER_COMPONENT: 3,
  MEMBERSHIP_COMPONENT: 4,
  TNC_COMPONENT: 5,
  RENEW_MEMBERSHIP: 6,
  ADDITIONALBENIFIT: 7,
} as const;

export interface MembershipDetails {
  section_data?: MembershipSection[];
  parallax_images?: { name: string; width: number; height: number }[];
  show_button?: boolean;
  button_text?: string;
}

/** Drawn in ascending `rank`. */
export type MembershipSection = { rank: number } & (
  | {
      section_id: typeof componentIDs.HEADER_COMPONENT;
      background_img: string;
      width: number;
      height: number;
      is_lottie?: boolean;
    }
  | { section_id: typeof componentIDs.HOWITWORK_COMPONENT; working_detail_img: string }
  | {
      section_id: typeof componentIDs.BANNER_COMPONENT;
      banner_img: string;
      is_banner?: boolean;
      width: number;
      height: number;
      action_details?: { action_id?: number; additional_action_data?: unknown };
    }
  | {
      section_id: typeof componentIDs.MEMBERSHIP_COMPONENT;
      heading_img: string;
      plan_details?: MembershipPlan[];
    }
  | {
      section_id: typeof componentIDs.TNC_COMPONENT;
      heading: string;
      dropdown?: boolean;
      tnc_list?: string[];
      web_url_text?: string;
      web_url?: string;
    }
  | {
      section_id: typeof componentIDs.RENEW_MEMBERSHIP;
      heading_img: string;
      renewal_start_date_text?: string;
      plan_details?: MembershipPlan[];
    }
  | {
      section_id: typeof componentIDs.ADDITIONALBENIFIT;
      heading_image: string;
      benefits_list?: { img: string; bow_img?: string; text: string }[];
    }
);

export interface MembershipPlan {
  plan_id: number;
  name: string;
  plan_price: number;
  /** Shown as they come. */
  price?: string;
  cut_price?: string;
  /** Preselected. */
  selected?: boolean;
  /** The customer's running membership. */
  activated?: boolean;
  /** The renewal is bought already. */
  renew_activated?: boolean;
  pay_only_image?: string;
  pay_only_text?: string;
  benefit_details_img?: string;
  /** HTML, as the next one. */
  benefit_details?: string;
  cashback_img?: string;
  cashback_details?: string;
  start_date_text?: string;
  start_date?: string;
  end_date_text?: string;
  end_date?: string;
  info_button?: boolean;
  items_header?: string;
  items_text?: string;
  items?: MembershipPlanItem[];
  membership_confirmation?: {
    heading?: string;
    show_image?: boolean;
    plan_img?: string;
    text?: string;
    /** The first closes, the second confirms. */
    buttons?: { text: string }[];
  };
  /** HTML, as the next one. */
  validity_text?: string;
  text?: string;
}

interface MembershipPlanItem {
  is_free?: boolean;
  /** `SMALL_IMAGE_URL` */
  image?: string;
  prod_name?: string;
  pack_qt?: string;
  price?: string;
  strike_price?: string;
}

/** `developer_code` of a purchase that the wallet can't pay; `MembershipToPay` stands in the error's `data`. */
export const WALLET_TOO_LOW = 1000;

export interface MembershipToPay {
  /** What is still to be paid. */
  amount: number;
  membership_plan_amount: number;
  plan_name: string;
  /** HTML */
  payment_details: { heading: string; sub_heading?: string; price: string }[];
}

export interface MembershipActivation {
  success?: boolean;
  error?: {
    message?: string;
    developer_code?: number;
    developer_message?: string;
    data?: MembershipToPay;
    status_code?: number;
  };
}

export interface MembershipLedgerData {
  lumeno?: string;
  heading_new?: string;
  activity_text?: string;
  expiry_date_text?: string;
  ledgers?: MembershipLedgerEntry[];
}

export interface MembershipLedgerEntry {
  ledger_img_1?: string;
  reason?: string;
  expiry_date?: string;
  additional_info?: string;
  activity_date?: string;
}

/** What ending the membership brings back. */
export interface CancelMembershipPreview {
  heading?: string;
  sub_heading?: string;
  refund_text?: string;
  amount_paid_text?: string;
  amount_paid?: string | number;
  days_remaining_text?: string;
  days_remaining?: string | number;
  refund_amount_text?: string;
  refund_amount?: string | number;
  /** The first keeps, the second ends it. */
  buttons?: { text: string }[];
  membership_mapping_id?: number;
}
