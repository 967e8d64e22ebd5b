// What the app asks for at its start: the texts of the login screen, and the launch configuration.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import type { AppConfig, CommonConstant, RemoteConstants } from '../../src/core/records/config.ts';
import type { LoginData } from '../../src/core/records/session.ts';

/**
 * The type fixes the keys, so odd spellings such as image_bottem_text can only be changed together
 * with LoginData. The number of digits is written out inside otp_sent_msg and follows no constant:
 * a code of another length needs a new text here. The texts are grouped by the part of the login
 * they belong to.
 */
export const loginData: LoginData = {
  skipId: 2,
  skip_txt: 'Skip',
  resend_otp_time: 30,
  login_txt: 'Log in or Sign up',
  otp_text: {
    otp_header: 'Verify your number',
    otp_sent_msg: 'Enter the 4-digit OTP sent to',
    otp_resend_msg: 'Resend OTP in',
    resend_txt: "Didn't get the OTP? Resend it by",
  },
  image_bottem_text: { txt1: 'By continuing, you accept our', txt2: 'Terms & Conditions' },
  referral_text: {
    referral_txt1: 'Welcome! What should we call you?',
    referral_txt2: 'Your name',
    referral_txt3: 'Have a referral code?',
    referral_txt4: 'Referral code',
    referral_txt5: 'Continue',
  },
  location_text: {
    loc_header: 'Delivery location',
    loc_msg: 'Choose your location to see what we can deliver tomorrow morning',
    current_loc: 'Use my current location',
    loc_txt: 'Search for my location',
    loc_footer: 'Used only to find your delivery partner',
  },
};

/**
 * Not exported: it leaves this module only as part of remoteConstants, which in turn sits in
 * appConfig. Numbers inside the texts, like the ₹1 in minimumAmountText, are plain words and do
 * not follow the amounts set below. The zoom_level is written again in remoteConstants with the
 * same value, and nothing ties the two together, so a change of one has to be made in the other if
 * they are to agree.
 */
const commonConstant: CommonConstant = {
  oopsErrorText: 'Something went wrong. Please try again.',
  oopsText: 'Oops!',
  helpTxt: 'Help Center',
  home_carousel_speed: 4000,
  longpress_enable: true,

  retry_otp_count: 3,
  Tnc: 'Terms & Conditions',

  placeholder: 'Search fruits and vegetables',
  searchTextLimit: 50,
  popup_header: 'What are you looking for?',
  popup_text: "Tell us what you couldn't find, and we will try to stock it.",
  placeholder_text: 'For example, raw jackfruit',
  err_text: 'Please tell us what you are looking for',
  header_text: 'Can’t find what you are looking for?',
  btn_text: 'Suggest it to us',

  UpdateGoogleMapLocation: 'Choose delivery location',
  address_updated_successfully: 'Your delivery address is saved.',
  zoom_level: 0.01422,

  cartTxt: 'My cart',
  minimumAmountText: 'Please add at least ₹1',
  paymentCancelByUser: 'Payment cancelled. No money was deducted.',
  askForPayCancel: 'Do you want to cancel this payment?',
  webviewPayment: 'Go back',

  orderStatusTxt: 'Order status',
  orderDetailsTxt: 'Order details',
  orderHistoryTxt: 'My orders',
  edit: 'Edit',
  order_not_placed_text: 'No orders yet',
  empty_section_text: 'Your orders will show up here.',
  cta_text: 'Start shopping',
  rate_items: 'Rate items',
  rate_item: 'Rate item',
  rated: 'Rated',
  raise_issue: 'Raise an issue',
  rating_placeholder_msg: 'Tell us what went wrong',
  rating_err_msg: 'Please tell us what went wrong',

  inboxTxt: 'Inbox',
  deleteAccTxt: 'Delete account',
  et_lt_st: 'The end date cannot be before the start date',
};

/**
 * Has to stand after commonConstant and before appConfig, because each is built while the module
 * loads and a const cannot be read before its line has run. Several switches hold one value for
 * Android and one for iOS, so a feature can be turned off on one platform alone. The colours of
 * t2_order are separate entries: the text and the view button share a colour only by having the
 * same value.
 */
const remoteConstants: RemoteConstants = {
  commonConstant,
  AppInbox: { android: true, ios: true },
  WhatsApp_Enable: { android: true, ios: true },
  MinWalletAmount: 99,
  RewardMinWalletAmount: 20,
  // A third of the time that such a message stays.
  snackbar_duration: { value: 1000 },
  subscription_constant: { toast_duration: 4000 },
  t2_order: {
    t2_background_color: '#EFEBFF',
    t2_text_color: '#5B3FC4',
    t2_strip_background_color: '#6C4FD6',
    t2_view_button_text_color: '#5B3FC4',
  },
  newFlashDealLimits: { min: 2 },
  ask_in_app_review: { show_in_android: true, show_in_ios: true },
  zoom_level: 0.01422,
  geohashConfig: {
    isGeoHashEnabled: true,
    savingEnabled: true,
    MMIGeoHashEnabled: true,
    MMISavingEnabled: true,
  },
  payment_fail: {
    head: 'Payment page not loading',
    body: 'Please check your connection and try again.',
    button_txt: 'OK',
  },
  Enabled_Events: { Product_Search: true, Char_Number: 4 },
  video_feed_constant: { vdo_see_more: 'Kelvo Fresh Tales', vdo_info_screen: 'Video information' },
};

/**
 * The address flags are the numbers 1 and 0, not booleans, and state is the only one at 0. The
 * action of the low balance notice comes from the app's own actionIdValue, so the two cannot drift
 * apart when that id changes. The key rewad_low_balance is spelled as AppConfig has it and must be
 * kept in step with that type. The limit searchbar_len_limit is a separate value from
 * searchTextLimit in commonConstant: 200 here and 50 there.
 */
export const appConfig: AppConfig = {
  data: { login_popup_title: 'Log in to place your order' },
  remote_constants: remoteConstants,
  address_flags: { lane: 1, city: 1, state: 0, pincode: 1 },
  whatsapp_no: '919000000100',
  search_data: ['Search “tomato”', 'Search “mango”', 'Search “palak”', 'Search “coconut”', 'Search “banana”'],
  searchbar_timer: 2500,
  searchbar_len_limit: 200,
  show_aov_strip: true,
  rewad_low_balance: {
    title: 'Your reward money has run out',
    desc: 'Recharge your wallet to save up to 15% more on every order',
    action_details: { banner_action_id: actionIdValue.CASH_WALLET },
  },
};

/** What Home explains to a new customer. */
export const tooltip = {
  wallet_heading: 'This is your wallet',
  signup_bonus_txt: 'Recharge once and pay for every order with one tap.',
  delivery_txt: 'Order by midnight and get it tomorrow morning.',
  confirm_text: 'Got it',
};
