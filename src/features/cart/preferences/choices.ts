// Which delivery preferences are chosen, what a tap changes about that, and whether it is enough to be saved.
import type { PreferenceGroup, PreferenceOption, PreferenceUpdateBody } from '@/core/records/cart';
import { POPUP_TYPE, PREFERENCE_TYPE } from '@/core/records/cart';

const { Slot, Delivery_Instruction, Bag } = PREFERENCE_TYPE;

/** The choices as they are sent. Only what the customer has tapped is marked as modified. */
export type Choices = PreferenceUpdateBody;

export const NOTHING_CHOSEN: Choices = {
  is_delivery_preference_modified: false,
  delivery_preference: null,
  is_slot_modified: false,
  slot_selection: null,
  is_bag_modified: false,
  bag_selection: null,
};

/** How to deliver comes before the bags, since it decides about them. */
const kinds = [Slot, Delivery_Instruction, Bag];
type Kind = (typeof kinds)[number];

const fields = {
  [Slot]: ['slot_selection', 'is_slot_modified'],
  [Delivery_Instruction]: ['delivery_preference', 'is_delivery_preference_modified'],
  [Bag]: ['bag_selection', 'is_bag_modified'],
} as const;

export const isKnown = ({ pref_type }: PreferenceGroup): boolean => Object.hasOwn(fields, pref_type);

export const chosenId = (choices: Choices, kind: number): number | null => choices[fields[kind as Kind][0]];

function optionsOf(groups: PreferenceGroup[], kind: Kind): PreferenceOption[] {
  return groups.filter(({ pref_type }) => pref_type === kind).flatMap(({ pref_list }) => pref_list ?? []);
}

/** Some ways to deliver need no bag. */
export function areBagsOff(groups: PreferenceGroup[], { delivery_preference }: Choices): boolean {
  const instruction = optionsOf(groups, Delivery_Instruction).find(({ id }) => id === delivery_preference);
  return instruction?.disable_bag_pref ?? false;
}

/** Where the customer has chosen nothing, or what isn't on offer any more, the choice that the service knows holds. */
export function settle(groups: PreferenceGroup[], choices: Choices): Choices {
  let settled = choices;
  for (const kind of kinds) {
    const [choice, isModified] = fields[kind];
    const options = optionsOf(groups, kind);
    const isOffered = options.some(({ id }) => id === settled[choice]);
    if (isOffered && !(kind === Bag && areBagsOff(groups, settled))) continue;
    const known = options.findLast((option) =>
      kind === Delivery_Instruction ? option.default === 1 : option.checked,
    );
    settled = { ...settled, [choice]: known?.id ?? null, [isModified]: false };
  }
  return settled;
}

export function choose(groups: PreferenceGroup[], choices: Choices, kind: number, id: number): Choices {
  const [choice, isModified] = fields[kind as Kind];
  return settle(groups, { ...choices, [choice]: id, [isModified]: true });
}

/** Each group that is shown needs a choice. */
export function isComplete(groups: PreferenceGroup[], choices: Choices): boolean {
  return groups
    .filter(isKnown)
    .every(
      ({ pref_type }) => chosenId(choices, pref_type) || (pref_type === Bag && areBagsOff(groups, choices)),
    );
}

/** What the popup sends, which asks for one thing alone. */
export function popupAnswer(popupType: number | undefined, id: number): PreferenceUpdateBody {
  const isSlot = popupType === POPUP_TYPE.Slot;
  const isBag = popupType === POPUP_TYPE.Bag;
  return {
    is_delivery_preference_modified: false,
    delivery_preference: 0,
    is_slot_modified: isSlot,
    slot_selection: isSlot ? id : 0,
    is_bag_modified: isBag,
    bag_selection: isBag ? id : 0,
  };
}
