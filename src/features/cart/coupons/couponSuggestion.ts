// What the strip above the cart's button says: how much is missing for the next coupon, or that one was reached.
import type { AovCouponData } from '@/core/records/cart';

export interface Suggestion {
  stripColour: 'default' | 'blue' | 'green';
  /** Said in blue. */
  suggestText: string;
  /** Said in green. */
  unlockText: string;
  /** Coupons up to this value have been celebrated. */
  recentGreen: number;
  /** The green gives way to the blue of the next coupon. */
  needTimeOut: boolean;
  /** What a cart has reached before it is first looked at is no news. */
  firstPass: boolean;
}

export const nothingSaid: Suggestion = {
  stripColour: 'default',
  suggestText: '',
  unlockText: '',
  recentGreen: 0,
  needTimeOut: false,
  firstPass: true,
};

export interface SuggestionListeners {
  /** Something is missing, or a coupon was reached. */
  couponSuggest?: (isSuggested: true) => void;
  /** The best coupon within reach, or nothing. */
  aovTextHandler?: (text: string) => void;
  /** For each coupon that was newly reached. */
  successAovAnim?: () => void;
}

type Coupon = AovCouponData['aov_coupon_list'][number];

/** `aovCartTotal` is the value of the products, `aovItemsValue`, with packaging. */
export function suggest(
  before: Suggestion,
  { aovItemsValue, aovCartTotal }: { aovItemsValue: number; aovCartTotal: number },
  offers: AovCouponData,
  { couponSuggest, aovTextHandler, successAovAnim }: SuggestionListeners,
): Suggestion {
  const missing = missingForOrder(aovCartTotal, offers);
  if (missing) {
    couponSuggest?.(true);
    return { ...before, stripColour: 'blue', suggestText: missing };
  }

  const toSave = (amount: number, { discount_amount, coupon_code }: Coupon) =>
    `${leadOf(offers)}${Math.round(amount)} to save ₹${discount_amount} | Code ${coupon_code}`;
  const coupons = offers.aov_coupon_list ?? [];

  for (const [index, coupon] of coupons.entries()) {
    const least = coupon.min_order_value;
    if (aovItemsValue < least) {
      couponSuggest?.(true);
      if (aovItemsValue < before.recentGreen) {
        aovTextHandler?.(index > 0 ? unlocked(coupons[index - 1]) : '');
      }
      return {
        ...before,
        stripColour: 'blue',
        suggestText: toSave(least - aovItemsValue, coupon),
        recentGreen: aovCartTotal,
        needTimeOut: false,
        firstPass: false,
      };
    }

    const isNew = before.recentGreen < least && !before.firstPass;
    if (isNew) {
      couponSuggest?.(true);
      successAovAnim?.();
    }
    const unlockText = unlocked(coupon);
    aovTextHandler?.(unlockText);

    const green = { ...before, stripColour: 'green', unlockText, recentGreen: least } as const;
    const next = coupons[index + 1];
    if (!next) return { ...green, needTimeOut: false };
    if (isNew && next.min_order_value >= aovCartTotal) {
      return { ...green, suggestText: toSave(next.min_order_value - aovCartTotal, next), needTimeOut: true };
    }
  }
  return { ...before, stripColour: 'default' };
}

const leadOf = (offers: AovCouponData) => offers.min_order_strip_msg_6 ?? '';

const unlocked = ({ coupon_code, discount_amount }: Coupon) =>
  `${coupon_code} Offer Unlocked | Use it to save ₹${discount_amount}`;

/** Below the minimum order there is no other news. Members and subscribers have no minimum. */
function missingForOrder(aovCartTotal: number, offers: AovCouponData): string | undefined {
  const { minimum_order_value: minimum, existing_order_value: existing } = offers;
  if (offers.is_membership || offers.is_subscription || minimum === undefined || existing === undefined)
    return;
  if (aovCartTotal + existing >= minimum) return;

  const lead = leadOf(offers);
  if (existing <= 0) return `${lead}${Math.round(minimum - aovCartTotal)}${offers.aov_suffix_2 ?? ''}`;
  const more = `${lead}${Math.round(minimum - aovCartTotal - existing)}`;
  const tier = offers.delivery_charge_list?.find(({ max_cart_value }) => max_cart_value > existing);
  if (!tier) return `${more}${offers.aov_suffix_2 ?? ''}`;
  return `${more}${offers.min_order_strip_msg_4 ?? ''}${tier.delivery_charge}${offers.min_order_strip_msg_5 ?? ''}`;
}
