// How far the phone is from where the order goes. A customer far away may have meant another address.
import { readRemoteValue } from '@/core/config/remoteConfig';
import type { Coordinates } from '@/core/records/address';
import { readPosition } from '@/platform/position';
import type { Store } from '@/store';

const EARTH_KM = 6371;
const RADIUS = 5000;

/** Nobody is asked for the permission, and without a position the phone isn't far. */
export async function isPhoneFar(store: Store): Promise<boolean> {
  const fix = await readPosition({ timeout: 10_000, isExact: false });
  if (typeof fix === 'string') return false;
  const { distance } = readRemoteValue('map_radius', { distance: RADIUS });
  return metresBetween(fix, deliveryPoint(store)) > (distance || RADIUS);
}

/** Where the partner is, else the address. */
function deliveryPoint({ getState }: Store): Coordinates {
  const { locationResponse, addressDetail } = getState().appReducer;
  const degrees = (name: keyof Coordinates) =>
    Number(locationResponse?.partner_info?.[name]) || Number(addressDetail?.address?.[name]);
  return { latitude: degrees('latitude'), longitude: degrees('longitude') };
}

/** Along the surface of the earth; not a number when a point isn't known. */
export function metresBetween(from: Coordinates, to: Coordinates): number {
  const radians = (degrees: number) => (degrees * Math.PI) / 180;
  const north = Math.sin(radians(to.latitude - from.latitude) / 2) ** 2;
  const east = Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  const a = north + Math.cos(radians(from.latitude)) * Math.cos(radians(to.latitude)) * east;
  return EARTH_KM * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a)) * 1000;
}
