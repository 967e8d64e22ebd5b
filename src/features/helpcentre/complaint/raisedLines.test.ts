/*
 * Checks how sectionsOf sorts and groups the lines of a ticket, with packs split by issue, two
 * issues of the same title and one issue that isn't known.
 */
import { expect, test } from 'vitest';
import type { RaisedIssueLine } from '@/core/records/help';
import { sectionsOf } from './raisedLines';

/**
 * A combo_id of 0 is what makes a line a single product; with any other number it is handled as a
 * pack.
 */
const single = (item_name: string, issue_id: number): RaisedIssueLine => ({
  item_name,
  issue_id,
  combo_id: 0,
});
const pack = (name: string, ...products: RaisedIssueLine[]): RaisedIssueLine => ({
  name,
  issue_id: 0,
  combo_id: 9,
  combo_prods: products,
});
const issues = [
  { id: 3, title: 'Missing', sub_issues: [] },
  { id: 7, title: 'Not fresh', sub_issues: [] },
  { id: 8, title: 'Missing', sub_issues: [] },
];

const nameOf = ({ item_name, name, combo_prods = [] }: RaisedIssueLine) =>
  item_name ?? `${name}: ${combo_prods.map((product) => product.item_name).join(', ')}`;

test('products stand under their issue, packs after them, each with its own products', () => {
  const lines = [
    single('Milk', 7),
    pack('Basics', single('Onion', 7), single('Tomato', 3), single('Potato', 7)),
    single('Bread', 3),
    pack('Salad', single('Cucumber', 8)),
    single('Curd', 7),
    single('Lost', 99),
  ];
  // Sorted by issue, the singles are Bread 3, Milk 7, Curd 7, Lost 99, then the packs Tomato 3,
  // Onion and Potato 7, Cucumber 8. Sections stand in the order their titles first appear, and
  // issue 8 joins issue 3 because both are titled Missing.
  expect(sectionsOf(lines, issues).map(({ title, lines }) => [title, ...lines.map(nameOf)])).toEqual([
    ['Missing', 'Bread', 'Basics: Tomato', 'Salad: Cucumber'],
    ['Not fresh', 'Milk', 'Curd', 'Basics: Onion, Potato'],
    ['', 'Lost'],
  ]);
});
