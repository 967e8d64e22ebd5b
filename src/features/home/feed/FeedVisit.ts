// The pages of the home feed, and what comes with them. The Cart shows some of the widgets too, so the store holds a
// copy of the list.
import { fireBaseEvent } from '@/core/analytics/AnalyticsEvent';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { currentRouteName } from '@/core/navigation';
import type { FeedPage, FlashDealInfo } from '@/core/records/feed';
import { createPages } from '@/core/state/pages';
import { watched } from '@/core/state/watched';
import { expiredBannerRemove } from '@/features/product';
import { whenIdle } from '@/platform/idle';
import { ActionCreators, type Store, selectAccessToken, selectCartLines, selectUser } from '@/store';
import { askForPage, takeEarly } from '../firstPage';

export interface FeedState {
  /** Each change takes the list to its top: another first page has come, or is on its way. */
  edition: number;
  /** The customer has pulled the list down. */
  isRefreshing: boolean;
  footerImage: string;
  /** Between the header and the first widget. */
  topGap: number;
}

const SOON_MS = 300;

export type FeedVisit = ReturnType<typeof createFeedVisit>;

export function createFeedVisit(store: Store) {
  const pages = createPages(async (page) => {
    const answer = await (takeEarly() ?? askForPage(store, page));
    return {
      ...answer,
      success: Boolean(answer.success && answer.data),
      items: answer.data?.widget_list,
      hasNext: answer.has_next,
    };
  });
  const state = watched<FeedState>({ edition: 0, isRefreshing: false, footerImage: '', topGap: 0 });
  let taken: FeedPage | undefined;
  let dealInfo: FlashDealInfo | undefined;

  pages.state.subscribe(() => {
    const { items, status, last } = pages.state.now;
    if (status !== 'loading') state.set({ isRefreshing: false });
    if (last === taken) return;
    taken = last;
    store.dispatch(ActionCreators.setFeedData({ feedData: items, page: 1 }));
    if (last) take(last);
  });

  function take({ current_page = 1, data, ...answer }: FeedPage): void {
    const { widget_list = [], footer_image = '', feed_tag = null, top_padding } = data ?? {};
    const { edition, footerImage, topGap } = state.now;
    const deals = widget_list.find((widget) => widget.widget_type === 'deal_wd');
    state.set({ footerImage: footerImage || footer_image });
    if (current_page === 1) {
      state.set({ edition: edition + 1, topGap: Number.parseInt(String(top_padding), 10) || topGap });
      store.dispatch(ActionCreators.setFeedName(feed_tag));
      store.dispatch(ActionCreators.setFlashDealData(deals?.data ?? null));
      if (deals) dealInfo = deals.data?.info;
      welcomeMember(answer.membership_lottie_value ?? 0);
      if (answer.has_next) followUp();
    }
    // They may stand on any page.
    if (deals && !selectUser(store.getState())?.is_new) expiredBannerRemove(store, deals);
  }

  /** Most customers scroll beyond the first page. It's drawn before the second one is asked for. */
  async function followUp(): Promise<void> {
    const first = taken;
    await Promise.race([whenIdle(), new Promise((done) => setTimeout(done, SOON_MS))]);
    if (taken === first) loadMore();
  }

  function welcomeMember(celebration: number): void {
    if (celebration === 1) {
      const amount = Number.parseInt(String(store.getState().localReducer.membershipPlanAmount), 10);
      fireBaseEvent({ event: 'membership_first_purchase', data: { amount, currency: 'INR' } });
    }
    store.dispatch(ActionCreators.setShowMembershipSuccess(celebration));
  }

  const isBehindLogin = () => currentRouteName() === 'NewLogin';

  async function reload(): Promise<void> {
    if (isBehindLogin()) return;
    if (store.getState().localReducer.clearFeed) {
      pages.clear();
      store.dispatch(ActionCreators.setClearFeed(false));
    }
    await pages.reload();
  }

  function loadMore(): void {
    // Signing out empties the store's feed until the next reload.
    if (!isBehindLogin() && store.getState().feedReducer.feedData.length > 0) pages.more();
  }

  let opening: Promise<void> | undefined;

  return {
    pages,
    state,
    /** The rules of the last deals that were offered. */
    get dealInfo() {
      return dealInfo;
    },
    /** Loads the first page, if that hasn't begun. Over when it's in the store, or lost. */
    open(): Promise<void> {
      opening ??= reload();
      return opening;
    },
    reload,
    toTop(): void {
      state.set({ edition: state.now.edition + 1 });
    },
    /** The list nears its end. */
    loadMore,
    /** The customer pulls the list down. */
    pull(): void {
      state.set({ isRefreshing: true });
      reload();
      const now = store.getState();
      const grams = calculateDailyMembershipQtyAvailed(selectCartLines(now));
      store.dispatch(ActionCreators.setDailyMembershipQuantityAvailed(grams));
      const accessToken = selectAccessToken(now);
      if (accessToken) store.dispatch(ActionCreators.fetchWalletDetailRequest(accessToken));
    },
  };
}
