// The second map provider's web services, of which only these answers are read.
import { settings } from '@/core/config/settings';
import type { Coordinates } from '@/core/records/address';
import { askMap } from './askMap';

interface MapmyIndiaResult {
  subLocality?: string;
  subDistrict?: string;
  locality?: string;
  village?: string;
  city?: string;
  district?: string;
  state?: string;
  pincode?: string;
  formatted_address?: string;
}

interface SuggestedLocation {
  /** Its code for the place. */
  mapplsPin: string;
  placeName?: string;
  placeAddress?: string;
}

/**
 * The path is joined to the base setting as it stands, with no slash put in between. The key is
 * spread last, so a query can't replace it.
 */
const ask = <Answer>(path: string, query: object) =>
  askMap<Answer>(settings.mapmyIndia + path, { ...query, key: settings.mapmyIndiaKey });

export async function mapmyIndiaAt({
  latitude,
  longitude,
}: Coordinates): Promise<MapmyIndiaResult | undefined> {
  const answer = await ask<{ results?: MapmyIndiaResult[] }>('reverse', { latitude, longitude });
  // An empty list and a missing answer both end as undefined here.
  return answer?.results?.[0];
}

/** Nothing when there is no answer. */
export async function mapmyIndiaSuggestions(
  query: string,
  near?: Coordinates,
): Promise<SuggestedLocation[] | undefined> {
  // Without a nearby point both stay undefined and go into the query that way.
  const { latitude, longitude } = near ?? {};
  const answer = await ask<{ suggestedLocations?: SuggestedLocation[] }>('autosuggest', {
    query,
    latitude,
    longitude,
    hyperLocal: true,
  });
  // No answer stays undefined, while an answer without a list becomes []. `suggest` needs the
  // difference: it sets `isLost` for the first and not for the second.
  return answer && (answer.suggestedLocations ?? []);
}

export async function mapmyIndiaPlace(mapplsPin: string): Promise<Coordinates | undefined> {
  const { latitude, longitude } = (await ask<Partial<Coordinates>>('place', { mapplsPin })) ?? {};
  // Half a point counts as none, and so does a coordinate of 0.
  return latitude && longitude ? { latitude, longitude } : undefined;
}
