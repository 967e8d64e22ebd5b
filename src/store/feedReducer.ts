// The home feed, and which feed the search begins with.
import type { Id } from '@/core/api/types';
import type { FeedWidget } from '@/core/records/feed';
import { createSlice } from './slice';

export interface FeedState {
  feedData: FeedWidget[];
  /** For analytics. */
  feedName: string | null;
  membershipVisible: boolean;
  /** The feed that the search begins with; null when the service couldn't be asked which one that is. */
  searchFeedId?: Id | null;
}

const initial: FeedState = {
  feedData: [],
  feedName: null,
  membershipVisible: true,
  searchFeedId: undefined,
};

export const feedReducer = createSlice(initial, {
  SET_FEED_DATA: ({ feedData }, { payload }) => ({
    feedData: withPage(feedData, payload?.page, payload?.feedData),
  }),
  CLEAR_FEED_DATA: () => ({ feedData: [] }),
  SET_FEED_NAME: (_, { payload }) => ({ feedName: payload }),
  SET_MEMBERSHIP_VISIBLE: (_, { payload }) => ({ membershipVisible: payload }),
  SET_SEARCH_FEED_ID: (_, { payload }) => ({ searchFeedId: payload }),
});

function withPage(shown: FeedWidget[], page: number | undefined, widgets: FeedWidget[] = []): FeedWidget[] {
  return page === 1 ? widgets : [...shown, ...widgets];
}
