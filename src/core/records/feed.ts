// The server-driven feeds: pages of widgets, what each kind of widget holds, and the brand story behind Home's
// header tile. `widget_type` tells the kind, so that `widget.widget_type === 'deal_wd'` narrows a `FeedWidget`.
import type { Answered } from './answer';
import type { Flag, ProductItem } from './product';

// The codes of `widget_type`, by name. What each kind holds is in `FeedWidget`, what draws it in widgets/Widget.tsx.
export const WidgetType = {
  CAT_LIST_WGT: 'cat_list_wd',
  CAT_PRODS_WGT: 'cat_prod_wd',
  BANNER_LIST_WGT: 'banners_list_wd',
  SQUARE_BANNER_LIST_WGT: 'sq_banner_wd',
  FLASH_DEALS_WGT: 'deal_wd',
  SLOT_UNSERVICEABLE_N_DEL_LOCATION_WGT: 'slot_unserviceable_n_delivery_loc_wid',
  INTERESTING_TILE: 'image_list_wd',
  SUBSCRIPTION: 'subscription_wd',
  // Never sent by a feed: marks the product cards inside a subscription banner.
  SUBSCR_BANNER: 'SUBSCR',
  SPECIAL_CATEGORY: '4_box_wd',
  LARGE_IMG_WGT: 'large_img_wd',
  SMALL_IMG_WGT: 'small_img_wd',
  LARGER_PROD_WGT: 'large_prod_wd',
  MEDIUM_PROD_WGT: 'medium_prod_wd',
  SQUARE_PROD_WGT: 'square_prod_wd',
  MIX_RANDOM_WGT: 'mix_random_wd',
  MIX_CAT_4_WGT: '4_mix_wd',
  MIX_CAT_6_WGT: '6_mix_wd',
  END_TO_END_BANNER_WGT: 'end_to_end_banner_wd',
  VIDEO_WGT: 'videos_wd',
  MEMBERSHIP_WGT: 'membership_wd',
  VIDEO_CAROUSEL_WGT: 'video_carousal_wd',
  IMAGE_CAROUSEL_CENTRE_WGT: 'image_carousal_wd',
  IMAGE_CAROUSEL_LEFT_WGT: 'image_carousal_left_wd',
  IMAGE_CAROUSEL_EXPAND_WGT: 'image_carousal_expand_wd',
  DYNAMIC_3_ELEMENT_WGT: '3_element_dynamic_wd',
  DYNAMIC_BANNER_WD: 'dynamic_banner_wd',
  DYNAMIC_END_TO_END_BANNER_WD: 'dynamic_end_to_end_banner_wd',
  STATIC_CAROUSAL_AUTO_WD: 'static_carousal_auto_wd',
  IMAGE_VIDEO_WD: 'image_video_wd',
  RECENT_SEARCH_PRODS_WD: 'recent_search_wd',
} as const;

/** One page of the home feed, a mini feed or the search landing feed. */
export interface FeedPage extends Answered {
  has_next?: Flag;
  current_page?: number;
  /** 1 right after a daily membership was bought. */
  membership_lottie_value?: number;
  data?: FeedPageData;
}

export interface FeedPageData {
  widget_list?: FeedWidget[];
  /** The feed's name: for analytics, and the title of a mini feed. */
  feed_tag?: string;
  /** `WIDGET_IMAGES`; home feed */
  footer_image?: string;
  /** `NEW_BANNER`; mini feeds */
  header_image?: string;
  top_padding?: number | string;
}

export type FeedWidget =
  | ProductRowWidget
  | ProductCarouselWidget
  | ProductVideoWidget
  | ProductStripWidget
  | FlashDealWidget
  | MembershipWidget
  | CategoryGridWidget
  | BannerWidget
  | ElementWidget
  | FourBoxWidget
  | RecentSearchWidget
  | UndrawnWidget;

/** Rows of product cards. */
export type ProductRowWidget = Widget<'cat_prod_wd' | 'subscription_wd', ProductItem[], ProductRowInfo>;

/** Carousels of large product pictures. */
export type ProductCarouselWidget = Widget<
  'square_prod_wd' | 'medium_prod_wd' | 'large_prod_wd',
  ProductItem[],
  SeeMoreInfo
>;

/** Portrait product videos; with no tiles, one picture. */
export type ProductVideoWidget = Widget<'videos_wd', ProductItem[], ProductVideoInfo>;

/** Narrow cards, each a product's video or its picture. */
export type ProductStripWidget = Widget<'image_video_wd', ProductItem[], SeeMoreInfo>;

export type FlashDealWidget = Widget<'deal_wd', ProductItem[], FlashDealInfo>;
export type MembershipWidget = Widget<'membership_wd', ProductItem[], MembershipWidgetInfo>;

/** The grid of all categories. */
export type CategoryGridWidget = Widget<'cat_list_wd', CategoryTile[], CategoryGridInfo>;

/** The promotion carousel, and the single wide promotion. */
export type BannerWidget = Widget<'banners_list_wd' | 'image_list_wd', BannerElement[], CarouselInfo>;

/** Tiles, pictures, carousels and media that route their own taps. */
export type ElementWidget = Widget<
  | '4_mix_wd'
  | '6_mix_wd'
  | 'mix_random_wd'
  | '3_element_dynamic_wd'
  | 'large_img_wd'
  | 'small_img_wd'
  | 'end_to_end_banner_wd'
  | 'image_carousal_wd'
  | 'image_carousal_left_wd'
  | 'static_carousal_auto_wd'
  | 'video_carousal_wd'
  | 'dynamic_banner_wd'
  | 'dynamic_end_to_end_banner_wd',
  WidgetElement[],
  CarouselInfo
>;

/** Four squares, of which two may be joined: "12" is the top row, "13" the left column. */
export type FourBoxWidget = Widget<'4_box_wd', Partial<Record<FourBoxCell, WidgetElement>>, SeeMoreInfo>;
export type FourBoxCell = '1' | '2' | '3' | '4' | '12' | '34' | '13' | '24';

/** The customer's last searches, in the search landing feed and among search results. */
export type RecentSearchWidget = Widget<
  'recent_search_wd',
  RecentSearch[],
  { /** Offers to forget them. */ show_clear_button?: Flag }
>;

/** Kinds that the service may send and no list draws. */
export type UndrawnWidget = Widget<
  'sq_banner_wd' | 'slot_unserviceable_n_delivery_loc_wid' | 'SUBSCR' | 'image_carousal_expand_wd',
  unknown[],
  SeeMoreInfo
>;

interface Widget<Kind extends string, Items, Info> extends WidgetSettings {
  widget_type: Kind;
  data?: {
    items?: Items;
    info?: Info;
    /** What See More opens when its `action` is "banner". */
    banner_info?: BannerElement;
  };
}

/** What a widget's heading is drawn from. */
export interface WidgetHeading {
  /** A `HeaderType` code. */
  title_type?: number;
  /** The text, or for the two visual headings a picture below `NEW_BANNER`. */
  title?: string;
  sub_title?: string;
  /** Of the heading's picture. */
  title_width?: number;
  title_height?: number;
  title_background_color?: string;
  title_text_color?: string;
  show_see_more?: Flag;
}

/** The fields beside `data`; each kind reads some of them. */
export interface WidgetSettings extends WidgetHeading {
  /** The widget's name in analytics. */
  widget_tag?: string;
  rank?: number;
  text_color?: string;
  /** Top and bottom of the background. */
  bg_color_1?: string;
  bg_color_2?: string;
  bottom_padding?: number | string;
  /** Only their ratio counts. */
  content_width?: number | string;
  content_height?: number | string;
  is_carousal_auto?: Flag;
  /** ms */
  auto_scroll_timer?: number;
  show_sound_control?: Flag;
  play_video_sound?: Flag;
  show_video_timeline?: Flag;
  /** Product carousels offer subscriptions in place of Add. */
  show_subs_btn?: Flag;
  /** Product rows use the card with a description. */
  show_quality_attributes?: Flag;
  /** What See More opens: the category, and its sub-category first in the list. Without a category, the list's
   * first entry is the category. */
  category_id?: number;
  content_id?: number[];
}

interface SeeMoreInfo {
  /** "category", "banner", or "" for nothing. */
  action?: string;
}

interface ProductRowInfo extends SeeMoreInfo {
  background_color?: string;
  desc_text_color?: string;
  /** `WIDGET_IMAGES` */
  reward_banner?: string;
  /** The number of lines that a product's name may take, 1 or 2. */
  is_one_line?: number;
  is_recommendation?: Flag;
  algorithm?: string;
}

/** How a looping carousel copies its slides. */
export interface CarouselInfo extends SeeMoreInfo {
  loopClonesPerSide?: number;
  /** Up to so many slides `loopClonesPerSide` holds. */
  length_check_Val?: number;
}

export interface CategoryGridInfo {
  /** `WIDGET_IMAGES`, at both sides of the title. */
  left_img?: string;
  right_img?: string;
}

export interface ProductVideoInfo {
  /** `NEW_BANNER`: drawn when there are no tiles. */
  video_banner_image_id?: string;
  video_banner_image_aspectRatio?: number;
  /** `NEW_BANNER`: the ring behind a tile's product picture. */
  gradiant_circle_img?: string;
  prod_img_bg_color?: string;
  /** `NEW_BANNER`: the traceability chip's icon. */
  icon_image_id?: string;
  text_bg_color?: string;
  text_color?: string;
  /** The heading of the grid behind See More. */
  harvest_header_text1?: string;
  harvest_header_text2?: string;
}

/** The rules and the look of the flash deals. */
export interface FlashDealInfo {
  /** The server's clock, in seconds, when the feed was built. */
  current_epoch?: number;
  /** Marks the deals' lines in the cart. */
  small_icon?: string;
  /** How many deals one cart may hold, and whether that is enforced. */
  flash_deal_limit?: number;
  deal_limit_apply?: Flag;
  /** The customer has had all the deals of the day. */
  deal_limit_exhaust?: Flag;
  deal_over_heading_new?: string;
  deal_over_text_new?: string;
  /** Why the product page refuses a deal once they are used up. */
  flash_deal_value?: string;
  /** The heading, in HTML. */
  flash_deal_value_new?: string;
  flash_deal_bg_color_1?: string;
  flash_deal_bg_color_2?: string;
  show_timer?: Flag;
  /** The word after the countdown. */
  timer_txt_new?: string;
}

export interface MembershipWidgetInfo {
  is_show_header?: Flag;
  membership_activated?: Flag;
  is_show_renew?: Flag;
  is_show_refund?: Flag;
  title?: string;
  /** HTML */
  expiry_title?: string;
  activate_btn_text?: string;
  is_show_close_btn?: Flag;
  close_btn_click_text?: string;
  /** `IMG_STATIC` */
  lumeno_image_new?: string;
  membership_ext_msg?: string;
  /** `IMG` */
  warning_icon?: string;
  border_color?: string;
  item_border_color?: string;
  is_show_watermark?: Flag;
  /** `MEMBERSHIP_URL` */
  watermark?: string;
}

/** A tile, picture or medium that opens something: `navigateOnCategoryClick` follows it. */
export interface WidgetElement {
  /** `NEW_BANNER` */
  image?: string;
  name?: string;
  /** An `actionIdValue` code. */
  action_id?: number;
  /** What the action opens: a category, sub-category, banner, feed or product, or a link. */
  content_id?: number | string;
  /** With a listing: the category, `content_id` then being the sub-category. */
  category_id?: number;
  /** A `MEDIA_TYPE` code. */
  media_type?: number;
  /** A video's address, or an animation's file below `LOTTIE_BASE_URL`. */
  media?: string;
}

/** A promotion: `navigateOnBannerClick` follows it. */
export interface BannerElement {
  id?: number;
  banner_id?: number;
  banner_type?: string;
  campaign_name?: string;
  /** `BANNER_IMAG_URL`: in the carousel, and alone. */
  image_id?: string;
  new_image_id?: string;
  /** A web page that a tap opens, before anything else. */
  link?: string;
  landing_page?: string;
  url?: string;
  action_details?: {
    /** An `actionIdValue` code. */
    action_id?: number;
    /** A product or a category. */
    addition_action_data?: number | { id: number; sub_cat?: number };
  };
  /** A small picture over the banner's corner with a target of its own. */
  associated_banner_id?: number;
  associated_banner_details?: {
    /** "LOTTIE", or the carousel leaves it out. */
    banner_type?: string;
    /** `IMG` */
    new_image_id?: string;
    items?: WidgetElement;
    url?: string;
  };
}

/** A category as the all-categories grid and the category listing take it. */
export interface CategoryTile {
  id: number;
  name: string;
  /** `CATEGORY_IMG_URL`, as `rect_strip_img`. */
  new_image_id?: string;
  category_bg_color?: string;
  category_txt_bg_color?: string;
  text_color_new?: string;
  /** A strip over the picture; both must be there. */
  offer_text?: string;
  rect_strip_img?: string;
  offer_text_color?: string;
}

export interface RecentSearch {
  name: string;
  /** `SMALL_IMAGE_URL` */
  icon?: string;
}

/** The brand's promise in Home's header, on the first delivery slot. */
export interface UspData {
  /** A `UspSlotViewID` code. */
  type?: number;
  /** `NEW_BANNER`: a picture or a video, and what shows while the video loads. */
  content_data?: string;
  placeholder_img?: string;
  /** A tap opens `url` in place of the brand story. */
  is_web_view?: Flag;
  url?: string;
  /** The `actionIdValue` code of a page inside or outside the app. */
  webView_id?: number;
}

/** The brand story. Pictures and videos are below `IMG_STATIC`. */
export interface UspPage {
  header_text?: string;
  image_1?: string;
  content_header_image?: string;
  content_list?: UspTimelineEntry[];
  image_2?: string;
  video_header_image?: string;
  video_bg_color?: string;
  video_content_list?: UspVideo[];
}

export interface UspTimelineEntry {
  image?: string;
  /** Written over the picture. */
  text?: string;
  text_color?: string;
  title?: string;
  sub_title?: string;
}

export interface UspVideo {
  video_url?: string;
  large_thumbnail?: string;
  small_thumbnail?: string;
  title?: string;
  sub_title?: string;
}
