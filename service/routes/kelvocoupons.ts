// Coupons for the cart, and what a fuller one would bring.
import type { Handlers } from '../api.ts';
import { couponCards, nudge } from '../world/coupons.ts';
import { isMember } from '../world/membership.ts';
import { comingValue } from '../world/orders.ts';

export const handlers: Handlers = {
  'GET kelvocoupons/v2/': ({ customer }) => ({ data: couponCards(customer) }),

  'GET kelvocoupons/aov/applicable_coupon/v2/': ({ customer }) => ({
    data: nudge(comingValue(customer), isMember(customer)),
  }),
};
