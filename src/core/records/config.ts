// What the server lets the app show and do: the launch configuration, the update check, the walkthrough.
import type { Answered } from './answer';

/** A switch for each platform. */
export interface PlatformSwitch {
  android?: boolean;
  ios?: boolean;
}

/** The launch configuration; its settings stand at the top level, beside `data`. */
export interface AppConfig extends Answered {
  data?: { login_popup_title?: string };
  remote_constants?: RemoteConstants;
  launch_checks?: { is_member?: boolean };
  /** Each 1 to show that part of an address. */
  address_flags?: AddressFlags;
  whatsapp_no?: string;
  /** What the search box suggests, one after the other. */
  search_data?: string[];
  searchbar_timer?: number | string;
  searchbar_len_limit?: number | string;
  show_aov_strip?: boolean;
  /** Shown when the reward wallet runs short. */
  rewad_low_balance?: {
    title?: string;
    desc?: string;
    action_details?: {
      banner_action_id?: number;
      banner_additional_details?: string | number;
      url?: string;
    };
  };
}

export interface AddressFlags {
  lane?: number;
  city?: number;
  state?: number;
  pincode?: number;
}

export interface RemoteConstants {
  commonConstant?: CommonConstant;
  AppInbox?: PlatformSwitch;
  WhatsApp_Enable?: PlatformSwitch;
  MinWalletAmount?: number | string;
  RewardMinWalletAmount?: number | string;
  /** Milliseconds. */
  snackbar_duration?: { value?: number };
  subscription_constant?: { toast_duration?: number };
  /** The colours of what comes the next day. */
  t2_order?: {
    t2_background_color?: string;
    t2_text_color?: string;
    t2_strip_background_color?: string;
    t2_view_button_text_color?: string;
  };
  newFlashDealLimits?: { min?: number };
  ask_in_app_review?: { show_in_android?: boolean; show_in_ios?: boolean };
  /** The span of a map, in degrees. */
  zoom_level?: number;
  geohashConfig?: {
    isGeoHashEnabled?: boolean;
    savingEnabled?: boolean;
    MMIGeoHashEnabled?: boolean;
    MMISavingEnabled?: boolean;
  };
  payment_fail?: { head?: string; body?: string; button_txt?: string };
  Enabled_Events?: { Product_Search?: boolean; Char_Number?: number };
  video_feed_constant?: { vdo_see_more?: string; vdo_info_screen?: string };
}

/** Texts and small values; a screen has its own text for each that is missing. */
export interface CommonConstant {
  // Everywhere
  oopsErrorText?: string;
  oopsText?: string;
  helpTxt?: string;
  /** Milliseconds. */
  home_carousel_speed?: number;
  longpress_enable?: boolean;
  // Sign-in and terms
  retry_otp_count?: number;
  Tnc?: string;
  // Search
  placeholder?: string;
  searchTextLimit?: number;
  popup_header?: string;
  popup_text?: string;
  placeholder_text?: string;
  err_text?: string;
  header_text?: string;
  btn_text?: string;
  // Delivery location
  UpdateGoogleMapLocation?: string;
  address_updated_successfully?: string;
  zoom_level?: number;
  // Cart and payment
  cartTxt?: string;
  minimumAmountText?: string;
  paymentCancelByUser?: string;
  askForPayCancel?: string;
  webviewPayment?: string;
  // Orders
  orderStatusTxt?: string;
  orderDetailsTxt?: string;
  orderHistoryTxt?: string;
  edit?: string;
  order_not_placed_text?: string;
  empty_section_text?: string;
  cta_text?: string;
  rate_items?: string;
  rate_item?: string;
  rated?: string;
  raise_issue?: string;
  rating_placeholder_msg?: string;
  rating_err_msg?: string;
  // Account and subscriptions
  inboxTxt?: string;
  deleteAccTxt?: string;
  et_lt_st?: string;
}

/** The answer of the update check. */
export interface AppUpdate extends Answered {
  update_info?: UpdateInfo;
}

export interface UpdateInfo {
  /** 2: the app can't go on without the update. */
  flag?: number;
  title?: string;
  message?: string;
  btn_txt?: string;
  /** A picture, by file name. */
  image?: string;
  aspectRatio?: number;
}
