// The pages of the server-driven feeds: home, search, and every mini feed that was opened.

import type { Id } from '@/core/api/types';
import type { FeedPage, FeedPageData, FeedWidget } from '@/core/records/feed';
import { createSlice } from './slice';

export interface FeedState {
  feedData: FeedWidget[];
  /** For analytics. */
  feedName: string | null;
  membershipVisible: boolean;
  searchFeedData: FeedWidget[];
  /** The mini feed that the search screen starts with. */
  searchFeedId: Id | null;
  /** By mini-feed id. */
  miniFeed: Record<string, MiniFeed>;
}

export interface MiniFeed {
  /** Of the first page: the header. */
  data?: FeedPageData;
  /** Of all pages so far. */
  widget_list: FeedWidget[];
  /** The next page to ask for; after the last one, that one. */
  page: number;
  /** The last page asked for, from the second on. */
  page_called?: number;
}

const initial: FeedState = {
  feedData: [],
  feedName: null,
  membershipVisible: true,
  searchFeedData: [],
  searchFeedId: null,
  miniFeed: {},
};

export const feedReducer = createSlice(initial, {
  SET_FEED_DATA: ({ feedData }, { payload }) => ({
    feedData: withPage(feedData, payload?.page, payload?.feedData),
  }),
  CLEAR_FEED_DATA: () => ({ feedData: [] }),
  SET_FEED_NAME: (_, { payload }) => ({ feedName: payload }),
  SET_MEMBERSHIP_VISIBLE: (_, { payload }) => ({ membershipVisible: payload }),

  SET_SEARCH_FEED_DATA: ({ searchFeedData }, { payload }) => ({
    searchFeedData: withPage(searchFeedData, payload?.page, payload?.searchFeedData),
  }),
  CLEAR_SEARCH_FEED_DATA: () => ({ searchFeedData: [] }),
  SET_SEARCH_FEED_ID: (_, { payload }) => ({ searchFeedId: payload }),

  SET_MINI_FEED_DATA: ({ miniFeed }, { payload }) => {
    const feed = payload && withMiniFeedPage(miniFeed[payload.id], payload.response);
    return feed && { miniFeed: { ...miniFeed, [payload.id]: feed } };
  },
  SET_MINI_FEED_PAGE_CALLED: ({ miniFeed }, { payload }) => {
    const feed = miniFeed[payload?.miniFeedId];
    return (
      feed && { miniFeed: { ...miniFeed, [payload.miniFeedId]: { ...feed, page_called: payload.page } } }
    );
  },
  DELETE_MINI_FEED_DATA: ({ miniFeed }, { payload }) => {
    const { [payload?.miniFeedId]: deleted, ...others } = miniFeed;
    return deleted && { miniFeed: others };
  },
});

function withPage(shown: FeedWidget[], page: number | undefined, widgets: FeedWidget[] = []): FeedWidget[] {
  return page === 1 ? widgets : [...shown, ...widgets];
}

/** Nothing for a later page of a feed that was closed meanwhile. */
function withMiniFeedPage(feed: MiniFeed | undefined, answer: FeedPage): MiniFeed | undefined {
  const { current_page = 1, has_next, data } = answer;
  const widgets = data?.widget_list ?? [];
  const next = has_next ? current_page + 1 : undefined;
  if (current_page === 1) return { data, widget_list: widgets, page: next ?? 1 };
  return feed && { ...feed, widget_list: [...feed.widget_list, ...widgets], page: next ?? feed.page };
}
