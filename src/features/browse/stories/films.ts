import type { ProductItem } from '@/core/records/product';

/** The videos of a strip, the tapped one first. */
export function filmsFrom(items: ProductItem[], tapped?: ProductItem): ProductItem[] {
  const isTapped = ({ prod_id }: ProductItem) => prod_id === tapped?.prod_id;
  const first = items.findLast(isTapped);
  const others = items.filter((item) => !isTapped(item));
  return (first ? [first, ...others] : others).filter(({ is_video, video_id }) => is_video && video_id);
}
