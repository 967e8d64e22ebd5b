// The pages of the home feed: which one is asked for next, and what becomes of the answers. The widgets themselves
// are in the store.

import { fireBaseEvent } from '@/core/analytics/AnalyticsEvent';
import { calculateDailyMembershipQtyAvailed } from '@/core/cart';
import { currentRouteName } from '@/core/navigation';
import type { FeedPage, FlashDealInfo } from '@/core/records/feed';
import { watched } from '@/core/watched';
import { whenIdle } from '@/platform/idle';
import { expiredBannerRemove } from '@/product';
import { ActionCreators, type Store, selectAccessToken, selectCartLines, selectUser } from '@/store';
import { askForPage, takeEarly } from '../firstPage';

export interface FeedState {
  /** Of the first page. */
  status: 'loading' | 'ready' | 'failed';
  /** Counts the first pages that have come: each is shown from its top. */
  edition: number;
  hasNext: boolean;
  /** The customer has pulled the list down. */
  isRefreshing: boolean;
  footerImage: string;
  /** Between the header and the first widget. */
  topGap: number;
}

const SOON_MS = 300;

/** Another first page, once Home can be seen. */
export function refreshFeedApi({ store }: { store: Store }): void {
  store.dispatch(ActionCreators.shouldRefreshFeed({ shouldRefreshFeed: true, isFromNetInfo: false }));
}

export type Feed = ReturnType<typeof createFeed>;

export function createFeed(store: Store) {
  const state = watched<FeedState>({
    status: 'loading',
    edition: 0,
    hasNext: true,
    isRefreshing: false,
    footerImage: '',
    topGap: 0,
  });
  /** The next page to ask for. */
  let nextPage = 1;
  /** Grows with every reload: what was asked for before it is dropped when it comes. */
  let round = 0;
  let dealInfo: FlashDealInfo | undefined;

  async function load(page: number): Promise<void> {
    if (currentRouteName() === 'NewLogin') return;
    const asked = round;
    store.dispatch(ActionCreators.setFeedPageCalled(page));
    const answer = await (takeEarly() ?? askForPage(store, page));
    if (asked !== round) return;
    store.dispatch(ActionCreators.setFeedLoader(false));
    if (answer.success && answer.data) return take(answer, page);
    state.set({ isRefreshing: false, ...(page === 1 && { status: 'failed' }) });
  }

  function take({ has_next, current_page = 1, data, ...answer }: FeedPage, page: number): void {
    const { widget_list = [], footer_image, feed_tag, top_padding } = data ?? {};
    store.dispatch(ActionCreators.setFeedData({ feedData: widget_list, page: current_page }));
    const { edition, footerImage, topGap } = state.now;
    state.set({
      status: 'ready',
      isRefreshing: false,
      hasNext: Boolean(has_next),
      footerImage: footerImage || footer_image || '',
      ...(current_page === 1 && {
        edition: edition + 1,
        topGap: Number.parseInt(String(top_padding), 10) || topGap,
      }),
    });
    if (current_page === 1) {
      store.dispatch(ActionCreators.setFeedName(feed_tag ?? null));
      welcomeMember(answer.membership_lottie_value ?? 0);
      takeDeals(widget_list);
    }
    if (!has_next) return;
    nextPage = page + 1;
    if (nextPage === 2) followUp();
  }

  /** Most customers scroll beyond the first page. It's drawn before the second one is asked for. */
  async function followUp(): Promise<void> {
    const asked = round;
    await Promise.race([whenIdle(), new Promise((done) => setTimeout(done, SOON_MS))]);
    if (asked === round) load(2);
  }

  function welcomeMember(celebration: number): void {
    if (celebration === 1) {
      const amount = Number.parseInt(String(store.getState().localReducer.membershipPlanAmount), 10);
      fireBaseEvent({ event: 'membership_first_purchase', data: { amount, currency: 'INR' } });
    }
    store.dispatch(ActionCreators.setShowMembershipSuccess(celebration));
  }

  function takeDeals(widgets: NonNullable<FeedPage['data']>['widget_list'] = []): void {
    const deals = widgets.find((widget) => widget.widget_type === 'deal_wd');
    store.dispatch(ActionCreators.setFlashDealData(deals?.data ?? null));
    if (!deals) return;
    dealInfo = deals.data?.info;
    if (!selectUser(store.getState())?.is_new) expiredBannerRemove(store, deals);
  }

  async function reload(): Promise<void> {
    if (store.getState().localReducer.clearFeed) {
      store.dispatch(ActionCreators.setFeedData({ page: 1 }));
      store.dispatch(ActionCreators.setClearFeed(false));
    }
    round += 1;
    nextPage = 1;
    state.set({ status: 'loading', hasNext: true });
    await load(1);
  }

  let opening: Promise<void> | undefined;

  return {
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
    /** The list nears its end. The second page is on its way by itself, and none is asked for twice. */
    loadMore(): void {
      const { feedPageCalled } = store.getState().feedReducer;
      if (nextPage > 2 && feedPageCalled + 1 === nextPage) load(nextPage);
    },
  };
}
