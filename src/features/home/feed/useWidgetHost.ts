// What the widgets get from Home in return for taps. It never changes, so that no row is drawn again for it.
import { useMemo } from 'react';
import { ScreenType } from '@/core/config/AppConstants';
import {
  addToCart,
  feedEvent,
  getNormalProduct,
  type RegularProductOffer,
  removeFromCart,
} from '@/features/product';
import type { VisibleRows, WidgetHost } from '@/features/widgets';
import { selectCommonConstant, selectIsServed } from '@/store';
import type { Home } from '../createHome';
import { bannerClick, goToCategoryDetailPage, knowMoreClick, signIn } from '../links/taps';

export function useWidgetHost(home: Home, visibleRows: VisibleRows): WidgetHost {
  return useMemo(() => {
    const { store, state, feed } = home;
    const showRegularItem = (regularItemData: RegularProductOffer, flashDlInfo = null) =>
      state.set({ regularItemData, flashDlInfo, showRegularItemModal: true });
    return {
      screen: ScreenType.FEED,
      addProduct: (item, index, widget) =>
        addToCart(store, item, {
          screen: 'Home',
          event: feedEvent(item, index, widget),
          deals: feed.dealInfo,
          onQuotaUsed: () => getNormalProduct(store, item, showRegularItem),
        }),
      removeProduct: (item, _index, isFlashDeal) =>
        removeFromCart(store, item, { screen: 'Home', event: isFlashDeal ? { isFlashDeal } : undefined }),
      btnClick: (banner, rank) => knowMoreClick(home, banner, rank),
      bannerClick,
      selectCategory: (category) => goToCategoryDetailPage(home, category),
      showRegularItem: ({ regularItemData, flashDealInfo = null }) =>
        state.set({ regularItemData, flashDlInfo: flashDealInfo, showRegularItemModal: true }),
      subscribeClicked() {
        if (!selectIsServed(store.getState())) state.set({ isUnservisable: !state.now.isUnservisable });
      },
      cancelDailyMembership: async () => (await import('../popups/membership')).cancelDailyMembership(home),
      showLogin: () => signIn(home),
      homeCarouselSpeed: selectCommonConstant(store.getState()).home_carousel_speed,
      visibleRows,
    };
  }, [home, visibleRows]);
}
