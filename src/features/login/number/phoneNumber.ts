// The mobile number while it is typed: ten digits, without the country's code.
const LENGTH = 10;

export const isWholeNumber = (phone: string): boolean => phone.length === LENGTH;

/** What the field holds after its text has changed. */
export function phoneAfter(text: string, held: string): string {
  // A single letter means that everything was selected and a wrong key hit.
  if (/^\D$/.test(text)) return held;
  return withoutPrefix(text.replace(/\D/g, '')).slice(0, LENGTH);
}

/** A browser fills in, and people paste, "+91 98765 43210" or "098765 43210". */
function withoutPrefix(digits: string): string {
  if (digits.length === LENGTH + 2) return digits.replace(/^91/, '');
  if (digits.length === LENGTH + 1) return digits.replace(/^0/, '');
  return digits;
}
