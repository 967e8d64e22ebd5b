import '@/testing/api';
// Choosing a point without a screen: what the pin stands on, and what becomes of it.
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { showDialog } from '@/components/overlays';
import {
  fetchGeohashLocation,
  fetchSocietyAndPolygon,
  getAgentForLocation,
  saveUserLocation,
} from '@/core/api/location';
import { type MapScreenParams, navigate, openHome } from '@/core/navigation';
import type { NearbyPlace } from '@/core/records/address';
import { readPosition, watchPosition } from '@/platform/position';
import { ActionCreators, type Store, selectUserLocation } from '@/store';
import { newStore } from '@/testing/app';
import { confirm } from './confirm';
import { createMapVisit, isReady, type MapVisit } from './MapVisit';
import { goToPhone, leaveMap, pick, start, takeMap } from './moves';

vi.mock('@/core/analytics/services');
vi.mock('@/core/navigation', () => ({ navigate: vi.fn(), openHome: vi.fn() }));
vi.mock('@/components/overlays', () => ({ showDialog: vi.fn() }));
vi.mock('@/platform/position');

const society = (name: string, latitude: number, holdsPoint: boolean): NearbyPlace => ({
  _id: { $oid: name },
  name,
  description: `${name}, Gurugram`,
  point_in_society: holdsPoint,
  location: { coordinates: [{ latitude, longitude: 77 }] },
});
const street = { lane: 'Park Street', locality: 'Wazirabad', city: 'Gurugram' };
const view = (latitude: number) => ({ latitude, longitude: 77, span: 0.01 });

let store: Store;
let visit: MapVisit;

function open(
  params: MapScreenParams = { mapProps: { lat: 28, lon: 77 }, fromSearch: true },
  below = 'Home',
) {
  const navigation = { getState: () => ({ routes: [{ name: below }] }) };
  visit = createMapVisit(store, navigation as never, params);
  start(visit);
}

function pan(latitude: number) {
  takeMap(visit);
  leaveMap(visit, view(latitude));
}

const after = <Answer>(ms: number, answer: Answer) =>
  new Promise<Answer>((done) => setTimeout(done, ms, answer));

const shown = () => {
  const { place } = visit.state.now;
  return [place?.latitude, place?.society?.name ?? place?.address?.lane];
};

beforeEach(async () => {
  vi.resetAllMocks();
  vi.useFakeTimers();
  vi.mocked(readPosition).mockResolvedValue('refused');
  vi.mocked(fetchSocietyAndPolygon).mockResolvedValue({ success: true, nearby_places: [] });
  vi.mocked(fetchGeohashLocation).mockResolvedValue({ success: true, results: [street] });
  vi.mocked(saveUserLocation).mockResolvedValue({ success: true, agent_id: 7 });
  store = await newStore({ access_token: 'token' });
});

afterEach(() => {
  vi.useRealTimers();
});

test('what a point has is never shown with another point', async () => {
  // The address of the first point comes last.
  vi.mocked(fetchGeohashLocation).mockImplementation((_, latitude) =>
    after(latitude === 28 ? 3000 : 500, { success: true, results: [{ lane: `Of ${latitude}` }] }),
  );
  open();
  await vi.advanceTimersByTimeAsync(10);
  pan(29);
  await vi.advanceTimersByTimeAsync(1100);
  expect([shown(), isReady(visit.state.now)]).toEqual([[29, undefined], false]);
  void confirm(visit);
  expect(getAgentForLocation).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual([29, 'Of 29']);
});

test('a society that is found late does not bring its point back', async () => {
  const found = { success: true, nearby_places: [society('Neem Grove', 28, true)] };
  vi.mocked(fetchSocietyAndPolygon).mockReturnValueOnce(after(500, found));
  open();
  await vi.advanceTimersByTimeAsync(10);
  pan(29);
  await vi.advanceTimersByTimeAsync(600);
  expect(shown()).toEqual([29, undefined]);
});

test('a pick goes to the point of its society, a pan stays where the hand has left it', async () => {
  vi.mocked(fetchSocietyAndPolygon).mockResolvedValue({
    success: true,
    nearby_places: [society('Next door', 28.6, false), society('Neem Grove', 28.5, true)],
  });
  open();
  await vi.advanceTimersByTimeAsync(0);
  expect([shown(), visit.state.now.view?.latitude]).toEqual([[28.5, 'Neem Grove'], 28.5]);
  pan(28.4);
  await vi.advanceTimersByTimeAsync(1000);
  expect([shown(), visit.state.now.view?.latitude]).toEqual([[28.4, 'Neem Grove'], 28.5]);
  pick(visit, { latitude: 28.3, longitude: 77 });
  await vi.advanceTimersByTimeAsync(0);
  expect(shown()).toEqual([28.5, 'Neem Grove']);

  const looks = vi.mocked(fetchSocietyAndPolygon).mock.calls.length;
  pan(28.5);
  await vi.advanceTimersByTimeAsync(1000);
  expect([isReady(visit.state.now), vi.mocked(fetchSocietyAndPolygon).mock.calls.length]).toEqual([
    true,
    looks,
  ]);
});

test('societies that take too long are left out', async () => {
  vi.mocked(fetchSocietyAndPolygon).mockReturnValue(new Promise(() => {}));
  open();
  await vi.advanceTimersByTimeAsync(1000);
  expect(shown()).toEqual([28, 'Park Street']);
});

test('the phone moves the map only as long as nothing is chosen', async () => {
  const fix = { latitude: 28.7, longitude: 77, accuracy: 5 };
  vi.mocked(readPosition).mockImplementation(() => after(100, fix));
  open({});
  const other = visit;
  open({});
  pan(28.2);
  await vi.advanceTimersByTimeAsync(1000);
  expect([other.state.now.place?.latitude, visit.state.now.place?.latitude]).toEqual([28.7, 28.2]);
});

test('a rough position that was brought along gets better on a tap, until a hand has the map', async () => {
  vi.mocked(watchPosition).mockImplementation((tell) => {
    for (const [ms, latitude, accuracy] of [
      [50, 28.9, 900],
      [100, 28.1, 300],
      [5000, 28.2, 10],
    ]) {
      setTimeout(tell, ms, { latitude, longitude: 77, accuracy });
    }
    return () => {};
  });
  open({ mapProps: { lat: 28, lon: 77, accuracy: 800 }, fromSearch: true });
  await vi.advanceTimersByTimeAsync(0);
  void goToPhone(visit);
  expect(shown()).toEqual([28, undefined]);
  await vi.advanceTimersByTimeAsync(50);
  expect(shown()).toEqual([28, 'Park Street']);
  await vi.advanceTimersByTimeAsync(50);
  expect(shown()).toEqual([28.1, 'Park Street']);
  pan(28.5);
  await vi.advanceTimersByTimeAsync(5000);
  expect(shown()).toEqual([28.5, 'Park Street']);
});

const before = { latitude: 1, longitude: 1, area: 'Before' };
const unserved = { is_servicable: false, agent_id: 0, new_agent_id: 0, order_id: 0, header: 'Not yet' };
const served = { is_servicable: true, agent_id: 7, preference_visibility_flag: true };
const place = { mapProps: { lat: 28, lon: 77 }, fromSearch: true };
const update = { ...place, mapProps: { ...place.mapProps, isFromUpdateProfile: true } };

test.each<[string, MapScreenParams, object, 'Yes' | 'No' | '', object, string, boolean]>([
  ['served', place, served, '', {}, 'Home', true],
  ['served, from the Cart', { ...place, fromCart: true, fromSubs: true }, served, '', {}, 'Cart', true],
  ['served, while the address is updated', update, served, '', {}, 'UpdateAddress', false],
  ['not served, and not wanted', place, unserved, 'No', {}, '', false],
  ['not served, and wanted', place, unserved, 'Yes', { success: false, agent_id: 0 }, 'Home', true],
  ['not served, from the Cart', { ...place, fromCart: true }, unserved, 'Yes', {}, 'Home', true],
  ['not served, with an order', place, { ...unserved, order_id: 5 }, 'Yes', {}, 'UpdateAddress', false],
  [
    'served soon by others',
    place,
    { ...unserved, agent_id: 1, new_agent_id: 2 },
    '',
    {},
    'UpdateAddress',
    false,
  ],
  ['refused by the service', place, served, '', { success: false }, '', false],
])('a point %s', async (_, params, check, word, answer, next, isKept) => {
  vi.mocked(getAgentForLocation).mockResolvedValue({ success: true, data: check });
  vi.mocked(saveUserLocation).mockResolvedValue({ success: true, agent_id: 7, ...answer });
  vi.mocked(showDialog).mockImplementation(({ buttons }) =>
    buttons?.find(({ text }) => text === word)?.onPress?.(),
  );
  store.dispatch(ActionCreators.setUserLocation(before));
  open(params);
  await vi.advanceTimersByTimeAsync(0);
  void confirm(visit);
  void confirm(visit);
  await vi.advanceTimersByTimeAsync(0);

  expect(getAgentForLocation).toHaveBeenCalledTimes(1);
  expect(vi.mocked(navigate).mock.lastCall?.[0] ?? '').toBe(next);
  const location = selectUserLocation(store.getState());
  expect(location).toMatchObject(isKept ? { latitude: 28, area: 'Wazirabad' } : before);
  expect(visit.state.now.isConfirming).toBe(false);
  expect(store.getState().appReducer.isPrefrenceVisible).toBe(isKept && check === served);
  const { locality } = vi.mocked(getAgentForLocation).mock.lastCall![0];
  expect(locality).toBe(params === update ? 'Wazirabad' : undefined);
});

test('who leaves the map while the point is checked keeps the old address', async () => {
  vi.mocked(getAgentForLocation).mockResolvedValue({ success: true, data: served });
  open(place);
  await vi.advanceTimersByTimeAsync(0);
  const confirmed = confirm(visit);
  visit.isOver = true;
  await confirmed;
  expect(saveUserLocation).not.toHaveBeenCalled();
});

test('a guest keeps the place on the phone, and nothing leads back to the map', async () => {
  store = await newStore();
  open(place, 'NewLogin');
  await vi.advanceTimersByTimeAsync(0);
  void confirm(visit);
  expect(getAgentForLocation).not.toHaveBeenCalled();
  expect(selectUserLocation(store.getState())).toMatchObject({ latitude: 28, lane: 'Park Street' });
  expect(openHome).toHaveBeenCalled();
});
