/*
 * Pins down how address records become text and how they turn into one another. One society and
 * one plain address run through the two-line, one-line and card formatters, with flags that hide
 * some parts. The last test goes the other way: a chosen point becomes the body to save, and a
 * saved address goes through `locationOf` and back without losing a field.
 */
import { expect, test } from 'vitest';
import {
  addressBody,
  addressLines,
  getAddressNew,
  getFormattedLocationAddress,
  getFormattedLocationNew,
  getFormattedLocationTitle,
  locationOf,
} from './address';

const tower = { locality: 'Sector 5', lane: ' Tower 2, ', city: 'Gurugram', pincode: '122001' };
const society = { society_name: 'Palm Court', description: 'Gate 2, Golf Road', locality: 'Sector 5' };
/**
 * Only a 1 shows a part, so the city is hidden here. Passing no flags at all shows every part,
 * while an empty record hides them all.
 */
const flags = { lane: 1, city: 0, state: 1, pincode: 1 };

test.each([
  ['every part', tower, undefined, 'Sector 5,\nTower 2, Gurugram, 122001', 'Tower 2, Gurugram, 122001'],
  ['only the parts asked for', tower, flags, 'Sector 5,\nTower 2, 122001', 'Tower 2, 122001'],
  ['a flag that is missing hides', tower, {}, 'Sector 5', ''],
  ['a society', society, flags, 'Palm Court\nGate 2, Golf Road', 'Gate 2, Golf Road'],
  ['a society without a name', { description: 'Gate 2' }, null, 'Gate 2', 'Gate 2'],
  ['the area for a locality', { area: 'Saket', city: 'Delhi' }, null, 'Saket,\nDelhi', 'Delhi'],
  ['but not for an empty one', { locality: '', area: 'Saket', city: 'Delhi' }, null, 'Delhi', 'Delhi'],
  [
    'a lane as a map tells it',
    { lane: 'Gate 2,  Golf Road,  ' },
    null,
    'Gate 2, Golf Road',
    'Gate 2, Golf Road',
  ],
  ['nothing', null, flags, '', ''],
])('%s', (_, location, shown, twoLines, oneLine) => {
  expect(getFormattedLocationNew(location, shown)).toBe(twoLines);
  expect(getFormattedLocationAddress(location, shown)).toBe(oneLine);
});

test.each([
  [{ flat_no: '12', block: 'B' }, '12,\nB', 'B , 12'],
  [{ block: 'B' }, 'B', 'B'],
  [{}, '', ''],
])('the flat and block of %o', (address, flatFirst, blockFirst) => {
  expect(getAddressNew(address)).toBe(flatFirst);
  expect(getAddressNew(address, true)).toBe(blockFirst);
});

/**
 * An old-format record has its place written from `address`, `locality` and the Google fields,
 * each of the first three followed by " ,". Without those three the home line falls back to flat
 * and block, as in the row that has only `google_address`.
 */
const old = { is_old_format: true, flat_no: '12', block: 'B' };

test.each([
  [{ ...society, flat_no: '12', block: 'B' }, 'B , 12', 'Palm Court\nGate 2, Golf Road'],
  [{ ...tower, flat_no: '12' }, '12', 'Sector 5,\nTower 2, 122001'],
  [
    { ...old, address: '12 B', google_locality: 'Saket', google_address: 'Delhi' },
    '12 B , Saket ,',
    '12 B , Saket , Delhi',
  ],
  [{ ...old, google_address: 'Delhi' }, '12,\nB', 'Delhi'],
  [undefined, '', ''],
])('the card of %o', (address, home, place) => {
  expect(addressLines(address, flags)).toEqual([home, place]);
});

test('a title is the nearest name there is', () => {
  // The empty society name is passed over, unlike an empty locality in `getFormattedLocationNew`,
  // which still keeps the area out.
  expect(getFormattedLocationTitle({ societyName: '', area: 'Saket', locality: 'Delhi' })).toBe('Saket');
  expect(getFormattedLocationTitle({ locality: 'Delhi' })).toBe('Delhi');
});

test('what was chosen on a map is saved as it was, also by whoever signs up later', () => {
  const point = { latitude: 12.9, longitude: 77.6 };
  const parts = { lane: 'MG Road', city: 'Pune', state: 'MH', pincode: '411001', accuracy: 20 };
  const society = { description: 'Gate 2', societyName: 'Palm Court', societyObjId: 's1' };
  // A description marks a society, so the lane is dropped from the body.
  expect(addressBody({ ...point, ...society, lane: 'MG Road' })).toEqual({ ...point, ...society });

  const body = {
    ...point,
    ...parts,
    locality: 'Baner',
    google_place_id: 'p',
    google_address: 'MG Road, Baner',
  };
  const chosen = { ...point, ...parts, area: 'Baner', placeId: 'p', googleAdd: 'MG Road, Baner' };
  expect(addressBody(chosen)).toEqual(body);
  // `locationOf` calls the locality `area` and the Google address `googleAddress`; `addressBody`
  // has to map both back.
  expect(addressBody(locationOf({ address: body })!)).toEqual(body);
});
