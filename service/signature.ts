// Two calls that need no sign-in are signed: a hash over the phone's clock and a salt that app and service know.
import { createHash } from 'node:crypto';
import { Refusal } from './api.ts';

/** From the remote configuration; the others are those that the app has before it has read that one. */
export const REMOTE_SALT = 'a1b2c3d4e5';
export const OTP_SALTS = [REMOTE_SALT, '0123456789'];
export const GEOHASH_SALTS = ['demo012345'];

/** How far the phone's clock may be off. */
const TOLERANCE = 5 * 60_000;

/** The service refuses the time that was signed; the app signs again with this one. */
export function staleTime(): Refusal {
  const message = "Your phone's clock seems to be off. Please set the right time and try again.";
  return new Refusal({ message, code: 5020, timestamp: Date.now() });
}

/** Passes when one of the salts made the signature over the parts, the first of which is the time. */
export function checkSignature(
  signature: unknown,
  salts: string[],
  timestamp: unknown,
  ...rest: string[]
): void {
  const signed = salts.some((salt) => {
    const text = [timestamp, salt, ...rest].join('_');
    return createHash('sha256').update(text).digest('hex') === String(signature).toLowerCase();
  });
  if (!signed) {
    throw new Refusal({
      message: "We couldn't verify this request. Please update the app and try again.",
      code: 4003,
    });
  }
  if (!(Math.abs(Date.now() - Number(timestamp)) <= TOLERANCE)) throw staleTime();
}
