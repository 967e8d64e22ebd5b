// Turns a feed's pages into answers: asked for by number, each says whether another one follows.
import type { FeedPage, FeedWidget } from '../../../src/core/records/feed.ts';
import type { Customer } from '../people/customers.ts';

/** Whom a feed is written for. */
export interface Reader {
  customer?: Customer;
  /** Where the service is, as this reader's phone sees it: films are named by whole addresses. */
  address: string;
}

export type Page = (reader: Reader) => FeedWidget[];

/** A page beyond the last one is empty. */
export function answer(
  pages: readonly Page[],
  reader: Reader,
  asked: unknown,
): Required<Pick<FeedPage, 'has_next' | 'current_page'>> & { widget_list: FeedWidget[] } {
  const current_page = Math.max(1, Math.floor(Number(asked)) || 1);
  const before = pages.slice(0, current_page - 1).flatMap((page) => page(reader)).length;
  const widgets = pages[current_page - 1]?.(reader) ?? [];
  return {
    has_next: current_page < pages.length,
    current_page,
    widget_list: widgets.map((widget, index) => ({
      widget_tag: tagOf(widget),
      rank: before + index + 1,
      ...widget,
    })),
  };
}

/** The name that analytics knows a widget by: "cat_prod_fresh_every_morning". */
function tagOf({ widget_type, title = '' }: FeedWidget): string {
  const words = `${widget_type.replace(/_wd$/, '')} ${title.replace(/\.webp$/, '')}`;
  return words.trim().toLowerCase().replace(/\W+/g, '_');
}
