import { packItems } from '@/core/cart/packItems';
import { ComboCard } from './ComboCard';
import { type ProductCardProps, ProductItemComponent } from './ProductItemComponent';
import { SingleComboCard } from './SingleComboCard';

/** A row of any list of products, single ones and packs. It fills the width that the list gives it. */
export function ProductCard(props: ProductCardProps) {
  const { item } = props;
  if (!item.is_combo) return <ProductItemComponent {...props} />;
  return item.new_combo_design ? (
    <SingleComboCard {...props} firstId={packItems(item)[0]?.prod_id} />
  ) : (
    <ComboCard {...props} />
  );
}
