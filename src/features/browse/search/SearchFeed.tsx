// What stands below the search box before anything is typed.
import { memo, useEffect, useMemo } from 'react';
import { openSearch } from '@/components/shared/openSearch';
import { ScreenType } from '@/core/config/AppConstants';
import { session } from '@/core/state/session';
import { Widget, type WidgetHost, type WidgetProps } from '@/features/widgets';
import { hideKeyboard } from '@/platform/keyboard';
import { useAppSelector, useAppStore } from '@/store';
import { FeedList } from '../feeds/FeedList';
import { feedTaps } from '../feeds/feedTaps';
import { offerTaps } from './foundTaps';
import { RecentSearchSuggestions } from './RecentSearchSuggestions';
import type { SearchVisit } from './SearchVisit';

export function SearchFeed({ search }: { search: SearchVisit }) {
  // Both can be taken off the visit because they work on what it closes over and don't use `this`.
  const { feed: pages, find } = search;
  const store = useAppStore();
  const feedId = useAppSelector(({ feedReducer }) => feedReducer.searchFeedId);
  // Loads on mount if the id is known, and again whenever it changes. Without an id the pages
  // would have nothing to ask the service for.
  useEffect(() => {
    if (feedId !== undefined) pages.reload();
  }, [pages, feedId]);

  // Stays the same object as long as the store and the visit do. Where both sets of taps name the
  // same one, that of `feedTaps` wins, being spread later.
  const host = useMemo<WidgetHost>(
    () => ({
      screen: ScreenType.SEARCH,
      ...offerTaps(store),
      ...feedTaps(store),
      subscribeClicked: pages.reload,
      searches: {
        find,
        // The session's list must be emptied too, or `noteFound` would go on skipping the products
        // it has noted before.
        forget() {
          session.recentSearchArr = [];
          pages.forgetSearches();
        },
      },
    }),
    [store, pages, find],
  );
  // `feedId` here is the one of this render, but `reload` reads the store anew and so finds an id
  // that `openSearch` has put there meanwhile.
  const tryAgain = async () => {
    if (!feedId) {
      pages.clear();
      await openSearch(store);
    }
    pages.reload();
  };
  return (
    <FeedList
      pages={pages}
      host={host}
      Row={Row}
      tryAgain={tryAgain}
      threshold="search_feed_threshold"
      seen={10}
      onTouchMove={hideKeyboard}
    />
  );
}

const Row = memo(function Row({ widget, ...row }: WidgetProps) {
  return widget.widget_type === 'recent_search_wd' ? (
    <RecentSearchSuggestions {...row} widget={widget} />
  ) : (
    <Widget {...row} widget={widget} />
  );
});
