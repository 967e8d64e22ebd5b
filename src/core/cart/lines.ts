import type { CartLine, ProductItem } from '../records/product';

/** The cart's lines by their key. */
export type CartLines = Record<string, CartLine>;

/** The only maker of a line's key. Lines that the service has priced come back under the number they were sent with. */
export function lineKey(item: Pick<ProductItem, 'id' | 'prod_id'>): string {
  return String(item.id ?? item.prod_id);
}

/** Packs of a product in the cart. */
export function quantityIn(lines: CartLines | undefined, item: ProductItem): number {
  return lines?.[lineKey(item)]?.qty ?? 0;
}

/**
 * One pack more or less. The line takes the record that was tapped, which is newer than its own; `line` tells what
 * became of it, with a quantity of 0 once it is gone.
 */
export function changeLine(lines: CartLines | undefined, item: ProductItem, by: 1 | -1) {
  const key = lineKey(item);
  const line: CartLine = { item, qty: Math.max(0, quantityIn(lines, item) + by) };
  const cartItems: CartLines = { ...lines, [key]: line };
  if (line.qty === 0) delete cartItems[key];
  return { cartItems, line };
}

/** The list of deals has one entry for every pack of a deal. */
export function changeDeals(
  deals: CartLine[] | undefined,
  line: CartLine,
  by: 1 | -1,
): CartLine[] | undefined {
  if (by === 1) return line.item.is_flash_deal ? [...(deals ?? []), line] : deals;
  const gone = deals?.findIndex(({ item }) => lineKey(item) === lineKey(line.item)) ?? -1;
  return gone < 0 ? deals : deals?.filter((_, index) => index !== gone);
}
