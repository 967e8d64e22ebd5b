// Why a pack may not be added. Each screen tests what concerns it, in its own order, before it changes anything.
import type { FlashDealInfo } from '../records/feed';
import type { ProductItem } from '../records/product';
import { type CartLines, lineKey } from './lines';

/** The message, when the cart holds all the packs that one customer may have. A first pack always goes in. */
export function packLimitMessage(lines: CartLines | undefined, item: ProductItem): string | undefined {
  const line = lines?.[lineKey(item)];
  const most = item.max_quant_limit;
  if (line && typeof most === 'number' && line.qty >= most) return `Cannot add more than ${most} pack`;
}

/** The message, when the cart holds all the deals that it may. */
export function dealLimitMessage(
  lines: CartLines | undefined,
  deals: FlashDealInfo | null | undefined,
): string | undefined {
  const most = deals?.flash_deal_limit;
  if (!deals?.deal_limit_apply || typeof most !== 'number' || checkFlashDealQtyinCart(lines) < most) return;
  return `Cannot avail more than ${most} ${most <= 1 ? 'deal' : 'deals'}`;
}

/** Deals in the cart: lines, not packs. */
function checkFlashDealQtyinCart(lines: CartLines | undefined): number {
  return Object.values(lines ?? {}).filter(({ item }) => item.flashIcon).length;
}

/** Whether one pack more would take more of the daily membership than a day allows. */
export function exceedsMembership(item: ProductItem, gramsUsed: number): boolean {
  const { is_membership_item, in_gram_value = 0, max_avail_quant = Number.POSITIVE_INFINITY } = item;
  return Boolean(is_membership_item) && gramsUsed + in_gram_value > max_avail_quant;
}
