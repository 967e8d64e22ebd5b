// The codes that server and app agree on, and a few shared durations. Plain constants: the local service
// reads them too.

// What a banner, tile, popup button or message opens; `core/links/actionRouters.ts` turns a code into a screen.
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

export const SESSION_TIME = 30 * 60 * 1000;
