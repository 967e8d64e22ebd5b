/*
 * Turns a product into the `add_to_cart` report, with the quantity and cart amount given by the
 * caller. It returns at once, since `reportToFirebase` sends only after its delay.
 */
import type { ProductItem } from '../records/product';
import { reportToFirebase } from './AnalyticsEvent';

/** Reports an add to the shop's own funnel. */
export function addToCartFirebase(
  item: ProductItem,
  quantity: number,
  cart_amount: number,
  promotional_item?: boolean,
): void {
  reportToFirebase('add_to_cart', {
    quantity,
    item_category: item.subcat,
    item_name: item.name,
    item_id: item.id,
    price: item.price,
    package_quantity: item.pack_qt,
    prod_source: item.prod_source,
    cart_amount,
    promotional_item,
  });
}
