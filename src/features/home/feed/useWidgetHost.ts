// What the widgets get from Home in return for taps. It never changes, so that no row is drawn again for it.
import { useMemo } from 'react';
import { ScreenType } from '@/core/config/AppConstants';
import { addToCart, feedEvent, getNormalProduct, removeFromCart } from '@/features/product';
import type { VisibleRows, WidgetHost } from '@/features/widgets';
import { neededCode } from '@/platform/newBuild';
import { selectCommonConstant, selectIsServed } from '@/store';
import type { HomeState, HomeVisit } from '../HomeVisit';
import { bannerClick, goToCategoryDetailPage, knowMoreClick, signIn } from '../links/taps';

export function useWidgetHost(home: HomeVisit, visibleRows: VisibleRows): WidgetHost {
  return useMemo(() => {
    const { store, state, feed } = home;
    const offer = (
      regularItemData: HomeState['regularItemData'],
      flashDlInfo: HomeState['flashDlInfo'] = null,
    ) => state.set({ regularItemData, flashDlInfo, showRegularItemModal: true });
    return {
      screen: ScreenType.FEED,
      addProduct: (item, index, widget) =>
        addToCart(store, item, {
          screen: 'Home',
          event: feedEvent(item, index, widget),
          deals: feed.dealInfo,
          onQuotaUsed: () => getNormalProduct(store, item, offer),
        }),
      removeProduct: (item, _index, isFlashDeal) =>
        removeFromCart(store, item, { screen: 'Home', event: isFlashDeal ? { isFlashDeal } : undefined }),
      btnClick: (banner, rank) => knowMoreClick(home, banner, rank),
      bannerClick,
      selectCategory: goToCategoryDetailPage,
      showRegularItem: ({ regularItemData, flashDealInfo }) => offer(regularItemData, flashDealInfo),
      subscribeClicked() {
        if (!selectIsServed(store.getState())) state.set({ isUnservisable: !state.now.isUnservisable });
      },
      cancelDailyMembership: async () =>
        (await neededCode(import('../popups/membership'))).cancelDailyMembership(home),
      showLogin: () => signIn(home),
      homeCarouselSpeed: selectCommonConstant(store.getState()).home_carousel_speed,
      visibleRows,
    };
  }, [home, visibleRows]);
}
