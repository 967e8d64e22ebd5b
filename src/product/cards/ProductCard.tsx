import { type ProductCardProps, ProductItemComponent } from './ProductItemComponent';

/** A row of any list of products, single ones and packs. It fills the width that the list gives it. */
export function ProductCard(props: ProductCardProps) {
  return <ProductItemComponent {...props} />;
}
