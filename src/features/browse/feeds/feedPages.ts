import type { ApiResponse } from '@/core/api/types';
import type { FeedPage, FeedPageData, FeedWidget } from '@/core/records/feed';
import { createPages, type Page } from '@/core/state/pages';

interface Widgets extends Page {
  items?: FeedWidget[];
  /** The first page's: it names the feed. */
  head?: FeedPageData;
}

export type FeedPages = ReturnType<typeof createFeedPages>;

/** The widgets of a feed, page by page. */
export function createFeedPages(ask: (page: number) => Promise<ApiResponse<FeedPage>>) {
  return createPages<Widgets>(async (page, last) => {
    const { data, has_next, ...answer } = await ask(page);
    return { ...answer, items: data?.widget_list, hasNext: has_next, head: last?.head ?? data };
  });
}
