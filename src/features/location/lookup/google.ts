// Google's web services: what lies at a point, and what is meant by some typed letters.
import { googleApiKey } from '@/core/config/LaterUrls';
import { settings } from '@/core/config/settings';
import type { Coordinates } from '@/core/records/address';
import { askMap } from './askMap';
import type { PlaceAddress } from './place';

interface GoogleResult {
  address_components?: { long_name: string; types: string[] }[];
  formatted_address?: string;
  place_id?: string;
  geometry?: { location?: { lat?: number; lng?: number } };
}

interface Prediction {
  place_id: string;
  structured_formatting?: { main_text?: string; secondary_text?: string };
}

/**
 * The paths are joined on directly, so the base address has to end with a slash.
 */
const GEOCODE = `${settings.googleMaps}maps/api/geocode/json`;
const AUTOCOMPLETE = `${settings.googleMaps}maps/api/place/autocomplete/json`;

export async function googleAddressAt({
  latitude,
  longitude,
}: Coordinates): Promise<PlaceAddress | undefined> {
  const result = await geocode({ latlng: `${latitude},${longitude}` });
  return result && readResult(result);
}

/** Where a prediction lies. */
export async function googlePlace(place_id: string): Promise<Coordinates | undefined> {
  // No answer, no result and no geometry all end in the empty object, and so in undefined.
  const { lat, lng } = (await geocode({ place_id }))?.geometry?.location ?? {};
  // Both numbers are needed, and a 0 counts as missing.
  return lat && lng ? { latitude: lat, longitude: lng } : undefined;
}

/**
 * Serves points and place ids alike, as the query alone differs. The key is spread in last, so a
 * query cannot replace it, and only the first result is used.
 */
async function geocode(query: object): Promise<GoogleResult | undefined> {
  const answer = await askMap<{ results?: GoogleResult[] }>(GEOCODE, { ...query, key: googleApiKey });
  return answer?.results?.[0];
}

/** Nothing when there is no answer. */
export async function googlePredictions(input: string): Promise<Prediction[] | undefined> {
  // `components` keeps the predictions to India.
  const answer = await askMap<{ predictions?: Prediction[] }>(AUTOCOMPLETE, {
    input,
    key: googleApiKey,
    components: 'country:in',
    fields: 'address_component,formatted_address,place_id,name',
  });
  // An answer without predictions gives an empty list, so callers can tell "nothing found" from
  // "no answer".
  return answer && (answer.predictions ?? []);
}

/**
 * The name is added once for each of these types that a part has, so a part with two of them
 * stands in the lane twice.
 */
const IN_LANE = [
  'premise',
  'subpremise',
  'route',
  'establishment',
  'neighborhood',
  'sublocality_level_2',
  'sublocality_level_3',
];

/**
 * Google gives most parts several types, and the order of parts and types decides which field one ends up in. The
 * service knows lanes with a comma and two spaces after each part.
 */
export function readResult(result: GoogleResult): PlaceAddress {
  const address = { lane: '', area: '', city: '', state: '', pincode: '' };
  for (const { long_name: name, types } of result.address_components ?? []) {
    // One part can fill several fields: a `premise` goes into the lane and, if there is no area
    // yet, becomes the area too.
    for (const type of types) {
      if (IN_LANE.includes(type)) address.lane += `${name},  `;
      // A later postal code replaces an earlier one.
      if (type === 'postal_code') address.pincode = name;
      // Has to see the address as filled so far, since the same type goes to another field once
      // the first is taken.
      const field = fieldFor(type, address);
      if (field) address[field] = name;
    }
  }
  return { ...address, line: result.formatted_address ?? '', placeId: result.place_id ?? '' };
}

/**
 * Gives the field that a type fills, or undefined to leave the address alone, as for `route` or
 * `country`. Lane and pincode are set by the caller.
 */
function fieldFor(type: string, { area, city, state }: { area: string; city: string; state: string }) {
  switch (type) {
    // Replaces whatever area is there, while the two cases below fill only an empty one.
    case 'sublocality':
      return 'area';
    case 'sublocality_level_1':
    case 'premise':
    case 'subpremise':
      return area ? undefined : 'area';
    // The first one becomes the area if that is still empty; otherwise it takes the city, even
    // from an earlier name.
    case 'locality':
      return area ? 'city' : 'area';
    // Fills the area, then the city, then nothing, so it does not replace a name that is already
    // there.
    case 'political':
      return area ? (city ? undefined : 'city') : 'area';
    // The first state stays.
    case 'administrative_area_level_1':
      return state ? undefined : 'state';
  }
}
