// The visit to what a banner sells: its tabs, and the products that come page by page.
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { getLatLong } from '@/core/deliveryPoint';
import type { RouteParams } from '@/core/navigation';
import type { BannerPage, BannerTab, ListingRow } from '@/core/records/browse';
import { createPages, type Page } from '@/core/state/pages';
import { watched } from '@/core/state/watched';
import { ActionCreators, answerTo, type Store, selectAccessToken, selectUserLocation } from '@/store';
import { isSame, productOf } from './ids';

type DealsPage = BannerPage & Page & { items?: ListingRow[] };

interface BannerState {
  /** Those of the first answer. */
  tabs?: BannerTab[];
  selected?: BannerTab;
  /** The last answer: title, header and kind of the list stay while the next one is on its way. */
  answer?: DealsPage;
}

export function createBannerVisit(store: Store, { bannerId, isSubscription }: RouteParams['BannerDetail']) {
  const state = watched<BannerState>({ tabs: undefined, selected: undefined, answer: undefined });

  const pages = createPages<DealsPage>(async (_, last) => {
    const { answer: before, selected } = state.now;
    const now = store.getState();
    const answer = await answerTo(
      store,
      ActionCreators.bannerClickRequest({
        accessToken: selectAccessToken(now),
        bannerId,
        page: last?.next_page ?? 1,
        ...getLatLong(selectUserLocation(now)),
        ...(before && {
          ...(before.cat_show ? { cat_id: selected?.cat_id } : { sub_cat_id: selected?.sub_cat_id }),
          is_subscription: isSubscription,
        }),
      }),
    );
    const items = answer.data?.map((data): ListingRow => ({ item_type: 'product', data }));
    return { ...answer, items, hasNext: answer.has_next };
  }, productOf);

  pages.state.subscribe(() => {
    const { last } = pages.state.now;
    if (!last || last === state.now.answer) return;
    const { tabs = last.category_list ?? [], selected = tabs[0] } = state.now;
    state.set({ answer: last, tabs, selected });
  });

  return {
    state,
    pages,
    selectTab(tab: BannerTab): void {
      reportEvent('Sub-Category selected', { screen: 'Deals For You', categoryName: tab.name ?? '' });
      // Tabs are categories, or parts of one.
      const key = state.now.answer?.cat_show ? 'cat_id' : 'sub_cat_id';
      if (isSame(tab[key], state.now.selected?.[key])) return;
      state.set({ selected: tab });
      pages.clear();
      pages.reload();
    },
  };
}
