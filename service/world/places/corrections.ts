// Customers whose saved address may miss their society, or lie in the wrong place, are asked on Home, once.
import type { CorrectionPopupContent, SocietyCorrection } from '../../../src/core/records/address.ts';
import type { Customer } from '../people/customers.ts';
import { pointOf } from './addresses.ts';
import { societiesNear } from './places.ts';

/**
 * Prepares what Home asks about a saved address: whether it lies in a society, and whether its
 * point is wrong. The flag correctionDue on the customer decides: correctionFor only reads it, so
 * the questions come back at each call until settleCorrection clears it.
 */
const YES = { btn_id: 1, text: 'Yes', txt_color: '#62bb09', bg_color: '#ffffff', border_color: '#62bb09' };
const NO = { btn_id: 2, text: 'No', txt_color: '#ffffff', bg_color: '#62bb09', border_color: '#62bb09' };

const question = (title_text: string, body_text: string, image: string): CorrectionPopupContent => ({
  title_text,
  title_color: '#1A1A1A',
  body_text,
  body_color: '#808080',
  image,
  aspect_ratio: 1.94,
  btn_list: [YES, NO],
});

/**
 * Sends both questions in one answer, with the societies to choose from. Without an address there
 * is no point to search around, so nothing is asked even when the flag is set. The first society
 * found is the default; if none is near, the list is empty.
 */
export function correctionFor({ correctionDue, address }: Customer): SocietyCorrection {
  if (!correctionDue || !address) return { is_eligible_for_address_correction: false };
  return {
    is_eligible_for_address_correction: true,
    apartment_check_popup_data: question(
      'Do you live in a society?',
      'Tell us which one, so that we can find your door.',
      'address_society.webp',
    ),
    apartment_check_popup_yes: {
      title: 'Choose your society',
      nearby_society_list: societiesNear(pointOf(address)).map((society, index) => ({
        name: society.name,
        description: society.description,
        is_default: index === 0,
        location: { coordinates: [pointOf(society)] },
      })),
    },
    is_in_society: true,
    location_mismatch_popup_data: question(
      'Is your location wrong?',
      'Your last orders were delivered somewhere else. Do you want to correct your location on the map?',
      'address_mismatch.webp',
    ),
  };
}

/**
 * Changes the customer in place and leaves the address alone; calling it again does no harm.
 */
export function settleCorrection(customer: Customer): void {
  customer.correctionDue = false;
}
