// How pictures share a square of two by two. A cell's name tells the squares that it covers: "12" is the top row.
import type { FourBoxCell, FourBoxWidget } from '@/core/records/feed';

type Items = NonNullable<FourBoxWidget['data']>['items'];

/** Cells from top to bottom, column by column or row by row. */
interface FourBoxLayout {
  direction: 'row' | 'column';
  /** Of a row: what stands one above the other. Of a column: what stands side by side. */
  parts: FourBoxCell[][];
}

const layouts: FourBoxLayout[] = [
  {
    direction: 'column',
    parts: [
      ['1', '2'],
      ['3', '4'],
    ],
  },
  { direction: 'column', parts: [['12'], ['3', '4']] },
  { direction: 'column', parts: [['1', '2'], ['34']] },
  { direction: 'row', parts: [['13'], ['2', '4']] },
  { direction: 'row', parts: [['1', '3'], ['24']] },
];

/** Every layout whose cells are all there; they are drawn one under the other. */
export function fourBoxLayouts(items: Items = {}): FourBoxLayout[] {
  return layouts.filter(({ parts }) => parts.flat().every((cell) => items[cell]));
}
