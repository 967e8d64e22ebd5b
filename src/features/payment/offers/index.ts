// Offers on recharges, for the screens that add money: they keep the amount, and have the code checked here.
export { AppliedOffer } from './AppliedOffer';
export { CouponComponent } from './CouponComponent';
export * from './codes';
export { OfferSheets } from './OfferSheets';
