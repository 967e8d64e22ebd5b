import { useEffect, useMemo, useRef } from 'react';
import type { EventData } from '@/core/analytics/AnalyticsEvent';
import { quantityIn } from '@/core/cart';
import type { ProductItem } from '@/core/records/product';
import { useAppSelector, useAppStore } from '@/store';
import { addToCart, removeFromCart } from './changeCart';

type CartTap = (item: ProductItem, isPromoBanner?: boolean) => void;

export interface CartTaps {
  itemQtyAdded: CartTap;
  itemQtyRemoved: CartTap;
}

/**
 * The add and remove handlers of a listing, as its cards and buttons take them. They stay the same as long as the
 * listing, so that no row is drawn again for them. `attribution` is asked at each add: what led to this listing.
 */
export function useCartTaps(screen: string, attribution?: (item: ProductItem) => EventData) {
  const store = useAppStore();
  const latest = useRef(attribution);
  useEffect(() => {
    latest.current = attribution;
  });
  return useMemo<CartTaps>(
    () => ({
      itemQtyAdded: (item, isPromoBanner) =>
        addToCart(store, item, { screen, isPromoBanner, event: latest.current?.(item) }),
      itemQtyRemoved: (item) => removeFromCart(store, item, { screen }),
    }),
    [store, screen],
  );
}

/** Packs of a product in the cart. Draws again when this number changes, whatever else the cart does. */
export function useQuantity(item: ProductItem): number {
  return useAppSelector(({ appReducer }) => quantityIn(appReducer.cart.cartItems, item));
}
