// The feed that a search begins with.
import { searchFeedApi } from '@/core/api/feed';
import { type Store, selectAccessToken } from '@/store';
import { createFeedPages } from '../feeds/feedPages';
import { savedPlace } from './savedPlace';

export function createSearchFeed({ getState }: Store) {
  let clearRecentSearch = false;
  const pages = createFeedPages(async (page) => {
    const state = getState();
    const { searchFeedId } = state.feedReducer;
    if (!searchFeedId) return {};
    return searchFeedApi({
      searchFeedId,
      page,
      ...savedPlace(state),
      clearRecentSearch,
      accessToken: selectAccessToken(state),
    });
  });
  return {
    ...pages,
    /** Forgets what the customer has searched for, here and at the service. */
    forgetSearches(): void {
      const { items } = pages.state.now;
      pages.state.set({ items: items.filter(({ widget_type }) => widget_type !== 'recent_search_wd') });
      // The question leaves within `reload`.
      clearRecentSearch = true;
      pages.reload();
      clearRecentSearch = false;
    },
  };
}
