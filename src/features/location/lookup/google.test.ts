/*
 * Feeds lists of address parts to `readResult` and checks the fields that come out. The parts and
 * their types stand in a set order, because that order decides the result.
 */
import { expect, test } from 'vitest';
import { readResult } from './google';

/**
 * Keeps the types in the order given; sorting them would change what is tested.
 */
const part = (long_name: string, ...types: string[]) => ({ long_name, types });
const state = part('Haryana', 'administrative_area_level_1', 'political');

// In the first row "Wazirabad" is the city for a moment, through `political`, until `locality`
// puts "Gurugram" there. In the second, `locality` fills the area and `political` then fills the
// city with the same name.
test.each([
  [
    'a street in a sector',
    [
      part('12', 'street_number'),
      part('Park Street', 'route'),
      part('Sector 54', 'political', 'sublocality', 'sublocality_level_2'),
      part('Wazirabad', 'political', 'sublocality', 'sublocality_level_1'),
      part('Gurugram', 'locality', 'political'),
      part('Gurgaon Division', 'administrative_area_level_2', 'political'),
      state,
      part('India', 'country', 'political'),
      part('122011', 'postal_code'),
    ],
    {
      lane: 'Park Street,  Sector 54,  ',
      area: 'Wazirabad',
      city: 'Gurugram',
      state: 'Haryana',
      pincode: '122011',
    },
  ],
  [
    'a town',
    [part('Sohna', 'locality', 'political'), state],
    { lane: '', area: 'Sohna', city: 'Sohna', state: 'Haryana', pincode: '' },
  ],
  [
    'a house without a street, with two pincodes',
    [part('Rose Villa', 'premise'), part('1', 'postal_code'), part('2', 'postal_code')],
    { lane: 'Rose Villa,  ', area: 'Rose Villa', city: '', state: '', pincode: '2' },
  ],
  ['nothing', undefined, { lane: '', area: '', city: '', state: '', pincode: '' }],
])('the address of %s', (_, address_components, address) => {
  expect(readResult({ address_components })).toMatchObject(address);
});
