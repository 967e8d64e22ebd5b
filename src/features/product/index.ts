// What other features use. The cards of lists are apart, in cards/: the first screen loads this.

export { AddButton } from './AddButton';
export { createCartId, getConsumerId } from './cartId';
export { addToCart, changeCart, removeFromCart, replaceCart } from './changeCart';
export { expiredBannerRemove, feedEvent, getNormalProduct, type RegularProductOffer } from './homeFeed';
export { laterDayOf } from './laterDay';
export { NewAddBtn } from './NewAddBtn';
export { productTexts } from './productTexts';
export { Stepper } from './Stepper';
export { showRewardModal } from './showRewardModal';
export { useCartTaps, useQuantity } from './useCartTaps';
