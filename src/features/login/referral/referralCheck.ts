// What the service says to a referral code while it is typed.
import type { ReferralCheck } from '@/core/records/referral';

export const CODE_LENGTH = 10;
/** Shorter codes aren't asked about. */
export const SHORTEST_CODE = 6;

export interface CodeCheck {
  isValid: boolean;
  message: string;
  /** In place of the message, when the code opens a membership. */
  successHtml: string;
}

export const NOT_CHECKED: CodeCheck = { isValid: false, message: '', successHtml: '' };

export function readCheck(answer: ReferralCheck): CodeCheck {
  const { success, is_valid = false, is_membership_coupon, message = '' } = answer;
  if (!success) return NOT_CHECKED;
  return is_valid && is_membership_coupon
    ? { isValid: true, message: '', successHtml: message }
    : { isValid: is_valid, message, successHtml: '' };
}
