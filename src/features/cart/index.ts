// What other features use of the cart.
export { CART_BTN_H, canOrder, ViewCartStrip } from './ViewCartStrip';
