import type { Visit } from '../visit/Visit';

/** The place of the free items that were earned and aren't in the cart. */
export function ReferralBlock(_: { visit: Visit }) {
  return null;
}
