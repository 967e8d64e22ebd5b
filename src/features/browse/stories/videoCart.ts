import type { ProductItem } from '@/core/records/product';
import { addToCart, removeFromCart } from '@/features/product';
import type { Store } from '@/store';
import { videoTaps } from '../cartTaps';

/** The cart handlers of products that are sold beside their video. */
export const videoCart = (store: Store) => ({
  addProduct: (item: ProductItem) => {
    addToCart(store, item, videoTaps(item).add);
  },
  removeProduct: (item: ProductItem) => removeFromCart(store, item, videoTaps(item).remove),
});
