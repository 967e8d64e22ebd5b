import { CART_BTN_H } from '@/features/cart';

/** For the way to the cart with a coupon's line on top, and a little air. */
export const STRIP_ROOM = CART_BTN_H + 40;
