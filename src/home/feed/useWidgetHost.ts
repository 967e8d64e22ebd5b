// What the widgets get from Home in return for taps. It never changes, so that no row is drawn again for it.
import { useMemo } from 'react';
import { ScreenType } from '@/core/AppConstants';
import { addToCart, feedEvent, removeFromCart } from '@/product';
import type { VisibleRows, WidgetHost } from '@/widgets';
import type { Home } from '../createHome';

export function useWidgetHost(home: Home, visibleRows: VisibleRows): WidgetHost {
  return useMemo(() => {
    const { store, feed } = home;
    return {
      screen: ScreenType.FEED,
      addProduct: (item, index, widget) =>
        addToCart(store, item, {
          screen: 'Home',
          event: feedEvent(item, index, widget),
          deals: feed.dealInfo,
        }),
      removeProduct: (item, _isPromoBanner, isFlashDeal) =>
        removeFromCart(store, item, { screen: 'Home', event: isFlashDeal ? { isFlashDeal } : undefined }),
      visibleRows,
    };
  }, [home, visibleRows]);
}
