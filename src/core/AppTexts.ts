// The English texts that the app shows without asking the server, and the small code tables that go with them.
export const COMMON_ERROR = 'Ohh! Something went wrong.';
export const NO_INTERNET = 'You are offline! Please check your internet connection.';
export const SLOW_INTERNET = 'Slow internet detected. This might take longer than usual!';
export const SESSION_EXPIRED = 'Your session expired, please login again!';
export const order_id = 'Order Id';
export const CLOSE_BTN_TEXT = 'Close';
export const CANCEL_ORDER_TEXT = 'Cancel order';

export const LOGIN_TEXTS = {
  prefix_code: '+91',
  phone_no_text: 'Phone number',
  get_otp_btn: 'Get OTP',
  login_txt: 'Log in or Sign up',
  change_txt: 'Change',
  verify_btntxt: 'Verify',
  sms_txt: 'SMS',
  phone_txt: 'Call',
  whatsapp_txt: 'Whatsapp',
  sec_txt: 'sec',
} as const;

export const DELIVERYLOCATION_TEXTS = {
  loc_header: 'Delivery location',
  loc_msg: 'Find what we can deliver to your doorstep by setting exact delivery location',
  current_loc: 'Detect current location',
  loc_txt: 'Search location manually',
  loc_footer: 'Location access used for setting the delivery location',
} as const;

// `skipId` of the login configuration: how the login screen is left without signing in.
export const LOGIN_CONSTANTS = { no_btn: 0, cross_btn: 1, skip_btn: 2 } as const;

export const LOGIN_TYPE = { new: 'new' } as const;

// `item_type` of an entry in search results and category listings.
export const ProductType = { PRODUCT: 'product', SUGGEST_US: 'suggestion', WIDGET: 'widget' } as const;

// Names of the remote configuration's keys.
export const FIREBASE_REMOTE_CONFIG = {
  splash_common_constant: 'splash_common_constant',
  splash_common_constant_ios: 'splash_common_constant_ios',
  app_icon: 'app_icon',
  event_check: 'event_check',
  logging_keys: 'logging_keys',
  delete_account: 'delete_account',
  api_call_timeout: 'api_call_timeout',
  map_radius: 'map_radius',
  partner_change_popup: 'partner_change_popup',
  gpay_payu_ios: 'gpay_payu_ios',
  internet_const: 'internet_const',
  analytics_v1: 'analytics_v1',
  network_logging: 'network_logging',
  feed_threshold: 'feed_threshold',
  mini_feed_threshold: 'mini_feed_threshold',
  enable_http_client: 'enable_http_client',
  search_feed_threshold: 'search_feed_threshold',
  max_vdo_size: 'max_vdo_size',
} as const;
