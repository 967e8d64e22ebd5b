import { expect, test } from 'vitest';
import { readCheck } from './referralCheck';

test.each([
  // the answer                                            valid, the message, the bubble
  [{}, false, '', ''],
  [{ success: false, is_valid: true, message: 'a' }, false, '', ''],
  [{ success: true, is_valid: false, message: 'a' }, false, 'a', ''],
  [{ success: true, is_valid: false, is_membership_coupon: true, message: 'a' }, false, 'a', ''],
  [{ success: true, is_valid: true, message: 'a' }, true, 'a', ''],
  [{ success: true, is_valid: true, is_membership_coupon: true, message: 'a' }, true, '', 'a'],
])('%j', (answer, isValid, message, successHtml) => {
  expect(readCheck(answer)).toEqual({ isValid, message, successHtml });
});
