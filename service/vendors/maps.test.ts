/*
 * Checks that the map answers agree with each other and with the list of served areas. The tests
 * call mapsPlace directly and follow one answer into the next: a name gives a place id, the id
 * gives a point, and the point gives an address that must lead back to the name. The mapmyindia
 * paths have to tell the same story as the api ones.
 */
import { expect, test } from 'vitest';
import { areas } from '../world/places/places.ts';
import { mapsPlace } from './maps.ts';

/**
 * Covers the replies of all the paths at once. One reply need not hold every field, so a test
 * reads just those that belong to the path it asked.
 */
interface Answer {
  results: {
    formatted_address: string;
    geometry: { location: { lat: number; lng: number } };
    locality: string;
    city: string;
    pincode: string;
  }[];
  suggestedLocations: { mapplsPin: string }[];
  predictions: { place_id: string; structured_formatting: { main_text: string } }[];
}

/**
 * Values become text because a real query holds nothing else. The reply is used without waiting,
 * so mapsPlace has to answer at once and not with a promise.
 */
function ask(path: string, query: Record<string, string | number>): Answer {
  const text = Object.fromEntries(Object.entries(query).map(([key, value]) => [key, String(value)]));
  const request = { method: 'GET', path: `/maps/${path}`, query: text, headers: {}, body: Buffer.from('') };
  return JSON.parse(String(mapsPlace(request).body));
}

test('who takes a locality by its name gets its address', () => {
  for (const name of areas.flatMap(({ localities }) => localities)) {
    const [found] = ask('api/place/autocomplete/json', { input: name }).predictions;
    const { lat, lng } = ask('api/geocode/json', { place_id: found!.place_id }).results[0]!.geometry.location;
    const [there] = ask('api/geocode/json', { latlng: `${lat},${lng}` }).results;
    // The comma and space mark the end of the name: "Lake" does not pass on an address that says
    // "Lake View, ".
    expect(there!.formatted_address).toContain(`${found!.structured_formatting.main_text}, `);
  }
});

test('a place that was found by its name lies where its address says', () => {
  for (const { name, city, pincode } of areas) {
    const { predictions } = ask('api/place/autocomplete/json', { input: `${name} ${city.name}` });
    expect(predictions[0]!.structured_formatting.main_text).toBe(name);
    const found = ask('api/geocode/json', { place_id: predictions[0]!.place_id }).results[0]!;
    const { lat, lng } = found.geometry.location;
    const there = ask('api/geocode/json', { latlng: `${lat},${lng}` }).results[0]!;
    expect(there.formatted_address).toContain(`${name}, ${city.name}`);
    expect(there.formatted_address).toContain(pincode);
    // The suggestion is passed on whole as the next query, so its mapplsPin has to be all that the
    // place path needs.
    const [suggested] = ask('mapmyindia/autosuggest', { query: `${name} ${city.name}` }).suggestedLocations;
    expect(ask('mapmyindia/place', suggested!)).toEqual({ latitude: lat, longitude: lng });
    const same = ask('mapmyindia/reverse', { latitude: lat, longitude: lng }).results[0]!;
    expect([same.locality, same.city, same.pincode]).toEqual([name, city.name, pincode]);
  }
});

test('every point has an address, and nonsense finds nothing', () => {
  // A point far from all the areas still gets an address, while text that is no point gets an
  // empty list and no error.
  const [abroad] = ask('api/geocode/json', { latlng: '52.5,13.4' }).results;
  expect(abroad!.formatted_address).toContain('Countryside');
  expect(ask('api/geocode/json', { latlng: 'here' }).results).toEqual([]);
  expect(ask('api/geocode/json', { place_id: 'gone' }).results).toEqual([]);
  expect(ask('api/place/autocomplete/json', { input: '%%%' }).predictions).toEqual([]);
});
