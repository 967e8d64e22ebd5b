import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { showDialog } from '@/components/overlays';
import { getAgentForLocation, saveUserLocation } from '@/core/api/location';
import { cancelOrder, moveOrderApi } from '@/core/api/orders';
import { navigate } from '@/core/navigation';
import type { ConsumerAddress, LocationResponse, ProbableAgentInfo } from '@/core/records/address';
import { ActionCreators as make, type Store, selectUserLocation } from '@/store';
import { newStore } from '@/testing/app';
import { type AddressForm, chooseSlot, type Field, typeInto } from './form';
import { confirmChanges, createUpdateVisit, type UpdateVisit } from './UpdateVisit';

vi.mock('@/components/overlays', () => ({ showDialog: vi.fn() }));
vi.mock('@/core/navigation', () => ({ navigate: vi.fn() }));

const old: ConsumerAddress = {
  latitude: '28.42',
  longitude: '77.10',
  flat_no: '904',
  block: 'Tower 3',
  society_name: 'Neem Grove',
  description: 'Sector 54',
};
const before = { latitude: 1, longitude: 2 };
const sameDoor = { latitude: 28.42, longitude: 77.1, societyName: 'Neem Grove', description: 'Sector 54' };
const street = { latitude: 28.5, longitude: 77.2, area: 'Baner', googleAdd: 'MG Road, Baner' };

let store: Store;
let visit: UpdateVisit;

beforeEach(async () => {
  vi.resetAllMocks();
  store = await newStore({ access_token: 't' });
  store.dispatch(make.setUserLocation(before));
  store.dispatch({
    type: 'FETCH_ADDRESS_DETAIL_SUCCESS',
    result: { success: true, address: old, can_update: true },
  });
  store.dispatch({ type: 'SET_DRAWER_SUCCESS', result: { success: true, consumer_info: { name: 'Asha' } } });
});

/** The service's word on the point, and on the address. The customer taps the button that says so. */
function expectAnswers(check: ProbableAgentInfo, saved: LocationResponse, tapped?: string) {
  vi.mocked(getAgentForLocation).mockResolvedValue({ success: true, data: check });
  vi.mocked(saveUserLocation).mockResolvedValue(saved);
  vi.mocked(showDialog).mockImplementation(({ buttons }) => {
    buttons?.find(({ text }) => text === tapped)?.onPress?.();
  });
}

function move(addressObj: object = street) {
  visit = createUpdateVisit(store, { addressObj });
  return confirmChanges(visit);
}

const yes = { success: true, agent_id: 7 };
const served = { is_servicable: true, agent_id: 7, preference_visibility_flag: true };
const away = { ...served, order_id: 5, have_holiday: true };
const unserved = { is_servicable: false, agent_id: 0, order_id: 5 };

test.each<
  [string, ProbableAgentInfo, string | undefined, LocationResponse, isSaved: boolean, route?: string]
>([
  ['a served door', served, undefined, yes, true, 'Home'],
  ['a holiday without an order', { ...away, order_id: 0 }, undefined, yes, true, 'Home'],
  [
    'a door that nobody serves',
    { ...unserved, order_id: 0 },
    undefined,
    { success: false, agent_id: 0 },
    true,
    'Home',
  ],
  ['an order that is moved', away, 'Move Order', yes, true, 'Home'],
  ['an order that is cancelled', unserved, 'Cancel Order', yes, true, 'Home'],
  ['an order that keeps the old door', unserved, 'Do Not Update', yes, false, 'Home'],
  ['a refused address', served, undefined, { success: false, error: {} }, false, 'Home'],
  ['a lost answer', served, undefined, {}, false, undefined],
])('%s', async (_, check, tapped, saved, isSaved, route) => {
  expectAnswers(check, saved, tapped);
  vi.mocked(moveOrderApi).mockResolvedValue({ success: true });
  vi.mocked(cancelOrder).mockResolvedValue({ success: true });
  await move();
  expect(selectUserLocation(store.getState())).toMatchObject(isSaved ? street : before);
  const asksPreferences = isSaved && check.preference_visibility_flag === true;
  expect(store.getState().appReducer.isPrefrenceVisible).toBe(asksPreferences);
  expect(vi.mocked(navigate).mock.calls).toEqual(route ? [[route]] : []);
});

test.each([
  ['cancelled', 'Cancel Order'],
  ['moved', 'Move Order'],
])("an order that can't be %s keeps the page and the old address", async (_, tapped) => {
  expectAnswers(away, yes, tapped);
  vi.mocked(moveOrderApi).mockResolvedValue({ success: false });
  vi.mocked(cancelOrder).mockResolvedValue({ success: false, error: {} });
  await move();
  expect(saveUserLocation).not.toHaveBeenCalled();
  expect(navigate).not.toHaveBeenCalled();
  expect(visit.state.now.isSaving).toBe(false);
});

test('the point is saved with its own address, and the flat where the service keeps it', async () => {
  expectAnswers(served, yes);
  await move();
  const [{ body }] = vi.mocked(saveUserLocation).mock.calls[0]!;
  expect(body).toMatchObject({ latitude: 28.5, locality: 'Baner', google_address: 'MG Road, Baner' });
  expect(body).toMatchObject({ name: 'Asha', flat_no: '904', block: 'Tower 3' });
});

test('a refused address is told as not saved', async () => {
  expectAnswers(served, { success: false, error: {} });
  await move();
  expect(store.getState().appReducer.snackBarWithIcon?.message).toContain('Retry');
});

test('a door far from the old one begins without its flat', () => {
  const { form } = createUpdateVisit(store, { addressObj: street, clearFlatAndBlock: true });
  expect(form.state.now).toMatchObject({ flat_no: '', block: '' });
});

test('who leaves the page while the door is checked keeps the old one', async () => {
  expectAnswers(served, yes);
  const moved = move();
  visit.isOver = true;
  await moved;
  expect(saveUserLocation).not.toHaveBeenCalled();
});

test('the same door is not saved again', async () => {
  expectAnswers(served, yes);
  await move(sameDoor);
  expect([vi.mocked(saveUserLocation).mock.calls.length, vi.mocked(navigate).mock.calls]).toEqual([
    0,
    [['Home']],
  ]);
});

test.each([
  ['another tower', 'Tower 4', '904'],
  ['another flat', 'Tower 3', '905'],
  ['both, which read as one text are what they were', 'Tower 39', '04'],
])('%s in the same society is saved, once for two taps', async (_, tower, flat) => {
  expectAnswers(served, yes);
  visit = createUpdateVisit(store, { addressObj: sameDoor, isFromProfileScreen: true });
  typeInto(visit.form, 'flat_no', tower);
  typeInto(visit.form, 'block', flat);
  await Promise.all([confirmChanges(visit), confirmChanges(visit)]);
  expect(saveUserLocation).toHaveBeenCalledOnce();
  expect(navigate).toHaveBeenLastCalledWith('Profile');
});

test('whatever field of the form has changed alone is sent', async () => {
  expectAnswers(served, yes);
  const slotPreferenceData = { slot_list: [{ id: 4, checked: true }, { id: 5 }] };
  const save = async (change: (form: AddressForm) => void) => {
    visit = createUpdateVisit(store, { addressObj: sameDoor, slotPreferenceData });
    change(visit.form);
    await confirmChanges(visit);
    return Object.values(vi.mocked(saveUserLocation).mock.lastCall?.[0].body ?? {});
  };
  expect(await save(() => {})).toEqual([]);
  expect(await save((form) => chooseSlot(form, 5))).toContain(5);
  for (const field of Object.keys(visit.form.labels) as Field[]) {
    expect(await save((form) => typeInto(form, field, `Another ${field}`))).toContain(`Another ${field}`);
  }
});

test('whoever has no address yet may save one', async () => {
  const result = { success: false, error: { code: 4090 } };
  store.dispatch({ type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result });
  expectAnswers({ ...unserved, order_id: 0 }, { success: false, agent_id: 0 });
  visit = createUpdateVisit(store, { addressObj: street });
  typeInto(visit.form, 'flat_no', '12');
  typeInto(visit.form, 'block', 'MG Road');
  await confirmChanges(visit);
  expect(selectUserLocation(store.getState())).toMatchObject(street);
});

test('an address that must stay is not changed', async () => {
  store.dispatch({ type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: { success: true, address: old } });
  await move();
  expect(showDialog).toHaveBeenCalledWith({ title: 'Oops!', message: 'Ohh! Something went wrong.' });
  expect(getAgentForLocation).not.toHaveBeenCalled();
});
