/** Paise don't add up as fractions of a rupee do. */
export const rupees = (amount: number): number => Math.round(amount * 100) / 100;

export const sumOf = <T>(list: readonly T[], of: (one: T) => number): number =>
  rupees(list.reduce((all, one) => all + of(one), 0));
