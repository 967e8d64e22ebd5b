// Coupons for orders: what they take off, from which value on, and for whom.
import {
  type AovCouponData,
  type CartCoupon,
  type CartCouponList,
  COUPON_TYPE,
  type CouponResponse,
} from '../../../src/core/records/cart.ts';
import { normalCode } from '../money/offers.ts';
import type { Customer } from '../people/customers.ts';
import { earnedCoupons, NEIGHBOUR_COUPON } from '../people/earnings.ts';
import { DELIVERY_CHARGE, FREE_DELIVERY_FROM, MINIMUM_ORDER, PACKAGING } from './charges.ts';

interface Coupon {
  id: number;
  code: string;
  /** The products' value from which it counts. */
  least: number;
  amount: number;
  cashback?: boolean;
  /** Accepted in the cart, and used up by others when the order is placed. */
  goneAtOrder?: boolean;
  /** Earned by referring neighbours; applied without being asked for. */
  referral?: boolean;
  /** Not on a card: it must be typed. */
  typed?: boolean;
}

const coupons: Coupon[] = [
  { id: 11, code: 'FRESH20', least: 199, amount: 20 },
  { id: 12, code: 'GREEN50', least: 399, amount: 50 },
  { id: 13, code: 'BACK30', least: 249, amount: 30, cashback: true },
  { id: 14, code: 'LASTCALL', least: 149, amount: 25, goneAtOrder: true },
  { id: 15, ...NEIGHBOUR_COUPON, referral: true },
  { id: 16, code: 'HELLO15', least: 99, amount: 15, typed: true },
];

const isFor = (customer: Customer | undefined) => (coupon: Coupon) =>
  !coupon.referral || (customer !== undefined && earnedCoupons(customer).left > 0);

interface AppliedCoupon {
  code: string;
  least: number;
  discount: number;
  cashback: number;
  goneAtOrder: boolean;
}

export interface Verdict {
  applied?: AppliedCoupon;
  /** The code is right, and only the cart too small: that stops the order, but no check. */
  needsMore?: boolean;
  response: CouponResponse | null;
}

/** What becomes of a code for products of this value. Without a code an earned coupon steps in by itself. */
export function judge(
  customer: Customer | undefined,
  { code: wanted, value, referralRemoved }: { code: unknown; value: number; referralRemoved: boolean },
): Verdict {
  const code = normalCode(wanted);
  const usable = coupons.filter(isFor(customer)).filter(({ referral }) => !referral || !referralRemoved);
  const coupon = code
    ? usable.find((one) => one.code === code)
    : usable.find(({ referral, least }) => referral && value >= least);
  if (!coupon) return code ? refused(code, 'This coupon code is not valid.') : { response: null };
  if (value < coupon.least) {
    const message = `Add items worth ₹${Math.ceil(coupon.least - value)} more to use ${code}.`;
    return { ...refused(code, message), needsMore: true };
  }
  const { id, amount, cashback = false, referral = false, goneAtOrder = false } = coupon;
  return {
    applied: {
      code: coupon.code,
      least: coupon.least,
      discount: cashback ? 0 : amount,
      cashback: cashback ? amount : 0,
      goneAtOrder,
    },
    response: {
      success: true,
      data: {
        id,
        coupon: coupon.code,
        coupon_type: cashback ? COUPON_TYPE.cashback : COUPON_TYPE.discount,
        discount: amount,
        success_text: cashback
          ? `You get ₹${amount} cashback once your order is delivered`
          : `You save ₹${amount} with ${coupon.code}`,
        saving_text: cashback ? 'cashback with this coupon' : 'saved with this coupon',
        description: 'Coupon applied',
        referral_coupon_flag: referral,
        referral_coupon_auto_applied: referral && !code,
      },
    },
  };
}

export function refused(code: string, message: string): Verdict {
  return {
    response: { success: false, error: { title: 'Coupon not applied', message, coupon_code: code } },
  };
}

export function couponCards(customer: Customer | undefined): CartCouponList {
  const cards = coupons.filter(isFor(customer)).filter(({ typed }) => !typed);
  return {
    coupon_text: 'Save with a coupon',
    title_text: 'Enter coupon code',
    use_other_code_text: 'Have another code?',
    cart_coupon_list: cards
      .sort((one, other) => Number(Boolean(other.referral)) - Number(Boolean(one.referral)))
      .map(
        ({ id, code, least, amount, cashback, referral }): CartCoupon => ({
          id,
          coupon_code: code,
          title_heading_1: `₹${amount}`,
          sub_heading: `${cashback ? 'cashback' : 'off'} on ₹${least}+`,
          use_coupon_code: true,
          referral_coupon_flag: Boolean(referral),
          ...(referral && { expiry_text: 'Expires in 5 days' }),
        }),
      ),
  };
}

/** What a fuller cart would bring: the discounts that everybody can have, smallest first. */
function couponLadder(): AovCouponData['aov_coupon_list'] {
  return coupons
    .filter(({ cashback, goneAtOrder, referral, typed }) => !cashback && !goneAtOrder && !referral && !typed)
    .sort((one, other) => one.least - other.least)
    .map(({ least, amount, code }) => ({
      min_order_value: least,
      discount_amount: amount,
      coupon_code: code,
    }));
}

/** `existing`: the value of an order that this one will come with. */
export function nudge(existing: number, isMember: boolean): AovCouponData {
  return {
    aov_coupon_list: couponLadder(),
    minimum_order_value: MINIMUM_ORDER,
    existing_order_value: existing,
    is_membership: isMember,
    is_subscription: false,
    packaging_charge: PACKAGING[0],
    min_order_strip_msg_6: 'Add ₹',
    aov_suffix_2: ' more to place your order',
    min_order_strip_msg_4: ' more to save ₹',
    min_order_strip_msg_5: ' on delivery',
    delivery_charge_list: [
      { max_cart_value: FREE_DELIVERY_FROM, delivery_charge: DELIVERY_CHARGE },
      { max_cart_value: Number.MAX_SAFE_INTEGER, delivery_charge: 0 },
    ],
  };
}
