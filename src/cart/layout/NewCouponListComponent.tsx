import type { Visit } from '../visit/Visit';

/** The place of the coupons for this order. */
export function NewCouponListComponent(_: { visit: Visit }) {
  return null;
}
