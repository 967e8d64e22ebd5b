// A list that comes page by page:
//   const orders = createPages(async (page) => {
//     const answer = await fetchOrderHistory({ accessToken, page });
//     return { ...answer, items: answer.orders, hasNext: answer.has_next };
//   }, ({ order_id }) => order_id);
// A screen follows `orders.state`, calls `reload` when it opens and `more` when its list nears the end. While there are
// no items, a lost page is asked for again by `reload`; at the list's end `ListEnd` offers `more`.
import type { Answered } from '../records/answer';
import type { Flag } from '../records/product';
import { createNewest } from './newest';
import { watched } from './watched';

/** Without `success` it counts as lost. Whatever else it brings is kept in `last`. */
export interface Page extends Answered {
  items?: readonly unknown[];
  hasNext?: Flag;
}

type ItemOf<Answer extends Page> = NonNullable<Answer['items']>[number];

interface PagesState<Answer extends Page> {
  items: ItemOf<Answer>[];
  /** Of the page that was asked for last. */
  status: 'loading' | 'ready' | 'failed';
  /** It wasn't lost: so many in a row had nothing new that the customer decides whether to look further. */
  isPaused: boolean;
  hasNext: boolean;
  /** The last page that came. */
  last?: Answer;
  /** Why the page failed, if the service said so. */
  message?: string;
}

export type Pages<Answer extends Page> = ReturnType<typeof createPages<Answer>>;

/** So many pages without anything new are passed over at a time. */
const MOST_EMPTY = 10;

/**
 * `ask` gets the page's number, from 1, and the page before it, for services that name the next one themselves. An item
 * whose key is listed already takes the place of the one that stands there.
 */
export function createPages<Answer extends Page>(
  ask: (page: number, last?: Answer) => Promise<Answer>,
  keyOf: (item: ItemOf<Answer>) => unknown = (item) => item,
) {
  const none: PagesState<Answer> = {
    items: [],
    status: 'loading',
    isPaused: false,
    hasNext: false,
    last: undefined,
    message: undefined,
  };
  const state = watched(none);
  const newest = createNewest();
  let page = 1;
  /** The list told of its end while it began anew, and won't tell again. */
  let isAtEnd = false;

  async function load(emptyBefore = 0): Promise<void> {
    state.set({ status: 'loading', isPaused: false, message: undefined });
    const answer = await newest.of(ask(page, page > 1 ? state.now.last : undefined));
    if (!answer) return;
    if (!answer.success) return state.set({ status: 'failed', message: answer.error?.message });

    const shown = page > 1 ? state.now.items : [];
    const items = [
      ...new Map([...shown, ...(answer.items ?? [])].map((item) => [keyOf(item), item])).values(),
    ];
    const hasNext = Boolean(answer.hasNext);
    // A list tells of its end once for each length: after a page that adds nothing it would never ask again.
    const goesOn = hasNext && items.length === shown.length;
    page += 1;
    state.set({ items, hasNext, last: answer, status: goesOn ? 'loading' : 'ready' });
    if (isAtEnd && !goesOn && hasNext) {
      isAtEnd = false;
      return load();
    }
    if (!goesOn) return;
    if (emptyBefore < MOST_EMPTY) return load(emptyBefore + 1);
    state.set({ status: 'failed', isPaused: true });
  }

  return {
    state,
    /** Begins anew. What is listed stays until the first page is there. */
    reload(): Promise<void> {
      page = 1;
      isAtEnd = false;
      return load();
    },
    /** Asks for the next page, unless one is on its way. One that was lost is the next one again. */
    async more(): Promise<void> {
      const { items, status, hasNext } = state.now;
      if (status === 'loading') isAtEnd = page === 1 && items.length > 0;
      else if (items.length > 0 && hasNext) await load();
    },
    /** The same for a list that has nothing yet, and so would ask by itself without an end. */
    async lookFurther(): Promise<void> {
      if (state.now.isPaused) await load();
    },
    /** Empties the list, and drops what is on its way: another question begins. */
    clear(): void {
      newest.drop();
      page = 1;
      isAtEnd = false;
      state.set(none);
    },
  };
}
