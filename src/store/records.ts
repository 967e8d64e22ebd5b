// Records that screens hand to each other through the store, where no answer of the service brings them.

/** The version that was last started. */
export interface InstallInfo {
  vn: string;
  vc: string | number;
  time: string;
}

/** What the error boundary caught, until the debug log has been sent. */
export interface CrashRecord {
  errorStack: string;
  errorMessage: string;
  hasCrash: boolean;
}

/** A push message in the app inbox; `sentTime` is its identity. */
export interface InboxMessage {
  actionId: number | null;
  title: string;
  subTitle: string;
  /** Milliseconds, as `sentTime`. */
  expiryTime: number | null;
  timeString: string | 0;
  sentTime: number;
  coupon: string;
  subscriptionId: number | null;
  planType: number | null;
  isRead: boolean;
  isExpended: boolean;
  title_color: string;
}

/** When the ordered products are harvested. */
export interface HarvestData {
  heading?: string;
  header_img?: string;
  harvesting_data?: { img: string; harvesting_text: string; harvesting_time: string; timing_color: string }[];
}

/** Where an add to the cart came from: the last widget or banner that was tapped. */
export interface AddedFromEvent {
  banner_type?: 'CUSTOM';
  widget_tag?: string;
  vertical_rank?: number;
  rank?: number;
  widget_type?: string;
  element_name?: string;
  feed_name?: string | null;
  data?: { id?: number; banner_type?: 'VIRTUL' | 'IMAGE' | 'BANNER'; campaign_name?: string };
}

/** The help centre's question before a photo is dropped. */
export interface DeleteImgData {
  show: boolean;
  uri?: string;
  path?: string;
  shouldDelete?: boolean;
}

/** How a friend is told of the flash deals. */
export interface FlashDealShareData {
  flash_share_msg?: string;
  flash_deeplink?: string;
}
