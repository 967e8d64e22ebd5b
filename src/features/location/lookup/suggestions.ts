// What may be meant by some typed letters, and where it lies. Both providers' lists look the same from here on.
import { reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import type { Coordinates } from '@/core/records/address';
import { googlePlace, googlePredictions } from './google';
import { mapmyIndiaPlace, mapmyIndiaSuggestions } from './mapmyIndia';
import type { Provider } from './providers';

export interface Suggestion {
  /** The provider's own name for the place. */
  id: string;
  title?: string;
  text?: string;
}

export interface Suggestions {
  /** Without them the list that shows stays. */
  found?: Suggestion[];
  /** Nobody has answered. */
  isLost: boolean;
}

export async function suggest({ isMmi }: Provider, text: string, near?: Coordinates): Promise<Suggestions> {
  if (!isMmi) {
    const predictions = await googlePredictions(text);
    const found = predictions?.flatMap(({ place_id, structured_formatting: texts }) =>
      texts ? [{ id: place_id, title: texts.main_text, text: texts.secondary_text }] : [],
    );
    return { found, isLost: !found };
  }
  const found = await mapmyIndiaSuggestions(text, near);
  if (!found?.length) {
    reportToFirebase('mmi_autoSuggest_err', { error: 'no data' });
    return { isLost: !found };
  }
  return {
    found: found.map(({ mapplsPin, placeName, placeAddress }) => ({
      id: mapplsPin,
      title: placeName,
      text: placeAddress,
    })),
    isLost: false,
  };
}

export function pointOf({ isMmi }: Provider, id: string): Promise<Coordinates | undefined> {
  return isMmi ? mapmyIndiaPlace(id) : googlePlace(id);
}
