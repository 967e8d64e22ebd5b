// What other features use of the product cards.

export { AddButton } from './AddButton';
export { createCartId, getConsumerId } from './cartId';
export { type AddTap, addToCart, changeCart, removeFromCart, replaceCart, type Tap } from './changeCart';
export {
  expiredBannerRemove,
  feedEvent,
  getNormalProduct,
  type RegularProductOffer,
} from './homeFeed';
export { NewAddBtn } from './NewAddBtn';
export { Stepper } from './Stepper';
export { showRewardModal } from './showRewardModal';
export { useCartTaps, useQuantity } from './useCartTaps';
