// The codes that server and app agree on, and a few shared durations. Plain constants: the local service
// reads them too.

// What a banner, tile, popup button or message opens; `core/actionRouters.ts` turns a code into a screen.
export const actionIdValue = {
  HOME: 1,
  CASH_WALLET: 10,
  WEIGHT_DISCREPENCY: 11,
  REWARD_WALLET: 12,
  SUDEXO_WALLET: 13,
  MY_SUBSCRIPTION: 22,
  PAUSE_SUBSCRIPTION: 23,
  DEALS_FOR_YOU: 24,
  SUBSCRIPTION: 25,
  ReferralComponent: 26,
  Cart: 27,
  Payment: 28,
  PLP: 29,
  MY_SAVINGS: 30,
  ORDERS: 40,
  INAPP_WEBVIEW: 41,
  OUTSIDE_WEBVIEW: 42,
  MINI_FEED: 43,
  HUNDRED_PERCENT_SAFE: 44,
  REFERALEARNING: 45,
  MEMBERSHIP: 46,
} as const;

// Where the inbox sends a message; a code without a row gives the message no button.
export const ACTION_ID = [
  { id: 10, val: 'Cash Wallet', screen: 'CashWallet' },
  { id: 11, val: 'Weight discrepency', screen: 'CashWallet' },
  { id: 12, val: 'Reward Wallet', screen: 'RewardWallet' },
  { id: 13, val: 'Sudexo Wallet', screen: 'CashWallet' },
  { id: 22, val: 'Subscription', screen: 'MySubscription' },
  { id: 23, val: 'Subscription', screen: 'MySubscription' },
  { id: 24, val: 'BannerDetail', screen: 'BannerDetail' },
  { id: 25, val: 'Subscription', screen: 'Subscription' },
  { id: 26, val: 'ReferralComponent', screen: 'Refer Your Neighbor' },
  { id: 27, val: 'Cart', screen: 'Cart' },
  { id: 28, val: 'Payment', screen: 'Payment' },
  { id: 29, val: 'PLP', screen: 'CategoryDetail' },
  { id: 30, val: 'My Savings', screen: 'MySavings' },
  { id: 40, val: 'Order History', screen: 'Orders' },
  { id: 44, val: 'HundredPercentSafe', screen: 'HundredPercentSafe' },
  { id: 45, val: 'ReferEarning', screen: 'ReferEarning' },
  { id: 46, val: 'Lumenova', screen: 'Lumenova' },
] as const;

export const DrawerConstant = {
  HELP_CENTRE: 1,
  REFER_AND_EARN: 2,
  MY_WALLET: 3,
  REWARD_WALLET: 4,
  MY_SAVINGS: 5,
  SUBSCRIPTION: 6,
  ORDER_HISTORY: 7,
  UPDATE_ADDRESS: 8,
  SERVICEABLE_AREA: 9,
  DELIVERY_PARTNER: 10,
  INBOX: 11,
  LOGOUT: 12,
  LOGIN: 13,
  DELETE: 14,
  MY_MEMBERSHIP: 15,
  PROFILE: 16,
} as const;

// `widget_type` of a feed widget. A code outside this table draws nothing.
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

// Which feed a widget stands in.
export const ScreenType = { FEED: 'feed', MINI_FEED: 'miniFeed', SEARCH: 'search' } as const;

// `title_type` of a feed widget.
export const HeaderType = {
  No_Header: 0,
  Textual_Heading: 1,
  Textual_Heading_With_Subtitle: 2,
  Small_Visual_Heading: 3,
  Large_Visual_Heading: 4,
} as const;

// `media_type` of a widget's element.
export const MEDIA_TYPE = { IMAGE: 0, VIDEO: 1, LOTTIE: 2 } as const;

// Which kind of item a product page shows: its `itemType`.
export const product_enum = { normal_product: 0, flash_deal: 1 } as const;

// The brand-promise strip numbers its media in its own way: an image is 2 here.
export const UspSlotViewID = { VIDEO: 1, IMAGE: 2, GIF: 3, LOTTIE: 4 } as const;

// Which address-correction popup was answered, and how.
export const AddressConst = {
  APARTMENT_VIEW: 1,
  LOC_MISMATCH_VIEW: 2,
  APARTMENT_LISTING_VIEW: 3,
  YES_CLICKED: 1,
  NO_CLICKED: 2,
  CROSS_CLICKED: 3,
} as const;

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

export const SNACK_BAR_TIME = 2000;
export const RESEND_OTP_TIMER = 15;
export const SESSION_TIME = 30 * 60 * 1000;
export const MODAL_TIMEOUT_FOR_IOS = 1000;
export const MAX_SIGNUP_LIMIT_ERR = 5015;
