/** The place of the recharge offers, above the ways to pay. */
export function CouponComponent() {
  return null;
}
