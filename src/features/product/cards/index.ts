// The cards of lists that run from top to bottom. Not offered by `@/features/product` itself, which the first screen
// loads.
export { ProductCard } from './ProductCard';
export type { ProductCardProps } from './ProductItemComponent';
