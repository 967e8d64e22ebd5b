// Copies of carts that phones and browsers leave here, to be taken up elsewhere through a link.
import type { CheckoutItem } from '../../../src/core/records/cart.ts';
import type { ProductItem } from '../../../src/core/records/product.ts';
import { remembered } from '../memory.ts';
import type { Customer } from '../people/customers.ts';
import { productOf } from '../shop/catalogueOffers.ts';

interface KeptCart {
  /** None: anybody may take it. */
  owner?: number;
  items: { product: number; packs: number }[];
}

/** One that was filled in a browser, for whoever opens its link. */
const webCart: KeptCart = {
  items: [
    { product: 1010, packs: 2 },
    { product: 3010, packs: 1 },
    { product: 2010, packs: 1 },
  ],
};

const kept = remembered(() => new Map<string, KeptCart>([['webcart', webCart]]));

export function keepCart({ id }: Customer, cartId: string, items: unknown): void {
  const before = kept.now.get(cartId);
  if (!cartId || !Array.isArray(items) || (before && before.owner !== id)) return;
  kept.now.set(cartId, {
    owner: id,
    items: (items as Partial<CheckoutItem>[]).map((item) => ({
      product: Number(item?.prod_id),
      packs: Number(item?.quantity) || 0,
    })),
  });
}

/** Its products, one record for each pack. None: this customer has no such cart. */
export function productsOfCart({ id }: Customer, cartId: string): ProductItem[] | undefined {
  const cart = kept.now.get(cartId);
  if (!cart || (cart.owner ?? id) !== id) return undefined;
  return cart.items.flatMap(({ product, packs }) => {
    const item = productOf(product);
    return item ? Array.from({ length: Math.min(packs, 20) }, () => item) : [];
  });
}
