// Asking for a code: the signature that the service wants, and what follows from its answer.
import { readSalt, STALE_TIME } from '@/core/api/signature';
import type { OtpBody } from '@/core/api/signIn';
import { settings } from '@/core/config/settings';
import type { UserOtpResult } from '@/core/records/session';
import { sha256 } from '@/platform/digest';

/** `is_voice_otp`: how the code travels. */
export const OtpKind = { SMS: 0, CALL: 1, WHATSAPP: 2 } as const;
export type OtpKind = (typeof OtpKind)[keyof typeof OtpKind];

const RESENDS = 5;

/** Nothing when no salt is known: without a signature there is no use in asking. */
export async function otpRequest(
  is_voice_otp: OtpKind,
  phone: string,
  timestamp = Date.now(),
): Promise<OtpBody | null> {
  const otp_salt = await buildOtpSalt(timestamp, phone);
  return otp_salt ? { phone, is_voice_otp, timestamp, otp_salt } : null;
}

async function buildOtpSalt(timestamp: number, phone: string): Promise<string | null> {
  const salt = readSalt('otp_salt_key_new', settings.otpSalt);
  return salt ? sha256([timestamp, salt, phone].join('_')) : null;
}

/** The time to sign the same request with again, when that is worth a try. `limit`: of the service, if it has one. */
export function timeToResend(
  answer: Pick<UserOtpResult, 'error'>,
  resends: number,
  limit?: number,
): number | undefined {
  const { code, timestamp } = answer.error ?? {};
  return code === STALE_TIME && resends < (limit || RESENDS) ? timestamp : undefined;
}
