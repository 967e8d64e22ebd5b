// What neighbours have brought, as the page of earnings shows it.
import {
  type ActiveEarning,
  type NextOrderEarning,
  Scheme_Type,
} from '../../../src/core/records/referral.ts';
import { dateText } from '../days.ts';
import { lastDayOf, rewardCredits } from '../money/ledger.ts';
import { sumOf } from '../money/rupees.ts';
import type { Customer } from './customers.ts';
import { earnedCoupons, earnedGifts, earnedItems, giftsLeft, lastDay, NEIGHBOUR_COUPON } from './earnings.ts';
import { referralEarnings } from './referral.ts';

/**
 * Turns what a customer has earned through neighbours into display records: cards for what can
 * still be used, entries for the next order, and one total in rupees. Nothing is kept here; each
 * call works the figures out again from the ledger and the earnings. The helpers all return
 * arrays, so a kind with nothing to show is an empty array and vanishes when spread. The cards and
 * the next-order entries for money both go through creditsOf, which keeps the two views in step.
 */
export const activeEarnings = (customer: Customer): ActiveEarning[] => [
  ...rewardMoney(customer),
  ...coupons(customer),
  ...freeItems(customer),
];

/**
 * Same order as the cards: money, coupon, products. The products come from earnedItems here but
 * from giftsLeft there, so the two lists need not match.
 */
export const nextOrderEarnings = (customer: Customer): NextOrderEarning[] => [
  ...nextMoney(customer),
  ...nextCoupon(customer),
  ...nextItems(customer),
];

/** What all of it is worth, used or not. */
export function earnedSoFar(customer: Customer): number {
  // Takes referralEarnings and not creditsOf, which would drop every credit that has been spent.
  const money = sumOf(referralEarnings(customer), ({ amount }) => amount);
  // A gift counts for all its orders, the used ones too: at a price of 40 and 3 orders it adds
  // 120.
  const gifts = sumOf(earnedGifts(customer), ({ normal, orders }) => normal.price * orders);
  return money + gifts + earnedCoupons(customer).all * NEIGHBOUR_COUPON.amount;
}

/**
 * One card for each gift that giftsLeft returns. With 1 of 3 orders used, the card says 33 percent
 * and "1 of 3". A gift needs at least one order, or the division gives no number. An item out of
 * stock keeps its card, and only the description changes.
 */
function freeItems(customer: Customer): ActiveEarning[] {
  return giftsLeft(customer).map(({ normal, orders, used }) => ({
    id: normal.id,
    scheme_type: Scheme_Type.PRODUCT_TYPE,
    image: normal.small_image_id,
    name: normal.name,
    used_percent: Math.round((100 * used) / orders),
    usage_tag: `${used} of ${orders}`,
    usage_desc: normal.out_of_stock ? 'Back in stock soon' : 'Free with your <strong>next order</strong>',
    expiry_text: `Free until ${lastDay()}`,
    expiry_icon: 'clock.svg',
    upcoming_exp: {
      title: 'When it ends',
      exp_column1_header: 'Last day',
      exp_column2_header: 'Item',
      expiry_list: [
        { scheme_type: Scheme_Type.PRODUCT_TYPE, expiry_date: lastDay(), expiry_text: normal.name },
      ],
    },
  }));
}

/**
 * All coupons share one card, since they have the same code and amount. With 3 earned and 2 left
 * it says 33 percent and "1 of 3". The early return for none left also keeps a customer without
 * coupons away from a division by zero.
 */
function coupons(customer: Customer): ActiveEarning[] {
  const { all, left } = earnedCoupons(customer);
  if (left === 0) return [];
  const { code, amount, least } = NEIGHBOUR_COUPON;
  return [
    {
      id: customer.id,
      scheme_type: Scheme_Type.COUPON_TYPE,
      image: 'gift.webp',
      name: `₹${amount} off with ${code}`,
      used_percent: Math.round((100 * (all - left)) / all),
      usage_tag: `${all - left} of ${all}`,
      usage_desc: `On an order of <strong>₹${least}</strong> or more`,
    },
  ];
}

/** All that neighbours have brought is one purse. */
function rewardMoney(customer: Customer): ActiveEarning[] {
  // A credit that is used up drops out of both sums. With one credit of 50 spent and another of 50
  // with 20 used, the card reads "₹20 of ₹50 used" and 40 percent, not 70 of 100.
  const credits = creditsOf(customer);
  if (credits.length === 0) return [];
  const total = sumOf(credits, ({ movement }) => movement.amount);
  const used = sumOf(credits, (credit) => credit.used);
  // Picks the credit that ends first for the card's own date. The sort works on the array that map
  // has just made, so the list below keeps the order of the credits. A movement without an end
  // counts as 0 and would come first.
  const [next] = credits
    .map(({ movement }) => movement)
    .sort((one, other) => (one.expires ?? 0) - (other.expires ?? 0));
  return [
    {
      id: customer.id,
      scheme_type: Scheme_Type.REWARD_TYPE,
      image: 'coin.webp',
      name: 'Reward money',
      used_percent: Math.round((100 * used) / total),
      usage_tag: `₹${used}`,
      usage_desc: `of <strong>₹${total}</strong> used`,
      expiry_text: `Use it by ${lastDayOf(next!)}`,
      expiry_icon: 'clock.svg',
      upcoming_exp: {
        title: 'When it ends',
        exp_column1_header: 'Earned on',
        exp_column2_header: 'For',
        expiry_list: credits.map(({ movement }) => ({
          scheme_type: Scheme_Type.REWARD_TYPE,
          credit_date: dateText(movement.at),
          description: movement.remark,
          expiry_text: `Use it by ${lastDayOf(movement)}`,
        })),
      },
    },
  ];
}

/** The reward credits from neighbours that can still be used. */
function creditsOf(customer: Customer) {
  // Matches the two views of the ledger by movement id: rewardCredits knows what is left,
  // referralEarnings knows which ones neighbours brought. Other reward money stays out, such as
  // the welcome gift that the customer got as a newcomer.
  const earned = new Set(referralEarnings(customer).map(({ id }) => id));
  return rewardCredits(customer).filter(({ movement, left }) => earned.has(movement.id) && left > 0);
}

function nextItems(customer: Customer): NextOrderEarning[] {
  return earnedItems(customer).map(({ id, name, small_image_id, pack_qt, striked_price }) => ({
    id,
    scheme_type: Scheme_Type.PRODUCT_TYPE,
    name,
    banner_image: 'gift_ground.webp',
    thumbnail_image: small_image_id,
    pack_qt,
    free_text: 'FREE',
    striked_price: `₹${striked_price}`,
  }));
}

/**
 * Adds up what is left, not what was earned: one credit with 30 left and an untouched one of 50
 * make a single entry of ₹80.
 */
function nextMoney(customer: Customer): NextOrderEarning[] {
  const left = sumOf(creditsOf(customer), (credit) => credit.left);
  if (left === 0) return [];
  return [
    {
      id: customer.id,
      scheme_type: Scheme_Type.REWARD_TYPE,
      name: `₹${left} reward money`,
      banner_image: 'gift_ground.webp',
      thumbnail_image: 'coin.webp',
      using_text: 'Used automatically',
      scheme_text: 'From your neighbours',
    },
  ];
}

/**
 * One entry however many coupons are left; their number is shown only on the card in
 * activeEarnings.
 */
function nextCoupon(customer: Customer): NextOrderEarning[] {
  if (earnedCoupons(customer).left === 0) return [];
  const { amount, least } = NEIGHBOUR_COUPON;
  return [
    {
      id: customer.id,
      scheme_type: Scheme_Type.COUPON_TYPE,
      name: `₹${amount} off`,
      banner_image: 'gift_ground.webp',
      thumbnail_image: 'gift.webp',
      using_text: 'Used automatically',
      scheme_text: `From ₹${least} on`,
    },
  ];
}
