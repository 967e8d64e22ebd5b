import type { ProductItem } from '../records/product';
import { fireBaseEvent } from './AnalyticsEvent';

/** Reports an add to the shop's own funnel; leaves a moment later, as every report of a tap. */
export function addToCartFirebase(
  item: ProductItem,
  quantity: number,
  cart_amount: number,
  promotional_item?: boolean,
): void {
  const data = {
    quantity,
    item_category: item.subcat,
    item_name: item.name,
    item_id: item.id,
    price: item.price,
    package_quantity: item.pack_qt,
    prod_source: item.prod_source,
    cart_amount,
    promotional_item,
  };
  setTimeout(fireBaseEvent, 100, { event: 'add_to_cart', data });
}
