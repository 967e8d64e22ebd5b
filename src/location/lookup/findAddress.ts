// The address of a point: remembered by the service, else asked of the maps, whose answer the service then remembers.
import { fireBaseEvent, LATER_MS } from '@/core/analytics/AnalyticsEvent';
import type { Coordinates } from '@/core/records/address';
import { type Store, selectAccessToken, selectRemoteConstants } from '@/store';
import type { PlaceAddress } from '../place';
import type { Provider } from '../providers';
import { rememberAddress, rememberedAddress } from './cache';
import { googleAddressAt } from './google';
import { mapmyIndiaAt } from './mapmyIndia';

export type AddressFinder = ReturnType<typeof createAddressFinder>;

/**
 * Goes out by a timer, so that no lookup waits for its own analytics.
 */
const report = (event: string, data?: Record<string, unknown>) =>
  void setTimeout(fireBaseEvent, LATER_MS, { event, data });

/** Google takes money for each question: a visit asks it no more often than `mostQuestions`. */
export function createAddressFinder({ getState }: Store, provider: Provider, mostQuestions: number) {
  const { isMmi } = provider;
  // Read once, when the finder is made: a later change of the configuration doesn't reach it.
  // Reading and saving are switched separately.
  const { reads, saves } = provider.cache(selectRemoteConstants(getState()).geohashConfig);
  let questions = 0;

  // Makes one flat record of point and address, with `line` as `google_address` and `placeId` as
  // `google_place_id`, whichever provider found them. Lookups don't wait for it.
  async function save(point: Coordinates, address: PlaceAddress, extra: { is_mmi?: boolean }): Promise<void> {
    if (!saves) return;
    const { latitude, longitude } = point;
    const { line, placeId, ...parts } = address;
    report('geoHash_post');
    const info = { latitude, longitude, ...parts, google_address: line, google_place_id: placeId, ...extra };
    if ((await rememberAddress(info)) && isMmi) report('geoHash_post_success');
  }

  async function askMapmyIndia(point: Coordinates): Promise<PlaceAddress | undefined> {
    const found = await mapmyIndiaAt(point);
    if (!found) {
      report('mmi_reverseGeocode_err');
      return undefined;
    }
    // Parts left out become '', so that the fallbacks below apply. An answer with a village but no
    // locality is saved with an empty `area`, yet returned with the village as its `area`.
    const { subLocality = '', locality = '', city = '', state = '', pincode = '' } = found;
    const address = { lane: subLocality, area: locality, city, state, pincode, placeId: '' };
    const line = found.formatted_address ?? '';
    // Others learn only what is certain.
    void save(point, { ...address, line }, { is_mmi: true });
    return {
      ...address,
      line,
      lane: subLocality || found.subDistrict || '',
      area: locality || found.village || '',
      city: city || found.district || '',
    };
  }

  async function askGoogle(point: Coordinates): Promise<PlaceAddress | undefined> {
    // Counted before the answer comes, so lookups at the same time share the limit and a failed
    // question counts too. With `mostQuestions` at 2, the third call gives undefined without
    // asking.
    if (questions === mostQuestions) return undefined;
    questions += 1;
    const address = await googleAddressAt(point);
    // Marked `is_mmi: false` when Google is the chosen provider; when it only steps in after
    // MapmyIndia, the field is left out.
    if (address) void save(point, address, isMmi ? {} : { is_mmi: false });
    return address;
  }

  // The first source with an address ends the search: the cache if it is read, then MapmyIndia if
  // chosen, then Google. Undefined means that none had one or that the limit was reached.
  return async (point: Coordinates): Promise<PlaceAddress | undefined> => {
    if (reads) {
      report('geoHash_get');
      const known = await rememberedAddress(point, isMmi, selectAccessToken(getState()));
      if (known) {
        report('geoHash_get_success');
        return known;
      }
    }
    return (isMmi && (await askMapmyIndia(point))) || askGoogle(point);
  };
}
