// What may be meant by some typed letters, and where it lies. Both providers' lists look the same from here on.
import { fireBaseEvent, LATER_MS } from '@/core/analytics/AnalyticsEvent';
import type { Coordinates } from '@/core/records/address';
import type { Provider } from '../providers';
import { googlePlace, googlePredictions } from './google';
import { mapmyIndiaPlace, mapmyIndiaSuggestions } from './mapmyIndia';

export interface Suggestion {
  /** The provider's own name for the place. */
  id: string;
  title?: string;
  text?: string;
}

/** Nothing when the list that shows shall stay. */
export async function suggest(
  { isMmi }: Provider,
  text: string,
  near?: Coordinates,
): Promise<Suggestion[] | undefined> {
  if (!isMmi) {
    const predictions = await googlePredictions(text);
    return predictions?.flatMap(({ place_id, structured_formatting: texts }) =>
      texts ? [{ id: place_id, title: texts.main_text, text: texts.secondary_text }] : [],
    );
  }
  const found = await mapmyIndiaSuggestions(text, near);
  if (!found?.length) {
    setTimeout(fireBaseEvent, LATER_MS, { event: 'mmi_autoSuggest_err', data: { error: 'no data' } });
    return undefined;
  }
  return found.map(({ mapplsPin, placeName, placeAddress }) => ({
    id: mapplsPin,
    title: placeName,
    text: placeAddress,
  }));
}

export function pointOf({ isMmi }: Provider, id: string): Promise<Coordinates | undefined> {
  return isMmi ? mapmyIndiaPlace(id) : googlePlace(id);
}
