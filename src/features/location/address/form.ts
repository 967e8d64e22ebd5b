// What completes an address: who lives there, tower and flat, and when to come. The sheet above a cart and the page for
// a new address fill in the same form.
import { fetchTower } from '@/core/api/location';
import type { CompletedAddress, SlotPreferenceData, TowerData, UserLocation } from '@/core/records/address';
import { type Watched, watched } from '@/core/state/watched';
import { type Store, selectAccessToken, selectConsumerId } from '@/store';
import { type Home, isSociety } from './homes';

export type Field = 'name' | keyof Home;

interface FormState extends Home {
  /** Null until the customer types it: the service's answer with the name may come late. */
  name: string | null;
  /** What was empty when the customer wanted to go on. */
  missing: readonly Field[];
  slot: number | null;
  isSlotMissing: boolean;
  /** The society's towers, when there is a list of them. */
  towers: TowerData | null;
  /** The customer's tower isn't in the list. */
  typesTower: boolean;
  isChoosingTower: boolean;
}

export interface AddressForm {
  readonly store: Store;
  readonly place: UserLocation;
  readonly slots: SlotPreferenceData | null | undefined;
  readonly labels: Record<Field, string>;
  readonly state: Watched<FormState>;
}

const inSociety = { name: 'Name*', flat_no: 'Tower / Block*', block: 'Flat / House number*' };
const elsewhere = {
  name: 'Name*',
  flat_no: 'Enter complete address*',
  block: 'Street / Society / Landmark*',
};

export function createForm(
  store: Store,
  place: UserLocation,
  slots?: SlotPreferenceData | null,
  home: Home = { flat_no: '', block: '' },
): AddressForm {
  const state = watched<FormState>({
    ...home,
    name: null,
    missing: [],
    slot: checkedSlot(slots),
    isSlotMissing: false,
    towers: null,
    typesTower: false,
    isChoosingTower: false,
  });
  return { store, place, slots, labels: isSociety(place) ? inSociety : elsewhere, state };
}

/** The one that the service proposes. */
const checkedSlot = (slots: AddressForm['slots']): number | null =>
  slots?.slot_list?.findLast(({ checked }) => checked)?.id ?? null;

/** Without a list the tower is typed. */
export async function getTowers(
  { store, place, state }: AddressForm,
  societyId?: string | null,
): Promise<void> {
  if (!societyId || !isSociety(place)) return;
  const before = state.now.flat_no;
  const answer = await fetchTower(selectAccessToken(store.getState()), societyId);
  // Whoever has begun to type goes on typing.
  const typesTower = state.now.flat_no !== before;
  if (answer.success && answer.tower_list?.length) state.set({ towers: answer, typesTower });
}

export const picksTower = ({ towers, typesTower }: FormState): boolean => towers !== null && !typesTower;

export function typeInto({ state }: AddressForm, field: Field, text: string): void {
  state.set({ [field]: text, missing: state.now.missing.filter((other) => other !== field) });
}

/** The towers whose name has the text in it, the shortest names first. */
export function findTowers(towers: readonly string[], text: string): string[] {
  const wanted = text.toLowerCase();
  return towers.filter((tower) => tower.toLowerCase().includes(wanted)).sort((a, b) => a.length - b.length);
}

export function chooseTower(form: AddressForm, tower: string): void {
  typeInto(form, 'flat_no', tower);
  form.state.set({ typesTower: false, isChoosingTower: false });
}

export function typeTower({ state }: AddressForm): void {
  state.set({ typesTower: true, isChoosingTower: false });
}

export function chooseSlot({ state }: AddressForm, slot: number): void {
  state.set({ slot, isSlotMissing: false });
}

/** The whole address, or null: then the form says what is missing. */
export function complete(form: AddressForm): CompletedAddress | null {
  const { store, place, slots, state } = form;
  const { flat_no, block, slot } = state.now;
  const name = state.now.name ?? store.getState().appReducer.drawerData?.consumer_info?.name ?? '';
  const texts = { name: name.trim(), flat_no: flat_no.trim(), block: block.trim() };
  const missing = (Object.keys(texts) as Field[]).filter((field) => !texts[field]);
  const isSlotMissing = Boolean(slots?.slot_list?.length) && !slot;
  state.set({ missing, isSlotMissing });
  if (missing.length > 0 || isSlotMissing) return null;
  return { ...place, ...texts, consumerId: selectConsumerId(store.getState()) ?? null, slot_selection: slot };
}
