// Why no code was sent, or why the entered one was not taken, and what the code's page shows meanwhile.
import type { ApiResponse } from '@/core/api/types';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { isIos } from '@/platform/os';

export interface Problem {
  /** Empty while the same thing is tried again. */
  text: string;
  code?: number;
}

export const NO_PROBLEM: Problem = { text: '' };

/** The code that was sent stays good, and another one would not help. */
const CHECK_AGAIN = 4090;

export function problemOfRequest({ error }: ApiResponse): Problem {
  return { text: error?.message || COMMON_ERROR, code: error?.code };
}

export function problemOfCheck(answer: ApiResponse): Problem {
  // On iOS the page itself says that the phone is offline.
  const isLost = Object.keys(answer).length === 0;
  return isIos && isLost ? NO_PROBLEM : problemOfRequest(answer);
}

/** What is left of it when the customer tries again. */
export function whileRetrying({ code }: Problem): Problem {
  return code === CHECK_AGAIN ? { text: '', code } : NO_PROBLEM;
}

/** What stands below the button: the wait for another code, the ways to get one, or nothing. */
export function belowButton(secondsLeft: number, { text, code }: Problem): 'wait' | 'resend' | undefined {
  if (code === CHECK_AGAIN) return undefined;
  if (secondsLeft === 0) return 'resend';
  return text ? undefined : 'wait';
}
