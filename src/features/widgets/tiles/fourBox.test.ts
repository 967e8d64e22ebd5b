/*
 * Checks which layouts `fourBoxLayouts` finds for a set of cells, and in what order.
 */
import { expect, test } from 'vitest';
import type { FourBoxCell } from '@/core/records/feed';
import { fourBoxLayouts } from './fourBox';

test.each<[cells: FourBoxCell[], layouts: FourBoxCell[][][]]>([
  [
    ['1', '2', '3', '4'],
    [
      [
        ['1', '2'],
        ['3', '4'],
      ],
    ],
  ],
  [['1', '3', '24'], [[['1', '3'], ['24']]]],
  [['13', '2', '4'], [[['13'], ['2', '4']]]],
  // Not complete.
  [['12', '3'], []],
  // Two that are, one under the other.
  [
    ['1', '2', '3', '4', '12'],
    [
      [
        ['1', '2'],
        ['3', '4'],
      ],
      [['12'], ['3', '4']],
    ],
  ],
])('the cells %j', (cells, layouts) => {
  // The value only has to be truthy: a layout asks whether its cells are there, not what they
  // hold.
  const items = Object.fromEntries(cells.map((cell) => [cell, { name: cell }]));
  // Compares the parts and leaves the direction out.
  expect(fourBoxLayouts(items).map(({ parts }) => parts)).toEqual(layouts);
});
