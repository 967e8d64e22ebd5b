/** The place under the amount where the offer in force is told. */
export function AppliedOffer() {
  return null;
}
