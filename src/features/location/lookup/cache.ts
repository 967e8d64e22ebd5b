// The service remembers the addresses that phones have found out, so that most points cost no question to a map vendor.
import { fetchGeohashLocation, setGeohashLocation } from '@/core/api/location';
import { readSalt, STALE_TIME } from '@/core/api/signature';
import { settings } from '@/core/config/settings';
import type { Coordinates, GeohashSaveBody } from '@/core/records/address';
import { sha256 } from '@/platform/digest';
import type { PlaceAddress } from './place';

/**
 * Counted beyond the first send, so one address is sent four times at most.
 */
const RESENDS = 3;

export async function rememberedAddress(
  point: Coordinates,
  isMmi: boolean,
  accessToken?: string,
): Promise<PlaceAddress | undefined> {
  const { latitude, longitude } = point;
  const { success, results } = await fetchGeohashLocation(accessToken, latitude, longitude, Number(isMmi));
  // Only the first result counts; a failure and an empty list are both a miss.
  const found = success && results?.[0];
  if (!found) return undefined;
  // Fields left out become empty strings, so callers can join and compare them without checks.
  const { lane = '', locality = '', city = '', state = '', pincode = '' } = found;
  const { google_address: line = '', google_place_id: placeId = '' } = found;
  return { lane, area: locality, city, state, pincode, line, placeId };
}

/** Nobody waits for it. Says whether it was taken. */
export async function rememberAddress(address: GeohashSaveBody['address_info']): Promise<boolean> {
  const { latitude, longitude } = address;
  // The phone's clock serves the first send only.
  let timestamp = Date.now();
  for (let resends = 0; resends <= RESENDS; resends++) {
    const signed = {
      address_info: address,
      latitude,
      longitude,
      timestamp,
      hash_salt: await signatureOf(timestamp),
    };
    const { success, error } = await setGeohashLocation(signed);
    if (success) return true;
    // Only a stale time that comes with a better one is worth another send; any other refusal is
    // final.
    if (error?.code !== STALE_TIME || !error.timestamp) return false;
    // The next round signs anew, since the signature covers the timestamp: 1001 gives the digest
    // of `1001_` and the salt.
    timestamp = error.timestamp;
  }
  return false;
}

/**
 * Null when there is no salt; the address is then sent without a signature.
 */
async function signatureOf(timestamp: number): Promise<string | null> {
  const salt = readSalt('geohash_salt_key', settings.geohashSalt);
  return salt ? sha256(`${timestamp}_${salt}`) : null;
}
