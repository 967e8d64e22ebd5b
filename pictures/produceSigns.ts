// Makes the signs and promotions beside orders, payments, subscriptions and memberships:
//   npm install --prefix scripts/pictures && npx tsx scripts/pictures/produceSigns.ts [part of a name]
import { copyFileSync, writeFileSync } from 'node:fs';
import { fileURLToPath } from 'node:url';
import { banner, heading, heap, poster, type Shade, shades, type Words } from './banners/layouts.ts';
import { piece } from './banners/pieces.ts';
import { openStudio, type Sheet } from './banners/studio.ts';

/**
 * The set is looked up in the node_modules beside this module, not in those of the directory the
 * script is started from. It has to be installed there, or the first copy below throws.
 */
const set = fileURLToPath(new URL('./node_modules/@lobehub/fluent-emoji-3d/assets/', import.meta.url));
/**
 * Both the copied signs and the drawn pictures go here. Keys are appended directly and may begin
 * with a folder, so the slash at the end has to stay.
 */
const images = fileURLToPath(new URL('../service/content/images/', import.meta.url));
/**
 * Where a shade is used by index below, 0 and 1 are the two colours of the ground and 2 is the
 * colour of the words. The badges take 1 and 2, a plain ground with its ink.
 */
const { leaf, mint, sun, mango, tomato, grape, sky, cream, night, violet } = shades;

/** Pieces of the 3D set as they are. */
const signs: Record<string, string> = {
  'payments/bank': '1f3db-fe0f',
  'payments/card': '1f4b3',
  'payments/upi': '1f4f2',
  'payments/wallet': '1f45b',
  'payments/meal_card': '1f371',
  'payments/pay_later': '23f3',
  'payments/prefered': '2b50',

  handshake: '1f91d',
  rider: '1f6f5',
  rider_later: '1f69a',
  partner: '1f9d1',
  fresh: '1f331',
  deal_badge: '26a1',
  rating_header: '1f6cd-fe0f',
  reward: '1fa99',
  reward_look: '1f440',
  reward_order: '1f6d2',
  saving_price: '1f3f7-fe0f',
  saving_reward: '1fa99',
  saving_coupon: '1f3ab',
  saving_membership: '1f451',
  saving_referral: '1f381',
  saving_orders: '1f9fa',
  saving_banner: '1f389',

  'membership_images_PNG/plan_basket': '1f9fa',
  'membership_images_PNG/plan_delivery': '1f6f5',
  'membership_images_PNG/benefit_fresh': '1f33f',
  'membership_images_PNG/benefit_early': '23f0',
  'membership_images_PNG/benefit_refund': '1fa99',
  'membership_images_PNG/benefit_family': '1f46a',
  'membership_images_PNG/bow': '1f380',
  'membership_images_PNG/ledger_plan': '1f451',
};

/**
 * The inner part may be left out, which gives a bare ground: saving_ground, subscribe_strip,
 * plan_price and plan_card are made so, with nothing on them. Pieces and words placed inside count
 * from the box's corner and are cut at its edge.
 */
const box = (width: number, height: number, style: string, inner = '') =>
  `<div style="position:relative;width:${width}px;height:${height}px;overflow:hidden;${style}">${inner}</div>`;

/**
 * The size is needed twice, by the sheet for the picture and by the layout for its words and
 * pieces. Passing it once here keeps the two equal.
 */
const wide = (width: number, height: number, words: Words): Sheet => ({
  width,
  height,
  html: banner(width, height, words),
});

/**
 * The same as `wide` but with the poster layout. It is the layout that makes the difference and
 * not the proportions: pref_popup, 328 by 225, is wider than it is high and still uses this one.
 */
const tall = (width: number, height: number, words: Words): Sheet => ({
  width,
  height,
  html: poster(width, height, words),
});

/** Marks a promotion that is a film, as large as the words beside it. */
const play = `<svg width="1em" height="1em" viewBox="0 0 24 24" style="overflow:visible;vertical-align:-.12em;margin-right:.35em">
  <path fill="currentColor" fill-rule="evenodd" d="M12 0a12 12 0 1 0 0 24a12 12 0 1 0 0-24zM9 6.500l9 5.500-9 5.500z"/></svg>`;

/**
 * All headings are 360 wide, and only the height varies, 24 or 43 here. The layout takes a list of
 * pieces for each side, so the single name given for a side is wrapped in one.
 */
const head = (height: number, shade: Shade, text: string, left: string, right: string): Sheet => ({
  width: 360,
  height,
  html: heading(height, shade, text, [left], [right]),
  scale: 3,
});

/** An app on the phone, by its first letter. */
const app = (letter: string, colour: string): Sheet => ({
  width: 40,
  height: 40,
  html: box(
    40,
    40,
    `border-radius:11px;background:${colour};color:#fff;font-weight:900;font-size:23px;line-height:40px;text-align:center`,
    letter,
  ),
  scale: 4,
});

/**
 * Titles and buttons go in as markup, which is how the play sign gets into them; measured in em,
 * it grows with the words beside it. In membership_how three rows of 79 and a padding of 12 above
 * and below make up the 261, so a fourth row needs a higher sheet. Its lists are read-only through
 * `as const` and are copied before they go to `heap`. For the leaf, brightness(0) turns the branch
 * black and invert(1) makes that white, whatever its own colours are.
 */
const pictures: Record<string, Sheet> = {
  'payments/upi_phonepe': app('P', '#6739B7'),
  'payments/upi_gpay': app('G', '#2C85EB'),
  'payments/upi_paytm': app('T', '#0B4A7B'),
  'payments/upi_bhim': app('B', '#E0742F'),

  order_banner: wide(300, 142, {
    shade: sky,
    title: 'Bring a\nneighbour',
    note: 'A gift for each of you',
    button: 'Invite',
    produce: ['gift', 'apple', 'green-grapes'],
  }),
  order_banner_small: wide(328, 58, {
    shade: sky,
    title: 'Bring a neighbour',
    produce: ['gift', 'apple'],
  }),
  order_film: wide(300, 142, {
    shade: leaf,
    title: 'While\nyou sleep',
    note: 'Your order travels',
    button: `${play}Watch`,
    produce: ['truck', 'tomato', 'spinach'],
  }),
  recharge_thanks: wide(300, 165, {
    shade: sun,
    title: 'Thank you!',
    note: 'See what it buys',
    button: `${play}Watch`,
    produce: ['coin', 'basket', 'apple'],
  }),
  pref_popup: tall(328, 225, {
    shade: mint,
    title: 'Your door, your way',
    produce: ['home', 'bell', 'bags', 'scooter'],
  }),

  saving_ground: {
    width: 328,
    height: 153,
    html: box(328, 153, `background:linear-gradient(100deg,${leaf[0]},${leaf[1]})`),
  },
  saving_refer: wide(328, 96, {
    shade: sky,
    title: 'Save together',
    note: 'Bring a neighbour',
    produce: ['friends', 'gift'],
  }),
  reward_banner: wide(328, 157, {
    shade: mango,
    title: 'Recharge, and\nearn rewards',
    note: 'Save more each time',
    produce: ['coin', 'gift', 'orange'],
  }),
  reward_film: wide(328, 60, {
    shade: sun,
    title: `${play}How rewards work`,
    produce: ['coin', 'apple'],
  }),
  reward_example: wide(328, 128, {
    shade: cream,
    title: '₹110 becomes ₹95',
    note: '₹15 come from your reward wallet',
    produce: ['coin', 'pomegranate'],
  }),
  // Also shown half as wide, with a round picture over its foot.
  'rne/earned_banner': {
    width: 270,
    height: 70,
    html: box(
      270,
      70,
      `background:linear-gradient(100deg,${grape[0]},${grape[1]})`,
      heap(['party'], 98, 33, 50) + heap(['gift'], 174, 33, 46),
    ),
  },

  'subscription/subscribe_banner': tall(360, 259, {
    shade: sky,
    title: 'Never run out again',
    note: 'Choose the days, skip whenever you like',
    produce: ['calendar', 'bread', 'banana', 'milk'],
  }),
  // Two lines of text lie over its middle.
  'subscription/subscribe_strip': {
    width: 360,
    height: 60,
    html: box(360, 60, `background:linear-gradient(100deg,${night[0]},${night[1]})`),
  },
  'subscription/subscriptions_top': wide(360, 192, {
    shade: cream,
    title: 'Fresh every\nmorning',
    note: 'Skip whenever you like',
    produce: ['milk', 'bread', 'egg'],
  }),

  'membership_images_PNG/membership_head': tall(360, 280, {
    shade: violet,
    title: '\n\nFree vegetables, every day',
    produce: ['crown', 'tomato', 'potato', 'carrot'],
    // The page's first section lies over it.
    foot: 40,
  }),
  // Seen through the gaps between the sections.
  'membership_images_PNG/leaf': {
    width: 240,
    height: 240,
    html: `<img src="${piece('branch')}" width="240" style="filter:brightness(0) invert(1);opacity:.55">`,
    scale: 1,
  },
  'membership_images_PNG/membership_how': {
    width: 342,
    height: 261,
    html: box(
      342,
      261,
      `border-radius:16px;background:linear-gradient(165deg,${grape[0]},${grape[1]});color:${grape[2]};padding:12px 18px`,
      (
        [
          ['Choose<br>a plan', ['crown', 'coin']],
          ['Add free vegetables<br>to any order', ['tomato', 'potato', 'carrot']],
          ['Come back<br>tomorrow for more', ['party', 'calendar']],
        ] as const
      )
        .map(
          (
            [text, pieces],
            i,
          ) => `<div style="position:relative;display:flex;align-items:center;height:79px;font-weight:700;font-size:16px;line-height:21px">
            <div style="width:38px;height:38px;margin-right:14px;border-radius:50%;background:#fff;text-align:center;line-height:38px;font-weight:900">${i + 1}</div>${text}
            ${heap([...pieces], 258, 40, 68)}</div>`,
        )
        .join(''),
    ),
  },
  'membership_images_PNG/membership_refer': wide(328, 120, {
    shade: night,
    title: 'Share it',
    note: 'Earn with each neighbour',
    produce: ['friends', 'crown', 'apple'],
  }),
  'membership_images_PNG/plan_price': {
    width: 117,
    height: 142,
    html: box(
      117,
      142,
      `border-radius:0 16px 0 58px;background:linear-gradient(165deg,${violet[0]},${violet[1]})`,
    ),
  },
  'membership_images_PNG/plan_card': {
    width: 338,
    height: 149,
    html: box(338, 149, `border-radius:16px;background:linear-gradient(100deg,${grape[0]},${grape[1]})`),
  },
  'membership_images_PNG/heading_yours': head(24, grape, 'Your membership', 'crown', 'crown'),
  'membership_images_PNG/heading_plans': head(24, grape, 'Choose a plan', 'crown', 'crown'),
  'membership_images_PNG/heading_renew': head(24, grape, 'Stay a member', 'crown', 'crown'),
  'membership_images_PNG/heading_more': head(43, leaf, 'And there is more', 'gift', 'apple'),
  referral_badge: {
    width: 82,
    height: 18,
    html: box(
      82,
      18,
      `border-radius:9px;background:${tomato[1]};color:${tomato[2]};font-weight:700;font-size:10px;line-height:18px;text-align:center`,
      'Free, earned',
    ),
    scale: 4,
  },
  subscription_badge: {
    width: 50,
    height: 16,
    html: box(
      50,
      16,
      `border-radius:8px;background:${sky[1]};color:${sky[2]};font-weight:700;font-size:8px;line-height:16px;text-align:center`,
      'Subscribed',
    ),
    scale: 4,
  },
};

/**
 * Narrows down only the pictures that are drawn. The signs are copied on each run, whatever is
 * asked for.
 */
const wanted = process.argv[2] ?? '';
// The files are taken over byte for byte, and an earlier copy is overwritten. Several names may
// point to one code: reward, saving_reward and benefit_refund each get a copy of the same piece,
// so one can be changed without the others. The folders in the names have to exist, as copying
// creates none. A code that the set lacks throws here, before the studio is opened.
for (const [name, code] of Object.entries(signs)) copyFileSync(`${set}${code}.webp`, `${images}${name}.webp`);
/**
 * One studio serves all the drawings. It is opened after the copying, which does not need it.
 */
const studio = await openStudio();
// The part may stand anywhere in the key, with regard to case: 'reward' draws reward_banner,
// reward_film and reward_example, and 'heading' the four membership headings.
for (const [name, sheet] of Object.entries(pictures).filter(([file]) => file.includes(wanted))) {
  // The ending is webp for all, because no sheet in this list sets a format. One that did would
  // still be saved under this ending, so a png needs a change here too. Folders are not created on
  // the way, so a key with a new folder needs that folder first.
  writeFileSync(`${images}${name}.webp`, await studio.draw(sheet));
}
// Comes after the loop because each drawing is awaited there and needs the studio open.
await studio.close();
