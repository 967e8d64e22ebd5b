// The point under the pin together with what is known of it. Each look at a point makes a whole new record, so no point
// is ever saved with the society or the address of another.
import type { Coordinates, Degrees, UserLocation } from '@/core/records/address';

export interface Place extends Coordinates {
  /** It stands for the address. */
  society?: PlaceSociety;
  address?: PlaceAddress;
}

interface PlaceSociety {
  id: string | null;
  name: string;
  description: string;
}

export interface PlaceAddress {
  lane: string;
  area: string;
  city: string;
  state: string;
  pincode: string;
  /** All of it on one line. */
  line: string;
  placeId: string;
}

/** The form in which the store keeps it and screens hand it on. */
export function userLocationOf({ latitude, longitude, society, address }: Place, accuracy = 0): UserLocation {
  if (society) {
    const { id, name, description } = society;
    return { latitude, longitude, description, societyName: name, societyObjId: id };
  }
  const { line, ...parts } = address ?? {};
  return { latitude, longitude, ...parts, googleAdd: line, accuracy };
}

interface Position {
  lat?: Degrees;
  lon?: Degrees;
  latitude?: Degrees;
  longitude?: Degrees;
}

/** The point that a record names, in numbers. India begins at ten degrees: less means that there is none. */
export function pointIn(record: Position = {}): Coordinates | undefined {
  const latitude = Number(record.lat) || Number(record.latitude);
  const longitude = Number(record.lon) || Number(record.longitude);
  return latitude > 10 && longitude > 10 ? { latitude, longitude } : undefined;
}
