/** Amounts are shown as the service sends them, without separators. A sum can have more places than there are paise. */
export function getPriceTxt(amount?: number | string): string {
  return `₹${typeof amount === 'number' ? Math.round(amount * 100) / 100 : (amount ?? '')}`;
}
