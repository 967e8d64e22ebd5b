// What the strip tells of coupons: fetched with the first product in the cart.
export { Celebration } from '@/components/media/Celebration';
export { SuggestedCoupon } from './SuggestedCoupon';
