// What the refer page says of each scheme. `invite`: the words for WhatsApp, with a link that names the gift.
import {
  type ReferHomeInfo,
  type ReferralScheme,
  type ReferralSchemeProduct,
  Scheme_Type,
} from '../../../src/core/records/referral.ts';
import { plainProductOf } from '../shop/catalogue.ts';
import type { Customer } from './customers.ts';
import { NEIGHBOUR_COUPON, UNLOCKED_FROM } from './earnings.ts';
import type { Gift } from './people.ts';
import { campaignDaysLeft, gifts, RECHARGE_REWARD, REWARD, REWARD_DAYS, schemeOf } from './referral.ts';

/**
 * Words and figures for the refer page, chosen by the scheme that schemeOf finds for the customer.
 * Three small functions give short pieces, and schemeView gives the whole page. The money, reward
 * and coupon pages are built once on loading, while the gifts and the recharge campaign are worked
 * out at each call, because stock and days left change. Amounts in the texts come from the
 * constants that the payments use, so a change there reaches both.
 */
export type Invitation = Pick<ReferHomeInfo, 'refer_now_text' | 'refer_now_image'>;

/**
 * A recharge customer counts as the default type, because that page is the money page with more on
 * top. The other schemes go out under their own names.
 */
export const typeOf = (customer: Customer): string => {
  const scheme = schemeOf(customer);
  return !scheme || scheme === 'recharge' ? Scheme_Type.DEFAULT_TYPE : scheme;
};

/** What a neighbour brings, in a few words. */
export const gainOf = (customer: Customer): string => {
  // The default covers "reward", "recharge" and no scheme. For recharge it names the ₹50 for
  // joining alone, without the ₹30 that depends on the neighbour adding money.
  switch (schemeOf(customer)) {
    case 'coupon':
      return `₹${NEIGHBOUR_COUPON.amount} off an order`;
    case 'product':
      return 'free fruit';
    default:
      return `₹${REWARD}`;
  }
};

/** What the newcomer reads of it: both get something. */
export const thanksFor = (customer: Customer): string => {
  // The first half is the same each time, because payReferral pays the newcomer before it looks at
  // the referrer's scheme.
  switch (schemeOf(customer)) {
    case 'coupon':
      return `₹${REWARD} for you, and a coupon for me`;
    case 'product':
      return `₹${REWARD} for you, and free fruit for me`;
    default:
      return `₹${REWARD} for each of us`;
  }
};

/**
 * Calls invite only for the product scheme, once for each gift. The coupon, reward and money pages
 * are shared objects handed out as they are, so a caller that changed one would change it for
 * every customer.
 */
export function schemeView(customer: Customer, invite: (gift?: Gift) => Invitation): ReferralScheme {
  switch (schemeOf(customer)) {
    case 'coupon':
      return couponScheme;
    case 'reward':
      return rewardScheme;
    case 'product':
      return productScheme(invite);
    case 'recharge':
      // The order matters: the campaign's amount, subtitle and days replace those of moneyScheme.
      // Once the campaign is over the second part is empty, and the plain page with ₹50 and no
      // days left remains.
      return { ...moneyScheme, ...rechargePart(campaignDaysLeft()) };
    default:
      return moneyScheme;
  }
}

/**
 * Named like the field it fills, so that each scheme can take it in shorthand.
 */
const tnc_title = 'How it works';
const SHARE = 'Share your code with neighbours who are not on Kelvo yet.';
const JOIN = `They enter it when they sign up, and you <strong>both get ₹${REWARD}</strong> reward money.`;
const VALID = `Reward money is valid for <strong>${REWARD_DAYS} days</strong>.`;

/**
 * Also the base of the recharge page, so a change here shows there, except in the fields that
 * rechargePart replaces.
 */
const moneyScheme: ReferralScheme = {
  rne_image: 'friends.webp',
  header_text: 'Invite a neighbour\nand earn',
  header_amount: `₹${REWARD}`,
  sub_header: 'for every neighbour who joins',
  rupee_symbol: '₹',
  first_order_reward_amount: REWARD,
  first_order_reward_amount_text: 'for you and your neighbour, as soon as they sign up with your code',
  days_left: 0,
  user_img: 'referral_friends.webp',
  ref_allowed_text: 'Invite as many neighbours as you like',
  tnc_title,
  tnc_list: [SHARE, JOIN, VALID],
};

/**
 * Empty at 0 days, the same limit at which payForRecharge stops paying. While it runs, the header
 * adds both rewards, 50 + 30 = ₹80, and the last day reads "day" instead of "days".
 */
function rechargePart(days_left: number): ReferralScheme {
  if (days_left === 0) return {};
  return {
    header_amount: `₹${REWARD + RECHARGE_REWARD}`,
    sub_header: 'for every neighbour who joins and adds money',
    days_left,
    days: days_left === 1 ? 'day' : 'days',
    plus_img: 'referral_plus.svg',
    recharge_reward_amount: RECHARGE_REWARD,
    recharge_reward_amount_text: 'more for you, when they add money to their wallet for the first time',
    ref_time_text: 'Ends soon',
    ref_time_text1: `₹${RECHARGE_REWARD} more for each neighbour`,
  };
}

/**
 * Pays the same as the money page, since payReferral treats both alike; only the presentation
 * differs.
 */
const rewardScheme: ReferralScheme = {
  rne_image: 'friends.webp',
  header_text: 'Good food is better shared',
  scheme_text: `<strong>₹${REWARD}</strong> for you, <strong>₹${REWARD}</strong> for them`,
  tnc_title,
  tnc_list: [SHARE, JOIN, VALID],
};

/**
 * Has its own terms in place of JOIN and VALID, because only the newcomer gets reward money here.
 */
const couponScheme: ReferralScheme = {
  rne_image: 'friends.webp',
  header_text: 'For each neighbour who joins',
  scheme_text: `<strong>₹${NEIGHBOUR_COUPON.amount} off</strong> your next order`,
  tnc_title,
  tnc_list: [
    SHARE,
    `They enter it when they sign up, and get ₹${REWARD} reward money.`,
    `You get a coupon for <strong>₹${NEIGHBOUR_COUPON.amount} off</strong> an order of ₹${NEIGHBOUR_COUPON.least} or more.`,
  ],
};

/**
 * A function, not a constant, so that names, prices and stock are read from the catalogue at each
 * call.
 */
const productScheme = (invite: (gift: Gift) => Invitation): ReferralScheme => ({
  rne_image: 'friends.webp',
  header_text: 'Free fruit for you',
  scheme_text: 'when a neighbour joins',
  free_gift_title: 'Choose your gift',
  product_data: gifts.map((gift, index): ReferralSchemeProduct => {
    // Each product in gifts must exist in the catalogue, or this throws and the page fails. One
    // that is out of stock is still listed, only marked.
    const { name, small_image_id, pack_qt, price, out_of_stock } = plainProductOf(gift.product)!;
    const { orders } = gift;
    // The count shapes the last term: 1 gives "your next order", 3 gives "your next 3 orders".
    return {
      prod_id: gift.product,
      combo_id: 0,
      prod_name: name,
      prod_image: small_image_id,
      pack_qt,
      selling_price: '₹0',
      strike_through_price: `₹${price}`,
      order_count: orders,
      expiry_image: 'clock.svg',
      expiry_text: 'Use it within 6 days',
      not_in_stock: Boolean(out_of_stock),
      is_selected: index === 0,
      ...invite(gift),
      tnc_title,
      tnc_list: [
        'Share your link with a neighbour who is not on Kelvo yet.',
        `When they sign up with it, <strong>${name}</strong> is added to your cart.`,
        `It is free with your next ${orders === 1 ? 'order' : `${orders} orders`} of ₹${UNLOCKED_FROM} or more.`,
      ],
    };
  }),
});
