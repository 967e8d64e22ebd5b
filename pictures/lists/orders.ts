// Beside orders, payments, rewards and subscriptions.
import { banner, box, fade, heap, plate, poster, shades } from '../drawing/layouts.ts';
import type { Sheet } from '../drawing/studio.ts';

/**
 * Lists the sheets shown around orders, payments, rewards and subscriptions, keyed by the name
 * each is asked for. Nearly all are made by one call to a layout: a size, then a shade, a title, a
 * note and the names of pieces, with a button's words in fifth place where there is one. The play
 * sign is markup put in front of such words, and takes its size and colour from them. Payment apps
 * share a helper that differs only in letter and colour.
 */
const { leaf, mint, sun, mango, tomato, grape, sky, cream, night } = shades;

/** Marks a promotion that is a film, as large as the words beside it. */
const play = `<svg width="1em" height="1em" viewBox="0 0 24 24" style="overflow:visible;vertical-align:-.12em;margin-right:.35em">
  <path fill="currentColor" fill-rule="evenodd" d="M12 0a12 12 0 1 0 0 24a12 12 0 1 0 0-24zM9 6.500l9 5.500-9 5.500z"/></svg>`;

/** An app on the phone, by its first letter. */
const app = (letter: string, colour: string) => plate(40, 40, letter, [colour, '#fff'], 11, 900, 23);

/**
 * Line breaks in the titles are chosen for the width of each banner, so a new size calls for a new
 * look at them. In earned_banner the two heaps reach from 73 to 197, within the middle 135 of its
 * 270, and thus still fit when half the width is shown. The two badges take single colours out of
 * a shade by index, where the banners take the shade whole.
 */
export const orders: Record<string, Sheet> = {
  'payments/upi_phonepe': app('P', '#6739B7'),
  'payments/upi_gpay': app('G', '#2C85EB'),
  'payments/upi_paytm': app('T', '#0B4A7B'),
  'payments/upi_bhim': app('B', '#E0742F'),

  order_banner: banner(300, 142, [
    sky,
    'Bring a\nneighbour',
    'A gift for each of you',
    'gift apple green-grapes',
    'Invite',
  ]),
  order_banner_small: banner(328, 58, [sky, 'Bring a neighbour', '', 'gift apple']),
  order_film: banner(300, 142, [
    leaf,
    'While\nyou sleep',
    'Your order travels',
    'truck tomato spinach',
    `${play}Watch`,
  ]),
  recharge_thanks: banner(300, 165, [
    sun,
    'Thank you!',
    'See what it buys',
    'coin basket apple',
    `${play}Watch`,
  ]),
  pref_popup: poster(328, 225, [mint, 'Your door, your way', '', 'home bell bags scooter']),

  saving_ground: box(328, 153, fade(leaf, 100, 0)),
  saving_refer: banner(328, 96, [sky, 'Save together', 'Bring a neighbour', 'friends gift']),
  reward_banner: banner(328, 157, [
    mango,
    'Recharge, and\nearn rewards',
    'Save more each time',
    'coin gift orange',
  ]),
  reward_film: banner(328, 60, [sun, `${play}How rewards work`, '', 'coin apple']),
  reward_example: banner(328, 128, [
    cream,
    '₹110 becomes ₹95',
    '₹15 come from your reward wallet',
    'coin pomegranate',
  ]),
  // Also shown half as wide, with a round picture over its foot.
  'rne/earned_banner': box(
    270,
    70,
    fade(grape, 100, 0),
    heap('party', 98, 33, 50) + heap('gift', 174, 33, 46),
  ),

  'subscription/subscribe_banner': poster(360, 259, [
    sky,
    'Never run out again',
    'Choose the days, skip whenever you like',
    'calendar bread banana milk',
  ]),
  // Two lines of text lie over its middle.
  'subscription/subscribe_strip': box(360, 60, fade(night, 100, 0)),
  'subscription/subscriptions_top': banner(360, 192, [
    cream,
    'Fresh every\nmorning',
    'Skip whenever you like',
    'milk bread egg',
  ]),
  referral_badge: plate(82, 18, 'Free, earned', [tomato[1], tomato[2]], 9, 700, 10),
  subscription_badge: plate(50, 16, 'Subscribed', [sky[1], sky[2]], 8, 700, 8),
};
