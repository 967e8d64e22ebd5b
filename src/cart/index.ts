// What other features use of the cart.
export { SuggestedCoupon } from './SuggestedCoupon';
export { CART_BTN_H, canOrder, ViewCartStrip } from './ViewCartStrip';
