/*
 * Walks through the ways a customer can answer the correction popup. Each row gives the service's
 * data and the taps to make; one shared body draws the popup, makes the taps and then compares
 * what the service was told, where the app went and which event came last. The mocks are shared
 * between rows, so their calls are cleared before each one.
 */
import '@/testing/api';
import { act } from 'react';
import { beforeEach, expect, test, vi } from 'vitest';
import { CleverTapEvent } from '@/core/analytics/services';
import { societyCorrectionPost } from '@/core/api/location';
import { navigate } from '@/core/navigation';
import type { SocietyCorrection } from '@/core/records/address';
import { drawInApp, newStore } from '@/testing/app';
import { tap } from '@/testing/draw';
import { SocietyCorrectionPopup } from './SocietyCorrectionPopup';

vi.mock('@/core/analytics/services');
// With `spy` the real functions still run and their calls are recorded as well.
vi.mock('@/core/navigation', { spy: true });

// Forgets the calls but keeps the behaviour of the mocks; otherwise the pairs of one row would be
// counted in the next.
beforeEach(() => {
  vi.clearAllMocks();
});

/**
 * The longitude is the same for all, so the latitude tells which society reached the map.
 */
const society = (name: string, latitude: number, is_default = false) => ({
  name,
  is_default,
  location: { coordinates: [{ latitude, longitude: 77 }] },
});
/**
 * The default society stands second, so a proposal picked by position would fail. The buttons of
 * the second question are swapped, so their ids have to decide.
 */
const data: SocietyCorrection = {
  apartment_check_popup_data: { title_text: 'In a society?' },
  apartment_check_popup_yes: {
    title: 'Which one?',
    nearby_society_list: [society('Neem Grove', 28.1), society('Bakul Park', 28.2, true)],
  },
  is_in_society: true,
  location_mismatch_popup_data: {
    title_text: 'In the wrong place?',
    // The other way round.
    btn_list: [
      { btn_id: 2, text: 'It is right' },
      { btn_id: 1, text: 'It is wrong' },
    ],
  },
};
const noList = { ...data, apartment_check_popup_yes: {} };
/**
 * No flag and no coordinates: nothing is chosen at the start, and Submit is tapped like that.
 */
const noDefault = {
  ...data,
  apartment_check_popup_yes: { nearby_society_list: [{ name: 'Neem Grove' }] },
};

const wrongPlace = { fromAddressCorrectionPopup: true, addressMissedMatch: true };
const inSociety = { fromSelectApartmentPopup: true, apartmentFlow: true };

// Each pair is the screen and the action told to the service. In "the wrong place", "No" gives [1,
// 2] and "It is wrong" gives [2, 1]. Undefined map props mean that the map must not open.
test.each<
  [string, SocietyCorrection, string[], pairs: number[][], mapProps: object | undefined, event: string]
>([
  [
    'no society',
    { ...data, is_in_society: false },
    ['No'],
    [[1, 2]],
    undefined,
    'Apartment_popup_no_clicked',
  ],
  [
    'all is right',
    data,
    ['No', 'It is right'],
    [
      [1, 2],
      [2, 2],
    ],
    undefined,
    'Address_mismatch_popup_no_clicked',
  ],
  [
    'the wrong place',
    data,
    ['No', 'It is wrong'],
    [
      [1, 2],
      [2, 1],
    ],
    wrongPlace,
    'Address_mismatch_popup_Yes_clicked',
  ],
  [
    'no societies near',
    noList,
    ['Yes'],
    [
      [1, 1],
      [2, 1],
    ],
    wrongPlace,
    'Address_mismatch_popup_Yes_clicked',
  ],
  [
    'the proposed society',
    data,
    ['Yes', 'Submit'],
    [
      [1, 1],
      [3, 1],
    ],
    { latitude: 28.2, ...inSociety },
    'Apartment listing viewed',
  ],
  [
    'another society',
    data,
    ['Yes', 'Neem Grove', 'Submit'],
    [
      [1, 1],
      [3, 1],
    ],
    { latitude: 28.1, ...inSociety },
    'Apartment_reco_changed',
  ],
  [
    'none of them',
    noDefault,
    ['Yes', 'Submit'],
    [
      [1, 1],
      [3, 1],
    ],
    { fromAddressCorrectionPopup: true, apartmentFlow: true },
    'None_apartment_selected',
  ],
  [
    'no answer',
    data,
    ['Yes', 'Close'],
    [
      [1, 1],
      [3, 3],
    ],
    undefined,
    'Apartment_listing_closed',
  ],
])('%s', async (_, question, taps, pairs, mapProps, event) => {
  const close = vi.fn();
  // Only `setTimeout` is faked; other timers and the clock stay real.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const store = await newStore({ access_token: 't' });
  await drawInApp(<SocietyCorrectionPopup data={question} closeSocietyPopup={close} />, store);
  for (const name of taps) await tap(name);
  // Pending timeouts run inside `act`, so the state they set is drawn before the checks.
  act(() => void vi.runAllTimers());
  vi.useRealTimers();
  const told = vi.mocked(societyCorrectionPost).mock.calls.map(([{ body }]) => [body.screen, body.action]);
  expect(told).toEqual(pairs);
  expect(close).toHaveBeenCalledOnce();
  // Arrays must match in length here, so the empty one proves that there was no navigation. The
  // props are matched in part, which is why the rows leave some out.
  expect(vi.mocked(navigate).mock.calls).toMatchObject(
    mapProps ? [['GoogleMapComponent', { mapProps }]] : [],
  );
  // Looks at the last event alone. For the proposed society that is the view of the listing, which
  // shows that no change was reported after it.
  expect(vi.mocked(CleverTapEvent).mock.lastCall?.[0]).toBe(event);
});
