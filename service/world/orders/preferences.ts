// How a customer wants the delivery: when, where to leave it, and in which bag.
import type {
  DeliveryPreferenceData,
  DeliveryPreferences,
  PreferenceGroup,
  PreferencePopup,
  PreferenceUpdateBody,
} from '../../../src/core/records/cart.ts';
import { POPUP_TYPE, PREFERENCE_SCREEN, PREFERENCE_TYPE } from '../../../src/core/records/cart.ts';
import type { OrderHistoryPage } from '../../../src/core/records/order.ts';
import { hoursText } from '../days.ts';
import { rememberedFor } from '../memory.ts';
import type { Customer } from '../people/customers.ts';

interface Option {
  id: number;
  text: string;
  note: string;
  icon: string;
}

const usualSlots: Option[] = [
  { id: 1, text: hoursText(6, 7), note: 'Before the day begins', icon: 'pref_early.svg' },
  { id: 2, text: hoursText(7, 8), note: 'With your morning tea', icon: 'pref_morning.svg' },
];
/** Takes the early one's place where the choices change. */
const lateSlot: Option = {
  id: 3,
  text: hoursText(8, 9),
  note: 'After the school run',
  icon: 'pref_morning.svg',
};
const instructions: (Option & { noBag?: boolean })[] = [
  { id: 1, text: 'Ring the bell', note: 'We will wait till you open the door', icon: 'pref_bell.svg' },
  { id: 2, text: 'Leave at the door', note: 'We will not ring the bell', icon: 'pref_door.svg' },
  {
    id: 3,
    text: 'Hand it to me',
    note: 'Take it from our basket, no bag needed',
    icon: 'pref_hand.svg',
    noBag: true,
  },
];
const bags: Option[] = [
  { id: 1, text: 'Paper bag', note: 'Yours to keep', icon: 'pref_paper.svg' },
  { id: 2, text: 'Cloth bag', note: 'Return it with your next order', icon: 'pref_cloth.svg' },
];

interface Choice {
  slot: number;
  instruction: number;
  bag: number | null;
  /** Still to be answered before an order. */
  due: boolean;
  /** What Home still asks, one question at a time: kinds of popup. */
  asked: number[];
  /** The choices on offer have changed since the customer saw them; the next save is refused. */
  stale: boolean;
  slots: Option[];
}

export const choiceOf = rememberedFor(
  ({ preferencesDue }: Customer): Choice => ({
    slot: 1,
    instruction: 1,
    bag: 1,
    due: preferencesDue !== undefined && preferencesDue !== 'onHome',
    asked: preferencesDue === 'onHome' ? [POPUP_TYPE.Slot, POPUP_TYPE.Bag] : [],
    stale: preferencesDue === 'changedMeanwhile',
    slots: usualSlots,
  }),
);

/** Whether an order has to wait for the customer's choice. Some are asked as soon as they open the cart. */
export function preferencesMissing(customer: Customer, ordering: boolean): boolean {
  return choiceOf(customer).due && (ordering || customer.preferencesDue === 'beforeOrder');
}

/** False when the choices on offer have changed: the customer has to look again. */
export function savePreferences(customer: Customer, body: Partial<PreferenceUpdateBody>): boolean {
  const choice = choiceOf(customer);
  if (choice.stale) {
    choice.stale = false;
    choice.slots = [usualSlots[1], lateSlot];
    choice.slot = usualSlots[1].id;
    return false;
  }
  if (body.is_slot_modified) choice.slot = chosen(choice.slots, body.slot_selection, choice.slot);
  if (body.is_delivery_preference_modified) {
    choice.instruction = chosen(instructions, body.delivery_preference, choice.instruction);
  }
  if (body.is_bag_modified) choice.bag = chosen(bags, body.bag_selection, choice.bag ?? 1);
  choice.due = false;
  choice.asked = choice.asked.filter(
    (kind) => !(kind === POPUP_TYPE.Slot ? body.is_slot_modified : body.is_bag_modified),
  );
  return true;
}

const chosen = (options: Option[], id: unknown, before: number) =>
  options.find((option) => option.id === id)?.id ?? before;

const optionOf = (options: Option[], id: number | null) => options.find((option) => option.id === id);

/** The chosen options, in the order in which they are shown. */
function chosenBy(customer: Customer): Option[] {
  const { slots, slot, instruction, bag } = choiceOf(customer);
  const way = instructions.find(({ id }) => id === instruction);
  return [optionOf(slots, slot), way, way?.noBag ? undefined : optionOf(bags, bag)].filter(
    (option) => option !== undefined,
  );
}

export function slotTimeOf(customer: Customer): string {
  const { slots, slot } = choiceOf(customer);
  return optionOf(slots, slot)!.text;
}

/** What the Cart and the order-placed screen show. */
export function preferenceData(customer: Customer): DeliveryPreferenceData {
  return {
    consumer_preferences_heading: 'Delivery preferences',
    consumer_preferences_data: chosenBy(customer).map(({ icon, text }) => ({ icon, text })),
    preference_edit_show: true,
    preference_edit_icon: 'edit.svg',
    preference_updated_text: 'New: choose a <strong>cloth bag</strong> and return it with your next order',
    preference_updated_color: '#006838',
    preference_updated_icon: 'pref_cloth.svg',
  };
}

/** What stands above the order history. */
export function preferenceHeader(customer: Customer): Partial<OrderHistoryPage> {
  const [slot, instruction, bag] = chosenBy(customer).map(({ text, note, icon }) => ({
    text,
    heading: text,
    description: note,
    icon,
  }));
  return {
    delivery_preference_header: 'Delivery preferences',
    // Somebody has an order on the way and new choices for the next one.
    ...(customer.lastOrder === 'pending' && { new_pref_image: 'new.svg' }),
    slot_preference_data: slot,
    preference_data: instruction,
    bag_preference_data: bag,
  };
}

/** What the editor and the profile show. */
export function preferenceEditor(customer: Customer, screen: number): DeliveryPreferences {
  const { slots, slot, instruction, bag } = choiceOf(customer);
  // The editor keeps the bag for when another way is chosen.
  const hasBag =
    screen !== PREFERENCE_SCREEN.ProfileScreen || !instructions.find(({ id }) => id === instruction)?.noBag;
  const groups: PreferenceGroup[] = [
    {
      pref_type: PREFERENCE_TYPE.Slot,
      pref_heading: 'Choose a delivery slot',
      pref_list: slots.map(({ text, ...option }) => ({
        ...optionView(option, text),
        text,
        checked: option.id === slot,
      })),
    },
    {
      pref_type: PREFERENCE_TYPE.Delivery_Instruction,
      pref_heading: 'How should we deliver?',
      pref_list: instructions.map(({ text, noBag, ...option }) => ({
        ...optionView(option, text),
        default: option.id === instruction ? 1 : 0,
        checked: option.id === instruction,
        is_visible: true,
        disable_bag_pref: Boolean(noBag),
      })),
    },
    {
      pref_type: PREFERENCE_TYPE.Bag,
      pref_heading: 'Choose your bag',
      pref_list: bags.map(({ text, ...option }) => ({
        ...optionView(option, text),
        checked: hasBag && option.id === bag,
      })),
    },
  ];
  if (screen === PREFERENCE_SCREEN.ProfileScreen)
    return { heading: 'Delivery preferences', pref_data: groups };
  return {
    page_header: 'Delivery preferences',
    is_cancellable: true,
    buttons: [
      { text: 'Cancel', action: 0 },
      { text: 'Save', action: 1 },
    ],
    pref_data: groups,
  };
}

const optionView = ({ id, note, icon }: Omit<Option, 'text'>, heading: string) => ({
  id,
  icon,
  heading,
  desc: note,
  clickable: true,
});

/** Home's question: for the slot first, for the bag at the next visit. */
export function preferencePopup(customer: Customer): PreferencePopup {
  const { asked, slots, bag } = choiceOf(customer);
  const [kind] = asked;
  if (!kind) return { popup_show: false };
  const forSlot = kind === POPUP_TYPE.Slot;
  return {
    popup_show: true,
    popup_type: kind,
    title: forSlot ? 'Choose a delivery slot' : 'Choose your bag',
    description: forSlot
      ? 'You can now choose when your order arrives. Which time suits you?'
      : 'We collect cloth bags, wash them and use them again.',
    slots: slots.map(({ id, text }) => ({ id, text, checked: false })),
    preferences: bags.map(({ id, text, note }) => ({ id, heading: text, desc: note, checked: id === bag })),
    buttons: [{ text: 'Save' }],
    info_text: 'You can change this anytime in your profile.',
    background_img: 'pref_popup.webp',
    aspect_ratio: 1.459,
  };
}
