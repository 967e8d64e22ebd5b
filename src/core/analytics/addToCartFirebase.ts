import type { ProductItem } from '../records/product';
import { LATER_MS } from './AnalyticsEvent';
import { fireBaseEvent } from './services';

/** Reports an add to the shop's own funnel. */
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
  setTimeout(fireBaseEvent, LATER_MS, { event: 'add_to_cart', data });
}
