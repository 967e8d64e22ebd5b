import { expect, test } from 'vitest';
import { isPartnerAvailable } from './deliveryPoint';

test.each([
  ['the partner', { agent_info: { id: 7, shop_name: 'Ravi' } }, 'Ravi'],
  ['nobody, whatever the address says', { agent_info: { id: 0, shop_name: 'Ravi' } }, null],
  ['no answer yet, so the address tells', null, 'Meena'],
])('%s', (_, agent, shop) => {
  expect(isPartnerAvailable(agent, { partner_info: { shop_name: 'Meena' } })).toBe(shop);
});
