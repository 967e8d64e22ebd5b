/*
 * Plays the service's part for the feed, page by page, to check what is asked for, in which order,
 * and what is shown. Each call of `feedApi` is recorded and stays open until the test answers it,
 * so answers can come late, fail or arrive out of order. Every test begins with a new store, a new
 * visit and its first page already asked for. The results are read from the recorded pages, the
 * widgets in the store and the state of the feed.
 */
import '@/testing/api';
import { beforeEach, expect, test, vi } from 'vitest';
import { feedApi } from '@/core/api';
import type { FeedPage, FeedWidget } from '@/core/records/feed';
import { addToCart } from '@/features/product';
import { whenIdle } from '@/platform/idle';
import { ActionCreators as make, type Store } from '@/store';
import { newStore } from '@/testing/app';
import { askEarly } from '../firstPage';
import { createHomeVisit, type HomeVisit } from '../HomeVisit';
import { onBlur, onFocus } from '../refresh';
import { reloadFeedWhenAsked } from './reloads';

const sent = vi.fn(async () => new Response());
vi.stubGlobal('fetch', sent);

let store: Store;
let home: HomeVisit;
/** The requests that wait for an answer, as their page and the way to answer. */
let asked: { page: number; answer: (page: FeedPage) => Promise<void> }[];

beforeEach(async () => {
  asked = [];
  // Looks up `asked` at the time of each call, so a test may put a new array there and later
  // requests land in it.
  vi.mocked(feedApi).mockImplementation((_, page) => {
    return new Promise((resolve) => {
      // Resolving alone isn't enough: the feed still has to store the page and perhaps ask for the
      // next one. The timer and the idle wait let that happen before the test goes on.
      const answer = async (content: FeedPage) => {
        resolve(content);
        await new Promise((done) => setTimeout(done));
        await whenIdle();
      };
      asked.push({ page, answer });
    });
  });
  store = await newStore();
  home = createHomeVisit(store);
  // Asks for page 1, which is why `next()` has a request from the first line of a test.
  home.feed.reload();
});

const named = (title: string) => ({ widget_type: 'large_img_wd', title }) as FeedWidget;
const page = (current_page: number, has_next: boolean, title = `page ${current_page}`): FeedPage => ({
  success: true,
  current_page,
  has_next,
  data: { widget_list: [named(title)] },
});
const shown = () => store.getState().feedReducer.feedData.map(({ title }) => title);
/**
 * Answered requests stay in the list, so this is the whole history and a page asked for twice
 * appears twice.
 */
const pages = () => asked.map((request) => request.page);
/**
 * The latest request, whether answered or not. A test that wants to answer an older one has to
 * keep it before another is asked for.
 */
const next = () => {
  const request = asked.at(-1);
  if (!request) throw new Error('Nothing was asked');
  return request;
};

test('the second page follows by itself, later ones as the customer nears the end, each once', async () => {
  // Page 2 is asked for without any `loadMore`. The call after it adds nothing, as that page is
  // still on its way.
  await next().answer(page(1, true));
  expect(pages()).toEqual([1, 2]);
  home.feed.loadMore();
  expect(pages()).toEqual([1, 2]);
  // The answer to page 2 brings no page 3 by itself; that takes a `loadMore`, and two in a row
  // still make one request.
  await next().answer(page(2, true));
  expect(pages()).toEqual([1, 2]);
  home.feed.loadMore();
  home.feed.loadMore();
  expect(pages()).toEqual([1, 2, 3]);
  await next().answer(page(3, false));
  home.feed.loadMore();
  expect(pages()).toEqual([1, 2, 3]);
  expect(shown()).toEqual(['page 1', 'page 2', 'page 3']);
  expect(home.feed.pages.state.now.hasNext).toBe(false);
});

test.each([1, 2])('a feed of %i pages ends there', async (count) => {
  // With a count of 1 the only page says that nothing follows. With 2 the first page announces
  // another and the second ends the feed, so [1] and [1, 2] are asked for.
  for (let number = 1; number <= count; number++) await next().answer(page(number, number < count));
  home.feed.loadMore();
  expect(pages()).toEqual([1, 2].slice(0, count));
});

test('what was asked before a reload is dropped when it comes', async () => {
  await next().answer(page(1, true));
  // Held back on purpose, to be answered only after the reload has asked for page 1 again.
  const oldSecond = next();
  home.feed.reload();
  const newFirst = next();
  // The late page is neither added nor shown, and the old first page stays until the new one
  // replaces it. The last 2 in the expected history is the page that follows the new first one.
  await oldSecond.answer(page(2, true, 'old place'));
  expect(shown()).toEqual(['page 1']);
  await newFirst.answer(page(1, true, 'new place'));
  expect(shown()).toEqual(['new place']);
  expect(pages()).toEqual([1, 2, 1, 2]);
});

test('a lost page leaves what is shown, and is asked for again', async () => {
  // An answer without `success` counts as lost. With nothing shown yet, `pull` starts again at
  // page 1.
  await next().answer({});
  expect(home.feed.pages.state.now.status).toBe('failed');
  home.feed.pull();
  expect(home.feed.state.now.isRefreshing).toBe(true);
  await next().answer(page(1, true));
  expect(home.feed.state.now.isRefreshing).toBe(false);
  // Now page 2 is lost: page 1 stays on the screen, and the next `loadMore` asks for page 2 again
  // instead of going on to 3. Hence [1, 1, 2, 2].
  await next().answer({ success: false });
  expect(shown()).toEqual(['page 1']);
  home.feed.loadMore();
  await next().answer(page(2, false));
  expect([pages(), shown()]).toEqual([
    [1, 1, 2, 2],
    ['page 1', 'page 2'],
  ]);
});

test('the footer picture is the first one that comes, the gap the last one', async () => {
  // Replaces the whole `data` of the page, so these pages bring looks but no widgets.
  const withLooks = (number: number, footer_image: string, top_padding: string | number): FeedPage => ({
    ...page(number, true),
    data: { footer_image, top_padding },
  });
  await next().answer(withLooks(1, '', '12'));
  await next().answer(withLooks(2, 'sunset.webp', 99));
  // Even a new first page with a picture of its own doesn't replace the sunset that came before
  // it.
  home.feed.reload();
  await next().answer(withLooks(1, 'noon.webp', 0));
  expect(home.feed.state.now).toMatchObject({ footerImage: 'sunset.webp', topGap: 12 });
});

// After the reason come whether Home is in front, the pages asked for, and what is still shown
// before the new page arrives. The network reloads even while Home isn't in front, and a return
// from the background empties the feed at once instead of keeping page 1.
test.each([
  ['another screen', { shouldRefreshFeed: true, isFromNetInfo: false }, true, [1, 1], ['page 1']],
  ['another screen, which still shows', { shouldRefreshFeed: true, isFromNetInfo: false }, false, [1], []],
  ['the network', { shouldRefreshFeed: true, isFromNetInfo: true }, false, [1, 1], ['page 1']],
  [
    'an hour in the background',
    { shouldRefreshFeed: false, isFromNetInfo: false, isFromBackground: true },
    true,
    [1, 1],
    [],
  ],
])('%s asks for a reload', async (_, why, isInFocus, expected, kept) => {
  await next().answer(page(1, false));
  home.state.set({ isInFocus });
  store.dispatch(make.shouldRefreshFeed(why));
  reloadFeedWhenAsked(home);
  // The second call finds the wish already taken, so one reason leads to at most one reload.
  reloadFeedWhenAsked(home);
  expect(pages()).toEqual(expected);
  // Where no reload is expected, the last column isn't compared.
  if (expected.length > 1) expect(shown()).toEqual(kept);
});

test('what was asked for under another screen happens when Home is in front again, at its top from the start', async () => {
  await next().answer(page(1, false));
  onBlur(home);
  store.dispatch(make.shouldRefreshFeed());
  reloadFeedWhenAsked(home);
  expect(pages()).toEqual([1]);
  // Read before the focus, so the comparison below shows that the edition rises with the request
  // and not only with its answer. The list scrolls to its top on that change.
  const { edition } = home.feed.state.now;
  onFocus(home);
  expect(pages()).toEqual([1, 1]);
  expect(home.feed.state.now.edition).toBeGreaterThan(edition);
});

// Two places hold the terms of the deals: the feed and the store. After a reload whose page has no
// deals, the store's are cleared, while the feed still has the earlier ones.
test('the deals of the first page count in the cart, until a page brings others', async () => {
  const info = { flash_deal_limit: 1, deal_limit_apply: true };
  const deals = { widget_type: 'deal_wd', data: { items: [], info } } as FeedWidget;
  await next().answer({ ...page(1, false), data: { widget_list: [deals] } });
  expect([home.feed.dealInfo, store.getState().localReducer.flashDealInfo]).toEqual([info, info]);
  home.feed.reload();
  await next().answer(page(1, false));
  expect([home.feed.dealInfo, store.getState().localReducer.flashDealInfo]).toEqual([info, null]);
});

test('a deal that is over leaves the cart, on whatever page its widget stands', async () => {
  const item = { id: 7, prod_id: 7, name: 'Mango', price: 9, is_flash_deal: true };
  addToCart(store, item, { screen: 'Home' });
  // A page without a deal widget says nothing about deals, so mango 7 stays in the cart. Page 2
  // then lists only deal 8, and 7 has to go.
  await next().answer(page(1, true));
  expect(store.getState().appReducer.cart.flashDealItems).toHaveLength(1);
  const deals = { widget_type: 'deal_wd', data: { items: [{ ...item, id: 8 }] } } as FeedWidget;
  await next().answer({ ...page(2, false), data: { widget_list: [deals] } });
  // Waits, since the cart may change some time after the page was answered.
  await vi.waitFor(() => expect(store.getState().appReducer.cart.flashDealItems ?? []).toEqual([]));
});

test('what was asked for before there was a Home is its first page, but not that of a reload', async () => {
  // Forgets the request that the setup made, so that only the early one and what follows it are
  // counted.
  asked = [];
  store.dispatch(make.setUserContext({ access_token: 't' }));
  askEarly(store);
  expect(pages()).toEqual([1]);
  home = createHomeVisit(store);
  // Takes over the early request instead of sending its own, so the history stays at [1]. It can
  // be used once: the second reload below asks anew.
  home.feed.reload();
  expect(pages()).toEqual([1]);
  await next().answer(page(1, false, 'early'));
  expect(shown()).toEqual(['early']);
  home.feed.reload();
  expect(pages()).toEqual([1, 1]);
});
