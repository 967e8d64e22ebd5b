/** The place of the sheet where a code is typed. */
export function CouponModal() {
  return null;
}
