// The four characters of the code, typed or pasted.
export const OTP_LENGTH = 4;

/** What the boxes hold after the text of the field below them has changed. */
export function otpAfter(text: string, held: string): string {
  const kept = text.replace(/[^\d+]/g, '');
  // A fifth digit is not taken.
  if (held.length === OTP_LENGTH && kept.length === OTP_LENGTH + 1) return held;
  // A code that is pasted behind other digits takes their place.
  const added = kept.startsWith(held) ? kept.slice(held.length) : kept;
  const otp = (added.length < OTP_LENGTH ? kept : added).slice(0, OTP_LENGTH);
  return isNumber(otp) ? otp : held;
}

function isNumber(text: string): boolean {
  return /^(\+?\d+)?$/.test(text);
}
