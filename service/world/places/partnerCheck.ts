// Who would deliver at a point, and what the move means for an order that is still to come.
import { PREFERENCE_TYPE } from '../../../src/core/AppConstants.ts';
import type { ProbableAgentInfo, SlotPreferenceData } from '../../../src/core/records/address.ts';
import { stageOf } from '../orders/order.ts';
import { ordersOf } from '../orders/orders.ts';
import { preferenceEditor } from '../orders/preferences.ts';
import type { Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { addressFrom } from './addresses.ts';
import { type Point, partnerAt } from './places.ts';

export function partnerCheck(customer: Customer | undefined, point: Point): ProbableAgentInfo {
  const partner = partnerAt(point);
  const answer: ProbableAgentInfo = {
    is_servicable: Boolean(partner),
    agent_id: partner?.id ?? 0,
    new_agent_id: 0,
    order_id: 0,
    have_holiday: false,
    preference_visibility_flag: Boolean(partner),
    clear_flat_block: !addressFrom({ ...point }, customer?.address).flat_no,
  };
  // The order is only touched when somebody else would have to bring it.
  if (customer && partner?.id !== customer.partner?.id) {
    answer.order_id = ordersOf(customer).find((order) => stageOf(order) === 'pending')?.id ?? 0;
  }
  if (!partner) {
    return {
      ...answer,
      header: "We don't deliver there yet",
      message: `We cannot deliver order ${answer.order_id} there. Do you want to cancel it?`,
      message2: 'Do you still want to save this address?',
      cta1: 'Keep old address',
      cta2: 'Cancel order',
    };
  }
  return {
    ...answer,
    have_holiday: Boolean(scenario.now.partnerAway),
    header: 'Your new delivery partner is away tomorrow',
    message: `Should we deliver order ${answer.order_id} a day later?`,
    cta1: 'Cancel order',
    cta2: 'Deliver later',
    slot_preference_data: customer && slotChoice(customer),
  };
}

function slotChoice(customer: Customer): SlotPreferenceData {
  const groups = preferenceEditor(customer, 0).pref_data ?? [];
  const slots = groups.find(({ pref_type }) => pref_type === PREFERENCE_TYPE.Slot);
  return {
    header_text: slots?.pref_heading,
    slot_list: slots?.pref_list?.map(({ id, text, checked }) => ({ id, text, checked, clickable: true })),
    selection_error_text: 'Please choose a time',
    selection_error_icon: 'notice.svg',
  };
}
