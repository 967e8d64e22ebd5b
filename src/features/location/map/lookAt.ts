// What lies at the point under the pin: the society that holds it, else its address. An answer counts only while its
// point is the present one, and takes the place of all that was known before.
import { fetchSocietyAndPolygon } from '@/core/api/location';
import { readRemoteValue } from '@/core/config/remoteConfig';
import type { Coordinates, NearbyPlace } from '@/core/records/address';
import { selectAccessToken } from '@/store';
import { type Place, pointIn } from '../lookup/place';
import type { MapVisit } from './MapVisit';

/**
 * How the map came to a point. A picked one stands for the society around it, whose own point takes its place; after a
 * pan another one may follow, so that looking waits a little.
 */
type Way = 'picked' | 'here' | 'panned';

const PAN_MS = 1000;

export async function lookAt(visit: MapVisit, { latitude, longitude }: Coordinates, way: Way): Promise<void> {
  const { state } = visit;
  const place: Place = { latitude, longitude };
  const isOld = () => visit.isOver || state.now.place !== place;
  state.set({ place, isMoving: false });

  if (way === 'panned') await new Promise((done) => setTimeout(done, PAN_MS));
  if (isOld()) return;
  const answer = await societiesNear(visit, place);
  // After a refusal the next move asks again.
  if (isOld() || answer?.success === false) return;

  const nearby = answer?.nearby_places;
  if (nearby) showSocieties(visit, nearby);
  const around = nearby?.find(({ point_in_society }) => point_in_society === true);
  if (around?.description) return settleIn(visit, place, around, way === 'picked');

  const address = await visit.findAddress(place);
  if (address && !isOld()) state.set({ place: { ...place, address } });
}

/** Nothing when the answer is lost, or takes too long: the address does without it. */
function societiesNear({ store, provider }: MapVisit, { latitude, longitude }: Place) {
  const { society_api: limit } = readRemoteValue<{ society_api?: number }>('api_call_timeout', {});
  const accessToken = selectAccessToken(store.getState());
  return Promise.race([
    fetchSocietyAndPolygon(accessToken, latitude, longitude, Number(provider.isMmi)),
    new Promise<undefined>((done) => setTimeout(done, limit || provider.societyLimit)),
  ]);
}

function showSocieties({ state, provider }: MapVisit, nearby: NearbyPlace[]): void {
  const societies = nearby.flatMap((society) => {
    const point = pointIn(society.location?.coordinates?.[0]);
    const isUnderPin = society.point_in_society === true;
    return point ? [{ name: society.name, point, outline: provider.outline(society), isUnderPin }] : [];
  });
  // The map draws them anew for every other list.
  if (JSON.stringify(societies) !== JSON.stringify(state.now.societies)) state.set({ societies });
}

function settleIn(
  { state, provider, span }: MapVisit,
  place: Place,
  around: NearbyPlace,
  isPicked: boolean,
): void {
  const { _id, name = '', description = '', location, zoom_level } = around;
  const society = { id: _id?.$oid ?? null, name, description };
  const point = pointIn(location?.coordinates?.[0]);
  // A hand that has the map already leads.
  if (isPicked && point && !state.now.isMoving) {
    const view = { ...point, span: provider.societySpan(zoom_level) ?? span };
    state.set({ place: { ...point, society }, view });
  } else {
    state.set({ place: { ...place, society } });
  }
}
