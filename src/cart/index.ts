// What other features use of the cart.
export { SuggestedCoupon } from './SuggestedCoupon';
export { CART_BTN_H, ViewCartStrip } from './ViewCartStrip';
