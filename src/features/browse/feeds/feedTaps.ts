import { navigate, replaceScreen } from '@/core/navigation';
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
