import { navigate, replaceScreen } from '@/core/navigation';
import { addToCart, removeFromCart } from '@/features/product';
import type { WidgetHost } from '@/features/widgets';
import { ActionCreators, type Store, selectAccessToken } from '@/store';

/** What taps in the widgets of these feeds lead to, besides the cart. */
export function feedTaps(store: Store): Pick<WidgetHost, 'btnClick' | 'showLogin'> {
  return {
    // Without a banner the service chooses what there is to see.
    btnClick: (banner) => navigate('BannerDetail', { bannerId: banner?.banner_id ?? '' }),
    showLogin() {
      if (selectAccessToken(store.getState())) return;
      replaceScreen('NewLogin');
      store.dispatch(ActionCreators.canShowReferral(true));
    },
  };
}

export function miniFeedCart(store: Store): Pick<WidgetHost, 'addProduct' | 'removeProduct'> {
  const screen = 'Mini Feed';
  return {
    addProduct(item, index, widget) {
      const { widget_type: addedFrom, widget_tag } = widget ?? {};
      // Analytics gets no name of the feed.
      const event = { verticalRank: index + 1, feed_name: null, addedFrom, widget_tag };
      addToCart(store, item, { screen, event });
    },
    removeProduct: (item) => removeFromCart(store, item, { screen }),
  };
}
