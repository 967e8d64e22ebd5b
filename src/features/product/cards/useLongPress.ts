import type { ProductItem } from '@/core/records/product';
import { vibrate } from '@/platform/haptics';
import { selectCommonConstant, useAppSelector } from '@/store';

/** For a card: a long press buzzes and shows more of the product, where the list and the service offer that. */
export function useLongPress(item: ProductItem, show?: (item: ProductItem) => void) {
  const isOffered = useAppSelector((state) => Boolean(selectCommonConstant(state).longpress_enable));
  if (!show || !isOffered) return undefined;
  return () => {
    vibrate();
    show(item);
  };
}
