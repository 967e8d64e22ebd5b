/** The place of the sheet that explains an offer. */
export function BenefitModal() {
  return null;
}
