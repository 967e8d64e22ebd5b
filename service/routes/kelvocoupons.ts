// Coupons for the cart, and what a fuller one would bring.
import type { Handlers } from '../api.ts';
import { isMember } from '../world/members/membership.ts';
import { couponCards, nudge } from '../world/orders/coupons.ts';
import { comingValue } from '../world/orders/orders.ts';

export const handlers: Handlers = {
  'GET kelvocoupons/v2/': ({ customer }) => ({ data: couponCards(customer) }),

  'GET kelvocoupons/aov/applicable_coupon/v2/': ({ customer }) => ({
    data: nudge(comingValue(customer), isMember(customer)),
  }),
};
