/*
 * Checks how filters are told apart and where a chip moves when it is switched. `group` has values
 * of its own and so keeps its place in front, while the four plain chips are switches that move
 * behind it.
 */
import { expect, test } from 'vitest';
import type { FilterChip } from '@/core/records/browse';
import { appliedOf, movedBack, movedForward, toggled } from './filters';

const toggle = (title: string): FilterChip => ({ title, level: title });
const group: FilterChip = {
  title: 'Kind',
  level: 'kind',
  data: [
    { title: 'Fruits', level: 'kind' },
    { title: 'New', level: 'kind' },
  ],
};
const [one, two, three, four] = ['1', '2', '3', '4'].map(toggle) as [
  FilterChip,
  FilterChip,
  FilterChip,
  FilterChip,
];
const titles = (chips: FilterChip[]) => chips.map(({ title }) => title).join(' ');

test('values of two groups may share a title', () => {
  const others = { title: 'New', level: 'price' };
  const filters = toggled([{ title: 'New', level: 'kind' }], others);
  expect(filters).toHaveLength(2);
  expect(toggled(filters, others)).toEqual([{ title: 'New', level: 'kind' }]);
  expect(appliedOf(group, filters)).toEqual([{ title: 'New', level: 'kind' }]);
});

test('a switch that is turned on comes first among the switches, and then goes back', () => {
  const received = [group, one, two, three, four];
  const first = movedForward(received, two);
  const second = movedForward(first, four);
  expect([titles(first), titles(second)]).toEqual(['Kind 2 1 3 4', 'Kind 4 2 1 3']);
  // '2' was received at place 2 and one filter was on, so it goes to 1 - 1 + 2 = 2, behind 'Kind'
  // and '1'.
  expect(titles(movedBack(first, two, received, 1))).toBe('Kind 1 2 3 4');
  // Here the place is 2 - 1 + 4 = 5, past the end, so '4' comes last.
  expect(titles(movedBack(second, four, received, 2))).toBe('Kind 2 1 3 4');
  expect(titles(received)).toBe('Kind 1 2 3 4');
  expect(titles(movedForward([group], one))).toBe('Kind');
});
