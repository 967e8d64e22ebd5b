// Who would deliver at a point, and what the move means for an order that is still to come.
import type { ProbableAgentInfo, SlotPreferenceData } from '../../../src/core/records/address.ts';
import { PREFERENCE_TYPE } from '../../../src/core/records/cart.ts';
import { hoursText } from '../days.ts';
import { type Order, stageOf } from '../orders/order.ts';
import { deliveryDay, ordersOf } from '../orders/orders.ts';
import { preferenceEditor } from '../orders/preferences.ts';
import { addressIsComplete, type Customer } from '../people/customers.ts';
import { scenario } from '../scenario.ts';
import { deliveriesAt } from '../shop/slots.ts';
import { addressFrom } from './addresses.ts';
import { areaAt, type Point } from './places.ts';

/** Who will share an area that opens soon. */
const TO_COME = { agent_id: 7901, new_agent_id: 7902 };

/**
 * Answers for any point, also without a customer; then no order is looked up and no times are
 * offered. The flat is to be cleared when addressFrom doesn't keep one: a saved flat stays within
 * 100 metres of the old point and is dropped beyond that.
 */
export function partnerCheck(customer: Customer | undefined, point: Point): ProbableAgentInfo {
  const area = areaAt(point);
  const partner = area?.partner;
  const isAway = Boolean(partner?.isAway || scenario.now.partnerAway);
  const answer: ProbableAgentInfo = {
    is_servicable: Boolean(partner),
    agent_id: partner?.id ?? 0,
    new_agent_id: 0,
    order_id: 0,
    have_holiday: false,
    preference_visibility_flag: Boolean(partner),
    clear_flat_block: !addressFrom({ ...point }, customer?.address).flat_no,
  };
  // The order is only touched when somebody else would have to bring it, and can't.
  if (customer && partner?.id !== customer.partner?.id) {
    // Where nobody delivers, any pending order is touched. Where the new partner is away, only one
    // due on the next delivery day is, as later ones can still be brought.
    const [next] = deliveriesAt();
    const isTouched = (order: Order) => !partner || (isAway && deliveryDay(order) === next.day);
    const planned = ordersOf(customer).find((order) => stageOf(order) === 'pending' && isTouched(order));
    // 0 stands for no order that the move affects.
    answer.order_id = planned?.id ?? 0;
  }
  // For an area that opens soon, TO_COME must be spread after the answer, so that its ids replace
  // the zeros. For others that spread adds nothing.
  if (!partner) {
    return {
      ...answer,
      ...(area?.isOpening && TO_COME),
      header: "We don't deliver there yet",
      message: `We cannot deliver order ${answer.order_id} there. Do you want to cancel it?`,
      message2: 'Do you still want to save this address?',
      cta1: 'Keep old address',
      cta2: 'Cancel order',
    };
  }
  return {
    ...answer,
    have_holiday: isAway,
    header: 'Your new delivery partner is away tomorrow',
    message: `Should we deliver order ${answer.order_id} a day later?`,
    cta1: 'Cancel order',
    cta2: 'Deliver later',
    slot_preference_data: customer && slotChoice(customer),
  };
}

/** Nobody has room for one more door then. */
const FULL = { id: 9, text: hoursText(5, 6), checked: false, clickable: false };

/**
 * Takes the slot group out of the customer's preferences and puts FULL, which can't be chosen, in
 * front. If there is no such group, FULL is the only entry and the heading is left undefined.
 */
function slotChoice(customer: Customer): SlotPreferenceData {
  const groups = preferenceEditor(customer, 0).pref_data ?? [];
  const slots = groups.find(({ pref_type }) => pref_type === PREFERENCE_TYPE.Slot);
  return {
    header_text: slots?.pref_heading,
    slot_list: [
      FULL,
      ...(slots?.pref_list ?? []).map(({ id, text, checked }) => ({
        id,
        text,
        // Nobody has chosen one for a first address.
        checked: checked && addressIsComplete(customer),
        clickable: true,
      })),
    ],
    selection_error_text: 'Please choose a time',
    selection_error_icon: 'notice.svg',
  };
}
