// What other features use of the product cards.

export { AddButton } from './AddButton';
export { AddBtnWithIconComponent, NewQtyComponent } from './cardButtons';
export { createCartId, getConsumerId } from './cartId';
export { type AddTap, addToCart, changeCart, removeFromCart, replaceCart, type Tap } from './changeCart';
export {
  expiredBannerRemove,
  feedEvent,
  getNormalProduct,
  type RegularProductOffer,
} from './homeFeed';
export { NewAddBtn, Qty } from './NewAddBtn';
export { QuantityComponent } from './QuantityComponent';
export { Stepper } from './Stepper';
export { useCartTaps, useQuantity } from './useCartTaps';
