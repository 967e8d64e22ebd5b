/*
 * Checks the distance formula against known lengths, then `isPhoneFar` with a mocked position and
 * a mocked remote setting. The store is filled by dispatching, so the delivery point is found from
 * real state.
 */
import { expect, test, vi } from 'vitest';
import { readRemoteValue } from '@/core/config/remoteConfig';
import { readPosition } from '@/platform/position';
import { ActionCreators } from '@/store';
import { newStore } from '@/testing/app';
import { isPhoneFar, metresBetween } from './phoneDistance';

vi.mock('@/platform/position');
vi.mock('@/core/config/remoteConfig');

const home = { latitude: 28.42, longitude: 77.1 };
/** 5 km north, to some metres. */
const north = { latitude: 28.465, longitude: 77.1 };

test('metres are counted along the earth', () => {
  expect(metresBetween(home, { latitude: 28.43, longitude: 77.1 })).toBeCloseTo(1111.95, 1);
  // A hundredth of a degree is about 1112 metres northwards, but eastwards it shrinks by the
  // cosine of the latitude: 1112 × 0.8795 ≈ 978.
  expect(metresBetween(home, { latitude: 28.42, longitude: 77.11 })).toBeCloseTo(977.9, 0);
});

// The 0.045 degrees between the points make about 5004 metres, just over the limit of 5000. A
// setting of 0 falls back to 5000.
test.each([
  ['at the partner', north, 5000, false],
  ['at home, the partner being 5004 metres away', home, 5000, true],
  ['the same, where more is allowed', home, 6000, false],
  ['with a damaged setting', home, 0, true],
  ['nobody knows where', 'refused' as const, 5000, false],
])('%s', async (_, fix, distance, isFar) => {
  const store = await newStore();
  // The partner's longitude is missing: the address has it.
  const partner_info = { latitude: north.latitude };
  store.dispatch(ActionCreators.saveUserLocResponse({ success: true, partner_info }));
  store.dispatch({ type: 'FETCH_ADDRESS_DETAIL_SUCCESS', result: { success: true, address: home } });
  vi.mocked(readPosition).mockResolvedValue(typeof fix === 'string' ? fix : { ...fix, accuracy: 20 });
  vi.mocked(readRemoteValue).mockReturnValue({ distance });
  expect(await isPhoneFar(store)).toBe(isFar);
});
