import { expect, test, vi } from 'vitest';
import { drawInApp, newStore } from '@/testing/app';
import { MembershipItem } from './MembershipItem';

const potato = { id: 1, prod_id: 1, name: 'Potato', price: 20 };

// On a phone a number between the views would cost the whole widget.
test.each([
  [0, 'FREEPotato₹20'],
  [1, 'FREEPotato₹20Add'],
] as const)('with the flag %i of a membership a card reads %s', async (membership_activated, words) => {
  const page = await drawInApp(
    <MembershipItem
      item={potato}
      info={{ membership_activated }}
      addProduct={vi.fn()}
      removeProduct={vi.fn()}
    />,
    await newStore(),
  );
  expect(page.textContent).toBe(words);
});
