/*
 * Checks the form's functions against a fresh store, without drawing a page. Texts go in through
 * `typeInto`, `complete` turns them into an address or notes what is missing, and `completeBody`
 * and `homeInForm` carry the home to the service's layout and back. The tower tests replace one
 * answer of `fetchTower` each and then look at what the form state has become.
 */
import { expect, test, vi } from 'vitest';
import { fetchTower } from '@/core/api/location';
import type { AddressSaveBody, SlotPreferenceData } from '@/core/records/address';
import { newStore } from '@/testing/app';
import {
  type AddressForm,
  chooseSlot,
  chooseTower,
  complete,
  createForm,
  findTowers,
  getTowers,
  picksTower,
  typeInto,
} from './form';
import { completeBody, homeInForm } from './homes';

// With `spy`, the module keeps its real functions until a test replaces an answer.
vi.mock('@/core/api/location', { spy: true });

/**
 * The description is what makes this a society for `isSociety`; `societyName` isn't read there.
 */
const society = { latitude: 28.4, longitude: 77.1, description: 'Sector 55', societyName: 'Neem Grove' };
const street = { latitude: 28.4, longitude: 77.1, lane: 'MG Road', locality: 'Baner' };
/**
 * Two slots are checked, so taking the first would give 4 and fail the test that expects 5.
 */
const slots: SlotPreferenceData = {
  slot_list: [{ id: 4, checked: true }, { id: 5, checked: true }, { id: 6 }],
};

function fillIn(form: AddressForm, ...texts: string[]) {
  (['name', 'flat_no', 'block'] as const).forEach((field, index) => {
    typeInto(form, field, texts[index] ?? '');
  });
}

test.each<[string, AddressSaveBody, object]>([
  ['in a society', society, { flat_no: '904', block: 'Tower 3', tower: 'Tower 3' }],
  ['elsewhere', street, { flat_no: 'Tower 3', block: '904' }],
])('%s the service gets the flat where it keeps it, and the form reads it back', async (_, place, home) => {
  // In the society, the typed 'Tower 3' goes out as block and tower, and '904' as flat_no. On the
  // street nothing is swapped. The spaces around ' Asha ' and ' 904' are trimmed by `complete`.
  const form = createForm(await newStore(), place);
  fillIn(form, ' Asha ', 'Tower 3', ' 904');
  const body = completeBody(place, complete(form)!);
  expect(body).toEqual({ ...place, ...home, name: 'Asha' });
  expect(homeInForm(body)).toEqual({ flat_no: 'Tower 3', block: '904' });
});

test('what is missing is told until it is typed or chosen', async () => {
  const form = createForm(await newStore(), street, { slot_list: [{ id: 4 }] });
  fillIn(form, '   ', 'House 7', '');
  expect(complete(form)).toBeNull();
  expect(form.state.now).toMatchObject({ missing: ['name', 'block'], isSlotMissing: true });
  typeInto(form, 'name', 'Asha');
  expect(form.state.now.missing).toEqual(['block']);
  typeInto(form, 'block', 'Opposite the temple');
  expect(complete(form)).toBeNull();
  chooseSlot(form, 4);
  // An emptied name is '' and not null, so the name from the store doesn't step in and the address
  // stays incomplete.
  typeInto(form, 'name', '');
  expect(complete(form)).toBeNull();
  typeInto(form, 'name', 'Asha');
  expect(completeBody(street, complete(form)!)).toMatchObject({ slot_selection: 4 });
});

test('the last slot that the service proposes is chosen', async () => {
  expect(createForm(await newStore(), street, slots).state.now.slot).toBe(5);
});

test.each([
  ['a list', { success: true, tower_list: ['Tower 1'] }, true],
  ['an empty list', { success: true, tower_list: [] }, false],
  ['a refusal', { success: false, tower_list: ['Tower 1'] }, false],
])('with %s, the tower is chosen: %o', async (_, answer, isPicked) => {
  vi.mocked(fetchTower).mockResolvedValueOnce(answer);
  const form = createForm(await newStore(), society);
  await getTowers(form, 'id');
  expect(picksTower(form.state.now)).toBe(isPicked);
  // Choosing writes the tower into flat_no whether or not a list has come.
  chooseTower(form, 'Tower 1');
  expect(form.state.now.flat_no).toBe('Tower 1');
});

test('a list that comes late takes no field from under the fingers', async () => {
  vi.mocked(fetchTower).mockResolvedValueOnce({ success: true, tower_list: ['Tower 1'] });
  const form = createForm(await newStore(), society);
  // `getTowers` notes flat_no as '' before it first waits, so 'To', typed while the request runs,
  // counts as typing. The list is kept, but the field stays a text field.
  const asked = getTowers(form, 'id');
  typeInto(form, 'flat_no', 'To');
  await asked;
  expect(picksTower(form.state.now)).toBe(false);
});

test('towers are found by any letters, the shortest first, else as the society counts them', () => {
  expect(findTowers(['Tower A', 'B', 'A1'], 'a')).toEqual(['A1', 'Tower A']);
  // T2 and T1 are equally long, and the stable sort leaves them in the order given.
  expect(findTowers(['T2', 'T1', 'Tower 10'], 'T')).toEqual(['T2', 'T1', 'Tower 10']);
});
