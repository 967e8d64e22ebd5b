/** Referral codes at sign-up, refer and earn, and what it has earned. Pictures: `REFER_AND_EARN`, unless said. */
import type { Answered } from './answer';

/** The answer to a code while it is typed. */
export interface ReferralCheck extends Answered {
  is_valid?: boolean;
  /** HTML when it is a membership's. */
  message?: string;
  is_membership_coupon?: boolean;
}

/** The answer to the name and code of a new customer. */
export interface ReferralSubmitted extends Answered {
  data?: {
    show_tool_tip?: boolean;
    tool_tip_data?: TooltipData;
    /** The code brings this coupon for the first recharge. */
    coupon_auto_applied?: boolean;
    coupon_code?: string;
    recharge_amount?: number;
    /** What opens next, as for a banner. */
    action_id?: number;
    hide_wallet_coupon?: boolean;
  };
}

/** The answer when the sheet was closed instead. */
export interface ReferralCancelled extends Answered {
  show_tool_tip?: boolean;
  tool_tip_data?: TooltipData;
}

/** What Home explains to a new customer. */
export interface TooltipData {
  wallet_heading?: string;
  signup_bonus_txt?: string;
  delivery_txt?: string;
  confirm_text?: string;
}

export const Scheme_Type = {
  COUPON_TYPE: 'coupon',
  DEFAULT_TYPE: 'default',
  REWARD_TYPE: 'reward',
  PRODUCT_TYPE: 'product',
} as const;

export interface ReferHomeInfo extends Answered {
  /** A `Scheme_Type`. */
  scheme_type?: string;
  scheme_json?: ReferralScheme;
  btn_text?: string;
  refer_now_text?: string;
  refer_now_image?: string;
  /** HTML */
  tnc_text?: string;
  referral_code_text?: string;
  referral_code?: string;
  copy_text?: string;
  city_text?: string;
  city_subtext?: string;
  city_list?: { id: number; name: string }[];
  show_referral_earning?: boolean;
}

/** Each kind of scheme brings some of these. */
export interface ReferralScheme {
  rne_image?: string;
  header_text?: string;
  tnc_url?: string;
  tnc_title?: string;
  /** HTML, each. */
  tnc_list?: string[];

  // "default"
  header_amount?: string;
  sub_header?: string;
  rupee_symbol?: string;
  first_order_reward_amount?: number;
  first_order_reward_amount_text?: string;
  /** Above 0: a recharge in this time earns more. */
  days_left?: number;
  days?: string;
  recharge_reward_amount?: number;
  recharge_reward_amount_text?: string;
  /** `REFER_AND_EARN_URL`, as the next one. */
  plus_img?: string;
  user_img?: string;
  ref_allowed_text?: string;
  ref_time_text?: string;
  ref_time_text1?: string;

  // The other kinds. HTML
  scheme_text?: string;

  // "product"
  free_gift_title?: string;
  product_data?: ReferralSchemeProduct[];
}

/** A product that the referrer can earn free. */
export interface ReferralSchemeProduct {
  prod_id: number;
  combo_id?: number;
  prod_name: string;
  /** `SMALL_IMAGE_URL` */
  prod_image?: string;
  pack_qt?: string;
  selling_price?: string;
  strike_through_price?: string;
  /** On how many orders it is free. */
  order_count?: number;
  expiry_image?: string;
  expiry_text?: string;
  not_in_stock?: boolean;
  is_selected?: boolean;
  refer_now_text?: string;
  refer_now_image?: string;
  tnc_title?: string;
  tnc_list?: string[];
}

export interface ActiveEarningsInfo extends Answered {
  lifetime_earning?: string;
  earning_text?: string;
  earning_image?: string;
  active_earning_text?: string;
  active_earning_list?: ActiveEarning[];
  no_earning?: {
    title?: string;
    image?: string;
    invitation_text?: string;
    referral_code_text?: string;
    referral_code?: string;
    copy_text?: string;
    refer_now_text?: string;
    refer_now_image?: string;
  };
  consumer_scheme_type?: string;
}

export interface ActiveEarning {
  id: number;
  scheme_type: string;
  /** `SMALL_IMAGE_URL` for a product. */
  image?: string;
  name?: string;
  used_percent?: number;
  usage_tag?: string;
  /** HTML, as the next one. */
  usage_desc?: string;
  expiry_text?: string;
  expiry_icon?: string;
  upcoming_exp?: {
    title?: string;
    exp_column1_header?: string;
    exp_column2_header?: string;
    expiry_list?: ExpiryEntry[];
  };
}

/** Schemes "default" and "reward" tell when money came and what for, the others when something ends. */
export interface ExpiryEntry {
  scheme_type?: string;
  credit_date?: string;
  description?: string;
  expiry_date?: string;
  expiry_text?: string;
}

export interface NextOrderEarningsInfo extends Answered {
  next_order_text?: string;
  next_order_earnings?: NextOrderEarning[];
  next_order_refer_now_tile?: {
    image?: string;
    description?: string;
    refer_now_text?: string;
    refer_now_image?: string;
  };
  consumer_scheme_type?: string;
}

export interface NextOrderEarning {
  id: number;
  scheme_type: string;
  name?: string;
  banner_image?: string;
  /** `SMALL_IMAGE_URL` for a product. */
  thumbnail_image?: string;
  pack_qt?: string;
  free_text?: string;
  striked_price?: string;
  using_text?: string;
  scheme_text?: string;
}

/** Whether an order has just earned something, and the words for it. */
export interface RewardSchemeEligibility extends Answered {
  is_eligible_for_reward_scheme?: boolean;
  congo_text?: string;
  description?: string;
  saving_text?: string;
  banner_image?: string;
  thumbnail_image?: string;
  name?: string;
  using_text?: string;
  scheme_text?: string;
  expiry_image?: string;
  expiring_text?: string;
  reward_tnc?: string;
}
