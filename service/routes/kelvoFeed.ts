// The server-driven feeds: Home, the corners of the shop, the page under the search bar, and the brand story.
import type { FeedPage } from '../../src/core/records/feed.ts';
import { type Handlers, Refusal } from '../api.ts';
import { readerOf } from '../contentAddress.ts';
import { homePages } from '../world/feed/home.ts';
import { hasJustJoined } from '../world/feed/membershipWidget.ts';
import { miniFeeds } from '../world/feed/miniFeeds.ts';
import { answer, type Page } from '../world/feed/pages.ts';
import { SEARCH, searchPages } from '../world/feed/searchFeed.ts';
import { story } from '../world/feed/story.ts';
import { scenario } from '../world/scenario.ts';
import { forgetSearches } from '../world/shop/recentSearches.ts';

/** A test may want one page, or the same shop over and over. */
function pagesOfHome(): readonly Page[] {
  // Unless the scenario names a number, `feedPages` is the length of `homePages` and the pages
  // come once through. A larger number goes round again: with three pages and `feedPages` 5, the
  // indexes are 0, 1, 2, 0, 1.
  const { feedPages = homePages.length } = scenario.now;
  return Array.from({ length: feedPages }, (_, index) => homePages[index % homePages.length]!);
}

export const handlers: Handlers = {
  'GET kelvo/feed/v10/': (call) => {
    // The widgets belong under `data` while the paging fields stay at the top level, so the answer
    // is taken apart here.
    const { widget_list, ...paging } = answer(pagesOfHome(), readerOf(call), call.query.page);
    return {
      ...paging,
      membership_lottie_value: paging.current_page === 1 && hasJustJoined(call.customer) ? 1 : 0,
      data: { widget_list, feed_tag: 'home_morning', footer_image: 'feed-footer.webp', top_padding: 12 },
    } satisfies FeedPage;
  },

  'GET kelvo/mini/feed/v10/': (call) => {
    const { feed_id, page, clear_recent_search_widget } = call.query;
    if (Number(feed_id) === SEARCH) {
      // Clearing comes before the page is made, so this same answer is already built without the
      // forgotten searches in store.
      if (clear_recent_search_widget === '1') forgetSearches(call.customer);
      const { widget_list, ...paging } = answer(searchPages, readerOf(call), page);
      return { ...paging, data: { widget_list, feed_tag: 'search' } } satisfies FeedPage;
    }
    // The query holds text, but the map is looked up by number. A missing or unreadable id becomes
    // NaN, finds no feed and ends in the refusal below.
    const feed = miniFeeds.get(Number(feed_id));
    if (!feed) throw new Refusal({ message: 'This page is no longer available.', code: 4040 });
    const { widget_list, ...paging } = answer(feed.pages, readerOf(call), page);
    return {
      ...paging,
      data: { widget_list, feed_tag: feed.name, header_image: feed.header, top_padding: 12 },
    } satisfies FeedPage;
  },

  'GET kelvo/products/mini/feed/search/page/v1/': () => ({ mini_feed_id: SEARCH }),

  // The advert keeps coming: the app folds it.
  'GET kelvo/toggle/membership/v1/': () => ({}),

  'GET kelvo/feed/usps/v6/': () => ({ data: story }),
};
