import type { ProductItem } from '@/core/records/product';
import { addToCart, removeFromCart } from '@/features/product';
import type { Store } from '@/store';

/** The videos of a strip, the tapped one first. */
export function filmsFrom(items: ProductItem[], tapped?: ProductItem): ProductItem[] {
  const isTapped = ({ prod_id }: ProductItem) => prod_id === tapped?.prod_id;
  const first = items.findLast(isTapped);
  const others = items.filter((item) => !isTapped(item));
  return (first ? [first, ...others] : others).filter(({ is_video, video_id }) => is_video && video_id);
}

/** The cart handlers of products that are sold beside their video. */
export function videoCart(store: Store) {
  // Analytics knows the quantity by this spelling.
  const place = { screen: 'Video Feed', quantityName: 'quantiyOfProduct' };
  return {
    addProduct(item: ProductItem): void {
      addToCart(store, item, { ...place, event: { addedFrom: 'Video_widget' } });
    },
    removeProduct(item: ProductItem): void {
      removeFromCart(store, item, { ...place, event: item.is_t2_eligible ? { D2_item: true } : undefined });
    },
  };
}
