import type { FlashDealInfo } from '@/core/records/feed';
import type { ProductItem } from '@/core/records/product';
import type { RegularProductOffer } from '../homeFeed';

/** A deal that can't be had, or what the service offers in the place of a member's product. */
export type RefusedItem = ProductItem | RegularProductOffer;

/** Why it can't be had: the customer has had enough of its kind, or it is gone, or there is no more for one customer. */
export function reasonOf(item: RefusedItem, deals?: FlashDealInfo | null) {
  if ('is_membership_product' in item && item.is_membership_product) {
    return { heading: item.title, text: item.sub_title };
  }
  if (deals?.deal_limit_exhaust) {
    return { heading: deals.deal_over_heading_new, text: deals.deal_over_text_new };
  }
  const deal = item as ProductItem;
  return deal.out_of_stock || deal.sold_out
    ? { heading: deal.deal_over_heading_new, text: deal.deal_over_text_new }
    : { heading: deal.qty_exceed_heading_new, text: deal.qty_exceed_text_new };
}
