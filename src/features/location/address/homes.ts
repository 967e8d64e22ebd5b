// The two parts of a home. In a society, forms ask for the tower first and keep it in `flat_no`; the service keeps the
// flat there. Elsewhere both agree.
import type { Place } from '@/core/address';
import type { AddressSaveBody, CompletedAddress } from '@/core/records/address';

export interface Home {
  flat_no: string;
  block: string;
}

export function isSociety(place: Place): boolean {
  return Boolean(place.description || place.society_name);
}

/** What a form for the place begins with. */
export function homeInForm(address: Place, place = address): Home {
  const [flat_no, block] = [address.flat_no ?? '', address.block ?? ''];
  return isSociety(place) ? { flat_no: block, block: flat_no } : { flat_no, block };
}

/** What saves a point, with what the customer has added to it. */
export function completeBody(body: AddressSaveBody, address: CompletedAddress): AddressSaveBody {
  const { name, flat_no, block, slot_selection } = address;
  const home = isSociety(body) ? { flat_no: block, block: flat_no, tower: flat_no } : { flat_no, block };
  return { ...body, name, ...home, ...(slot_selection && { slot_selection }) };
}
