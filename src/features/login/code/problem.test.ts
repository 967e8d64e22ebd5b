import { afterEach, expect, test } from 'vitest';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { setOs } from '@/platform/os';
import { belowButton, problemOfCheck, problemOfRequest, whileRetrying } from './problem';

afterEach(() => setOs('android'));

test.each([
  // the answer                                      no code was sent    the code was not taken, and on iOS
  [{ error: { message: 'Too many', code: 5015 } }, 'Too many', 'Too many', 'Too many'],
  [{ success: false, error: { code: 1 } }, COMMON_ERROR, COMMON_ERROR, COMMON_ERROR],
  // No connection.
  [{}, COMMON_ERROR, COMMON_ERROR, ''],
])('%j', (answer, request, check, checkOnIos) => {
  const seen = [problemOfRequest(answer).text, problemOfCheck(answer).text];
  setOs('ios');
  expect([...seen, problemOfCheck(answer).text]).toEqual([request, check, checkOnIos]);
});

test.each([
  // seconds, the problem                  below the button, and on the next try
  [12, { text: '' }, 'wait', 'wait'],
  [0, { text: '' }, 'resend', 'resend'],
  [12, { text: 'Incorrect', code: 4001 }, undefined, 'wait'],
  [0, { text: 'Incorrect', code: 4001 }, 'resend', 'resend'],
  [12, { text: 'Enter it again', code: 4090 }, undefined, undefined],
  [0, { text: 'Enter it again', code: 4090 }, undefined, undefined],
])('after %i s with %j: %s', (seconds, problem, below, onRetry) => {
  expect([belowButton(seconds, problem), belowButton(seconds, whileRetrying(problem))]).toEqual([
    below,
    onRetry,
  ]);
});
