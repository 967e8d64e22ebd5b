/** Paise don't add up as fractions of a rupee do. */
export const rupees = (amount: number): number => Math.round(amount * 100) / 100;
