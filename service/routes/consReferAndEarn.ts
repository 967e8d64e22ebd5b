// Refer and earn: the scheme that a customer is in, and what it has brought.
import type {
  ActiveEarningsInfo,
  NextOrderEarningsInfo,
  ReferHomeInfo,
  RewardSchemeEligibility,
} from '../../src/core/records/referral.ts';
import { type Call, type Handlers, signedIn } from '../api.ts';
import { wholeAddress } from '../contentAddress.ts';
import { sumOf } from '../world/money/rupees.ts';
import { orderOf } from '../world/orders/orders.ts';
import type { Customer } from '../world/people/customers.ts';
import { activeEarnings, earnedSoFar, nextOrderEarnings } from '../world/people/earningsView.ts';
import type { Gift } from '../world/people/people.ts';
import { referralCodeOf } from '../world/people/referral.ts';
import { type Invitation, schemeView, thanksFor, typeOf } from '../world/people/referralSchemes.ts';
import { servedCities } from '../world/places/places.ts';
import { money, together } from '../world/texts.ts';

export const handlers: Handlers = {
  'GET cons/refer_and_earn/home/new/v1/': (call) => {
    const customer = signedIn(call);
    return {
      scheme_type: typeOf(customer),
      scheme_json: {
        ...schemeView(customer, (gift) => invitation(call, gift)),
        tnc_url: wholeAddress(call, 'pages/terms_condition.html'),
      },
      btn_text: 'Invite on WhatsApp',
      ...invitation(call),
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
    const earned = earnedSoFar(customer);
    return {
      lifetime_earning: `₹${earned}`,
      earning_text: 'earned by inviting neighbours',
      earning_image: 'earnings.webp',
      active_earning_text: 'Ready to use',
      active_earning_list: activeEarnings(customer),
      no_earning: {
        title: earned > 0 ? 'Nothing left to use' : 'No earnings yet',
        image: 'no_earnings.webp',
        invitation_text: earned > 0 ? 'Invite one more neighbour' : 'Invite your first neighbour',
        ...codeBox(customer),
        ...invitation(call),
      },
      consumer_scheme_type: typeOf(customer),
    } satisfies ActiveEarningsInfo;
  },

  'GET cons/refer_and_earn/next/order/earnings/v1/': (call) => {
    const customer = signedIn(call);
    return {
      next_order_text: 'For your next order',
      next_order_earnings: nextOrderEarnings(customer),
      next_order_refer_now_tile: {
        image: 'invite.webp',
        description: 'Invite one more neighbour',
        ...invitation(call),
      },
      consumer_scheme_type: typeOf(customer),
    } satisfies NextOrderEarningsInfo;
  },

  'GET cons/refer_and_earn/reward/scheme/eligibility/v1/': (call) => {
    const order = orderOf(signedIn(call), call.query.order_id);
    const gifts = (order?.lines ?? [])
      .filter(({ free }) => free === 'referral')
      .map(({ product }) => product);
    if (gifts.length === 0) return { is_eligible_for_reward_scheme: false } satisfies RewardSchemeEligibility;
    const isOne = gifts.length === 1;
    return {
      is_eligible_for_reward_scheme: true,
      congo_text: isOne ? 'Enjoy your gift!' : 'Enjoy your gifts!',
      description: isOne
        ? 'Your neighbour joined, so this one is free'
        : 'Your neighbours joined, so these are free',
      saving_text: `You save ${money(sumOf(gifts, ({ striked_price = 0 }) => striked_price))}`,
      banner_image: 'gift_ground.webp',
      thumbnail_image: 'gift.webp',
      name: together(gifts.map(({ name }) => name)),
      using_text: together(gifts.map(({ pack_qt = '' }) => pack_qt)),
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

/** Whoever opens the link has the code filled in, and brings the gift that the customer has chosen. */
function invitation(call: Call, gift?: Gift): Invitation {
  const customer = signedIn(call);
  const code = referralCodeOf(customer);
  const link = new URLSearchParams({
    '+clicked_branch_link': 'true',
    referralCode: code,
    ...(gift && { productId: String(gift.product) }),
  });
  return {
    refer_now_text: `I get farm-fresh fruits and vegetables at my door every morning. Join Kelvo with my code ${code}: ${thanksFor(customer)}. ${wholeAddress(call, `?${link}`)}`,
    refer_now_image: 'share.png',
  };
}
