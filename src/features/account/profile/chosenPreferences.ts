import type { DeliveryPreferences, PreferenceOption } from '@/core/records/cart';
import { PREFERENCE_TYPE } from '@/core/records/cart';

const { Slot, Delivery_Instruction, Bag } = PREFERENCE_TYPE;

/** The slot, the way and the bag that are in force. The customer's own choice goes before what is usual. */
export function chosenPreferences({ pref_data = [] }: DeliveryPreferences): PreferenceOption[] {
  return [Slot, Delivery_Instruction, Bag].flatMap((kind) => {
    const options = pref_data
      .filter(({ pref_type }) => pref_type === kind)
      .flatMap(({ pref_list = [] }) => pref_list);
    const option = options.findLast(({ checked }) => checked) ?? options.findLast((one) => one.default === 1);
    return option ? [option] : [];
  });
}
