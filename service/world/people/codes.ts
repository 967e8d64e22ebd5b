// One-time codes: asked for by phone number, good for one sign-in.
import { remembered } from '../memory.ts';
import { DEMO_CODE } from './people.ts';

const LIFETIME = 10 * 60_000;

const sentAt = remembered(() => new Map<string, number>());

const refusedOnce = remembered(() => new Set<string>());

/** For people who have to try twice: their calls are refused in turn, beginning with the first. */
export function isRefusedOnce(phone: string): boolean {
  if (refusedOnce.now.delete(phone)) return false;
  refusedOnce.now.add(phone);
  return true;
}

/** Every phone gets the same code, so that nobody has to wait for a message. */
export function sendCode(phone: string): void {
  sentAt.now.set(phone, Date.now());
}

/** The right code is used up by this. */
export function checkCode(phone: string, code: unknown): 'right' | 'wrong' | 'expired' {
  if (String(code) !== DEMO_CODE) return 'wrong';
  const age = Date.now() - (sentAt.now.get(phone) ?? 0);
  sentAt.now.delete(phone);
  return age < LIFETIME ? 'right' : 'expired';
}
