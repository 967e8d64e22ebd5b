/*
 * Answers both slot routes through one handler, with the delivery slots worked out for the calling
 * customer.
 */
import type { Handler, Handlers } from '../api.ts';
import { deliverySlots } from '../world/shop/slots.ts';

const slots: Handler = ({ customer }) => ({ data: { slots: deliverySlots(customer) } });

export const handlers: Handlers = {
  'GET kelvo/slot/info/v5': slots,
  /** For guests. */
  'GET kelvo/slot/info/v2': slots,
};
