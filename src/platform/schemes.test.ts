import { expect, test } from 'vitest';
import { mayOpen } from './schemes';

test.each<[string, string[], boolean]>([
  ['https://example.org/a?b=javascript:', [], true],
  ['HTTP://example.org', [], true],
  ['tel:100', ['tel'], true],
  ['WhatsApp://send?text=a', ['whatsapp'], true],
  ['tel:100', [], false],
  ['tel:100', ['mailto'], false],
  ['javascript:alert(1)', [], false],
  [' javascript:alert(1)//https://', ['tel'], false],
  ['file:///data/data', [], false],
  ['intent://x#Intent;scheme=https;end', [], false],
  ['//example.org', [], false],
  ['httpsx://example.org', [], false],
  ['', [], false],
])('%s when the caller expects %j', (address, schemes, allowed) => {
  expect(mayOpen(address, schemes)).toBe(allowed);
});
