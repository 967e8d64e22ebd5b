// Refer and earn: the scheme that a customer is in, and what it has brought.
import {
  type ActiveEarning,
  type ActiveEarningsInfo,
  type NextOrderEarning,
  type NextOrderEarningsInfo,
  type ReferHomeInfo,
  type ReferralScheme,
  type RewardSchemeEligibility,
  Scheme_Type,
} from '../../src/core/records/referral.ts';
import { type Handlers, signedIn } from '../api.ts';
import { wholeAddress } from '../contentAddress.ts';
import { dateText } from '../world/days.ts';
import { rewardCredits } from '../world/money/ledger.ts';
import { orderOf } from '../world/orders/orders.ts';
import type { Customer } from '../world/people/customers.ts';
import { earnedItems, UNLOCKED_FROM } from '../world/people/earnings.ts';
import { REWARD, REWARD_DAYS, referralCodeOf, referralEarnings } from '../world/people/referral.ts';
import { servedCities } from '../world/places/places.ts';
import { plainProductOf } from '../world/shop/catalogue.ts';

/** What neighbours of customers in the product scheme bring free. */
const GIFTS = [3010, 2110];

const schemeOf = ({ referralItems }: Customer): string =>
  referralItems ? Scheme_Type.PRODUCT_TYPE : Scheme_Type.DEFAULT_TYPE;

export const handlers: Handlers = {
  'GET cons/refer_and_earn/home/new/v1/': (call) => {
    const customer = signedIn(call);
    return {
      scheme_type: schemeOf(customer),
      scheme_json: {
        ...(customer.referralItems ? productScheme(customer) : rewardScheme),
        tnc_url: wholeAddress(call, 'pages/terms_condition.html'),
      },
      btn_text: 'Invite on WhatsApp',
      ...invitation(customer),
      tnc_text: '<u>Terms and conditions</u>',
      ...codeBox(customer),
      city_text: 'Where can my friends order?',
      city_subtext: 'We deliver in these cities',
      city_list: servedCities.map(({ id, name }) => ({ id, name })),
      show_referral_earning: true,
    } satisfies ReferHomeInfo;
  },

  'GET cons/refer_and_earn/active/earnings/v1/': (call) => {
    const customer = signedIn(call);
    const list = customer.referralItems ? freeItems(customer) : rewardMoney(customer);
    const total = customer.referralItems
      ? earnedItems(customer).reduce((all, { striked_price = 0 }) => all + striked_price, 0)
      : referralEarnings(customer).reduce((all, { amount }) => all + amount, 0);
    return {
      lifetime_earning: `₹${total}`,
      earning_text: 'earned by inviting neighbours',
      earning_image: 'earnings.webp',
      active_earning_text: 'Ready to use',
      active_earning_list: list,
      no_earning: {
        title: 'No earnings yet',
        image: 'no_earnings.webp',
        invitation_text: 'Invite your first neighbour',
        ...codeBox(customer),
        ...invitation(customer),
      },
      consumer_scheme_type: schemeOf(customer),
    } satisfies ActiveEarningsInfo;
  },

  'GET cons/refer_and_earn/next/order/earnings/v1/': (call) => {
    const customer = signedIn(call);
    return {
      next_order_text: 'For your next order',
      next_order_earnings: customer.referralItems ? nextItems(customer) : nextMoney(customer),
      next_order_refer_now_tile: {
        image: 'invite.webp',
        description: 'Invite one more neighbour',
        ...invitation(customer),
      },
      consumer_scheme_type: schemeOf(customer),
    } satisfies NextOrderEarningsInfo;
  },

  'GET cons/refer_and_earn/reward/scheme/eligibility/v1/': (call) => {
    const order = orderOf(signedIn(call), call.query.order_id);
    const gift = order?.lines.find(({ free }) => free === 'referral')?.product;
    if (!gift) return { is_eligible_for_reward_scheme: false } satisfies RewardSchemeEligibility;
    return {
      is_eligible_for_reward_scheme: true,
      congo_text: 'Enjoy your gift!',
      description: 'Your neighbour joined, so this one is free',
      saving_text: `You save ₹${gift.striked_price}`,
      banner_image: 'gift_ground.webp',
      thumbnail_image: 'gift.webp',
      name: gift.name,
      using_text: gift.pack_qt,
      scheme_text: 'Free with this order',
      expiry_image: 'clock.svg',
      expiring_text: 'Comes with your delivery',
      reward_tnc: 'Invite one more neighbour and choose your next gift.',
    } satisfies RewardSchemeEligibility;
  },
};

function codeBox(customer: Customer) {
  return {
    referral_code_text: 'Your code: ',
    referral_code: referralCodeOf(customer),
    copy_text: 'Your code is copied',
  };
}

function invitation(customer: Customer) {
  const gift = customer.referralItems ? 'and get free fruit' : `and we both get ₹${REWARD}`;
  return {
    refer_now_text: `I get farm-fresh fruits and vegetables at my door every morning. Join Kelvo with my code ${referralCodeOf(customer)}, ${gift}.`,
    refer_now_image: 'share.png',
  };
}

const rewardScheme: ReferralScheme = {
  rne_image: 'friends.webp',
  header_text: 'Invite a neighbour and earn',
  header_amount: `₹${REWARD}`,
  sub_header: 'for every neighbour who joins',
  rupee_symbol: '₹',
  first_order_reward_amount: REWARD,
  first_order_reward_amount_text: 'for you and your neighbour, as soon as they sign up with your code',
  days_left: 0,
  user_img: 'referral_friends.webp',
  ref_allowed_text: 'Invite as many neighbours as you like',
  tnc_title: 'How it works',
  tnc_list: [
    'Share your code with neighbours who are not on Kelvo yet.',
    `They enter it when they sign up, and you <strong>both get ₹${REWARD}</strong> reward money.`,
    `Reward money is valid for <strong>${REWARD_DAYS} days</strong>.`,
  ],
};

function productScheme(customer: Customer): ReferralScheme {
  return {
    rne_image: 'friends.webp',
    header_text: 'Free fruit for you',
    scheme_text: 'when a neighbour joins',
    free_gift_title: 'Choose your gift',
    product_data: GIFTS.map((id, index) => {
      const { name, small_image_id, pack_qt, price } = plainProductOf(id)!;
      return {
        prod_id: id,
        combo_id: 0,
        prod_name: name,
        prod_image: small_image_id,
        pack_qt,
        selling_price: '₹0',
        strike_through_price: `₹${price}`,
        order_count: 1,
        expiry_image: 'clock.svg',
        expiry_text: 'Use it within 6 days',
        is_selected: index === 0,
        ...invitation(customer),
        tnc_title: 'How it works',
        tnc_list: [
          'Share your code with a neighbour who is not on Kelvo yet.',
          `When they sign up, <strong>${name}</strong> is added to your cart.`,
          `It is free with your next order of ₹${UNLOCKED_FROM} or more.`,
        ],
      };
    }),
  };
}

function freeItems(customer: Customer): ActiveEarning[] {
  return earnedItems(customer).map(({ id, name, small_image_id, referral_expiry_date }) => ({
    id,
    scheme_type: Scheme_Type.PRODUCT_TYPE,
    image: small_image_id,
    name,
    used_percent: 0,
    usage_tag: '0 of 1',
    usage_desc: 'Free with your <strong>next order</strong>',
    expiry_text: referral_expiry_date,
    expiry_icon: 'clock.svg',
    upcoming_exp: {
      title: 'When it ends',
      exp_column1_header: 'Date',
      exp_column2_header: 'Item',
      expiry_list: [
        { scheme_type: Scheme_Type.PRODUCT_TYPE, expiry_date: referral_expiry_date, expiry_text: name },
      ],
    },
  }));
}

/** All that neighbours have brought is one purse. */
function rewardMoney(customer: Customer): ActiveEarning[] {
  const credits = creditsOf(customer);
  if (credits.length === 0) return [];
  const total = credits.reduce((all, { movement }) => all + movement.amount, 0);
  const used = credits.reduce((all, credit) => all + credit.used, 0);
  const next = Math.min(...credits.map(({ movement }) => movement.expires!));
  return [
    {
      id: customer.id,
      scheme_type: Scheme_Type.REWARD_TYPE,
      image: 'coin.webp',
      name: 'Reward money',
      used_percent: Math.round((100 * used) / total),
      usage_tag: `₹${used}`,
      usage_desc: `of <strong>₹${total}</strong> used`,
      expiry_text: `First expiry on ${dateText(next)}`,
      expiry_icon: 'clock.svg',
      upcoming_exp: {
        title: 'When it ends',
        exp_column1_header: 'Earned on',
        exp_column2_header: 'For',
        expiry_list: credits.map(({ movement }) => ({
          scheme_type: Scheme_Type.REWARD_TYPE,
          credit_date: dateText(movement.at),
          description: movement.remark,
          expiry_text: `Expires on ${dateText(movement.expires!)}`,
        })),
      },
    },
  ];
}

/** The reward credits from neighbours that can still be used. */
function creditsOf(customer: Customer) {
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

function nextMoney(customer: Customer): NextOrderEarning[] {
  const left = creditsOf(customer).reduce((all, credit) => all + credit.left, 0);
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
