import { expect, test } from 'vitest';
import type { PreferenceGroup, PreferenceOption } from '@/core/records/cart';
import { type Choices, choose, isComplete, NOTHING_CHOSEN, popupAnswer, settle } from './choices';

const SLOT = 1;
const WAY = 2;
const BAG = 3;

const group = (pref_type: number, ...pref_list: PreferenceOption[]): PreferenceGroup => ({
  pref_type,
  pref_list,
});
const slots = group(SLOT, { id: 11, checked: true }, { id: 12 });
const ways = group(WAY, { id: 21, default: 1 }, { id: 22 }, { id: 23, disable_bag_pref: true });
const bags = group(BAG, { id: 31 }, { id: 32, checked: true });
const newBags = group(BAG, { id: 31 }, { id: 32 });

/** Slot, way and bag as they are sent, a tapped one with an asterisk, and whether they can be saved. */
function show(groups: PreferenceGroup[], choices: Choices): string {
  const marked = (id: number | null, isTapped: boolean) => `${id ?? '-'}${isTapped ? '*' : ''}`;
  return [
    marked(choices.slot_selection, choices.is_slot_modified),
    marked(choices.delivery_preference, choices.is_delivery_preference_modified),
    marked(choices.bag_selection, choices.is_bag_modified),
    isComplete(groups, choices) ? 'ready' : 'open',
  ].join(' ');
}

test.each<[string, PreferenceGroup[], [kind: number, id: number][], string]>([
  ['nothing asked', [], [], '- - - ready'],
  ['a question of an unknown kind', [group(9, { id: 1 })], [], '- - - ready'],
  ['what the service knows', [slots, ways, bags], [], '11 21 32 ready'],
  ['two known ones', [group(WAY, { id: 1, default: 1 }, { id: 2, default: 1 })], [], '- 2 - ready'],
  ['nothing known of the bag', [slots, newBags], [], '11 - - open'],
  ['no options', [slots, group(BAG)], [], '11 - - open'],
  ['an option without a number', [group(SLOT, { id: 0 })], [[SLOT, 0]], '0* - - open'],
  [
    'each tapped, even what was chosen',
    [slots, ways, bags],
    [
      [SLOT, 11],
      [WAY, 22],
      [BAG, 31],
    ],
    '11* 22* 31* ready',
  ],
  [
    'no bag needed',
    [ways, bags],
    [
      [BAG, 31],
      [WAY, 23],
    ],
    '- 23* 32 ready',
  ],
  [
    'no bag needed, none known',
    [ways, newBags],
    [
      [BAG, 31],
      [WAY, 23],
    ],
    '- 23* - ready',
  ],
  [
    'a bag after all',
    [ways, newBags],
    [
      [WAY, 23],
      [WAY, 22],
    ],
    '- 22* - open',
  ],
])('%s', (_, groups, taps, sent) => {
  let choices = settle(groups, NOTHING_CHOSEN);
  for (const [kind, id] of taps) choices = choose(groups, choices, kind, id);
  expect(show(groups, choices)).toBe(sent);
});

test('new options leave the choices that are still on offer', () => {
  const before = choose([slots, bags], choose([slots, bags], NOTHING_CHOSEN, SLOT, 12), BAG, 31);
  const later = [group(SLOT, { id: 13, checked: true }, { id: 14 }), bags];
  expect(show(later, settle(later, before))).toBe('13 - 31* ready');
});

test.each([
  ['a slot', 1, [true, 5, false, 0]],
  ['a bag', 2, [false, 0, true, 5]],
  ['something unknown', 3, [false, 0, false, 0]],
])('the popup answers for %s alone', (_, type, sent) => {
  const { is_slot_modified, slot_selection, is_bag_modified, bag_selection, ...rest } = popupAnswer(type, 5);
  expect([is_slot_modified, slot_selection, is_bag_modified, bag_selection]).toEqual(sent);
  expect(rest).toEqual({ is_delivery_preference_modified: false, delivery_preference: 0 });
});
