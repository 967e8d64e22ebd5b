// Texts made of an address, and the ways from one record of it to another. Records come from maps, the server and the
// phone's own storage, so any field may be missing.
import type { AddressDetail, AddressSaveBody, ConsumerAddress, UserLocation } from '@/core/records/address';
import type { AddressFlags } from '@/core/records/config';

type Text = string | null;

/** What the formatters read of a chosen delivery point or a saved address. */
export interface Place {
  societyName?: Text;
  society_name?: Text;
  description?: Text;
  locality?: Text;
  area?: Text;
  lane?: Text;
  city?: Text;
  state?: Text;
  pincode?: Text | number;
  flat_no?: Text;
  block?: Text;
  latitude?: number | string | null;
  longitude?: number | string | null;
}

type Maybe<T> = T | null | undefined;

/** On two lines: the society and its description, or the locality and the rest of the address. */
export function getFormattedLocationNew(location: Maybe<Place>, flags?: Maybe<AddressFlags>): string {
  if (!location) return '';
  if (location.description) {
    const society = location.societyName !== undefined ? location.societyName : location.society_name;
    return joined([society, location.description], '\n');
  }
  // An empty locality is an answer too: the area doesn't stand in for it.
  const first = location.locality !== undefined ? location.locality : location.area;
  return joined([first, laterParts(location, flags)], ',\n');
}

/** On one line, without the locality. */
export function getFormattedLocationAddress(location: Maybe<Place>, flags?: Maybe<AddressFlags>): string {
  if (!location) return '';
  return location.description || laterParts(location, flags);
}

export function getFormattedLocationTitle(location: Maybe<Place>): Maybe<string> {
  return location?.societyName || location?.society_name || location?.area || location?.locality;
}

/** The flat and block line. Societies are read block first, on one line. */
export function getAddressNew(address: Maybe<Place>, blockFirst = false): string {
  if (!address) return '';
  return blockFirst
    ? joined([address.block, address.flat_no], ' , ')
    : joined([address.flat_no, address.block], ',\n');
}

function removeLastComma(text: string): string {
  return text.replace(/,$/, '');
}

/** The saved address as a delivery location. */
export function locationOf({ address, name }: AddressDetail): UserLocation | null {
  if (!address) return null;
  const { latitude, longitude, flat_no, block, description } = address;
  const shared = { latitude, longitude, flat_no, block, name };
  if (description) return { ...shared, description, societyName: address.society_name };
  const { lane, locality, city, state, pincode, accuracy, google_place_id, google_address } = address;
  return {
    ...shared,
    lane,
    city,
    state,
    pincode,
    accuracy,
    area: locality,
    google_locality: locality,
    placeId: google_place_id,
    googleAddress: google_address,
  };
}

/** A chosen delivery point as it is saved. */
export function addressBody(location: UserLocation): AddressSaveBody {
  const { latitude = 0, longitude = 0, description } = location;
  if (description) {
    const { societyName, societyObjId } = location;
    return { latitude, longitude, description, societyName, societyObjId };
  }
  const { placeId, lane, area, city, state, pincode, accuracy } = location;
  return {
    latitude,
    longitude,
    google_place_id: placeId ?? '',
    lane,
    locality: area,
    city,
    state,
    pincode,
    accuracy,
    // As Home, a map or the saved address calls it.
    google_address: location.googleAddress ?? location.googleAdd ?? location.google_address,
  };
}

function laterParts(location: Place, flags: Maybe<AddressFlags>): string {
  // Maps leave more than one space between its parts.
  const lane = removeLastComma(location.lane?.trim().replace(/,\s+/g, ', ') ?? '');
  const parts = { lane, city: location.city, state: location.state, pincode: location.pincode };
  const shown = (['lane', 'city', 'state', 'pincode'] as const).filter((part) => !flags || flags[part] === 1);
  return joined(
    shown.map((part) => parts[part]),
    ', ',
  );
}

function joined(parts: Maybe<string | number>[], separator: string): string {
  return parts.filter(Boolean).join(separator);
}

/**
 * Where the customer lives, as a card shows it: the flat and block, then the place. An order's address is read like the
 * one where the customer lives now, `present`.
 */
export function addressLines(
  address: Maybe<ConsumerAddress>,
  flags?: Maybe<AddressFlags>,
  present = address,
): [home: string, place: string] {
  const home = getAddressNew(address, Boolean(present?.society_name));
  if (!address?.is_old_format) return [home, getFormattedLocationNew(address, flags)];
  return [getOldAddressFormat(address) || home, getOldAddressInFormat(address)];
}

function getOldAddressFormat({ address, locality, google_locality }: ConsumerAddress): string {
  return joined(
    [address, locality, google_locality].map((part) => part && `${part} ,`),
    ' ',
  );
}

function getOldAddressInFormat(address: ConsumerAddress): string {
  return joined([getOldAddressFormat(address), address.google_address], ' ');
}
