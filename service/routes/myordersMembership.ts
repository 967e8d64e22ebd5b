// The page of the daily membership, buying it, its ledger, and ending it.
import { actionIdValue } from '../../src/core/config/AppConstants.ts';
import {
  type CancelMembershipPreview,
  componentIDs,
  type MembershipActivation,
  type MembershipDetails,
  type MembershipLedgerData,
  type MembershipPlan,
  type MembershipSection,
  type MembershipToPay,
  WALLET_TOO_LOW,
} from '../../src/core/records/membership.ts';
import { type Answer, type Call, type Handlers, Refusal, signedIn } from '../api.ts';
import { wholeAddress } from '../contentAddress.ts';
import { DAY, dateText, hourText } from '../world/days.ts';
import {
  endMembership,
  endOfPlan,
  isMember,
  type Membership,
  membershipOf,
  refundOf,
  startMembership,
} from '../world/members/membership.ts';
import { type Plan, planOf, plans } from '../world/members/plans.ts';
import { remembered } from '../world/memory.ts';
import { balance } from '../world/money/ledger.ts';
import { DAILY_GRAMS } from '../world/orders/charges.ts';
import { memberProducts } from '../world/shop/catalogueOffers.ts';
import { money } from '../world/texts.ts';

const share = `${DAILY_GRAMS / 1000} kg`;

function planView(plan: Plan, chosen: number, isRenewal = false): MembershipPlan {
  const { id, name, price, cutPrice, days } = plan;
  return {
    plan_id: id,
    name,
    plan_price: price,
    price: money(price),
    cut_price: money(cutPrice),
    selected: id === chosen,
    pay_only_image: 'plan_price.webp',
    pay_only_text: `${name} for only`,
    benefit_details_img: 'plan_basket.webp',
    benefit_details: `<strong>${share}</strong> of vegetables free, every day`,
    cashback_img: 'plan_delivery.webp',
    cashback_details: '<strong>No minimum order</strong>, day after day',
    items_header: 'Free for you every day',
    items_text: `Choose up to ${share} a day`,
    items: memberProducts.map(({ name: product, pack_qt, small_image_id, strike_through_price }) => ({
      is_free: true,
      image: small_image_id,
      prod_name: product,
      pack_qt,
      price: '₹0',
      strike_price: money(strike_through_price ?? 0),
    })),
    membership_confirmation: {
      heading: isRenewal ? 'Renew your membership?' : 'Start your membership?',
      show_image: true,
      plan_img: 'plan_card.webp',
      text: `${money(price)} will be paid from your cash wallet.`,
      buttons: [{ text: 'Not now' }, { text: 'Confirm' }],
    },
    validity_text: `for <strong>${days} days</strong>`,
    text: '<strong>Daily membership</strong>',
  };
}

function runningPlan(membership: Membership): MembershipPlan {
  const { plan, from } = membership;
  return {
    ...planView(plan, 0),
    activated: true,
    start_date_text: 'Since',
    start_date: dateText(from),
    end_date_text: 'until',
    end_date: dateText(endOfPlan(membership) - DAY),
    info_button: true,
  };
}

/** Paid already, and waiting for its first day. */
function renewedPlan(plan: Plan, start: string): MembershipPlan {
  return {
    ...planView(plan, 0),
    renew_activated: true,
    start_date_text: `${plan.name} from`,
    start_date: start,
  };
}

/** `plan_id` is the place of the plan card that the customer has opened; 0 at first. */
function detailsFor(call: Call): MembershipDetails {
  const { customer } = call;
  const card = Number(call.query.plan_id);
  const membership = customer && isMember(customer) ? membershipOf(customer) : undefined;
  const chosen = plans[card - 1]?.id ?? plans[0]!.id;
  const offered = plans.map((plan) => planView(plan, chosen, Boolean(membership)));
  const sections: MembershipSection[] = [
    {
      rank: 3,
      section_id: componentIDs.MEMBERSHIP_COMPONENT,
      heading_img: membership ? 'heading_yours.webp' : 'heading_plans.webp',
      plan_details: membership ? [runningPlan(membership)] : offered,
    },
    {
      rank: 1,
      section_id: componentIDs.HEADER_COMPONENT,
      background_img: 'membership_head.webp',
      width: 360,
      height: 280,
      is_lottie: true,
    },
    { rank: 2, section_id: componentIDs.HOWITWORK_COMPONENT, working_detail_img: 'membership_how.webp' },
    {
      rank: 5,
      section_id: componentIDs.ADDITIONALBENIFIT,
      heading_image: 'heading_more.webp',
      benefits_list: [
        {
          img: 'benefit_fresh.webp',
          bow_img: 'bow.webp',
          text: 'Harvested <strong>the evening before</strong>',
        },
        {
          img: 'benefit_early.webp',
          bow_img: 'bow.webp',
          text: `At your door <strong>by ${hourText(8)}</strong>`,
        },
        {
          img: 'benefit_refund.webp',
          bow_img: 'bow.webp',
          text: '<strong>Unused days</strong> are refunded',
        },
        {
          img: 'benefit_family.webp',
          bow_img: 'bow.webp',
          text: 'Enough for <strong>a family of three</strong>',
        },
      ],
    },
    {
      rank: 6,
      section_id: componentIDs.BANNER_COMPONENT,
      banner_img: 'membership_refer.webp',
      is_banner: true,
      width: 328,
      height: 120,
      action_details: { action_id: actionIdValue.ReferralComponent },
    },
    {
      rank: 7,
      section_id: componentIDs.TNC_COMPONENT,
      heading: 'Terms and conditions',
      dropdown: true,
      tnc_list: [
        `Up to ${share} of the products marked as free, each day until midnight.`,
        'Unused items do not carry over to the next day.',
        'You can end your membership anytime. We refund the remaining days to your cash wallet.',
      ],
      web_url_text: 'Read all terms',
      web_url: wholeAddress(call, 'pages/terms_condition.html'),
    },
  ];
  if (membership) {
    const { renewal } = membership;
    const start = dateText(endOfPlan(membership));
    sections.push({
      rank: 4,
      section_id: componentIDs.RENEW_MEMBERSHIP,
      heading_img: 'heading_renew.webp',
      renewal_start_date_text: `Starts on ${start}`,
      plan_details: renewal ? [renewedPlan(renewal, start)] : offered,
    });
  }
  return {
    section_data: sections,
    parallax_images: Array(4).fill({ name: 'leaf.webp', width: 240, height: 240 }),
    show_button: Boolean(customer) && !membership?.renewal,
    button_text: membership ? 'Renew now' : 'Become a member',
  };
}

/** A browser asks again by itself when the line breaks before the answer. That is no second purchase. */
const REPEAT_MS = 3000;
const bought = remembered(() => new Map<string, number>());

function activate(call: Call): Answer {
  const customer = signedIn(call);
  const plan = planOf(call.body.plan_id);
  const purchase = `${customer.id}:${plan?.id}`;
  if (Date.now() - (bought.now.get(purchase) ?? 0) < REPEAT_MS) return {};
  const refuse = (developer_message: string, more: MembershipActivation['error'] = {}) =>
    new Refusal({ message: developer_message, developer_message, ...more });
  if (!plan) throw refuse('This plan is no longer available.');
  if (isMember(customer) && membershipOf(customer)?.renewal)
    throw refuse('You have already renewed your membership.');
  const missing = plan.price - balance(customer, 'cash');
  if (missing > 0) {
    const data: MembershipToPay = {
      amount: Math.ceil(missing),
      membership_plan_amount: plan.price,
      plan_name: plan.name,
      payment_details: [
        { heading: `Daily membership, ${plan.name}`, price: `<strong>${money(plan.price)}</strong>` },
        { heading: 'From your wallet', price: `−${money(balance(customer, 'cash'))}` },
        { heading: '<strong>To pay</strong>', price: `<strong>${money(missing)}</strong>` },
      ],
    };
    throw refuse('Low wallet balance', { developer_code: WALLET_TOO_LOW, data });
  }
  startMembership(customer, plan);
  bought.now.set(purchase, Date.now());
  return {};
}

function ledgerOf(membership: Membership | undefined): MembershipLedgerData {
  const day = (time: number) => dateText(time);
  return {
    lumeno: 'lumeno.webp',
    heading_new: 'Your free produce',
    activity_text: 'Activity',
    expiry_date_text: 'Valid till',
    ledgers: membership && [
      ...membership.taken
        .map(({ at, grams, orderId }) => ({
          reason: grams > 0 ? `${grams} g taken` : `${-grams} g returned`,
          expiry_date: day(at),
          activity_date: day(at),
          ...(orderId && { additional_info: `Order ${orderId}` }),
        }))
        .reverse(),
      {
        ledger_img_1: 'ledger_plan.webp',
        reason: `${share} a day, for ${membership.plan.name}`,
        expiry_date: day(endOfPlan(membership) - DAY),
        activity_date: day(membership.from),
      },
    ],
  };
}

export const handlers: Handlers = {
  'GET myorders/membership/details/v2/': (call) => ({ data: detailsFor(call) }),

  'POST myorders/membership/activate/v1/': activate,

  'GET myorders/membership/ledger/v1/': (call) => ({ data: ledgerOf(membershipOf(signedIn(call))) }),

  'GET myorders/membership/cancel/preview/v1/': (call) => {
    const customer = signedIn(call);
    const membership = membershipOf(customer);
    if (!membership || !isMember(customer)) return { data: {} };
    const { paid, daysLeft, amount } = refundOf(membership);
    const data: CancelMembershipPreview = {
      heading: 'End your membership?',
      sub_heading: 'Your free vegetables end today.',
      refund_text: 'Refund to your cash wallet',
      amount_paid_text: 'Paid',
      amount_paid: money(paid),
      days_remaining_text: 'Days left',
      days_remaining: daysLeft,
      refund_amount_text: 'Refund',
      refund_amount: money(amount),
      buttons: [{ text: 'Keep it' }, { text: 'End it' }],
      membership_mapping_id: membership.id,
    };
    return { data };
  },

  'POST myorders/membership/cancel/v2/': (call) => {
    const customer = signedIn(call);
    const asked = membershipOf(customer)?.id === Number(call.body.membership_mapping_id);
    const refund = asked ? endMembership(customer) : undefined;
    if (!refund) throw new Refusal({ message: 'This membership has already ended.' });
    return {
      data: { response_text: `Your membership has ended. ${money(refund.amount)} refunded to your wallet.` },
    };
  },
};
