import { expect, test } from 'vitest';
import { getPriceTxt } from './getPriceTxt';

test.each([
  [0.1 + 0.2, '₹0.3'],
  [40, '₹40'],
  // What the service has written stays as it is.
  ['12.50', '₹12.50'],
])('%s is shown as %s', (amount, text) => {
  expect(getPriceTxt(amount)).toBe(text);
});
