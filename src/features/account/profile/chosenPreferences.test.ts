/*
 * Checks which options chosenPreferences picks, and in what order.
 */
import { expect, test } from 'vitest';
import { PREFERENCE_TYPE } from '@/core/records/cart';
import { chosenPreferences } from './chosenPreferences';

const { Slot, Bag, Delivery_Instruction } = PREFERENCE_TYPE;

test('the own choice goes before what is usual, and a later one before an earlier', () => {
  const pref_data = [
    { pref_type: Bag, pref_list: [{ id: 1, default: 1 }, { id: 2, default: 1 }, { id: 3 }] },
    {
      pref_type: Slot,
      pref_list: [
        { id: 4, checked: true },
        { id: 5, default: 1 },
      ],
    },
    { pref_type: Delivery_Instruction, pref_list: [{ id: 6 }] },
    { pref_type: 9, pref_list: [{ id: 7, checked: true }] },
  ];
  // Slot leads although Bag is listed first, and the checked 4 beats the default 5. Of the
  // defaults 1 and 2 the later wins. 6 is neither checked nor a default.
  expect(chosenPreferences({ pref_data }).map(({ id }) => id)).toEqual([4, 2]);
  expect(chosenPreferences({})).toEqual([]);
});
