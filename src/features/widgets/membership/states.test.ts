/*
 * Checks which header a membership record gets and whether its products show, with the advert open
 * or hidden.
 */
import { expect, test } from 'vitest';
import { headerState, showsItems } from './states';

const items = [{ id: 1, prod_id: 1, name: 'Potato', price: 0 }];

test.each([
  [{}, true, 'advert', true],
  [{}, false, 'folded', false],
  // An offer that was hidden says nothing about a membership that was bought since.
  [{ membership_activated: 1 }, false, 'active', true],
  [{ is_show_renew: true }, false, 'active', false],
  [{ is_show_renew: true, is_show_refund: true }, true, 'refund', true],
  [{ is_show_refund: true }, true, 'advert', true],
] as const)('%o, advert open: %s', (info, isVisible, state, hasItems) => {
  expect(headerState(info, isVisible)).toBe(state);
  expect(showsItems({ info, items }, isVisible)).toBe(hasItems);
  // Without products there is no row of cards, whatever the membership or the advert says.
  expect(showsItems({ info }, isVisible)).toBe(false);
});
