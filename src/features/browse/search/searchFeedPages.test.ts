/*
 * Follows the search feed from a missing id, through loading, to forgetting the recent searches.
 * The mocked service records each request, so the test can tell which of them asked it to forget.
 */
import '@/testing/api';
import { expect, test, vi } from 'vitest';
import { searchFeedApi } from '@/core/api/feed';
import type { FeedWidget } from '@/core/records/feed';
import { ActionCreators as make } from '@/store';
import { newStore } from '@/testing/app';
import { createSearchFeed } from './searchFeedPages';

const recent: FeedWidget = { widget_type: 'recent_search_wd' };
const tiles: FeedWidget = { widget_type: '6_mix_wd' };

test('recent searches go at once, and the service forgets them once', async () => {
  const asked = vi.mocked(searchFeedApi);
  asked.mockResolvedValue({ success: true, has_next: true, data: { widget_list: [recent, tiles] } });
  const store = await newStore();
  const feed = createSearchFeed(store);
  await feed.reload();
  // Without a feed id no request leaves, and the empty answer counts as failed.
  expect([asked.mock.calls.length, feed.state.now.status]).toEqual([0, 'failed']);

  store.dispatch(make.setsearchFeedId(700));
  await feed.reload();
  asked.mockResolvedValue({ success: true, has_next: false, data: { widget_list: [tiles] } });
  feed.forgetSearches();
  // Checked before the service has answered: the widget is taken out at once.
  expect(feed.state.now.items).toEqual([tiles]);
  await vi.waitFor(() => expect(feed.state.now.status).toBe('ready'));
  await feed.reload();
  // The wish to forget goes with the second request alone; a later reload doesn't repeat it.
  expect(asked.mock.calls.map(([{ page, clearRecentSearch }]) => [page, clearRecentSearch])).toEqual([
    [1, false],
    [1, true],
    [1, false],
  ]);
});
