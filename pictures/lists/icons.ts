// The line icons that the service names in menus and lists.
import type { Icon } from '../drawing/icon.ts';

/**
 * Ties each icon name to a small tuple: the name of a line drawing, its colour and, for some, a
 * second colour and a number. The colours are constants so that one change reaches all icons that
 * share a tone. There are no calls here: the table is plain data, and a lookup succeeds only when
 * the asked name equals a key to the letter, slashes included.
 */
const GREEN = '#006838';
const LEAF = '#62bb09';
/**
 * Stands only in third place, next to a GREEN drawing; LEAF, by contrast, serves both as a
 * drawing's own colour and, for menu_user, as the second one.
 */
const PALE = '#eaf6dd';
const AMBER = '#e08a00';
const RED = '#d9432f';
const GREY = '#9a9a9a';
const BLUE = '#2c85eb';
const WHITE = '#ffffff';

/**
 * One drawing may appear under several keys with other colours: help_call and help_call_white
 * differ in nothing else. Each face needs two entries, a grey outline and a filled, coloured one
 * ending in _chosen, so a new face must bring both. Keys with a slash need quotes.
 */
export const icons: Record<string, Icon> = {
  menu_wallet: ['wallet-outline', GREEN],
  menu_rewards: ['star-circle-outline', GREEN],
  menu_orders: ['basket-outline', GREEN],
  menu_subscriptions: ['calendar-sync-outline', GREEN],
  menu_membership: ['crown-outline', GREEN],
  menu_refer: ['gift-outline', GREEN],
  menu_savings: ['piggy-bank-outline', GREEN],
  menu_inbox: ['bell-outline', GREEN],
  menu_address: ['map-marker-outline', GREEN],
  menu_partner: ['moped-outline', GREEN],
  menu_areas: ['map-outline', GREEN],
  menu_help: ['help-circle-outline', GREEN],
  menu_logout: ['logout', RED],
  menu_user: ['account', WHITE, LEAF],

  notice: ['alert-circle-outline', AMBER],
  'rne/clock': ['clock-outline', AMBER],

  help_item: ['food-apple-outline', GREEN, PALE],
  help_order: ['truck-fast-outline', GREEN, PALE],
  help_orders: ['format-list-bulleted', GREEN, PALE],
  help_partner: ['moped-outline', GREEN, PALE],
  help_payment: ['credit-card-outline', GREEN, PALE],
  help_subscription: ['calendar-sync-outline', GREEN, PALE],
  help_membership: ['crown-outline', GREEN, PALE],
  help_account: ['account-outline', GREEN, PALE],
  help_terms: ['file-document-outline', GREEN, PALE],
  help_tickets: ['ticket-confirmation-outline', GREEN, PALE],
  help_fast: ['flash', WHITE],
  help_chat: ['whatsapp', LEAF],
  help_chat_white: ['whatsapp', WHITE],
  help_call: ['phone-outline', LEAF],
  help_call_white: ['phone-outline', WHITE],

  face_1: ['emoticon-sad-outline', GREY],
  face_1_chosen: ['emoticon-sad', RED],
  face_2: ['emoticon-neutral-outline', GREY],
  face_2_chosen: ['emoticon-neutral', AMBER],
  face_3: ['emoticon-happy-outline', GREY],
  face_3_chosen: ['emoticon-happy', LEAF],

  pref_early: ['weather-sunset-up', GREEN],
  pref_morning: ['weather-sunny', GREEN],
  pref_bell: ['bell-ring-outline', GREEN],
  pref_door: ['door', GREEN],
  pref_hand: ['hand-heart-outline', GREEN],
  pref_paper: ['shopping-outline', GREEN],
  pref_cloth: ['recycle', GREEN],

  info: ['information-outline', GREY],
  edit: ['pencil-outline', GREEN],
  remove: ['close-circle-outline', GREY],
  arrow_next: ['chevron-right', GREEN],
  rate: ['star-outline', AMBER],
  issue: ['alert-circle-outline', RED],
  'subscription/pause': ['pause-circle-outline', BLUE],
  'subscription/resume': ['play-circle-outline', BLUE],
  'subscription/modify': ['pencil-outline', GREY],
  'subscription/delete': ['trash-can-outline', GREY],
  'subscription/holiday': ['beach', GREY],
  'subscription/calendar_blue': ['calendar-month-outline', BLUE],
  'subscription/calendar_grey': ['calendar-month-outline', GREY],

  leaving_why: ['comment-question-outline', GREEN, PALE, 140],
  leaving_loss: ['wallet-giftcard', GREEN, PALE, 140],
  leaving_bye: ['hand-wave-outline', GREEN, PALE, 140],
};
