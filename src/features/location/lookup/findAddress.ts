// The address of a point: remembered by the service, else asked of the maps, whose answer the service then remembers.
import { reportToFirebase } from '@/core/analytics/AnalyticsEvent';
import { IS_TEST_MODE_ON } from '@/core/config/AppUrls';
import type { Coordinates } from '@/core/records/address';
import { ActionCreators, type Store, selectAccessToken, selectRemoteConstants } from '@/store';
import { rememberAddress, rememberedAddress } from './cache';
import { googleAddressAt } from './google';
import { mapmyIndiaAt } from './mapmyIndia';
import type { PlaceAddress } from './place';
import type { Provider } from './providers';

export type AddressFinder = ReturnType<typeof createAddressFinder>;

/** Google takes money for each question: a visit asks it no more often than this. */
const MOST_QUESTIONS = { map: 101, search: 1 };

/** How well the service remembers is told of the map alone, which asks wherever it comes to rest. */
export function createAddressFinder(
  { dispatch, getState }: Store,
  provider: Provider,
  asker: keyof typeof MOST_QUESTIONS,
) {
  const { isMmi } = provider;
  // Read once, when the finder is made; a later change of the remote config does not reach it.
  const { reads, saves } = provider.cache(selectRemoteConstants(getState()).geohashConfig);
  const isMap = asker === 'map';
  const reportMemory = (event: string) => isMap && reportToFirebase(event);
  // Counted per finder, so one finder has to be kept for a whole visit. Answers from memory and
  // from MapmyIndia do not count.
  let questions = 0;

  // Callers do not wait for it, so a slow save does not hold up the address.
  async function save(point: Coordinates, address: PlaceAddress, extra: { is_mmi?: boolean }): Promise<void> {
    if (!saves) return;
    const { latitude, longitude } = point;
    const { line, placeId, ...parts } = address;
    reportMemory('geoHash_post');
    const info = { latitude, longitude, ...parts, google_address: line, google_place_id: placeId };
    // Spreading `false` adds nothing, so the search saves without the mark.
    const isTaken = await rememberAddress({ ...info, ...(isMap && extra) });
    if (isTaken && isMmi) reportMemory('geoHash_post_success');
  }

  async function askMapmyIndia(point: Coordinates): Promise<PlaceAddress | undefined> {
    const found = await mapmyIndiaAt(point);
    if (!found) {
      // Reported for the search as well, unlike the events about the memory.
      reportToFirebase('mmi_reverseGeocode_err', { error: 'no data' });
      return undefined;
    }
    const { subLocality = '', locality = '', city = '', state = '', pincode = '' } = found;
    const address = { lane: subLocality, area: locality, city, state, pincode, placeId: '' };
    const line = found.formatted_address ?? '';
    // Others learn only what is certain.
    void save(point, { ...address, line }, { is_mmi: true });
    // The customer gets the wider names where the exact ones are missing. With no `subLocality`
    // and a `subDistrict` of "Sohna", the lane shown is "Sohna" while the one saved above is
    // empty.
    return {
      ...address,
      line,
      lane: subLocality || found.subDistrict || '',
      area: locality || found.village || '',
      city: city || found.district || '',
    };
  }

  async function askGoogle(point: Coordinates): Promise<PlaceAddress | undefined> {
    // For the search, the first call asks and the second gets undefined.
    if (questions === MOST_QUESTIONS[asker]) return undefined;
    // Counted before the wait, so calls that overlap cannot pass the limit together, and a
    // question without an answer counts too.
    questions += 1;
    const address = await googleAddressAt(point);
    // When Google steps in for MapmyIndia, the address is saved without a mark.
    if (address) void save(point, address, isMmi ? {} : { is_mmi: false });
    return address;
  }

  // Memory comes first and ends the search on a hit, so a known address is neither asked for nor
  // saved again.
  return async (point: Coordinates): Promise<PlaceAddress | undefined> => {
    if (reads) {
      reportMemory('geoHash_get');
      const known = await rememberedAddress(point, isMmi, selectAccessToken(getState()));
      if (known) {
        reportMemory('geoHash_get_success');
        if (isMap && IS_TEST_MODE_ON) {
          dispatch(ActionCreators.showSnackBar({ message: 'location served from Geohash', error: false }));
        }
        return known;
      }
    }
    // MapmyIndia is asked only if it is the provider. Any answer of its own is an object and so
    // ends the search, even with empty parts; Google follows when there is none.
    return (isMmi && (await askMapmyIndia(point))) || askGoogle(point);
  };
}
