/** Amounts are shown as the service sends them, without separators. */
export function getPriceTxt(amount?: number | string): string {
  return `₹${amount ?? ''}`;
}
