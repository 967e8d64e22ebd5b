/*
 * Asks for the same point twice with a service that remembers nothing, once as the map and once as
 * the search, and compares how often Google is asked and what is reported and saved.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { fireBaseEvent } from '@/core/analytics/services';
import { fetchGeohashLocation, setGeohashLocation } from '@/core/api/location';
import { newStore } from '@/testing/app';
import { createAddressFinder } from './findAddress';
import { googleAddressAt } from './google';
import { providerOf } from './providers';

vi.mock('@/core/analytics/services');
vi.mock('./google');

const point = { latitude: 28, longitude: 77 };
const found = { lane: 'Park Street', area: '', city: '', state: '', pincode: '', line: '', placeId: '' };

beforeEach(() => {
  // A reset drops the behaviour of the mocks too, so it has to come before the answers set below.
  vi.resetAllMocks();
  // The fake clock moves on with real time, so awaited work that hangs on a timer does not stall.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  vi.mocked(fetchGeohashLocation).mockResolvedValue({ success: false });
  vi.mocked(setGeohashLocation).mockResolvedValue({ success: true });
  vi.mocked(googleAddressAt).mockResolvedValue(found);
});

// The search has used up its one question by the second call. Its save carries no `is_mmi`, hence
// undefined.
test.each([
  ['map', 2, ['geoHash_get', 'geoHash_post', 'geoHash_get', 'geoHash_post'], false],
  ['search', 1, [], undefined],
] as const)(
  'the %s asks Google as often as it may, and tells its own',
  async (asker, most, events, isMmi) => {
    const store = await newStore();
    const findAddress = createAddressFinder(store, providerOf(store.getState()), asker);
    expect(await findAddress(point)).toEqual(found);
    await findAddress(point);
    // The finder does not wait for its saves, so they get time to finish before the counting.
    await vi.runAllTimersAsync();
    expect(googleAddressAt).toHaveBeenCalledTimes(most);
    expect(vi.mocked(fireBaseEvent).mock.calls.map(([{ event }]) => event)).toEqual(events);
    expect(vi.mocked(setGeohashLocation).mock.lastCall?.[0].address_info.is_mmi).toBe(isMmi);
  },
);
