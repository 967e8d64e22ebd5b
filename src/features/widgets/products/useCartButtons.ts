import { useMemo } from 'react';
import type { ProductItem } from '@/core/records/product';
import { selectIsCartLocked, useAppStore } from '@/store';
import type { WidgetProps } from '../host';

/** The cart handlers of a widget's cards: the same for all of them, and dead while the cart is being checked. */
export function useCartButtons({ widget, index, host }: WidgetProps) {
  const store = useAppStore();
  return useMemo(() => {
    const unlessLocked = (change: (item: ProductItem) => void) => (item: ProductItem) => {
      if (!selectIsCartLocked(store.getState())) change(item);
    };
    return {
      addProduct: unlessLocked((item) => host.addProduct(item, index, widget)),
      removeProduct: unlessLocked((item) => host.removeProduct(item, index)),
    };
  }, [store, widget, index, host]);
}
